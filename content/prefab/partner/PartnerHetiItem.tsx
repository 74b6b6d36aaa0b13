/*
 * One partner's face with a progress bar below, both 4 from the left edge.
 */
import { Box, FaceLight, HeroFace, ProgressBar } from '@content/kit';

/**
 * The bar ends at 124 + 24 = 148, the full height.
 */
export default (
  <Box
    id="PartnerHetiItem"
    size={[112, 148]}
    script="game/module/partner/PartnerHetiItemScript"
    touch="catch"
  >
    <HeroFace id="face" at={[4, 10]}>
      <FaceLight />
    </HeroFace>
    <ProgressBar id="bar" width={104} height={24} at={[4, 124]} labelId="labelProgress" />
  </Box>
);
