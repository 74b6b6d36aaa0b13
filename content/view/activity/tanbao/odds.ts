/** A prize among the odds, two to a row. */
export const ODDS_CELL = [323, 96] as const;
