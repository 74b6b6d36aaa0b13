import type { Point } from '../drawing/points';
import type { Layer } from './clip';
import { atHeight, flash, shockwave, sparks } from './motions';

/** What skills have in common. They are drawn around the feet of whom they strike. */

/** Height of a fighter's chest. */
export const CHEST = -80;

/** The side of the field that the struck fighter stands on; missiles come from the other. */
export type Camp = 'atk' | 'def';

export const COMING_FROM: Record<Camp, Point & { heading: number }> = {
  atk: { x: -230, y: -170, heading: 36 },
  def: { x: 230, y: 150, heading: 213 },
};

/** The tracks of a missile that starts and arrives at two frames; with `beyond` it goes on by that share of its way. */
export function flight(camp: Camp, [from, to]: [number, number], beyond = 0) {
  const { x, y, heading } = COMING_FROM[camp];
  const gone = to + Math.max(1, Math.round((to - from) * beyond));
  return {
    atY: CHEST,
    r: heading,
    x: `${from} ${x}, ${to} 0, ${gone} ${-x * beyond}`,
    y: `${from} ${y}, ${to} 0, ${gone} ${-y * beyond}`,
    alpha: `${from ? '0 0, ' : ''}${from} 0, ${from + 1} 100, ${to} 100, ${gone} 0`,
  };
}

/** Where a blow lands: a ring, a flash and sparks. */
export const impact = (colour: string, at: number, size = 1): Layer[] =>
  atHeight(
    CHEST,
    shockwave(colour, [at, at + 9], size),
    flash(colour, at, 1.3 * size),
    ...sparks(7, at + 13, { colour, from: at, life: 8, spread: 100 * size }),
  );
