/*
 * Draws one 60 square sign with a 76 square selection frame around it, which starts hidden.
 */
import { Box, Image, piece } from '@content/kit';

export default (
  <Box
    id="PatternPackageTypeItem"
    size={[88, 76]}
    script="game/module/general/pattern/PatternPackageTypeItemScript"
    touch="catch"
  >
    <Image id="imageSign" size={[60, 60]} centered />
    <Image id="imageSelect" skin={piece('frame-select')} size={[76, 76]} centered visible={false} />
  </Box>
);
