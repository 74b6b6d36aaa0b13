/*
 * Gives the blessing windows one list with the same item and row size, while the caller sets
 * place, height and selection.
 */
import { type PropsOf, VirtualList } from '@content/kit';

/**
 * Its first number is also the width of the list, so rows fill it from side to side.
 */
export const WISH_ROW = [600, 128] as const;

/** The list "wishes", of blessing ids. */
export const Wishes = (list: Omit<PropsOf<typeof VirtualList>, 'item' | 'cell'>) => (
  <VirtualList
    id="wishes"
    item="prefab/treasure/TreasureWishItem"
    cell={WISH_ROW}
    width={WISH_ROW[0]}
    centerX={0}
    {...list}
  />
);
