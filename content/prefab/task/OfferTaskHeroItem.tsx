/*
 * Puts a mask over a hero face and a tick above both.
 */
import { Box, HeroFace, Tick } from '@content/kit';

export default (
  <Box size={[104, 104]} script="game/module/task/OfferTaskHeroItemScript">
    <HeroFace id="face" />
    <Box id="boxMask" fill="#0B171CA6" inset={4} />
    <Tick />
  </Box>
);
