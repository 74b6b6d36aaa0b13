import type { ItemRef } from '@/core/const/items';

/** Where the player stands in the west copy. */
export class WestInfo {
  /** The present stage, counted from 1. */
  id = 0;
  /** Every stage is won, and the ladder waits for its reset. */
  isPass = false;
  /** Server time of the next reset. */
  endTime = 0;
  /** The highest stage ever cleared. */
  topId = 0;
  /** The power recommended for the present stage. */
  power = 0;
  /** What the last challenge won. */
  awards: readonly ItemRef[] = [];
}
