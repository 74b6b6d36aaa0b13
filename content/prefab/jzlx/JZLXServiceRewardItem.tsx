/*
 * A reward row whose left side shows the prosperity needed, a fixed caption with the score below
 * it.
 */
import { ink, PaperNote, PaperText } from '@content/kit';
import { RewardRow } from './rows';

export default (
  <RewardRow script="game/module/jzlx/sub/JZLXServiceRewardItemScript">
    <PaperNote text="繁荣度" centerX={0} y={16} />
    <PaperText id="labScore" fontSize={34} bold color={ink.accentOnPaper} centerX={0} y={44} />
  </RewardRow>
);
