/*
 * Sets up sample states for two activity windows, each by commands that open the activity, and in
 * one case make a payment, before the window is opened with its arguments.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { Activity } = LocationIds;

export default {
  [Activity.ActivityFuliCommonListView]: {
    fund: { gm: ['activity 21001'], args: () => ({ actEnterId: 70105, actId: 21001 }) },
  },
  [Activity.ZeroRmbView]: {
    full: { gm: ['activity 21701 999'], args: () => ({}) },
    bought: { gm: ['activity 21701 999', 'pay 100801'], args: () => ({}) },
  },
} satisfies WindowSamples;
