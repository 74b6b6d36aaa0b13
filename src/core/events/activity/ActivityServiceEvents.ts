/*
 * Gives the activity events their string names and, through `eventName`, the shape of the data for
 * some: `Loot` for draws, `Claimed` for claims. Some strings differ from their keys, as
 * `ActivityAct31Loot` does, so senders and listeners have to go through the constant.
 */
import type { ItemRef } from '../../const/items';
import { eventName } from '../../GameEvent';

/** What a draw gave. */
export interface Loot {
  /**
   * `readonly` keeps listeners that share the list from changing it through this type.
   */
  rewards: readonly ItemRef[];
}

/**
 * Its list is `awards`, not `rewards`, so the compiler won't take a `Loot` in its place.
 */
interface Claimed {
  awards: readonly ItemRef[];
}

/** Sent on `ActivityService`. */
export const ActivityServiceEvents = {
  ActivityInfoChangeEvent: 'ActivityServiceEvents.ActivityInfoChangeEvent',
  ActivityInfoRefreshEvent: 'ActivityServiceEvents.ActivityInfoRefreshEvent',
  Act15Loot: eventName<Loot>('ActivityServiceEvents.Act15Loot'),
  /** Sent on a view node. */
  Act31ClickGo: 'ActivityServiceEvents.Act31ClickGo',
  /** Sent on a view node. */
  Act31ClickLuckyGo: 'ActivityServiceEvents.Act31ClickLuckyGo',
  ActivityAct31Loot: eventName<Loot>('ActivityServiceEvents.SCActivityAct31Loot'),
  ActivityAct32Invite: 'ActivityServiceEvents.SCActivityAct32Invate',
  ActivityAct32Cliam: eventName<Claimed>('ActivityServiceEvents.ActivityAct32Cliam'),
  SoaringPsxk: 'ActivityServiceEvents.SoaringPsxk',
  ActivityAct35Loot: eventName<Loot>('ActivityServiceEvents.SCActivityAct35Loot'),
  Activity34Select: eventName<number[]>('ActivityServiceEvents.Activity34Select'),
  Activity44Click: 'ActivityServiceEvents.Activity44Click',
  Activity41BuyEvent: 'ActivityServiceEvents.Activity41BuyEvent',
  ActivityPromotionSuccess: 'ActivityPromotionSuccess',
  ActivityPromotionClaim: eventName<Claimed>('ActivityPromotionClaim'),
} as const;
