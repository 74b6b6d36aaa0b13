/*
 * Draws a boss head 78 wide over a 96 wide ring, leaving 9 at either side.
 */
import { Box, Image, piece } from '@content/kit';

export default (
  <Box size={[96, 98]} script="game/module/soaring/SoaringBossHeadScript">
    <Image skin={piece('portrait-ring')} inset={0} />
    <Image id="imgHead" at={[9, 8, 78, 78]} />
  </Box>
);
