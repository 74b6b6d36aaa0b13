import { eventName } from '../../GameEvent';

/** Sent on `DailyTaskService`. */
export const DailyTaskEvents = {
  DailyTaskClaim: 'DailyTaskEvents.DailyTaskClaim',
  DailyTaskRetrieve: 'DailyTasEvents.DailyTaskRetrieve',
  RetrieveCountChange: eventName<number>('DailyTaskEvents.RetrieveCountChange'),
  DailyBoxClaim: 'DailyTaskEvents.DailyBoxClaim',
  DailyTaskAllClaim: 'DailyTaskEvents.DailyTaskAllClaim',
} as const;
