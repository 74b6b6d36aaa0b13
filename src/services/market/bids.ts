import type { MarketDefine } from '@/config/rows/item';
import type { ItemRef } from '@/core/const/items';
import { BuyType } from '@/core/const/trade/market';

/** A bid rises by this part of the starting price. */
const STEPS_A_FLOOR = 5;

/** The least that can be bid, given the highest bid so far. The local world counts by it too. */
export function nextBid({ floor, price }: MarketDefine, offer: number): number {
  return offer ? Math.ceil(Math.min(offer + floor / STEPS_A_FLOOR, price)) : floor;
}

export function costOf(lot: MarketDefine, offer: number, buyType: BuyType): number {
  return buyType === BuyType.BuyOut ? lot.price : nextBid(lot, offer);
}

/** What a lot stands for. */
export function goodsOf({ stype, item, itemnum }: MarketDefine, n = itemnum): ItemRef {
  return { t: stype, id: item, n };
}
