/*
 * Lays out a 96 by 96 hero cell: ground, icon and frame share one square, the icon 5 in from each
 * edge. The tick is a child of the shade, so showing or hiding imageSelect switches both together.
 */
import { Box, Image, piece, Stars } from '@content/kit';

export default (
  <Box size={[96, 96]} script="game/module/treasure/TreasureReliveHeroPrefabScript">
    <Image id="imageGround" inset={0} />
    <Image id="imageIcon" inset={5} />
    <Image id="imageFrame" inset={0} />
    <Stars id="boxStars" left={0} right={0} bottom={7} />
    <Box id="imageSelect" inset={4} fill="#0B171C66">
      <Image skin={piece('tb_gou')} size={[60, 51]} centered />
    </Box>
  </Box>
);
