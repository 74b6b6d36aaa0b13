import type { BuyType } from '@/core/const/trade/market';
import { MarketServiceEvents } from '@/core/events/trade/MarketServiceEvents';
import { ignoresTap, ingots } from '@/game/view/shortage';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Bids or buys, unless the tap is too early for that; there is nothing to await then. */
export function purchase(goodsUid: number, type: BuyType, price: number): Promise<void> | undefined {
  if (ignoresTap(ingots(price))) return undefined;
  return send(goodsUid, type, price);
}

/** Has the lists show what has become of the listing, also where somebody was quicker. */
async function send(goodsUid: number, type: BuyType, price: number): Promise<void> {
  const { marketService } = ServiceCenter;
  await marketService.buyMarket(marketService.ctype, goodsUid, type, price);
  marketService.dispatchEvent(MarketServiceEvents.MarketRefresh);
}
