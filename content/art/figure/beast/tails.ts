/*
 * Draws the tail of each species round its root at 0 0, sweeping towards negative x. Every entry
 * paints one or more forms and puts stripes, hair lines or a tip inside them, where they are
 * clipped to the tail. The record is keyed by `Species`, so a new species needs an entry before
 * this compiles.
 */
import { BROAD_OUTLINE, INK, light, lineOf } from '../drawing/colour';
import type { Paint, Pen } from '../drawing/Pen';
import { ellipse, loop, points, strip } from '../drawing/points';
import { type Beast, maneOf, type Species } from './Beast';

const ONE_BRUSH = ['6 2 4, -4 0 16, -34 -8 27, -58 -36 31, -56 -74 0'];
/**
 * Painted in this order, so a later brush overlaps an earlier one.
 */
const MANY_BRUSHES = [
  '4 2 4, -34 -6 22, -62 -28 24, -80 -50 0',
  '4 2 4, -30 -28 22, -46 -60 24, -52 -88 0',
  '4 2 4, -16 -42 20, -14 -74 22, 0 -98 0',
  '4 2 4, -40 12 20, -72 2 22, -96 -14 0',
];

/** Tails around their root. */
export const BEAST_TAILS: Record<Species, (pen: Pen, beast: Beast) => void> = {
  turtle(pen, beast) {
    pen.form(strip('6 2 6, -12 2 10, -28 -6 8, -38 -20 0'), beast.coat, BROAD_OUTLINE);
  },
  fox(pen, { coat, belly, manyTails }) {
    for (const tail of manyTails ? MANY_BRUSHES : ONE_BRUSH) {
      const line = points(tail);
      const tip = line[line.length - 1];
      // The gradient runs from the root to the brush's last point, so each tail gets its pale tip
      // along its own direction. For the single brush that is 0 0 to -56 -74: coat up to 0.6 of
      // the way, belly from 0.72.
      const paint: Paint = {
        from: [0, 0],
        to: [tip.x, tip.y],
        stops: [coat, [0.6, coat], [0.72, belly], belly],
      };
      // Only the first three of the four points are kept, so the hair line stops short of the tip:
      // the single brush gives 6 2 4, -4 0 16, -34 -8 27.
      pen.form(strip(tail), paint, BROAD_OUTLINE, () =>
        pen.ink(tail.split(',', 3).join(), 2, lineOf(coat, 0.3)),
      );
    }
  },
  tiger(pen, { coat, mark = INK }) {
    pen.form(
      strip('6 2 3, -2 0 13, -28 -2 13, -48 -22 13, -46 -50 12, -60 -66 9'),
      coat,
      BROAD_OUTLINE,
      () => {
        // The stripes may overrun the tail's edge, since the form clips them.
        pen.stroke('M-16 -12L-19 10M-34 -18L-37 4M-58 -26L-36 -24M-58 -42L-36 -40', mark, 5);
        pen.fill(ellipse(-58, -64, 9), mark);
      },
    );
  },
  qilin(pen, beast) {
    const mane = maneOf(beast);
    pen.form(strip('6 2 3, -2 0 12, -22 -4 11, -36 -20 10, -40 -36 8'), beast.coat, BROAD_OUTLINE);
    pen.form(
      loop(
        '*-34 -30, -52 -32, *-70 -46, -62 -54, *-76 -70, -58 -72, *-56 -92, -40 -78, *-26 -86, -28 -64, *-18 -54, -30 -44',
      ),
      { from: [-34, -30], to: [-56, -88], stops: [mane, light(mane, 0.4)] },
      BROAD_OUTLINE,
      () => {
        for (const line of [
          '-36 -36, -50 -46, -64 -48',
          '-38 -40, -50 -60, -54 -80',
          '-36 -42, -36 -60, -32 -74',
        ])
          pen.ink(line, 2, lineOf(mane, 0.3));
      },
    );
  },
  wolf(pen, beast) {
    const shape = loop(
      '*6 -2, -10 -14, -32 -20, -50 -34, *-66 -60, -68 -36, *-84 -34, -68 -16, *-74 -2, -50 0, *-44 12, -24 8, 2 8',
    );
    pen.form(
      shape,
      {
        from: [0, 0],
        to: [-76, -40],
        stops: [
          [0, beast.coat],
          [0.55, beast.coat],
          [0.8, beast.belly],
          [1, beast.belly],
        ],
      },
      BROAD_OUTLINE,
      () =>
        pen
          .ink('0 0, -28 -8, -54 -24', 2.2, lineOf(beast.coat, 0.3))
          .ink('-14 6, -38 0, -58 -12', 2, lineOf(beast.coat, 0.3)),
    );
  },
};
