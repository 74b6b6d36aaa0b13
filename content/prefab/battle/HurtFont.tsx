import { Box, Digits, HBox } from '@content/kit';

/** It stands on its origin, and so clear of the bars below. */
export default (
  <Box size={[0, 0]} touch="none" script="game/module/battle/effect/HurtLabelScript">
    <HBox align="center" gap={-8} scale={0.75} centerX={0} bottom={4}>
      <Digits id="clipPrefix" />
      <Digits id="clipSuffix" />
    </HBox>
  </Box>
);
