/*
 * Names sample states for the three daily windows: optional setup for the main one, functions that
 * return the arguments for the others.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { DailyTaskMainView, DailyTaskTipsView, RetrieveView } = LocationIds.DailyTask;

export default {
  [DailyTaskMainView]: { far: {}, early: { as: 'lv30', gm: ['task 38'] } },
  [DailyTaskTipsView]: { yields: () => ({ id: 5, type: 1 }), plain: () => ({ id: 22, type: 1 }) },
  [RetrieveView]: { unused: () => ({ id: 1 }) },
} satisfies WindowSamples;
