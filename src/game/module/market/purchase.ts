import type { BuyType } from '@/core/const/trade/market';
import { MarketServiceEvents } from '@/core/events/trade/MarketServiceEvents';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Bids or buys, and has the lists show what has become of the listing, also where somebody was quicker. */
export async function purchase(goodsUid: number, type: BuyType, price: number): Promise<void> {
  const { marketService } = ServiceCenter;
  await marketService.buyMarket(marketService.ctype, goodsUid, type, price);
  marketService.dispatchEvent(MarketServiceEvents.MarketRefresh);
}
