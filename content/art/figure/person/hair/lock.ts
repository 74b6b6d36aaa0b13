import { dark, light, lineOf, mix, OUTLINE } from '../../drawing/colour';
import type { Paint, Pen } from '../../drawing/Pen';
import { mapped, points, strip } from '../../drawing/points';
import type { Side } from '../Look';

/** The cool light that lies on hair. */
export const sheen = (colour: string) => mix(colour, mix(light(colour, 0.55), '#a9bdf0', 0.35), 0.6);

/** Hair darkens from the crown to its ends. */
export const hairPaint = (colour: string, top = -288, bottom = -196): Paint => ({
  from: [0, top],
  to: [6, bottom],
  stops: [light(colour, 0.05), [0.3, colour], [0.75, dark(colour, 0.16)], dark(colour, 0.42)],
});

/** A line along a strip, so many of its widths to the right of its middle. */
export const strandOf = (lock: string, share: number) =>
  mapped(lock, ({ x, y, width = 0 }) => ({ x: x + width * share, y }));

export interface Lock {
  /** "x y width" points, ending in a tip. */
  shape: string;
  shine?: boolean;
  strand?: string;
}

export function drawLock(pen: Pen, colour: string, { shape, shine, strand }: Lock): void {
  const heights = points(shape).map(({ y }) => y);
  const paint = hairPaint(colour, Math.min(...heights) - 10, Math.max(...heights) + 6);
  pen.form(strip(shape), paint, OUTLINE, () => {
    if (shine)
      pen.ink(strandOf(shape.slice(0, shape.lastIndexOf(',')), -0.22), 2.8, sheen(colour), 'both', 0.6);
    if (strand) pen.ink(strand, 1.5, lineOf(colour, 0.55), 'both', 0.8);
  });
}

/** Locks before the ears; they start under the fringe. */
export const SIDE_LOCKS = {
  long: {
    near: {
      shape: '-38 -228 8, -46 -204 12, -46 -176 12, -41 -150 9, -45 -122 0',
      shine: true,
      strand: '-44 -210, -46 -182, -42 -148',
    },
    far: { shape: '46 -226 7, 53 -202 10, 50 -176 9, 47 -154 6, 51 -132 0', shine: true },
  },
  short: {
    near: { shape: '-38 -226 8, -46 -206 12, -44 -188 9, -47 -170 0', shine: true },
    far: { shape: '46 -224 7, 53 -204 9, 49 -188 6, 52 -174 0', shine: true },
  },
  thin: {
    near: { shape: '-37 -228 4, -45 -204 5.5, -42 -174 5, -46 -142 0' },
    far: { shape: '46 -226 4, 52 -202 5, 49 -174 4.4, 53 -148 0' },
  },
  /** Sideburns, where all other hair is bound up. */
  trimmed: {
    near: { shape: '-39 -226 6, -42 -212 6, -37 -196 0' },
    far: { shape: '46 -224 5, 48 -210 5, 45 -196 0' },
  },
} satisfies Record<string, Record<Side, Lock>>;
