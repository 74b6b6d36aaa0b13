/*
 * Lays out a limited-time pack page: a stage with the pack's name, a paper strip of rewards, then
 * the countdown, purchase limit and buy button.
 */
import {
  ACTIVITY_PAGE,
  Box,
  FeastTitle,
  GoldButton,
  ink,
  Markup,
  PAGE_WIDTH,
  Paper,
  RewardGrid,
  Stage,
  Text,
  TimeLeft,
} from '@content/kit';

/**
 * The stage picture, names and button caption are not fixed here but have ids, so one layout can
 * serve different packs.
 */
export default (
  <Box size={ACTIVITY_PAGE} script="game/module/activity/packs/LimitRewardScript">
    <Stage picture="bg_xianshi1.jpg" pictureId="imageBg" height={600} foot={190}>
      <FeastTitle id="labelName" centerX={0} y={462} />
      <Markup id="htmlName" size={[400, 40]} fontSize={26} align="center" centerX={0} y={544} />
    </Stage>
    <Paper at={[0, 610, PAGE_WIDTH, 186]}>
      <RewardGrid id="rewards" line="horizontal" gap={[44, 0]} middle at={[0, 32, PAGE_WIDTH, 96]} />
    </Paper>
    <TimeLeft caption="剩余时间：" at={[24, 816]} />
    <Text id="labelLimit" fontSize={26} bold color={ink.heading} right={32} y={820} />
    <GoldButton id="btnBuy" plate="l" centerX={0} y={878} />
  </Box>
);
