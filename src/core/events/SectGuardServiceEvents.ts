/** Sent on `SectGuardService`. */
export const SectGuardServiceEvents = {
  SectGuardSceneClickEvent: 'SectGuardServiceEvents.SectGuardSceneClickEvent',
  SectGuardReliveNoticyEvent: 'SectGuardServiceEvents.SectGuardReliveNoticyEvent',
} as const;
