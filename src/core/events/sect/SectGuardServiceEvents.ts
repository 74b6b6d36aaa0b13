import { eventName } from '../../GameEvent';

/** Sent on `SectGuardService`. */
export const SectGuardServiceEvents = {
  SectGuardSceneClickEvent: eventName<{ uid: string }>('SectGuardServiceEvents.SectGuardSceneClickEvent'),
  SectGuardReliveNoticyEvent: 'SectGuardServiceEvents.SectGuardReliveNoticyEvent',
} as const;
