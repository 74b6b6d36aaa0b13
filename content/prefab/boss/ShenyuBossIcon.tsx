/*
 * Draws a boss cell: a selection frame behind the portrait, the level at the foot, and a killed
 * overlay with a countdown that takes no touches.
 */
import { Box, Countdown, Image, Portrait, RimText } from '@content/kit';

export default (
  <Box size={[112, 146]} script="game/module/boss/ShenyuBossIconScript">
    <Image id="imageSelect" skin="atlas/boss/pic_chosen.png" at={[-5, -1]} />
    <Portrait id="imageIcon" y={4} />
    <RimText id="labelLevel" centerX={0} bottom={0} />
    <Box id="boxKilled" inset={0} touch="none">
      <Image skin="atlas/boss/tb_yijisha.png" centerX={0} y={32} />
      <Countdown id="labelReborn" fontSize={20} centerX={0} y={72} />
    </Box>
  </Box>
);
