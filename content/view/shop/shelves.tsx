/*
 * Holds the list of offers that the shop windows share; they differ in where they place it.
 */
import { PAGE_WIDTH, type PropsOf, VirtualList } from '@content/kit';

/**
 * Width, then height; three of them take 636.
 */
export const OFFER_CELL = [212, 280] as const;

/** The offers of any shop, three abreast. */
export const Shelves = (list: Partial<PropsOf<typeof VirtualList>>) => (
  <VirtualList
    id="offers"
    item="prefab/shop/ShopItem"
    sign="CustomListScript.shopItem"
    cell={OFFER_CELL}
    columns={3}
    margin={[0, 6]}
    select="none"
    width={PAGE_WIDTH}
    {...list}
  />
);
