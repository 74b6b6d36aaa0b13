/*
 * Lays out a banner over a list of claim rows.
 */
import { FeastBanner, PAGE_WIDTH, VirtualList, WIDE_CLAIM_ROW, Window } from '@content/kit';

/**
 * The list ends at 328 + 804 = 1132, which leaves 18 below it in a height of 1150, the same as at
 * its left.
 */
export default (
  <Window title="奖励查看" height={1150} script="game/module/competition/CompetitionRewardView">
    <FeastBanner
      picture="banner_jingsai1.jpg"
      pictureId="imgLogo"
      note={'达成个人目标即可领取，\n竞赛结束后不再补发。'}
      at={[18, 58]}
    />
    <VirtualList
      id="rows"
      item="prefab/competition/CompetitionRewardItem"
      sign="CompetitionRewardItem"
      cell={WIDE_CLAIM_ROW}
      select="none"
      at={[18, 328, PAGE_WIDTH, 804]}
    />
  </Window>
);
