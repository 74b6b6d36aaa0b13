/*
 * Gives sample arguments for two windows of the daily events, with a low and a full ghost and one
 * that must be refused.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { Activity } = LocationIds;

export default {
  [Activity.DailyActivityView]: { full: () => ({}) },
  [Activity.GrabGhostInfoView]: {
    low: { as: 'lv30', args: () => ({ uid: 0, huntsId: 2 }) },
    full: () => ({ uid: 0, huntsId: 6 }),
    // A level of 7 has no row, so prepare says no.
    refused: () => ({ uid: 0, huntsId: 7 }),
  },
} satisfies WindowSamples;
