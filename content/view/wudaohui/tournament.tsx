/*
 * Builds the tournament's page as one tree of markup, from the small parts up to `tournament`,
 * which the module exports. That page holds two others, `start` and `contest`, and both begin
 * inactive. Inside `contest` a tab bar drives a stack of four sub-pages, and the stack and the
 * tabs list them in the same order, so a change to one needs the same change in the other. The
 * markup has no handlers or state of its own: behaviour comes from the scripts it names. The
 * pieces are constants built when the module loads, so each must stand above the one that uses it.
 */
import {
  Box,
  CostLine,
  Countdown,
  DarkButton,
  Glass,
  GoldButton,
  IconButton,
  Image,
  ink,
  MedalButton,
  Nested,
  Note,
  PAGE_WIDTH,
  Page,
  piece,
  RANK_ROW,
  RimText,
  Script,
  Stage,
  TabBar,
  Text,
  TopBanner,
  ViewStack,
  VirtualList,
} from '@content/kit';
import PlayerShow from '@content/prefab/common/CommonPlayerShowPrefab';
import Operate from '@content/prefab/wudaohui/WudaohuiOperatePrefab';
import { bracket } from './bracket';
import { Buff, Figure, FlowerPrize, SUB_PAGE_HEIGHT, scriptOf, Throne } from './parts';
import { RIVALS_FEET, RIVALS_HEIGHT } from './places';

/**
 * Rivals stand 216 apart, so cards of this width leave 8 between them: they begin at 8, 224 and
 * 440.
 */
const CARD_WIDTH = 208;
/**
 * Handed to the first and the last tab as `redId`; the two ranking tabs have none.
 */
const [FIGHTS_DOT, FLOWERS_DOT] = [900001, 900002];

/**
 * The opening text and the worship button are passed as children, so they lie on the throne's
 * stage and not on the glass with the reward. The button begins invisible and has to be switched
 * on at run time.
 */
const start = (
  <Page id="start" active={false} script={scriptOf('WudaohuiStartScript')}>
    <Throne prize="冠军奖励">
      <RimText id="labelOpening" fontSize={28} left={0} right={0} y={650} leading={8} align="center" />
      <IconButton id="btnWorship" size={[88, 90]} right={24} y={470} visible={false} />
    </Throne>
  </Page>
);

/**
 * `x` and `y` are the point where the rival stands: the card is centred on it and hangs down from
 * it, with the figure at its top edge. From y 390 the card reaches 646, just inside the stage's
 * 660. `index` counts from 0 in the order of RIVALS_FEET and tells the script which enemy is
 * meant.
 */
const Rival = ({ x, y, index }: { x: number; y: number; index: number }) => (
  <Box id="rivals" at={[x - CARD_WIDTH / 2, y, CARD_WIDTH, 256]}>
    <Script of={scriptOf('sub/WudaohuiBattlePlayerInfoItem')} enemyIdx={index} />
    <Nested of={PlayerShow} id="playerShow" at={[CARD_WIDTH / 2, 0]} scale={0.6} />
    <Glass left={2} right={2} y={40} height={140} />
    <Text id="labelName" bold left={10} right={10} y={48} height={32} align="center" valign="middle" shrink />
    <Note id="labelServer" centerX={0} y={82} />
    <Text id="labelPower" fontSize={22} color={ink.heading} centerX={0} y={110} />
    <Text id="labelPoints" fontSize={22} bold color={ink.goodOnLacquer} centerX={0} y={142} />
    <GoldButton id="btnFight" caption="挑战" centerX={0} bottom={0} />
  </Box>
);

/**
 * Figure puts its children behind the value in the same row, so the first-rank picture and the
 * plus button follow the number however long it grows. The controls under the stage are placed
 * from the top of this box, hence their y beyond RIVALS_HEIGHT.
 */
const qualifying = (
  <Box id="qualifying" inset={0} active={false} script={scriptOf('WudaohuiYuxuanInfoScript')}>
    <Stage picture="bg_wdh_rivals.jpg" height={RIVALS_HEIGHT}>
      <Glass at={[10, 10, PAGE_WIDTH - 20, 88]}>
        <Figure id="labelScore" caption="积分：" x={20} centerY={0} />
        <Figure id="labelRank" caption="排名：" x={210} centerY={0}>
          <Image id="imageFirst" skin="atlas/jjc/tb_rank5.png" size={[44, 44]} />
        </Figure>
        <Text text="人气BUFF" color={ink.quietOnLacquer} right={94} centerY={0} />
        <Buff right={14} centerY={0} />
      </Glass>
      {RIVALS_FEET.map(([x, y], index) => (
        <Rival x={x} y={y} index={index} />
      ))}
    </Stage>
    <MedalButton id="btnLog" skin="atlas/jjc/medal-report.png" caption="记录" at={[56, 730]} />
    <Figure id="labelTimes" caption="挑战次数：" x={150} y={706}>
      <IconButton id="btnAdd" skin={piece('wz_jia')} size={[52, 52]} />
    </Figure>
    <Note text="消耗:" x={478} y={680} />
    <CostLine id="cost" onLacquer withOwned={false} at={[520, 672, 120, 40]} />
    <DarkButton id="btnRefresh" caption="刷新" right={8} y={716} />
  </Box>
);

/**
 * The head is 150 high and the box below begins at 160. `qualifying` fills that box and shares it
 * with `bracket`, so only one of them should be active at a time.
 */
