/*
 * Names the prize in a draw log's row by the first award alone, or leaves it blank when the entry
 * has none.
 */
import { ResourceId } from '@/core/const/items';
import { nameOf } from '@/game/view/shortage';
import type { msgActivity } from '@/generated/messages';
import { countAndName, LogItemBase } from '../draws/LogItemBase';

export class Act33ItemScript extends LogItemBase {
  protected describe({ awards: [first] }: msgActivity.DrawLog) {
    if (!first) return { prize: '' };
    // Gold is told with its amount, other prizes by name only.
    return { prize: first.id === ResourceId.Gold ? countAndName(first) : nameOf(first) };
  }
}
