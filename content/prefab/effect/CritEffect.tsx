/*
 * Shows a critical hit as a word, a times sign and a multiplier, with an added gain below. The
 * anchor places it by its centre, so it scales around that point.
 */
import { Box, HBox, Image, ink, piece, RimText } from '@content/kit';

export default (
  <Box size={[320, 110]} anchor={[0.5, 0.5]} touch="none" script="game/module/core/effect/CritEffectScript">
    <HBox size={[320, 70]} gap={2} align="center" justify="center">
      <Image skin={piece('word-crit')} />
      <RimText text="×" fontSize={36} color={ink.heading} stroke={3} />
      <RimText id="labCrit" font="Serif" fontSize={54} color={ink.heading} stroke={3} />
    </HBox>
    <RimText id="labAdd" fontSize={28} color={ink.goodOnLacquer} centerX={0} y={72} />
  </Box>
);