const fights = (
  <Page script={scriptOf('WudaohuiBattleScript')}>
    <TopBanner picture="bg_wdh_head.jpg" height={150}>
      <Image id="imageStage" at={[20, 10]} />
      <RimText id="labelGoal" at={[28, 74]} />
      <Countdown id="time" at={[28, 108]} />
    </TopBanner>
    <Box inset={[160, 0, 0, 0]}>
      {qualifying}
      {bracket}
    </Box>
  </Page>
);

/**
 * Maps each caption to the x of its middle: 450 gives a text from 380 to 520. The numbers have to
 * agree with the columns of the row prefab under them, and a caption can occur only once because
 * it is the key.
 */
const Captions = ({ at }: { at: Record<string, number> }) =>
  Object.entries(at).map(([text, x]) => (
    <Text text={text} fontSize={22} bold color={ink.heading} at={[x - 70, 4]} width={140} align="center" />
  ));

/**
 * `item` is the bare name of a row prefab in the tournament's folder. The list begins at 42 to
 * leave the captions their line, and ends at 740, which is 10 above the glass of the player's own
 * figures.
 */
const RankList = ({ item }: { item: string }) => (
  <VirtualList
    id="rankList"
    item={`prefab/wudaohui/${item}`}
    cell={RANK_ROW}
    gap={[0, 8]}
    empty="榜上还没有人"
    at={[0, 42, PAGE_WIDTH, 698]}
  />
);

/**
 * The glass ends at 866, which leaves 82 of the sub-page's 948 for the buttons along the bottom.
 * The forecast of the last eight begins invisible.
 */
const scores = (
  <Page script={scriptOf('WudaohuiScoreRankScript')}>
    <Captions at={{ 排名: 56, 玩家名: 160, 比武积分: 450, 比武场次: 584 }} />
    <RankList item="WudaohuiScoreRankItem" />
    <Glass at={[0, 750, PAGE_WIDTH, 116]}>
      <Figure id="labelMyScore" caption="我的比武积分：" x={26} y={18} />
      <Figure id="labelMyRank" caption="我的排名：" right={26} y={18} />
      <Note text="人气和积分约10分钟刷新一次" x={26} y={70} />
    </Glass>
    <DarkButton id="btnRewards" caption="排行奖励" centerX={0} bottom={2} />
    <DarkButton id="btnTop8" caption="预测八强" left={0} bottom={2} visible={false} />
    <GoldButton id="btnKing" caption="预测冠军" centerX={110} bottom={2} />
    <Nested of={Operate} id="operate" />
  </Page>
);

/**
 * Shares its frame and most ids with `scores`, but here `labelMyScore` holds popularity. The buff
 * is 68 wide and stands 20 from the right, so its caption ends at 88, and the rank moves left to
 * 270 to make room.
 */
const popularity = (
  <Page script={scriptOf('WudaohuiRenqiRankScript')}>
    <Captions at={{ 排名: 56, 玩家名: 160, 人气值: 480, 人气BUFF: 594 }} />
    <RankList item="WudaohuiRenqiRankItem" />
    <Glass at={[0, 750, PAGE_WIDTH, 116]}>
      <Figure id="labelMyScore" caption="我的人气值：" x={26} y={18} />
      <Figure id="labelMyRank" caption="我的排名：" x={270} y={18} />
      <Note text="点击玩家名可赠送鲜花为他增加人气" x={26} y={70} />
      <Note text="我的BUFF：" right={88} y={70} />
      <Buff right={20} centerY={0} />
    </Glass>
    <DarkButton id="btnRewards" caption="排行奖励" centerX={0} bottom={2} />
    <Nested of={Operate} id="operate" />
  </Page>
);

/**
 * The captions sit in a box of their own because they place themselves 4 below the top of their
 * parent, which here is the banner's. The list gets 948 - 270 = 678, exactly six rows of 106 with
 * their gaps of 7.
 */
const flowers = (
  <Page script={scriptOf('WudaohuiFlowerRewardScript')}>
    <TopBanner picture="bg_flower.png">
      <RimText id="labelToday" fontSize={26} color={ink.title} at={[26, 24]} />
      <FlowerPrize at={[30, 74]} />
      <RimText text="可给有资格参赛的玩家赠送鲜花" bold={false} at={[26, 174]} />
    </TopBanner>
    <Box at={[0, 228, PAGE_WIDTH, 40]}>
      <Captions at={{ 送花条件: 130, 进度: 350, 送花奖励: 480 }} />
    </Box>
    <VirtualList
      id="rewardList"
      item="prefab/wudaohui/WudaohuiFlowerItem"
      cell={[PAGE_WIDTH, 106]}
      gap={[0, 7]}
      select="none"
      at={[0, 270, PAGE_WIDTH, SUB_PAGE_HEIGHT - 270]}
    />
  </Page>
);

/** The second page of the arena's window. It sleeps until it is shown. */
export const tournament = (
  <Page active={false} script={scriptOf('WudaohuiMainViewScript')}>
    {start}
    <Page id="contest" active={false} script={scriptOf('WudaohuiBattleMainScript')}>
      <ViewStack id="subPages" left={0} right={0} bottom={0} height={SUB_PAGE_HEIGHT}>
        {[fights, scores, popularity, flowers]}
      </ViewStack>
      <TabBar
        id="subTabs"
        stack="subPages"
        width={PAGE_WIDTH}
        tabs={[
          { caption: '比武', redId: FIGHTS_DOT },
          '积分排名',
          '人气排名',
          { caption: '鲜花', redId: FLOWERS_DOT },
        ]}
      />
    </Page>
  </Page>
);
