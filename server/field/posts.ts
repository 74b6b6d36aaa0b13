import type { Cell } from '@/core/map/MapPathUtil';

/** Free cells of every field's great clearing: one for a boss, and a ring around it. */
export const LAIR: Cell = { x: 19, y: 21 };
export const POSTS: Cell[] = [
  { x: 17, y: 23 },
  { x: 23, y: 23 },
  { x: 17, y: 19 },
  { x: 23, y: 19 },
  { x: 20, y: 17 },
];
