/*
 * Samples of the recharge window, one untouched and one after a payment command.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

export default {
  [LocationIds.Recharge.RechargeView]: { plain: {}, bought: { as: 'lv30', gm: ['pay 9'] } },
} satisfies WindowSamples;
