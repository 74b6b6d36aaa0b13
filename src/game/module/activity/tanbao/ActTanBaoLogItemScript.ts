/*
 * Reads the items out of a draw's award string and joins their names and counts into one text.
 */
import type { msgActivity } from '@/generated/messages';
import { itemsIn } from '../../kit/claims';
import { LogItemBase, nameAndCount } from '../draws/LogItemBase';

export class ActTanBaoLogItemScript extends LogItemBase {
  protected describe({ awardId }: msgActivity.DrawLog) {
    return { prize: itemsIn(awardId).map(nameAndCount).join('') };
  }
}
