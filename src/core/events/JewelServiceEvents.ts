/** Sent on `JewelService`. */
export const JewelServiceEvents = {
  JewelPutOnEvent: 'JewelServiceEvents.JewelPutOnEvent',
  JewelTakeOffEvent: 'JewelServiceEvents.JewelTakeOffEvent',
  JewelComposeEvent: 'JewelServiceEvents.JewelComposeEvent',
  ForgeJewelPartChangedEvent: 'JewelServiceEvents.ForgeJewelPartChangedEvent',
} as const;
