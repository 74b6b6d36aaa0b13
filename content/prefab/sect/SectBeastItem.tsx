/*
 * Draws a beast's icon, 88 square inside a 108 frame, with a selection frame that starts hidden.
 */
import { Box, Image, piece } from '@content/kit';

export default (
  <Box size={[108, 108]} script="game/module/sect/sub/SectBeastItemScript">
    <Image skin={piece('frame-0')} inset={0} />
    <Image id="imageBeastIcon" inset={10} />
    <Image id="imageChooseIcon" skin={piece('frame-select')} inset={0} visible={false} />
  </Box>
);
