import { Box, FaceLight, HeroFace, Image, piece, RedDot } from '@content/kit';
import { AwayMask } from './PartnerSelectItem';

export default (
  <HeroFace id="PartnerPackItem" script="game/module/partner/PartnerPackItemScript" touch="catch">
    <AwayMask />
    <Image id="imageFighting" skin="atlas/general/tb_zhan.png" right={-4} bottom={22} />
    <Box id="boxTick" size={[38, 38]} right={-2} bottom={-2}>
      <Image skin={piece('check-off')} />
      <Image id="imageTick" skin={piece('check-on')} />
    </Box>
    <RedDot id="imageRed" />
    <FaceLight />
  </HeroFace>
);
