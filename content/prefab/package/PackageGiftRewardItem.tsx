import { Box, Image, ItemIcon, piece } from '@content/kit';

export default (
  <Box size={[112, 140]} script="game/module/package/PackageGiftRewardsItemScript">
    <ItemIcon id="reward" at={[8, 10]} tooltip={false} onLacquer nameRoom={7} touch="none" />
    <Box id="imageSelect" at={[12, 14, 88, 88]} fill="#0B171C80">
      <Image skin={piece('tb_gou')} size={[60, 51]} centered />
    </Box>
  </Box>
);
