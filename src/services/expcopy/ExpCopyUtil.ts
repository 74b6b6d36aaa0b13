import type { ItemRef } from '@/core/const/items';

export class ExpCopyUtil {
  /** How many of an item a run has gathered. */
  static getRewardNum(awards: readonly ItemRef[], itemId: number): number {
    return awards.find(({ id }) => id === itemId)?.n ?? 0;
  }
}
