/*
 * Paints the hair that sits on the skull, from the front with a fringe over the forehead and from
 * behind as a closed cap. A style is an entry of outline and strand text; the jagged outlines are
 * worked out from bare corner lists when the table is built. The front joins the crown and the
 * fringe's edge into one shape, and the rear reuses the style's cap and shine, so both views
 * match. Shadow, streaks and strands are inked within the shape.
 */
import { blush, dark, lineOf, OUTLINE } from '../../drawing/colour';
import type { Pen } from '../../drawing/Pen';
import { ellipse, loop, type Point, points, rows } from '../../drawing/points';
import type { Head } from '../Look';
import { drawLock, hairPaint, sheen } from './lock';

/** The cap of hair on the skull, with its edge over the forehead. */

const CROWN = '-46 -204, -53 -228, -48 -256, -29 -278, 4 -288, 33 -281, 52 -259, 56 -232, 53 -204';

/** Sharp corners with one soft point between every two. */
const jagged = (corners: string, between: (from: Point, to: Point, i: number) => Point) =>
  points(corners)
    .flatMap((corner, i, all) => {
      // The last corner has nothing after it and gets no soft point, so 3 corners give 5 points.
      const soft = all[i + 1] && between(corner, all[i + 1], i);
      return [`*${corner.x} ${corner.y}`, ...(soft ? [`${soft.x} ${soft.y}`] : [])];
    })
    .join(',');

/** Tips and roots in turn, far temple first: every lock swells on one side and hollows on the other. */
const locks = (corners: string) =>
  jagged(corners, (from, to, i) => ({
    x: (from.x + to.x) / 2 + (to.y - from.y) * (i % 2 ? 0.096 : 0.06),
    y: (from.y + to.y) / 2 + Math.abs(to.x - from.x) * 0.1,
  }));

/** A wild outline, clockwise from the near side: each clump is round above and hollow below. */
const spikes = (corners: string) =>
  jagged(corners, (from, to, i) => {
    // Middle of the two corners, measured from the middle of the skull at 4 -232, so that scaling
    // it moves it straight outwards or inwards.
    const [x, y] = [(from.x + to.x) / 2 - 4, (from.y + to.y) / 2 + 232];
    // Corners alternate between root and tip, so an odd step leads from a tip to a root. That is
    // the upper side of a clump while the outline climbs on the near side, and the lower side once
    // it descends past x 4.
    const above = i % 2 ? to.x < 4 : to.x >= 4;
    // Moves the point 5 units out or 2.5 in whatever its distance: at 50 the factor is 1.1 or
    // 0.95, which gives 55 or 47.5.
    const swell = 1 + (above ? 5 : -2.5) / Math.hypot(x, y);
    return { x: x * swell + 4, y: y * swell - 232 };
  });

export type FringeName = 'parted' | 'bangs' | 'swept' | 'slick' | 'widow' | 'wild' | 'curtain';

interface Fringe {
  /**
   * Runs from the far temple back to the near one, because the crown or cap before it runs the
   * other way; reversed, the joined outline would cross itself.
   */
  edge: string;
  strands: string[];
  /** An outline other than the smooth crown. */
  cap?: string;
  /**
   * Strength of the light streaks, 1 if left out; 0.6 lowers their opacity from 0.7 to 0.42.
   */
  shine?: number;
  /** Locks that fall over the face. */
  locks?: string[];
}

/**
 * Corners are listed bare where a helper adds the curves. The first two of the bangs, 54 -194 and
 * 47 -230, have their middle at 50.5 -212, and the soft point lands at about 48.3 -211.3.
 */
