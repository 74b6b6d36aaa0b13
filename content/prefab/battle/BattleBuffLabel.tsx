/*
 * Lays out a floating buff name, centred on its origin.
 */
import { Box, Image } from '@content/kit';

export default (
  <Box size={[0, 0]} touch="none" script="game/module/battle/effect/BattleBuffLabel">
    <Image id="imgBuffName" centered />
  </Box>
);
