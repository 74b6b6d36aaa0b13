/*
 * Lays out a ranking reward row in which the rank picture and the rank number share one centre.
 */
import { Image, ink, PaperText } from '@content/kit';
import { RewardRow } from '../../jzlx/rows';

export default (
  <RewardRow script="game/module/activity/dailyact/DailyActRankItemScript">
    <Image id="imageRank" size={[64, 70]} centered />
    <PaperText id="labelRank" fontSize={30} bold color={ink.accentOnPaper} centered />
  </RewardRow>
);