const FRINGES: Record<FringeName, Fringe> = {
  parted: {
    edge: '*53 -196, 49 -220, 41 -240, 28 -252, *14 -263, 9 -249, -6 -234, -25 -223, -37 -211, *-45 -194',
    strands: [
      '14 -264, 34 -256, 48 -228',
      '14 -269, 40 -268, 53 -238',
      '13 -264, -10 -246, -37 -218',
      '12 -269, -24 -258, -46 -222',
      '12 -275, -26 -272, -51 -236',
    ],
  },
  bangs: {
    edge: locks(
      '54 -194, 47 -230, 42 -217, 35 -235, 26 -218, 20 -238, 8 -217.5, 1 -238, -12 -217, -20 -236, -31 -206, -36 -222, -46 -188',
    ),
    strands: [
      '10 -279, 32 -262, 38 -236',
      '8 -280, 16 -258, 18 -238',
      '4 -280, -4 -258, -4 -236',
      '0 -280, -20 -262, -24 -234',
      '12 -281, 44 -266, 50 -226',
      '-6 -279, -40 -262, -46 -214',
    ],
  },
  swept: {
    edge: locks(
      '54 -192, 46 -232, 40 -221, 30 -250, 25 -226, 16 -246, -2 -220, -6 -238, -24 -211, -28 -226, -46 -188',
    ),
    strands: [
      '28 -270, 44 -256, 49 -228',
      '27 -270, 24 -252, 23 -234',
      '26 -271, 2 -254, -2 -230',
      '24 -275, -20 -262, -30 -218',
      '26 -279, -26 -280, -50 -230',
    ],
  },
  slick: {
    edge: '*51 -202, 49 -226, 43 -242, 29 -251, *14 -247, -2 -250, -20 -242, -33 -229, *-43 -200',
    strands: [
      '30 -252, 22 -270, 8 -287',
      '44 -240, 32 -268, 10 -288',
      '14 -249, 9 -268, 5 -287',
      '-4 -251, -1 -270, 2 -288',
      '-22 -242, -14 -268, 0 -288',
      '-37 -222, -34 -262, -4 -288',
    ],
    shine: 0.6,
    locks: [
      '14 -250 5, 4 -246 8, -12 -232 7.5, -23 -212 5, -27 -190 0',
      '16 -250 5, 27 -246 7.5, 38 -232 7, 44 -214 5, 46 -194 0',
      '9 -248 3, 0 -238 4.5, -5 -226 0',
    ],
  },
  widow: {
    edge: locks('53 -200, 45 -240, 34 -247, 28 -255, 14 -243, 6 -256, -10 -248, -24 -240, -44 -194'),
    strands: [
      '14 -246, 12 -268, 8 -286',
      '40 -246, 30 -270, 10 -287',
      '-12 -250, -2 -272, 2 -287',
      '-30 -236, -16 -268, 0 -287',
    ],
    shine: 0.5,
  },
  wild: {
    cap: spikes(
      '-46 -186, -64 -178, -55 -204, -80 -200, -58 -232, -82 -238, -51 -262, -62 -284, -24 -282, -14 -306, 12 -289, 38 -306, 42 -276, 68 -272, 56 -244, 74 -224, 56 -214, 64 -190, 54 -196',
    ),
    edge: locks(
      '52 -184, 46 -232, 40 -212, 33 -240, 20 -214, 14 -246, -2 -211, -7 -240, -22 -209, -27 -232, -40 -196, -40 -214, -47 -180',
    ),
    strands: [
      '20 -290, 38 -262, 38 -234',
      '14 -290, 18 -260, 14 -238',
      '8 -290, -4 -256, -7 -234',
      '0 -286, -20 -262, -26 -230',
      '-10 -284, -42 -262, -70 -246',
      '24 -286, 46 -266, 62 -238',
    ],
  },
  curtain: {
    edge: locks(
      '54 -188, 46 -230, 40 -212, 22 -262, 16 -232, 10 -246, -10 -212, -14 -230, -31 -196, -36 -214, -46 -184',
    ),
    strands: [
      '22 -264, 40 -254, 46 -226',
      '20 -266, 14 -250, 12 -238',
      '19 -269, -6 -252, -12 -224',
      '18 -274, -30 -262, -38 -210',
      '20 -278, -30 -280, -51 -230',
    ],
  },
};

