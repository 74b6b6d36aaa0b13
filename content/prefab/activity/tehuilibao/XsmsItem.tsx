/*
 * Lays out a sale card: a picture with name and rewards, a countdown to the end, and a mask with a
 * countdown to the opening.
 */
import { Box, Countdown, FeastTitle, Image, ink, piece, RedDot, RewardGrid } from '@content/kit';
import { SALE_CELL } from '@content/view/activity/tehuilibao/cells';

/**
 * Later children draw on top, so the mask covers the name, rewards and pill, while the frame and
 * red dot stay visible above it. The rewards ignore touch, which leaves taps to the card.
 */
export default (
  <Box size={SALE_CELL} script="game/module/activity/tehuilibao/XsmsItemScript">
    <Image id="imageBg" inset={0} />
    <Image skin={piece('shade-left')} left={0} top={0} bottom={0} width={440} />
    <FeastTitle id="labelName" fontSize={64} at={[24, 28]} />
    <RewardGrid
      id="rewards"
      line="horizontal"
      cell={84}
      gap={[12, 0]}
      showName={false}
      showCount={false}
      touch="none"
      at={[28, 134, 300, 84]}
    />
    <Image id="boxTime" skin={piece('pill')} size={[340, 44]} x={22} bottom={26}>
      <Countdown id="timeLeft" pattern="剩余 {p0}" stroke={0} centered />
    </Image>
    <Box id="boxMask" inset={2} fill="#0B171CA0">
      <Countdown id="opensIn" fontSize={30} color={ink.heading} x={28} bottom={30} />
    </Box>
    <Image skin={piece('picture-frame')} inset={-1} />
    <RedDot id="imageRed" right={8} top={8} />
  </Box>
);
