/**
 * Width and height of the cells in the three lists of the team dungeon window.
 */
export const LEVEL_CELL = [112, 60] as const;
export const COPY_CELL = [212, 300] as const;
export const TEAM_ROW = [656, 104] as const;
