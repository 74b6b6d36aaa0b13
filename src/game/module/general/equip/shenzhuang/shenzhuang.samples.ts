/*
 * Names the cases in which the two god-equipment windows are opened as samples, all with empty
 * arguments.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { General } = LocationIds;

const none = () => ({});

export default {
  [General.GeneralShenZhuangView]: { worn: none, first: { as: 'lv30', args: none } },
  [General.GeneralSZDecompose]: { full: none, empty: { as: 'lv30', args: none } },
} satisfies WindowSamples;
