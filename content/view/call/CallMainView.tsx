/*
 * Lays out the main summoning window from top to bottom: a stage with three animated heroes and
 * the side buttons, the score bar with its exchange button, then one banner for the senior summon
 * and one for the friendly summon. Both banners hold the same item script and the same
 * `CallButtons`, and differ in the `callId` handed to the script.
 */
import {
  Box,
  DarkButton,
  footOf,
  Image,
  ink,
  MedalButton,
  ProgressBar,
  piece,
  RedDot,
  RimText,
  Script,
  Stage,
  Text,
  TopBanner,
  Window,
} from '@content/kit';
import { showSkeleton } from '@/config/rows/paths';
import { CallKind } from '@/core/const/lineup/call';
import { CallButtons } from './buttons';

/**
 * The stage starts at 58 and so ends at 498, 6 above the score box at 504. The figures measure
 * their footing from this height too, so they move with it.
 */
const STAGE_HEIGHT = 440;
/**
 * Shared by both banners: the senior one runs from 588 to 868 and the friendly one starts at 876.
 * A taller panel needs the second banner moved down as well.
 */
const PANEL_HEIGHT = 280;

/** One of the great heroes that a summon may bring. */
const Figure = ({ look, x, back = 0, scale }: { look: number; x: number; back?: number; scale: number }) => (
  <Box at={[x, footOf(STAGE_HEIGHT) + 14 - back, 0, 0]} scale={scale}>
    <Script of="framework/avatar/MovieClipScript" skin={showSkeleton(look)} action="stand" loop />
  </Box>
);

/**
 * Goes in as a child of each banner, so two instances of one script run side by side, told apart
 * by `callId` alone.
 */
const panel = (callId: CallKind) => <Script of="game/module/call/CallItemScript" callId={callId} />;

/**
 * The two rear figures come before the front one because later children are drawn on top;
 * `back={18}` lifts them by 18 and their smaller scale adds depth. The ids inside `CallButtons`
 * occur once in each banner, so they are unique only within `seniorPanel` or `friendlyPanel`.
 */
export default (
  <Window id="CallMainView" script="game/module/call/CallMainScript" title="召唤">
    <Stage picture="bg_zaohuan.jpg" at={[18, 58]} height={STAGE_HEIGHT}>
      <Figure look={2026} x={218} back={18} scale={0.72} />
      <Figure look={2015} x={438} back={18} scale={0.72} />
      <Figure look={2014} x={328} scale={0.86} />
      <MedalButton id="btnHandbook" skin="atlas/mall/medal-book.png" caption="图鉴" at={[56, 64]}>
        <RedDot redId={670001} right={0} top={-2} />
      </MedalButton>
      <MedalButton id="btnRecommend" skin="atlas/mall/medal-lineups.png" caption="推荐" at={[56, 164]} />
      <MedalButton id="btnRule" skin={piece('medal-rules')} caption="概率" at={[600, 64]} />
    </Stage>
    <Box at={[18, 504, 656, 78]}>
      <Text id="labelScoreDes" fontSize={22} color={ink.heading} at={[12, 6]} />
      <ProgressBar id="barScore" labelId="labelScore" colour="blue" width={484} height={26} x={10} y={42} />
      <DarkButton id="btnExchange" caption="兑换" width={140} right={4} y={4}>
        <RedDot redId={670000} right={0} top={-4} />
      </DarkButton>
    </Box>
    <TopBanner id="seniorPanel" picture="bg_gaoji.jpg" title="高级召唤" at={[18, 588]} height={PANEL_HEIGHT}>
      {panel(CallKind.Senior)}
      <Image id="imagePromise" at={[22, 76]} />
      <RimText
        id="labelSuperbNum"
        fontSize={28}
        color={ink.goodOnLacquer}
        at={[104, 76, 44, 36]}
        align="center"
        valign="middle"
      />
      <CallButtons gold x={22} y={124} width={392} />
    </TopBanner>
    <TopBanner
      id="friendlyPanel"
      picture="bg_youqing.jpg"
      title="友情召唤"
      note="与道友互赠友情点，有缘可得SR"
      at={[18, 876]}
      height={PANEL_HEIGHT}
    >
      {panel(CallKind.Friendly)}
      <CallButtons x={22} y={136} width={392} />
    </TopBanner>
  </Window>
);
