/*
 * One reward of a gift, with a wear note below and a dark veil with a tick for the selection.
 */
import { Box, Image, ItemIcon, ink, piece, Text } from '@content/kit';

/**
 * The veil is centred across the box, since 12 + 44 is half of 112.
 */
export default (
  <Box size={[112, 156]} script="game/module/package/PackageGiftRewardsItemScript">
    <ItemIcon id="reward" at={[8, 10]} tooltip={false} onLacquer nameRoom={7} touch="none" />
    <Text id="labelWear" fontSize={18} color={ink.quietOnLacquer} centerX={0} y={130} />
    <Box id="imageSelect" at={[12, 14, 88, 88]} fill="#0B171C80">
      <Image skin={piece('tb_gou')} size={[60, 51]} centered />
    </Box>
  </Box>
);
