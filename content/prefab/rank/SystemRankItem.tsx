/*
 * Adds a centred title picture to the kit's rank row.
 */
import { Box, Image, RankRow } from '@content/kit';

export default (
  <RankRow script="game/module/rank/SystemRankItemScript">
    <Box at={[300, 0, 150, 100]} touch="none">
      <Image id="imageTitle" centered />
    </Box>
  </RankRow>
);
