/*
 * Sample starting states for two VIP windows, keyed by location id; satisfies checks their shape
 * without widening the type.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { Vip } = LocationIds;

export default {
  [Vip.VipMainView]: { far: { gm: ['vip 7'] }, midway: { as: 'lv30' }, top: {} },
  [Vip.VipTalkView]: { offer: { gm: ['vip 0'] } },
} satisfies WindowSamples;
