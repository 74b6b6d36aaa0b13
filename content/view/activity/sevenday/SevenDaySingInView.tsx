/*
 * Lays out the seven-day login window: a banner, a card for each day, the rewards of the chosen
 * day and the claim button. Each card runs its own script, and the window's script ties the chosen
 * card to the sheet below.
 */
import {
  Box,
  DarkButton,
  FeastBanner,
  GoldButton,
  Image,
  ItemIcon,
  ink,
  PAGE_WIDTH,
  Paper,
  PaperText,
  piece,
  RedDot,
  RewardGrid,
  Row,
  Text,
  Window,
} from '@content/kit';

const [WIDTH, HEIGHT, GAP] = [155, 196, 12];
/**
 * An index and not a count, hence LAST + 1 cards below. The last card starts at 18 + 2 * 167 = 352
 * and is 322 wide, so it ends at 674, flush with the fourth card above it.
 */
const LAST = 6;

/** Four in the first row; in the second the last is as wide as two. */
const Day = ({ index }: { index: number }) => (
  <Box
    id="days"
    at={[
      18 + (index % 4) * (WIDTH + GAP),
      392 + Math.floor(index / 4) * (HEIGHT + GAP),
      index === LAST ? 2 * WIDTH + GAP : WIDTH,
      HEIGHT,
    ]}
    script="game/module/activity/welfare/SevenDayBoxScript"
  >
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <PaperText id="labelDay" font="Brush" fontSize={30} color={ink.accentOnPaper} centerX={0} y={14} />
    {index === LAST && <Image skin={piece('fx-glow')} size={[300, 190]} centerX={0} y={8} />}
    <ItemIcon id="item" centerX={0} y={56} nameRoom={22} touch="none" />
    <Image id="imageSelect" skin={piece('frame-select')} inset={-8} touch="none" />
    <RedDot id="imageRed" right={0} top={-2} />
  </Box>
);

/**
 * btnClaim, btnIdle and labelTips overlap at the foot and stand for different states; btnIdle
 * takes no touch.
 */
export default (
  <Window title="七天登录" script="game/module/activity/welfare/SevenDayScript">
    <FeastBanner
      picture="banner_qitian.jpg"
      title="七日豪礼"
      note={'次日登录送SR伙伴秦红玉，\n第三天送灵兽蛋，\n第七天送红色神装！'}
      height={320}
      at={[18, 58]}
    />
    {Array.from({ length: LAST + 1 }, (_, index) => (
      <Day index={index} />
    ))}
    <Paper at={[18, 812, PAGE_WIDTH, 224]}>
      <PaperText id="labelChosen" fontSize={28} bold centerX={0} y={20} />
      <RewardGrid id="rewards" line="horizontal" gap={[40, 0]} at={[76, 72, 520, 124]} />
    </Paper>
    <GoldButton id="btnClaim" plate="l" centerX={0} y={1056} />
    <DarkButton id="btnIdle" plate="l" centerX={0} y={1056} touch="none" />
    <Text id="labelTips" fontSize={28} color={ink.heading} centerX={0} y={1082} />
  </Window>
);
