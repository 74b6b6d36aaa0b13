/*
 * Draws one property on a stripe: a sign, its key, and a value that is right-aligned and shrinks
 * within the space after x 136.
 */
import { Box, Image, ink, PaperText, piece } from '@content/kit';

export default (
  <Box size={[280, 44]} script="game/module/common/PropertyItemScript">
    <Image skin={piece('stripe')} inset={0} />
    <Image id="imageSign" at={[6, 6, 32, 32]} />
    <PaperText id="labelKey" fontSize={22} color={ink.quietOnPaper} x={44} centerY={0} />
    <PaperText
      id="labelValue"
      bold
      left={136}
      right={10}
      top={0}
      bottom={0}
      align="right"
      valign="middle"
      shrink
    />
  </Box>
);
