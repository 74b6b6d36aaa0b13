import { LocationIds } from '../LocationIds';

/** The tabs of the copy window. */
export enum CopyTab {
  Material = 0,
  Exp = 1,
  Treasure = 2,
  West = 3,
}

/** The function that opens each copy. */
export enum CopyFunction {
  Material = 7200011,
  Exp = 7200012,
  Treasure = 7200013,
  West = 7200014,
}

export enum CopyMap {
  West = 12000,
  Material = 25001,
}

/** The NPC rows that take the look of whichever monster the server names. */
export enum CopyNpc {
  ExpFoe = 15101,
  WestFoe = 12101,
}

/** The reward rows that show what a copy may bring. */
export enum CopyPreview {
  West = 10000001,
  Treasure = 10000002,
}

export const COPY_WINDOW = LocationIds.MaterialCopy.CopyMainView;

export const FIRST_PALACE = 1;
export const DRAGON_KING_PALACE = 9;
export const REVIVES_A_RUN = 1;
