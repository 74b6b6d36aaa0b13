/** Sent on `DailyTaskService`. */
export const DailyTaskEvents = {
  DailyTaskClaim: 'DailyTaskEvents.DailyTaskClaim',
  DailyTaskRetrieve: 'DailyTasEvents.DailyTaskRetrieve',
  DailyBoxClaim: 'DailyTaskEvents.DailyBoxClaim',
  DailyTaskAllClaim: 'DailyTaskEvents.DailyTaskAllClaim',
} as const;
