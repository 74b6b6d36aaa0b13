import { LocationIds } from '@/core/const/LocationIds';
import { BuyType } from '@/core/const/trade/market';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { Market } = LocationIds;
const LOT = { id: 210100002, uid: 1 };

export default {
  [Market.MarketTips]: { bid: () => ({ cost: 144, name: '召唤符', type: BuyType.Bid, uid: 0 }) },
  [Market.MarketUseTips]: { charms: () => LOT },
  [Market.MarketItem]: { two: () => [LOT, { id: 210300002, uid: 2 }] },
} satisfies WindowSamples;
