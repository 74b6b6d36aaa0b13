import { eventName } from '../../GameEvent';

/** Sent on `DailyTaskService`. */
export const DailyTaskEvents = {
  DailyTaskClaim: 'DailyTaskEvents.DailyTaskClaim',
  DailyTaskRetrieve: 'DailyTasEvents.DailyTaskRetrieve',
  RetrieveCountChange: eventName<number>('DailyTaskEvents.RetrieveCountChange'),
  DailyBoxClaim: 'DailyTaskEvents.DailyBoxClaim',
  DailyTaskAllClaim: 'DailyTaskEvents.DailyTaskAllClaim',
  /** The records of a new day have come. */
  DayReset: 'DailyTaskEvents.DayReset',
} as const;
