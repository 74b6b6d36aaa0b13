/*
 * Shows the first award of a log entry with its amount, or nothing when it has none.
 */
import type { msgActivity } from '@/generated/messages';
import { countAndName, LogItemBase } from '../draws/LogItemBase';

export class Act36LogItemScript extends LogItemBase {
  protected describe({ awards: [first] }: msgActivity.DrawLog) {
    return { prize: first ? countAndName(first) : '' };
  }
}
