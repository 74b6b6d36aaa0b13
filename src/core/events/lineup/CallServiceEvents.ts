import type { ItemRef } from '../../const/items';
import { eventName } from '../../GameEvent';

export interface CallResult {
  isTan: boolean;
  awards: readonly ItemRef[];
}

/** Sent on `CallService`. */
export const CallServiceEvents = {
  RefreshCallInfoEvent: 'CallServiceEvents.RefreshCallInfoEvent',
  RefreshCallSuccessScriptEvent: eventName<CallResult>('CallServiceEvents.RefreshCallSuccessScriptEvent'),
  ChangeCallRecommendItemSize: eventName<{ index: number; size: number }>(
    'CallServiceEvents.ChangWorldCallRecommendItemSize',
  ),
} as const;
