/*
 * Lays out a fashion piece to pick for resolving; the icon ignores touch, and the tick starts
 * hidden.
 */
import { Box, Image, ItemIcon, piece } from '@content/kit';

export default (
  <Box size={[96, 96]} script="game/module/attire/FashionResolveItemScript">
    <ItemIcon id="item" showName={false} showCount={false} showGlow={false} touch="none" />
    <Image id="imageSelect" skin={piece('tb_gou')} size={[54, 46]} right={-4} bottom={0} visible={false} />
  </Box>
);
