/** The stage of the vein page, and where the feet of whoever practises stand on it. */
export const VEIN_STAGE = { height: 520, foot: 446 } as const;
export const VEIN_FIGURE_SIZE = 1.3;

/** The ten points in a round from foot to foot over the crown, in units of a figure with its feet at 0 0. */
export const VEIN_POINTS: readonly (readonly [number, number])[] = [
  [-22, -14],
  [-34, -84],
  [-30, -150],
  [-52, -212],
  [-24, -276],
  [32, -276],
  [58, -212],
  [36, -150],
  [40, -84],
  [30, -14],
];
