/*
 * Lays out the arena ranking window with two tabs: rewards for the current ladder place, and
 * rewards for rank achievements. Each page names its own script, and the ids mark the elements
 * whose content is not fixed here. The list rows are separate prefabs given by path, each with a
 * script signature beside it.
 */
import {
  ink,
  PAGE_WIDTH,
  Page,
  RANK_ROW,
  RedDot,
  RewardGrid,
  RimText,
  RowMenu,
  TabWindow,
  Text,
  TopBanner,
  VirtualList,
} from '@content/kit';

/**
 * The mail time in the banner is fixed text. The list runs from 230 to 230 + 794 = 1024, the same
 * lower edge as on the achievements page.
 */
const ladder = (
  <Page script="game/module/arena/ArenaRankRewardScript">
    <TopBanner picture="bg_jjc_rank.jpg">
      <RimText id="labelMyRank" fontSize={36} stroke={3} color={ink.title} at={[26, 22]} />
      <RimText text="每天22：00邮件发送排名奖励" at={[28, 76]} />
      <RewardGrid
        id="myRewards"
        line="horizontal"
        cell={80}
        gap={[12, 0]}
        showName={false}
        at={[26, 120, 340, 80]}
      />
    </TopBanner>
    <VirtualList
      id="ladder"
      item="prefab/arena/ArenaRankRewardItem"
      sign="CustomListScript.arenaRankReward"
      cell={RANK_ROW}
      gap={[0, 8]}
      select="none"
      at={[0, 230, PAGE_WIDTH, 794]}
    />
    <RowMenu
      buttons={{ btnLook: '查看', btnFriend: '加好友' }}
      script="game/module/arena/ArenaRankMenuScript"
    />
  </Page>
);

/**
 * The column captions stand at 232 below the banner, so the list starts at 272 and is only 752
 * high, which again ends at 1024.
 */
const achievements = (
  <Page script="game/module/arena/ArenAattainmentRewardScript">
    <TopBanner picture="bg_jjc_feats.jpg" title="名动仙榜">
      <RimText id="rewardDec" at={[28, 78]} width={290} leading={6} wrap />
    </TopBanner>
    <Text text="排名成就" color={ink.heading} bold at={[20, 232]} width={140} align="center" />
    <Text text="奖励" color={ink.heading} bold at={[220, 232]} width={160} align="center" />
    <VirtualList
      id="rankListNode"
      item="prefab/arena/ArenAattainmentRewardItem"
      sign="CustomListScript.arenaattainment"
      cell={RANK_ROW}
      gap={[0, 8]}
      select="none"
      at={[0, 272, PAGE_WIDTH, 752]}
    />
  </Page>
);

/**
 * The red dot goes in as `extra` of the second tab, so it belongs to the tab and not to the page's
 * content.
 */
export default (
  <TabWindow
    title="竞技排行"
    script="game/module/arena/ArenaRankScript"
    tabs={[
      { caption: '排名奖励', page: ladder },
      { caption: '排名成就', page: achievements, extra: <RedDot id="dotAchievements" right={0} top={-4} /> },
    ]}
  />
);
