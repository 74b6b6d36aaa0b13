import { dark, INK, light, lineOf } from './colour';
import type { Paint, Pen } from './Pen';
import { ellipse, polar, strip } from './points';

/** Small things that people, weapons and beasts all wear. */

export const GOLD = '#e5b951';

type Place = [x: number, y: number];

/** Light at one place, the colour itself half-way, shade at the other. */
export const shaded = (colour: string, from: Place, to: Place, shine = 0.45): Paint => ({
  from,
  to,
  stops: [light(colour, shine), colour, dark(colour, 0.3)],
});

/** Polished steel with a ridge half-way between two places. */
export const steel = (colour: string, from: Place, to: Place): Paint => ({
  from,
  to,
  stops: [light(colour, 0.68), [0.48, light(colour, 0.25)], [0.52, colour], dark(colour, 0.33)],
});

/** An outline that appears on the way, where one part melts into another. */
export const fadingInk = (from: Place, to: Place): Paint => ({ from, to, stops: [[0, INK, 0], INK] });

/** A round stone with a spark of light. */
export function gem(pen: Pen, [x, y]: Place, radius: number, colour: string): void {
  pen.form(ellipse(x, y, radius), shaded(colour, [x, y - radius], [x, y + radius]), 1.4, () =>
    pen.fill(ellipse(x - radius * 0.3, y - radius * 0.35, radius * 0.31), '#fff', 0.92),
  );
}

/** An outlined line with a light along it: pins, shafts, hoops. */
export function rod(pen: Pen, path: string, colour: string, width: number): void {
  pen
    .stroke(path, INK, width + 3.4)
    .stroke(path, colour, width)
    .stroke(path, light(colour, 0.5), width * 0.26);
}

/** Five petals round a place, as shapes. */
export const petals = ([x, y]: Place, reach: number, radius: number) =>
  [-90, -18, 54, 126, 198].map(angle => polar(angle, reach)).map(at => ellipse(x + at.x, y + at.y, radius));

/** Soft light along a path, from wide and faint to narrow and strong. */
export function halo(pen: Pen, path: string, colour: string, width: number): void {
  pen
    .stroke(path, colour, width, 0.13)
    .stroke(path, colour, width * 0.6, 0.23)
    .stroke(path, colour, width * 0.32, 0.35);
}

export function tassel(pen: Pen, [x, y]: Place, length: number, colour: string): void {
  const end = y + 11 + length;
  const threads = strip(`${x} ${y + 11} 4, ${x - 1} ${end - length / 2} 7, ${x + 1} ${end} 8`);
  pen.stroke(`M${x} ${y}L${x} ${y + 7}`, colour, 2).form(ellipse(x, y + 9, 3), GOLD, 1.4);
  pen.form(threads, { from: [x, y + 10], to: [x, end], stops: [colour, dark(colour, 0.25)] }, 1.8, () => {
    for (const aside of [-2, 0, 2])
      pen.stroke(`M${x + aside} ${y + 14}L${x + aside * 1.3} ${end}`, lineOf(colour, 0.4), 0.9);
  });
}
