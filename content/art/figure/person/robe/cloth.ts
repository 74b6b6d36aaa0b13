import { band } from '../../drawing/band';
import { dark, light, lineOf, mix } from '../../drawing/colour';
import type { Paint, Pen } from '../../drawing/Pen';
import { brush } from '../../drawing/points';
import type { Dress } from '../Look';

/** Cloth is light at the top and darkens, or turns to another colour, towards its hem. */
export const cloth = (colour: string, [top, bottom]: [number, number], hem = colour, ombre = 0): Paint => ({
  from: [0, top],
  to: [4, bottom],
  stops: [light(colour, 0.12), [0.42, colour], ombre ? mix(colour, hem, ombre) : dark(colour, 0.12)],
});

/** A soft shadow that widens on its way down. */
export const fold = (pen: Pen, line: string, colour: string, width = 9) =>
  pen.fill(brush(line, width, 'start'), dark(colour, 0.36), 0.42);

export const crease = (pen: Pen, line: string, colour: string, width = 1.7) =>
  pen.ink(line, width, lineOf(colour, 0.4), 'both', 0.8);

/** Folds between two heights; each row is its x above, its x below and its width. */
export function pleats(pen: Pen, colour: string, folds: number[][], [top, bottom]: [number, number]): void {
  for (const [from, to, width] of folds)
    fold(
      pen,
      `${from} ${top}, ${from + (to - from) * 0.6} ${(top + bottom) / 2}, ${to} ${bottom}`,
      colour,
      width,
    );
}

/** The dress's own woven border. */
export const hem = (pen: Pen, dress: Dress, line: string, width = 8) =>
  band(pen, line, width, dress.trim, dress);
