/*
 * Lays out the bounty window: a banner with the level and the time to the next reset, the list of
 * tasks, and the button to refresh them.
 */
import {
  CLAIM_ROW,
  Countdown,
  GoldButton,
  HBox,
  ink,
  MedalButton,
  PAGE_WIDTH,
  piece,
  RimText,
  TopBanner,
  VirtualList,
  Window,
} from '@content/kit';

/**
 * The level follows its caption in a row box, so it needs no place of its own. The list runs from
 * 288 to 1056, and its empty text tells the player that the day's tasks are done.
 */
export default (
  <Window title="悬赏任务" script="game/module/task/OfferTaskMainScript">
    <TopBanner
      picture="bg_xuanshangbang.jpg"
      title="张榜招贤"
      note="派遣伙伴揭榜，归来即可领赏"
      foot
      at={[18, 58]}
    >
      <HBox at={[28, 116]} height={40} gap={6} align="center">
        <RimText text="悬赏等级：" />
        <RimText id="labelLevel" fontSize={28} color={ink.title} />
      </HBox>
      <Countdown id="countdown" pattern="悬赏任务重置时间:{p0}" x={28} bottom={16} />
      <MedalButton id="btnLevel" skin={piece('medal-rules')} caption="等级" at={[608, 56]} />
    </TopBanner>
    <VirtualList
      id="list"
      item="prefab/task/OfferTaskItem"
      cell={CLAIM_ROW}
      gap={[0, 5]}
      margin={[0, 4]}
      select="none"
      empty="今日已完成所有的悬赏任务了哦~~"
      at={[18, 288, PAGE_WIDTH, 768]}
    />
    <GoldButton id="btnRefresh" plate="l" caption="刷 新" centerX={0} bottom={20} />
  </Window>
);
