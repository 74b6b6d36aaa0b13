/*
 * Lays out the login gift page: a stage with its countdown, the prize sheet and one claim button.
 * The red dot is a child of the button, so it moves and hides along with it.
 */
import {
  ACTIVITY_PAGE,
  Box,
  FeastTitle,
  GoldButton,
  PAGE_WIDTH,
  RedDot,
  RimText,
  Stage,
  TimeLeft,
} from '@content/kit';
import { PrizeSheet } from '../../../view/activity/prizeSheet';

/**
 * The sheet ends at 858 (632 + 226), which leaves 20 above the button at 878.
 */
export default (
  <Box size={ACTIVITY_PAGE} script="game/module/activity/limited/ActLimitLoginScript">
    <Stage picture="bg_dlyl.jpg" height={620} foot={170}>
      <FeastTitle text="登录有礼" fontSize={68} centerX={0} y={62} />
      <RimText text="活动期间每天登录均可领取奖励" fontSize={26} centerX={0} bottom={70} />
      <TimeLeft centerX={0} bottom={18} />
    </Stage>
    <PrizeSheet at={[0, 632, PAGE_WIDTH, 226]} />
    <GoldButton id="btnClaim" caption="领取" plate="l" centerX={0} y={878}>
      <RedDot id="imageRed" right={8} top={-4} />
    </GoldButton>
  </Box>
);
