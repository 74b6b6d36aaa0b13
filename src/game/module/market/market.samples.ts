/*
 * Provides named sets of arguments for the market's windows. Where plain values are not enough,
 * trading first brings about the state through the service: a bid on the second listing, a lot of
 * the player's put up for sale, and then the tab to open.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { BuyType, MarketFilter, MarketType } from '@/core/const/trade/market';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { nextBid } from '@/services/market/bids';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Market } = LocationIds;
const LOT = { id: 210100002, uid: 1 };

/** The player is ahead in one auction, and has put up a lot himself. */
async function trading(tab: number): Promise<{ tab: number }> {
  const { marketService, playerService } = ServiceCenter;
  await marketService.showMarket(MarketType.Server);
  // The leading comma skips the first listing; with fewer than two listings this line throws.
  const [, { goodsUid, itemCid, offer, guest }] = marketService.getGoodsList(MarketFilter.All);
  // If the player leads already, as after an earlier run, no further bid is placed.
  if (guest !== playerService.userInfo.uid) {
    const bid = nextBid(marketService.getMaterialById(itemCid)!, offer);
    await marketService.buyMarket(MarketType.Server, goodsUid, BuyType.Bid, bid);
  }
  const [lot] = marketService.getAllUserMarketItems();
  if (lot) await marketService.sellMarket(lot.uid);
  return { tab };
}

export default {
  [Market.MarketMainView]: {
    plain: () => ({}),
    ahead: () => trading(0),
    own: { gm: ['give 210100002 1'], args: () => trading(2) },
  },
  [Market.MarketTips]: { bid: () => ({ cost: 144, name: '召唤符', type: BuyType.Bid, uid: 0 }) },
  [Market.MarketUseTips]: { charms: () => LOT },
  [Market.MarketItem]: { two: () => [LOT, { id: 210300002, uid: 2 }] },
} satisfies WindowSamples;
