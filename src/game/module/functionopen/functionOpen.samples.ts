/*
 * Gives sample arguments for the function popup: one function id alone, and three together.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

export default {
  [LocationIds.Function.FunctionOpenView]: {
    one: () => ({ funcOpenIds: [2000012] }),
    several: () => ({ funcOpenIds: [7100021, 2, 5] }),
  },
} satisfies WindowSamples;
