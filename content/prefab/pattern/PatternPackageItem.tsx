/*
 * Stacks a ground frame, the shared pattern cell and a tick, so the tick draws above the cell.
 */
import { Box, Image, piece, Tick } from '@content/kit';
import { CELL, PatternCell } from './cells';

export default (
  <Box
    id="PatternPackageItem"
    size={[CELL, CELL]}
    script="game/module/general/pattern/PatternPackageItemScript"
    touch="catch"
  >
    <Image skin={piece('frame-0')} inset={0} />
    <PatternCell />
    <Tick />
  </Box>
);
