/** The state of the weekly tournament. */
export enum WudaohuiStatus {
  /** The server is still matching. */
  Unopen = 0,
  Close = 1,
  Qualifying = 2,
  Top8 = 3,
  Top4 = 4,
  Top2 = 5,
  Top1 = 6,
}

/** The target task after which the tournament is first queried. */
export const WudaohuiOpenTaskId = 24;

/** The tournament's use counter, whose uses are bought without a question. */
export const WudaohuiTimesId = 81;
