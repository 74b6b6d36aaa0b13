/*
 * A fabao cell with a tick, and its piece count below.
 */
import { Box, Text, Tick } from '@content/kit';
import { FabaoCell } from './cell';

/**
 * The cell takes 104 of the height of 136, which leaves 32 for the label.
 */
export default (
  <Box
    id="FabaoEquipSelectItem"
    size={[104, 136]}
    script="game/module/fabao/FabaoEquipSelectItemScript"
    touch="catch"
  >
    <FabaoCell id="cell">
      <Tick />
    </FabaoCell>
    <Text id="labelPiece" fontSize={20} centerX={0} bottom={2} />
  </Box>
);
