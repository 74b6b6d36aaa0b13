/*
 * Builds the window that both editions of the pass share: a header behind two tabs, one for the
 * rewards by level and one for the tasks. An edition gives its scripts, its picture and its first
 * red id, from which the other dots are counted. What it passes as children lands on the task
 * page, after the list.
 */
import {
  Box,
  type Children,
  CLAIM_ROW,
  Countdown,
  DarkButton,
  GoldButton,
  HBox,
  Image,
  ink,
  PAGE_WIDTH,
  Page,
  ProgressBar,
  piece,
  RedDot,
  RimText,
  RuleButton,
  TabBar,
  type TabSpec,
  TabWindow,
  Text,
  TopBanner,
  VirtualList,
} from '@content/kit';
import { CARD_COLUMN, LEVEL_ROW } from '@content/prefab/soaring/SoaringItem';
import { SOARING_RULE } from '@/core/const/activity/soaring';

/**
 * Fixes the header's height and, with 10 added, where the pages begin.
 */
const HEADER_HEIGHT = 240;
/**
 * The order counts, since a tab's place in it is added to its red id.
 */
const TASK_TABS = ['伙伴', '历练', '降妖', '西行'];

/** Where the lists of the task page begin. */
export const UNDER_TABS = 76;

/**
 * The level, the title picture and the progress have no content here. The icon on the activation
 * button sits at -38, so it sticks out to the left.
 */
const header = (picture: string) => (
  <TopBanner picture={picture} height={HEADER_HEIGHT} foot>
    <RimText id="labelLevel" fontSize={34} stroke={3} color={ink.title} at={[26, 26]} />
    <HBox at={[28, 84]} height={44} gap={4} align="center">
      <RimText text="称谓：" fontSize={24} />
      <Image id="imgTitle" scale={1.3} />
    </HBox>
    <RimText text="修炼点" fontSize={20} at={[28, 162]} />
    <ProgressBar
      id="imgProgressBar"
      labelId="labelExp"
      colour="gold"
      width={370}
      height={28}
      at={[26, 192]}
    />
    <RuleButton ruleId={SOARING_RULE} at={[612, 56]} />
    <DarkButton id="imgActivate" caption="激活飞升令" width={196} right={12} bottom={6}>
      <Image id="imgLog" skin="atlas/vip/tb_feishengling.png" at={[-38, 0]} />
    </DarkButton>
  </TopBanner>
);

/**
 * The list starts at 46, which leaves 6 under these heads of 40.
 */
const columnHead = (text: string, x: number, width: number) => (
  <Text text={text} bold color={ink.heading} at={[x, 0, width, 40]} align="center" valign="middle" />
);

/**
 * The heads split at 130 and at `CARD_COLUMN`, which is taken from the row's own file so that
 * heads and cells line up. The mask has the list's inset except on the left, where it starts at
 * that same column, so it covers just the advanced rewards. It comes after the list to lie over it
 * and takes no touch, so the rows beneath still get theirs. The button repeats the tab's red id,
 * and the two dots go together.
 */
const rewardPage = (redId: number) => (
  <Page script="game/module/soaring/SoaringRewardView">
    <Image skin={piece('pill')} size={[PAGE_WIDTH, 40]} />
    {columnHead('等级', 0, 130)}
    {columnHead('免费奖励', 130, CARD_COLUMN - 130)}
    {columnHead('进阶奖励', CARD_COLUMN, PAGE_WIDTH - CARD_COLUMN)}
    <VirtualList
      id="levels"
      item="prefab/soaring/SoaringItem"
      cell={LEVEL_ROW}
      gap={[0, 6]}
      select="none"
      inset={[46, 0, 104, 0]}
    />
    <Box id="imgMask" fill="#0B171C59" inset={[46, 0, 104, CARD_COLUMN]} touch="none" />
    <Text text="活动剩余时间：" fontSize={22} x={16} bottom={54} />
    <Countdown id="labelTime" fontSize={26} x={16} bottom={16} />
    <GoldButton id="imgBtn" plate="l" caption="一键领取" centerX={0} bottom={2}>
      <RedDot redId={redId} right={4} top={-6} />
    </GoldButton>
  </Page>
);

interface PassWindowProps {
  /**
   * Runs the window; the rewards page has a fixed script of its own.
   */
  script: string;
  /**
   * Runs the task page, and is where the two editions part.
   */
  taskScript: string;
  /**
   * Goes to the header's banner.
   */
  picture: string;
  /** Of the rewards; those of the tasks and of their four tabs follow. */
  firstRedId: number;
  /** A last tab of the task page, and what it shows. */
  lastTab?: TabSpec;
  /**
   * Laid over the task list, so anything that shares its room should start hidden.
   */
  children?: Children;
}

/** The window of either edition. */
export const PassWindow = ({
  script,
  taskScript,
  picture,
  firstRedId,
  lastTab,
  children,
}: PassWindowProps) => (
  <TabWindow
    title="飞升之路"
    script={script}
    pageTop={HEADER_HEIGHT + 10}
    behind={header(picture)}
    tabs={[
      { caption: '等级奖励', redId: firstRedId, page: rewardPage(firstRedId) },
      {
        caption: '挑战任务',
        redId: firstRedId + 1,
        page: (
          <Page script={taskScript}>
            <TabBar
              id="taskBox"
              width={PAGE_WIDTH}
              tabs={[
                ...TASK_TABS.map((caption, tab) => ({ caption, redId: firstRedId + 2 + tab })),
                ...(lastTab ? [lastTab] : []),
              ]}
            />
            <VirtualList
              id="tasks"
              item="prefab/soaring/SoaringTaskItem"
              cell={CLAIM_ROW}
              select="none"
              inset={[UNDER_TABS, 0, 4, 0]}
            />
            {children}
          </Page>
        ),
      },
    ]}
  />
);
