/*
 * Shows the contest's rank rewards in tabs that all share one page, with a rule at the top and a
 * list below.
 */
import {
  Heading,
  ink,
  Markup,
  PAGE_WIDTH,
  Page,
  Paper,
  PaperText,
  RANK_ROW,
  TabWindow,
  VirtualList,
} from '@content/kit';
import { REWARD_TABS } from '@/game/module/wudaohui/rewardTabs';
import { scriptOf } from './parts';

/**
 * Cells are 16 taller than a common rank row. The ids occur once, so the script rewrites the same
 * labels and list for whichever tab is open.
 */
const page = (
  <Page>
    <Heading text="奖励说明" left={8} right={8} y={4} />
    <Paper at={[0, 46, PAGE_WIDTH, 170]}>
      <PaperText id="labelTitle" fontSize={30} bold color={ink.accentOnPaper} at={[28, 24]} />
      <Markup id="labelRule" color={ink.onPaper} at={[28, 78]} width={521} />
    </Paper>
    <Heading text="奖励展示" left={8} right={8} y={232} />
    <VirtualList
      id="rewardList"
      item="prefab/wudaohui/WudaohuiYuxuanRewardItem"
      cell={[PAGE_WIDTH, RANK_ROW[1] + 16]}
      gap={[0, 8]}
      select="none"
      at={[0, 276, PAGE_WIDTH, 748]}
    />
  </Page>
);

/**
 * The first tab alone carries the page; the others have a caption and no content of their own.
 */
export default (
  <TabWindow
    title="排行奖励"
    script={scriptOf('WudaohuiRankRewardScript')}
    tabs={REWARD_TABS.map(({ caption }, index) => ({ caption, page: index === 0 ? page : undefined }))}
  />
);
