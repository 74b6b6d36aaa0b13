/*
 * Adds a rise count and a received mark to the shared reward row, the count centred and the mark
 * to its right.
 */
import { Image, ink, PaperText, piece } from '@content/kit';
import { RewardRow } from '../jzlx/rows';

export default (
  <RewardRow script="game/module/dntg/sub/DNTGRiseRewardItemScript">
    <PaperText id="labelRiseNum" fontSize={30} bold color={ink.accentOnPaper} centered />
    <Image id="imageReceive" skin={piece('tb_yilingqu')} x={492} centerY={0} />
  </RewardRow>
);
