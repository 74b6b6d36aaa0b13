/*
 * Opening states for previews of the card window: both tabs when owned, and the forever card for
 * sale.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

export default {
  [LocationIds.Zhizun.ZhizunCardMainView]: {
    owned: () => ({ tab: 0 }),
    foreverOwned: () => ({ tab: 1 }),
    foreverForSale: { as: 'lv30', args: () => ({ tab: 1 }) },
  },
} satisfies WindowSamples;
