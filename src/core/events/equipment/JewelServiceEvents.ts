import type { ItemRef } from '../../const/items';
import { eventName } from '../../GameEvent';

export interface JewelComposed {
  /** The jewels that went to the bag. */
  awards: readonly ItemRef[];
  /** The jewel that was made. */
  jewelId: number;
  cirtNum: number;
}

/** Sent on `JewelService`. */
export const JewelServiceEvents = {
  JewelPutOnEvent: 'JewelServiceEvents.JewelPutOnEvent',
  JewelTakeOffEvent: 'JewelServiceEvents.JewelTakeOffEvent',
  JewelComposeEvent: eventName<JewelComposed>('JewelServiceEvents.JewelComposeEvent'),
  ForgeJewelPartChangedEvent: 'JewelServiceEvents.ForgeJewelPartChangedEvent',
} as const;
