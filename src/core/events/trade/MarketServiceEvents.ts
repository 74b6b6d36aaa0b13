/** Sent on `MarketService`. */
export const MarketServiceEvents = {
  NotifyMarketItemUpdate: 'MarketServiceEvents.NotifyMarketItemUpdate',
  MarketChange: 'MarketServiceEvents.MarketChange',
  MarketSearch: 'MarketServiceEvents.MarketSearch',
  MarketRefresh: 'MarketServiceEvents.MarketRefresh',
  MyMarketRefresh: 'MarketServiceEvents.MyMarketRefresh',
  RemoveItem: 'MarketServiceEvents.RemoveItem',
} as const;