/** Streaks of light round the crown, "x y length width". */
const STREAKS =
  '-40 -247 10 4, -34 -254 15 5, -26 -260 19 6.4, -16 -264 21 6.4, -6 -266 17 5, 30 -264 12 4.6, 38 -258 16 5.4, 45 -249 11 4';
/**
 * The front leaves a gap between x -6 and 30; from behind three more streaks fill it.
 */
const REAR_STREAKS = `${STREAKS}, 4 -267 19 6, 14 -267 21 6, 23 -265 16 5`;

/**
 * Lays a shadow down the near side, then the streaks. Strength weakens the streaks but not the
 * shadow.
 */
function lighting(pen: Pen, colour: string, streaks: string, strength = 1): void {
  pen.fill(loop('-60 -186, -54 -240, -42 -264, -46 -224, -41 -190'), dark(colour, 0.45), 0.5);
  for (const [x, y, length, width] of rows(streaks)) {
    // Streaks lean away from x 6 as they go down, following the round of the skull: the one at -40
    // starts there, passes -42.1 and ends near -46.
    const streak = `${x} ${y - length / 2}, ${x + (x - 6) * 0.045} ${y}, ${x + (x - 6) * 0.13} ${y + length / 2}`;
    pen.ink(streak, width, sheen(colour), 'both', 0.7 * strength);
  }
}

export function drawFringe(pen: Pen, colour: string, name: FringeName): void {
  const fringe = FRINGES[name];
  pen.form(loop(`${fringe.cap ?? CROWN}, ${fringe.edge}`), hairPaint(colour), OUTLINE, () => {
    lighting(pen, colour, STREAKS, fringe.shine);
    for (const strand of fringe.strands) pen.ink(strand, 1.7, lineOf(colour, 0.5), 'both', 0.85);
  });
  // Loose locks are drawn after the cap and outside its shape, so they can hang over the face.
  for (const shape of fringe.locks ?? []) drawLock(pen, colour, { shape });
}

/** The head from behind. Ear and cheek show at its edge unless loose hair covers them. */
export function drawSkull(
  pen: Pen,
  { skin, hairColour: colour }: Head,
  name: FringeName,
  bare: boolean,
): void {
  const { cap, shine } = FRINGES[name];
  const rim = cap ? `${cap}, *47 -196` : `${CROWN}, *48 -198`;
  // For a bare nape the hairline draws back from the far side, which leaves room for cheek and
  // ear; otherwise the hair runs on almost straight.
  const nape = bare ? '44 -214, *38 -224, 34 -210, 27 -197, 10 -187' : '40 -190, 10 -184';
  // The cheek goes under the hair, so the hairline covers its inner edge.
  if (bare)
    pen.form(
      loop('18 -232, 40 -236, 48 -222, 47 -207, 42 -196, 30 -184, 14 -180, 10 -200'),
      skin,
      OUTLINE,
      () => pen.fill(loop('8 -176, 12 -196, 30 -192, 50 -206, 44 -176'), blush(skin, 0.3), 0.5),
    );
  pen.form(loop(`${rim}, ${nape}, -12 -184, *-38 -188`), hairPaint(colour, -288, -170), OUTLINE, () => {
    lighting(pen, colour, REAR_STREAKS, shine);
    // Strands fan out from the crown: the one at 40 starts at x 6, swells to 43.2 and ends at
    // 37.2.
    for (const x of [-44, -30, -15, 0, 15, 28, 40])
      pen.ink(
        `${2 + x * 0.1} -285, ${x * 1.08} -250, ${x * 0.98 - 2} -190`,
        1.8,
        lineOf(colour, 0.5),
        'both',
        0.85,
      );
  });
  // The ear has to follow the hair, as it lies on top of it.
  if (bare)
    pen.form(ellipse(33, -207, 6, 9), skin, 2.4, () =>
      pen.fill(ellipse(34.5, -206, 3, 6), blush(skin, 0.35), 0.8),
    );
}
