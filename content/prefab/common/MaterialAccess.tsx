/*
 * Draws one source of a material as an icon over a name that shrinks to fit, with a recommended
 * tag laid across the top left corner.
 */
import { Box, Image, ink, piece, RimText, Text } from '@content/kit';

export default (
  <Box size={[108, 132]} script="game/module/common/MaterialAccessScript">
    <Image id="imageIcon" size={[96, 96]} centerX={0} y={4} />
    <Text
      id="labelName"
      fontSize={22}
      bold
      color={ink.heading}
      at={[0, 102, 108, 30]}
      align="center"
      shrink
    />
    <Image id="recommendIcon" skin={piece('tag-rose')} at={[-4, -2, 64, 28]}>
      <RimText text="推荐" fontSize={18} stroke={0} centered />
    </Image>
  </Box>
);
