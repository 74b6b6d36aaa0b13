import { Box, Image, piece } from '@content/kit';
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
    <Box id="imageTick" fill="#0B171C80" inset={4} visible={false}>
      <Image skin={piece('check-on')} size={[44, 44]} centered />
    </Box>
  </Box>
);
