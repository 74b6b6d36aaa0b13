/*
 * Names the states in which the spirit window and the skill card can be shown, the card once
 * locked and once open.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { SpiritMainView, SpiritSkillInfoView } = LocationIds.Spirit;

export default {
  [SpiritMainView]: { far: {}, first: { as: 'new' } },
  [SpiritSkillInfoView]: {
    locked: () => ({ id: 9501001, lv: 2, see: true }),
    open: () => ({ id: 9507051, lv: 12 }),
  },
} satisfies WindowSamples;
