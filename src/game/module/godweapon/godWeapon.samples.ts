/*
 * Names the argument sets with which the two god weapon windows can be opened, grouped by window;
 * each skill sample is built by the same small helper.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { daysLater } from '@/game/view/daysLater';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { GodWeaponView, GodWeaponSkillView } = LocationIds.General;

const place = (skillIndex: number) => () => ({ weaponId: 1, skillIndex });

export default {
  [GodWeaponView]: { far: daysLater(2, {}), sealed: { ...daysLater(2, {}), as: 'new' } },
  [GodWeaponSkillView]: { top: place(1), learnt: place(2), unlearnt: place(4), refusedUnknown: place(5) },
} satisfies WindowSamples;
