/*
 * Shows an item icon with a title picture centred near its top left corner.
 */
import { Box, Image, ItemIcon } from '@content/kit';

export default (
  <Box id="CallHeroItem" size={[84, 84]} script="game/module/call/CallHeroItemScript">
    <ItemIcon id="itemIcon" size={[84, 84]} onLacquer nameSize={18} nameRoom={7} />
    <Image id="imageTitle" at={[20, 2]} anchor={[0.5, 0.5]} touch="none" />
  </Box>
);
