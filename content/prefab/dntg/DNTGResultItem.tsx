/*
 * Adds a title picture, centred in a fixed box, to a ranking row with a head.
 */
import { Box, Image, RankRow } from '@content/kit';

export default (
  <RankRow head script="game/module/dntg/sub/DNTGResultItemScript">
    <Box at={[390, 22, 130, 56]} touch="none">
      <Image id="imageTitle" centered />
    </Box>
  </RankRow>
);
