import { Box, GoldButton, Nested, PAGE_WIDTH, type PropsOf } from '@content/kit';
import PatternTop, { TOP_HEIGHT } from './PatternTop';
import PatternUnder from './PatternUnder';

/** All that a `PatternWindowBase` binds. */
export const PatternPanel = (box: PropsOf<typeof Box>) => (
  <Box size={[PAGE_WIDTH, TOP_HEIGHT + 512]} {...box}>
    <Nested of={PatternTop} />
    <Nested of={PatternUnder} top={TOP_HEIGHT + 12} />
    <GoldButton id="btnDecompose" caption="分 解" right={0} y={TOP_HEIGHT + 10} />
  </Box>
);
