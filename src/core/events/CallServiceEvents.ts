/** Sent on `CallService`. */
export const CallServiceEvents = {
  RefreshCallInfoEvent: 'CallServiceEvents.RefreshCallInfoEvent',
  RefreshCallSuccessScriptEvent: 'CallServiceEvents.RefreshCallSuccessScriptEvent',
  ChangeCallRecommendItemSize: 'CallServiceEvents.ChangWorldCallRecommendItemSize',
} as const;
