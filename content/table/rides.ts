import type { Weights } from './pieces';

/** Growth per strengthen level, which is also the share of each property in a piece. */
type Part = [name: string, weights: Weights];

export const MOUNT_PARTS: Part[] = [
  ['鞍具', { hpmax: 17.77, def: 2.8 }],
  ['皮鞭', { att: 7.29, def: 1.23 }],
  ['蹬具', { hpmax: 21.81, def: 1.57 }],
  ['缰绳', { hpmax: 14.27, att: 3.93 }],
];

export const WING_PARTS = ['翼骨', '翎羽', '翼环', '翼坠'].map(
  (name, index): Part => [name, MOUNT_PARTS[index][1]],
);

/** The grades of the mount and the wings: the experience that fills each, 0 at the top, and what one upgrade adds. */
export const GRADES = [
  [60, 1],
  [180, 2],
  [350, 3],
  [710, 5],
  [1770, 10],
  [4010, 20],
  [9160, 30],
  [15460, 40],
  [20610, 40],
  [27480, 50],
  [34350, 50],
  [0, 50],
].map(([max, streng]) => ({ max, streng }));
