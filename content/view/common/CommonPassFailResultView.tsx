/*
 * Tells in one line that a stage was failed, in the lost style.
 */
import { NoticeBanner } from './banner';

export default (
  <NoticeBanner
    title="atlas/battle/wz_end2.png"
    lost
    lineId="lableDes"
    script="game/module/common/CommonPassFailResultScript"
  />
);
