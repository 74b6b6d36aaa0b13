/*
 * Holds the times, the value and the claimed targets of one race, and compares the times with the
 * server's clock at each read, so no timer is needed to open or end it.
 */
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import type { msgCompetition } from '@/generated/messages';

/** One race, and how far the player has come in it. */
export class CompetitionItemInfo {
  compId = 0;
  opentime = 0;
  endTime = 0;
  targetValue = 0;
  targetClaimIds: number[] = [];

  get hasOpened(): boolean {
    return this.opentime <= ServerTimeUtil.now();
  }

  /**
   * The limit belongs to the end: at exactly endTime the race is over, just as it is open at
   * exactly opentime.
   */
  get hasEnded(): boolean {
    return this.endTime <= ServerTimeUtil.now();
  }

  /**
   * Writes into the same object, so whoever holds the race sees the new values.
   */
  parse({ compId, openTime, endTime, targetValue, targetClaimIds }: msgCompetition.CompetitionItem): this {
    return Object.assign(this, { compId, opentime: openTime, endTime, targetValue, targetClaimIds });
  }
}
