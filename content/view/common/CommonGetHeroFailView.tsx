/*
 * Tells in one line that catching a hero failed, in the lost style.
 */
import { NoticeBanner } from './banner';

export default (
  <NoticeBanner
    title="atlas/battle/wz_zhuabusb.png"
    lost
    lineId="labelDec"
    script="game/module/common/CommonGetHeroFailScript"
  />
);
