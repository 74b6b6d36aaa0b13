export const CHAMPION_HEIGHT = 760;
export const RIVALS_HEIGHT = 660;

/** Where the three rivals of the qualifying stand. */
export const RIVALS_FEET = [
  [112, 390],
  [328, 390],
  [544, 390],
] as const;
