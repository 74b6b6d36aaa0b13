/*
 * Lays out a ranking row with a box for a title picture that takes no touches; the picture gets no
 * skin here and stays centred whatever its size.
 */
import { Box, Image, RankRow } from '@content/kit';

export default (
  <RankRow head script="game/module/tower/sub/TongTianTowerRankItemScript">
    <Box at={[350, 4, 130, 56]} touch="none">
      <Image id="imageTitle" centered />
    </Box>
  </RankRow>
);
