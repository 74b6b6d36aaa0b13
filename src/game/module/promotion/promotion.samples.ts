/*
 * Supplies the activity ids with which the two promotion windows can be opened as samples.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { Activity } = LocationIds;

export default {
  [Activity.AddToDesktopView]: { full: () => ({ actId: 24002 }) },
  [Activity.SubscribeView]: { full: () => ({ actId: 24003 }) },
} satisfies WindowSamples;
