import type { ItemRef } from '@/core/const/items';
import type { msgPlayer } from '@/generated/messages';

/** One product that is bought with money. */
export class RechargeInfo {
  rechargeId = 0;
  /** A `RechargeType`. */
  type = 0;
  /** Its place among the products of its type. */
  order = 0;
  /** The price in yuan. */
  rmb = 0;
  reward: ItemRef[] = [];
  /** The bonus on top. */
  give: ItemRef[] = [];
  /** The product's id at the platform. */
  itemId = '';
  icon = '';
  name = '';
  des = '';

  /** What the message doesn't carry stays as it was. */
  parse(message: msgPlayer.RechargeItem): this {
    return Object.assign(this, message);
  }

  getRewards(): ItemRef[] {
    return [...this.reward, ...this.give];
  }
}
