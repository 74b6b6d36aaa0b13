/*
 * A reward row whose left side shows a rank, centred in the room that RewardRow gives its
 * children.
 */
import { ink, PaperText } from '@content/kit';
import { RewardRow } from './rows';

export default (
  <RewardRow script="game/module/jzlx/sub/JZLXScoreRewardItemScript">
    <PaperText id="labelRankDes" fontSize={30} bold color={ink.accentOnPaper} centered />
  </RewardRow>
);
