/*
 * Lays out the weekend event as one window with three tabs: a daily gift, a lucky turntable and a
 * list of tasks that earn draw tokens. Each page has its own script beside the window's, and the
 * elements left without text or picture here are reached by their ids. The token links the last
 * two pages, since one spends it and the other shows how many were earned.
 */
import {
  Box,
  CLAIM_ROW,
  DarkButton,
  FeastBanner,
  FeastTitle,
  Glass,
  GoldButton,
  HBox,
  IconButton,
  Image,
  ink,
  Note,
  PAGE_WIDTH,
  Page,
  Paper,
  PaperText,
  piece,
  RedDot,
  RewardGrid,
  RimText,
  Stage,
  TabWindow,
  Text,
  UNDER_FEAST_BANNER,
  VirtualList,
} from '@content/kit';
import { DrawButtons, Turntable } from '../draws';
import { boardSlots, CARNIVAL_STAGE } from '../turntables';

const SCRIPTS = 'game/module/activity/act31';

/**
 * The paper starts at 652, leaving 12 below the 640 high stage; change the stage height and the
 * paper has to move with it.
 */
const gift = (
  <Page script={`${SCRIPTS}/Act31DailyRewardScript`}>
    <Stage picture="bg_weekend1.jpg" height={640}>
      <FeastTitle text="周末好礼" fontSize={76} centerX={0} y={92} />
      <Image skin={piece('shade-foot')} left={0} right={0} bottom={0} height={110} />
      <RimText id="labelDes" fontSize={26} centerX={0} bottom={28} />
    </Stage>
    <Paper at={[0, 652, PAGE_WIDTH, 246]}>
      <PaperText id="labelToday" fontSize={28} bold color={ink.accentOnPaper} centerX={0} y={24} />
      <RewardGrid id="rewards" line="horizontal" middle gap={[36, 0]} at={[20, 84, 616, 96]} />
    </Paper>
    <GoldButton id="btnClaim" plate="l" centerX={0} bottom={18} />
  </Page>
);

/**
 * CARNIVAL_STAGE sets the stage's height, the layout of the slots and the top of the token bar, so
 * all three move together when it changes. The bar sits 10 below the stage and holds the token's
 * picture, the amount owned and a button to get more.
 */
const turntable = (
  <Page script={`${SCRIPTS}/Act31LuckyScript`}>
    <Stage picture="bg_weekend2.jpg" height={CARNIVAL_STAGE}>
      <FeastTitle text="幸运转盘" fontSize={84} centerX={0} y={92} />
      <RimText id="labelDes" fontSize={24} centerX={0} y={208} />
      <Turntable id="turntable" slots={boardSlots(CARNIVAL_STAGE)} />
    </Stage>
    <Glass at={[0, CARNIVAL_STAGE + 10, PAGE_WIDTH, 64]}>
      <HBox inset={0} gap={8} align="center" justify="center">
        <Text text="我的抽奖令" color={ink.quietOnLacquer} />
        <Image id="imageToken" size={[48, 48]} />
        <Text id="labelTokens" fontSize={28} bold />
      </HBox>
      <IconButton id="btnAdd" skin={piece('btn-add')} size={[46, 46]} at={[520, 32]} />
    </Glass>
    <DrawButtons verb="抽奖" bottom={0} />
  </Page>
);

/**
 * The list is stretched between the banner and a strip of 70 at the bottom, which is kept free for
 * the note and the button to the draw. Enlarging either of these needs a larger inset, or rows
 * would run beneath them.
 */
const tasks = (
  <Page script={`${SCRIPTS}/Act31SurprisedScript`}>
    <FeastBanner picture="bg_weekend3.jpg" title="惊喜掉落" note="">
      <Box at={[22, 186, 330, 56]}>
        <Image skin={piece('pill')} inset={[6, 0, 6, 0]} />
        <HBox inset={0} gap={4} align="center" justify="center">
          <Text text="已获得抽奖令：" fontSize={22} />
          <Image id="imageToken" size={[48, 48]} />
          <Text id="labelEarned" fontSize={26} bold color={ink.goodOnLacquer} />
        </HBox>
      </Box>
    </FeastBanner>
    <VirtualList
      id="rows"
      item="prefab/activity/act31/Act31SurprisedItem"
      cell={CLAIM_ROW}
      select="none"
      inset={[UNDER_FEAST_BANNER, 0, 70, 0]}
    />
    <Note id="labelNote" fontSize={22} x={12} bottom={16} />
    <DarkButton id="btnLucky" plate="s" caption="前往抽奖" width={160} right={8} bottom={4} />
  </Page>
);

/**
 * Places the red dot at a tab's upper right corner, raised by 4; the id tells the dots apart.
 */
const dot = (id: string) => <RedDot id={id} right={0} top={-4} />;

/**
 * Only the gift and turntable tabs carry a red dot; the task tab has none, so code must not expect
 * a third id.
 */
export default (
  <TabWindow
    title="周末狂欢"
    script={`${SCRIPTS}/Activity31MianScript`}
    tabs={[
      { caption: '每日好礼', page: gift, extra: dot('redGift') },
      { caption: '幸运转盘', page: turntable, extra: dot('redTurntable') },
      { caption: '惊喜掉落', page: tasks },
    ]}
  />
);
