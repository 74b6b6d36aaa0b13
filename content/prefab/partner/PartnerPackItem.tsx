/*
 * A partner in the pack: the face with a veil for those away, and marks for fighting, ticked, red
 * dot and selection.
 */
import { Box, FaceLight, HeroFace, Image, piece, RedDot } from '@content/kit';
import { AwayMask } from './PartnerSelectItem';

/**
 * The veil comes first, so the marks stay readable on top of it. The empty tick box is always part
 * of "boxTick", and "imageTick" lies over it.
 */
export default (
  <HeroFace id="PartnerPackItem" script="game/module/partner/PartnerPackItemScript" touch="catch">
    <AwayMask />
    <Image id="imageFighting" skin="atlas/general/tb_zhan.png" left={-14} bottom={16} />
    <Box id="boxTick" size={[38, 38]} right={-10} bottom={14}>
      <Image skin={piece('check-off')} />
      <Image id="imageTick" skin={piece('check-on')} />
    </Box>
    <RedDot id="imageRed" />
    <FaceLight />
  </HeroFace>
);
