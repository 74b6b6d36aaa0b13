/** The `type` column of daily and timed tasks. */
export enum DailyTaskType {
  /** Each use of the counter `frequency` is a completion. */
  Counted = 1,
  /** Each `taskMax` deeds of the kind `taskType` are one. */
  Goal = 2,
}

/** Refuses to buy missed uses back for more points than there are. */
export const TOO_FEW_POINTS = 8011;

/** For so many days missed uses can be bought back. */
export const RETRIEVE_DAYS = 3;
