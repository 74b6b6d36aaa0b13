/*
 * Builds the ranking window: a stage for the leader, a scrolling list below it and a bar with the
 * player's own place at the foot. The tabs come from RANK_TABS, but one page of lists is laid out
 * for them all. Stage and row menu have their own scripts beside that of the window.
 */
import {
  Box,
  footOf,
  Glass,
  GoldButton,
  HBox,
  Image,
  ink,
  Nested,
  PAGE_WIDTH,
  Page,
  RANK_ROW,
  RedDot,
  RimText,
  RowMenu,
  Stage,
  TabWindow,
  Text,
  VirtualList,
} from '@content/kit';
import PlayerShow from '@content/prefab/common/CommonPlayerShowPrefab';
import RankShow from '@content/prefab/rank/SystemRankShowPrefab';
import { RANK_TABS } from '@/game/module/rank/rankTabs';

/**
 * The list starts 10 below this height, and the leader's figure is placed by footOf from the same
 * value.
 */
const STAGE_HEIGHT = 420;
const WORSHIP_DOT = 800101;
/**
 * The keys serve as button names and the values as captions, so the menu script depends on the
 * keys.
 */
const MENU = { btnFriend: '加为好友', btnLook: '查看', btnBlock: '拉黑', btnSpar: '切磋' };

/**
 * The leader's box has no size and is only an anchor at the middle of the stage, so both nested
 * shows scale by 0.76 around one shared point.
 */
const lists = (
  <Page>
    <Stage id="leader" picture="bg_rank.jpg" height={STAGE_HEIGHT} script="game/module/rank/RankLeaderScript">
      <Box at={[PAGE_WIDTH / 2, footOf(STAGE_HEIGHT), 0, 0]} scale={0.76}>
        <Nested of={PlayerShow} id="playerShow" />
        <Nested of={RankShow} id="rankShow" />
      </Box>
      <Image id="imageTitle" at={[22, 20]} />
      <RimText id="labelFirst" fontSize={28} color={ink.title} centerX={0} bottom={30} />
      <GoldButton id="btnWorship" caption="膜拜" width={150} right={16} bottom={16}>
        <RedDot id="dotWorship" redId={WORSHIP_DOT} right={0} top={-6} />
      </GoldButton>
    </Stage>
    <VirtualList
      id="rankList"
      item="prefab/rank/SystemRankItem"
      cell={RANK_ROW}
      gap={[0, 8]}
      empty="榜上还没有人"
      at={[0, STAGE_HEIGHT + 10, PAGE_WIDTH, 524]}
    />
    <Glass id="boxMine" left={0} right={0} bottom={0} height={60}>
      <HBox x={26} top={0} bottom={0} align="center">
        <Text text="我的排名：" color={ink.quietOnLacquer} />
        <Text id="labelMyRank" fontSize={26} bold color={ink.heading} />
      </HBox>
      <HBox right={26} top={0} bottom={0} align="center">
        <Text id="labelValueTitle" color={ink.quietOnLacquer} />
        <Text id="labelMyValue" fontSize={26} bold color={ink.heading} />
      </HBox>
    </Glass>
    <RowMenu buttons={MENU} script="game/module/rank/RankMenuScript" />
  </Page>
);

/**
 * Only the tab at index 0 carries the page; the rest pass undefined. A new entry in RANK_TABS thus
 * adds a tab without adding a layout.
 */
export default (
  <TabWindow
    title="排行榜"
    script="game/module/rank/SystemRankScript"
    tabs={RANK_TABS.map(({ caption }, index) => ({ caption, page: index === 0 ? lists : undefined }))}
  />
);
