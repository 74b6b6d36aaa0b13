import { eventName } from '../GameEvent';

/** Sent on `TimesService`. */
export const TimesServiceEvents = {
  RefreshTimes: eventName<number>('TimesServiceEvents.RefreshTimes'),
} as const;
