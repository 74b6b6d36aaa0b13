import { eventName } from '../GameEvent';

export const ZipFileEvents = {
  /** The file of this path didn't come, or doesn't hold what it should. The start-up stands still then. */
  Unreadable: eventName<string>('ZipFileEvents.Unreadable'),
} as const;
