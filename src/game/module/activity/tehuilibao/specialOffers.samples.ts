/*
 * Sets up sample states of the three special-offer windows, each with the commands to run first
 * and the arguments to open with.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { Activity } = LocationIds;
const gm = ['activity 22401', 'activity 22501', 'pay 104401'];
/**
 * Gives "activity 22401 0" to "activity 22409 0", which leaves the discount shop alone.
 */
const withoutSales = Array.from({ length: 9 }, (_, day) => `activity ${22401 + day} 0`);

export default {
  [Activity.TehuilibaoMainView]: {
    sales: { gm, args: () => ({}) },
    discounts: { as: 'lv30', gm: [...withoutSales, 'activity 22501'], args: () => ({}) },
  },
  [Activity.XsmsBuyMainView]: { full: { gm, args: () => ({ actId: 22401 }) } },
  [Activity.Act45ShopBuyView]: { full: { gm, args: () => ({ actId: 22501, act45Id: 2250104 }) } },
} satisfies WindowSamples;
