/*
 * Sample arguments for the shop window; tab is the shop's type less 1, so 6 opens type 7.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

export default {
  [LocationIds.Shop.ShopMain]: {
    coupons: () => ({ tab: 0 }),
    discount: () => ({ tab: 1 }),
    hunt: () => ({ tab: 6 }),
    midway: { as: 'lv30', args: () => ({ tab: 3 }) },
  },
} satisfies WindowSamples;
