/*
 * Tells in one line that a stage was passed, without the lost style.
 */
import { NoticeBanner } from './banner';

export default (
  <NoticeBanner
    title="atlas/battle/wz_end1.png"
    lineId="lableDes"
    script="game/module/common/CommonPassSucResultScript"
  />
);
