import type { ItemRef } from '@/core/const/items';
import type { JumpId } from '../ids';

/** What a feature's table gives to a shop to sell, so that an item's source and its offer are one line. */
export interface Ware {
  item: ItemRef;
  shop: JumpId.CouponShop | JumpId.DiscountShop | JumpId.HonorShop | JumpId.SectShop;
  /** In the shop's own currency. */
  price: number;
  /** How often a week; else it is sold only once. */
  weekly?: number;
}
