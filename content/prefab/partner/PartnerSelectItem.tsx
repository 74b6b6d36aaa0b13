import { Box, FaceLight, HeroFace, Image, piece } from '@content/kit';

/** Lies over a partner that has been sent on a bounty. */
export const AwayMask = () => (
  <Box id="boxAway" inset={4} fill="#0B171C99">
    <Image skin="atlas/general/wz_paiqianz.png" centered />
  </Box>
);

export default (
  <HeroFace id="PartnerSelectItem" script="game/module/partner/PartnerSelectItemScript" touch="catch">
    <AwayMask />
    <FaceLight>
      <Image skin={piece('check-on')} right={-2} bottom={22} />
    </FaceLight>
  </HeroFace>
);
