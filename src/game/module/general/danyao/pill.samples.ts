/*
 * Lists the sample arguments, empty objects here, with which two pill windows can be opened.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

export default {
  [LocationIds.General.DanYaoMainView]: { full: () => ({}), empty: { as: 'new' } },
  [LocationIds.Pet.PetDanYaoMainView]: { full: () => ({}) },
} satisfies WindowSamples;
