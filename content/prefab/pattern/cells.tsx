/*
 * Holds the pattern cell and the grid that lists patterns, so that slots and bag share one look.
 * Props are spread after the defaults, so a caller can replace the id, as the slots of the top
 * stage do.
 */
import { Box, Image, ItemIcon, type PropsOf, RimText, Stars, VirtualList } from '@content/kit';

/**
 * Side of a cell; the grid's width depends on it: 6 * 100 + 5 * 8 = 640.
 */
export const CELL = 100;

/** A script binds it with `node(PatternItemScript)`. */
export const PatternCell = ({ children, ...box }: PropsOf<typeof Box>) => (
  <Box id="cell" size={[CELL, CELL]} script="game/module/general/pattern/PatternItemScript" {...box}>
    <ItemIcon id="item" size={[CELL, CELL]} showName={false} showCount={false} touch="none" />
    <Image id="imageSlot" at={[3, 3, 30, 30]} />
    <RimText id="labelStre" fontSize={20} right={8} top={5} />
    <Stars id="boxStars" star={20} left={0} right={0} bottom={6} />
    {children}
  </Box>
);

/** Six patterns to a row, 640 wide. */
export const PatternGrid = (list: Partial<PropsOf<typeof VirtualList>>) => (
  <VirtualList
    id="grid"
    item="prefab/pattern/PatternPackageItem"
    cell={[CELL, CELL]}
    columns={6}
    gap={[8, 8]}
    width={640}
    {...list}
  />
);
