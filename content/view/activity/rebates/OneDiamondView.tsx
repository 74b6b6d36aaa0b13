/*
 * Lays out an offer that a certain total of top-ups unlocks for one diamond. The stage counts down
 * to its end, the sheet shows the total needed, the rewards and the progress so far, and the
 * button buys it.
 */
import {
  Countdown,
  FeastTitle,
  GoldButton,
  HBox,
  ink,
  PAGE_WIDTH,
  Paper,
  PaperText,
  ProgressBar,
  RedDot,
  RewardGrid,
  RimText,
  Stage,
  Window,
} from '@content/kit';

/**
 * The sentences around countdown, labelPrice and labelPaid are split into pieces inside centred
 * boxes, so each line stays centred when its number grows or shrinks. The sheet ends at 710 + 326
 * = 1036, 20 above the button.
 */
export default (
  <Window title="1钻钜礼" script="game/module/activity/rebates/OneDiamondScript">
    <Stage picture="bg_yizuan.jpg" height={640} foot={190} at={[18, 58]}>
      <FeastTitle text="只要一钻，豪礼到手" centerX={0} y={498} />
      <HBox left={0} right={0} bottom={18} height={36} gap={4} align="center" justify="center">
        <Countdown id="countdown" fontSize={24} />
        <RimText text="后礼包消失" fontSize={24} />
      </HBox>
    </Stage>
    <Paper at={[18, 710, PAGE_WIDTH, 326]}>
      <HBox left={0} right={0} y={22} height={44} gap={4} align="center" justify="center">
        <PaperText text="累计充值" fontSize={28} bold />
        <PaperText id="labelPrice" fontSize={34} bold color={ink.badOnPaper} />
        <PaperText text="即可1钻购买" fontSize={28} bold />
      </HBox>
      <RewardGrid id="rewards" line="horizontal" gap={[44, 0]} middle at={[0, 86, PAGE_WIDTH, 96]} />
      <ProgressBar id="bar" colour="gold" width={520} centerX={0} y={234} />
      <HBox left={0} right={0} y={266} height={36} align="center" justify="center">
        <PaperText text="已充值：" />
        <PaperText id="labelPaid" bold color={ink.accentOnPaper} />
      </HBox>
    </Paper>
    <GoldButton id="btnBuy" caption="1钻购买" plate="l" centerX={0} y={1056}>
      <RedDot id="imageRed" right={8} top={-4} />
    </GoldButton>
  </Window>
);
