/*
 * Names the events around a call and types what its result and a drawer resize carry.
 */
import type { ItemRef } from '../../const/items';
import { eventName } from '../../GameEvent';
import type { DrawerSize } from '../CustomListEvents';

/**
 * Carried by `RefreshCallSuccessScriptEvent`, while `RefreshCallInfoEvent` declares no payload.
 */
export interface CallResult {
  isTan: boolean;
  awards: readonly ItemRef[];
}

/** Sent on `CallService`. */
export const CallServiceEvents = {
  RefreshCallInfoEvent: 'CallServiceEvents.RefreshCallInfoEvent',
  RefreshCallSuccessScriptEvent: eventName<CallResult>('CallServiceEvents.RefreshCallSuccessScriptEvent'),
  ChangeCallRecommendItemSize: eventName<DrawerSize>('CallServiceEvents.ChangWorldCallRecommendItemSize'),
} as const;
