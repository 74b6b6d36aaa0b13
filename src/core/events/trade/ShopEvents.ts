/** Sent on `ShopService`. */
export const ShopEvents = {
  ShopBuyEvent: 'ShopEvents.ShopBuyEvent',
} as const;
