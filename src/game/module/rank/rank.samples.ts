/*
 * Names the argument sets with which the rank window is opened as a sample.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

export default {
  [LocationIds.Rank.SystemRankView]: {
    // Without a tab, prepare takes 0.
    power: () => ({}),
    unranked: { as: 'new', args: () => ({ tab: 1 }) },
    partners: () => ({ tab: 2 }),
    mounts: () => ({ tab: 5 }),
    wings: () => ({ tab: 6 }),
    tower: () => ({ tab: 7 }),
  },
} satisfies WindowSamples;
