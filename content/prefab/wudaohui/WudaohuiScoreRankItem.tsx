/*
 * Adds a column of fights, centred between 524 and 644, to a ranking row.
 */
import { PaperText, RankRow } from '@content/kit';

export default (
  <RankRow room={146} script="game/module/wudaohui/sub/WudaohuiScoreRankItem">
    <PaperText id="labelFights" fontSize={26} bold x={524} width={120} centerY={0} align="center" />
  </RankRow>
);
