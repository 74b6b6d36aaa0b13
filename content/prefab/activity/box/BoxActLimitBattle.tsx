/*
 * Lays out the damage challenge page from top to bottom: a stage with title and countdown, a prize
 * sheet, the attempts line and the button to the fight. Texts without fixed wording carry ids,
 * through which the page's script can fill them.
 */
import {
  ACTIVITY_PAGE,
  Box,
  FeastTitle,
  GoldButton,
  PAGE_WIDTH,
  RimText,
  Stage,
  Text,
  TimeLeft,
} from '@content/kit';
import { PrizeSheet } from '../../../view/activity/prizeSheet';

/**
 * Heights are chained by hand: the sheet runs from 632 to 844, so a taller one would cover
 * labelTimes at 854.
 */
export default (
  <Box size={ACTIVITY_PAGE} script="game/module/activity/limited/ActLimitBattleScript">
    <Stage picture="bg_xstz.jpg" height={620} foot={170} model>
      <FeastTitle text="限时挑战" fontSize={46} at={[24, 62]} />
      <RimText text="伤害越高，奖励越丰厚" fontSize={26} centerX={0} bottom={70} />
      <TimeLeft caption="活动剩余时间：" centerX={0} bottom={18} />
    </Stage>
    <PrizeSheet heading="活动奖励" at={[0, 632, PAGE_WIDTH, 212]} />
    <Text id="labelTimes" fontSize={22} centerX={0} y={854} />
    <GoldButton id="btnFight" caption="前往挑战" plate="l" centerX={0} y={888} />
  </Box>
);
