import type { ItemRef } from '@/core/const/items';
import { rewardOf } from './amounts';

const BANDS: [best: number, worst: number | undefined, share: number][] = [
  [1, 1, 10],
  [2, 2, 7],
  [3, 3, 5],
  [4, 10, 3],
  [11, undefined, 2],
];

/** The five bands of an evening event's ranking, and their packages from `firstReward` on. */
export function rankBands(firstReward: number, prizeOf: (share: number) => ItemRef[]) {
  return {
    rows: BANDS.map(([max, min], index) => ({ id: index + 1, max, min, reward: firstReward + index })),
    rewards: BANDS.map(([, , share], index) => rewardOf(firstReward + index, ...prizeOf(share))),
  };
}
