/*
 * Lays out an arena ranking row; three rewards take 228 of the grid's 236.
 */
import { RankRow, RewardGrid } from '@content/kit';

export default (
  <RankRow head room={44} script="game/module/arena/ArenaRankRewardItemScript">
    <RewardGrid
      id="rewards"
      line="horizontal"
      cell={72}
      gap={[6, 0]}
      showName={false}
      at={[408, 14, 236, 72]}
    />
  </RankRow>
);
