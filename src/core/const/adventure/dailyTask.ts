/** The `type` column of daily and timed tasks. */
export enum DailyTaskType {
  /** Each use of the counter `frequency` is a completion. */
  Counted = 1,
  /** Each `taskMax` deeds of the kind `taskType` are one. */
  Goal = 2,
}

/** For so many days missed uses can be bought back. */
export const RETRIEVE_DAYS = 3;
