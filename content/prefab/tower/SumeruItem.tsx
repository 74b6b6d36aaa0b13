/*
 * Adds a dark mask with a lock over the shared floor cell.
 */
import { Box, Image, piece } from '@content/kit';
import { FloorCell } from '@content/view/tower/parts';

export default (
  <FloorCell script="game/module/tower/sub/SumeruItem">
    <Box id="boxMask" inset={3} fill="#0B171C73">
      <Image skin={piece('lock')} x={92} y={42} />
    </Box>
  </FloorCell>
);
