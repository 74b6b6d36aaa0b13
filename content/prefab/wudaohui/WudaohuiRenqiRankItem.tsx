/*
 * Adds a forecast mark and a buff display to the kit's ranking row, which is given 126 as its
 * room.
 */
import { ink, PaperNote, RankRow } from '@content/kit';
import { Buff } from '../../view/wudaohui/parts';

export default (
  <RankRow room={126} script="game/module/wudaohui/sub/WudaohuiRenqiRankItem">
    <PaperNote id="markForecast" text="已预测" bold color={ink.badOnPaper} x={330} centerY={0} />
    <Buff right={28} centerY={0} />
  </RankRow>
);
