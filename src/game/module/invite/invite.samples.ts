/*
 * Opens the invitation window on activity 24001 as its full sample.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

export default {
  [LocationIds.Activity.InviteMainView]: { full: () => ({ actId: 24001 }) },
} satisfies WindowSamples;
