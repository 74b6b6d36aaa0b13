/** A bone that swings as a pendulum: hair, cloth, ribbons. */
export interface Hanging {
  /** How much it turns with its parent. */
  follow: number;
  stiffness: number;
  damping: number;
  length: number;
  /** How far the wind carries it. */
  wind: number;
  /** Greatest turn in degrees. */
  limit: number;
  /** Opens to this side when the body drops or a leg pushes. */
  flare?: 1 | -1;
}

/** Pendulums by bone, each written "follow stiffness damping length wind limit flare"; the flare may be left out. */
export const pendulums = (table: Record<string, string>): Record<string, Hanging> =>
  Object.fromEntries(
    Object.entries(table).map(([bone, written]) => {
      const [follow, stiffness, damping, length, wind, limit, side] = written.split(' ').map(Number);
      const flare = side > 0 ? 1 : -1;
      return [bone, { follow, stiffness, damping, length, wind, limit, ...(side ? { flare } : {}) }];
    }),
  );
