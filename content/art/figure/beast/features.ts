import { band } from '../drawing/band';
import { BROAD_OUTLINE, dark, INK, light } from '../drawing/colour';
import { GOLD, shaded } from '../drawing/ornaments';
import type { Paint, Pen } from '../drawing/Pen';
import { ellipse, loop, mapped, open, shifted } from '../drawing/points';

/** Eyes, noses and fur that all creatures are made with. */

export type Temper = 'sweet' | 'keen' | 'wild';

export interface BeastEyes {
  x: number;
  y: number;
  gap: number;
  size?: number;
  iris: string;
  mood?: Temper;
  shut: boolean;
}

/** Height of an eye, and how far its outer corner rises. */
const TEMPERS: Record<Temper, [height: number, rise: number]> = {
  sweet: [19, 0],
  keen: [15, 2.4],
  wild: [12.5, 4.4],
};

/** The near and the far eye of a face in three-quarter view: its middle, its share of the width, its outer side. */
export const eyePair = (x: number, gap: number) => [
  { centre: x - gap * 0.42, narrow: 1, out: -1 },
  { centre: x + gap * 0.58, narrow: 0.76, out: 1 },
];

export function beastEyes(pen: Pen, { x, y, gap, size = 1, iris, mood = 'sweet', shut }: BeastEyes): void {
  const [height, rise] = TEMPERS[mood].map(measure => measure * size);
  for (const { centre, narrow, out } of eyePair(x, gap)) {
    const width = 15 * size * narrow;
    // A point's third number says how much of the corner's rise it shares.
    const at = (line: string) =>
      mapped(line, point => ({
        x: centre + out * point.x * width,
        y: y + point.y * height - (point.width ?? 0) * rise,
      }));
    if (shut) {
      pen.ink(at('-0.6 -0.06, 0 0.26, 0.6 -0.06'), 3.8 * size);
      continue;
    }
    const white = loop(at('-0.52 0.1, 0 -0.5 -0.5, 0.54 -0.14 1, 0.34 0.36, -0.1 0.5'));
    const stops = [dark(iris, 0.8), iris, light(iris, 0.6)];
    pen.stroke(white, INK, 4.2 * size).fill(white, mood === 'wild' ? '#ffe9a8' : '#fffdf6');
    pen.clip(white, () => {
      pen.fill(ellipse(centre + 0.8, y, width * 0.42, height / 2), {
        from: [centre, y - height / 2],
        to: [centre, y + height / 2],
        stops,
      });
      pen.fill(
        ellipse(centre + 0.8, y - height * 0.04, width * (mood === 'wild' ? 0.1 : 0.22), height * 0.3),
        INK,
      );
      pen.fill(ellipse(centre - width * 0.14, y - height * 0.22, width * 0.17, height * 0.15), '#fff');
      pen.fill(ellipse(centre + width * 0.22, y + height * 0.24, width * 0.08, height * 0.07), '#fff');
    });
    if (mood !== 'sweet') pen.ink(at('-0.8 -0.2, 0 -0.62 -0.4, 0.9 -0.5 1.1'), 4.6 * size);
  }
}

export const LIP = '#5b2b3a';

/** A nose with the two curves of a mouth under it. */
export function muzzle(pen: Pen, [x, y]: [number, number], colour: string, size = 1): void {
  const at = (line: string) => mapped(line, point => ({ x: x + point.x * size, y: y + point.y * size }));
  pen.form(loop(at('-5 -3, 0 -4, 5 -3, 0 3')), colour, 1, () =>
    pen.fill(ellipse(x - 1.4 * size, y - 2 * size, 1.6 * size, size), '#fff', 0.7),
  );
  pen.ink(at('-6.5 4.8, -2.4 8, 0 4.8'), 2, LIP).ink(at('0 4.8, 2.4 8, 5.6 4.8'), 2, LIP);
}

/** Fur lit from above, between two heights. */
export const fur = (colour: string, top: number, bottom: number, belly = dark(colour, 0.22)): Paint => ({
  from: [-4, top],
  to: [6, bottom],
  stops: [light(colour, 0.22), [0.45, colour], belly],
});

/** Rows of scales over whatever is being drawn. */
export function scales(pen: Pen, colour: string): void {
  let rowsOfScales = '';
  for (let row = 0; row < 10; row++) {
    const y = -40 + row * 9;
    for (let x = -66 + (row % 2) * 6; x < 66; x += 12)
      rowsOfScales += `M${x} ${y}Q${x + 6} ${y + 8} ${x + 12} ${y}`;
  }
  pen.stroke(rowsOfScales, colour, 1.6, 0.55);
}

/** A saddle cloth with a golden border, over a back that is so high above the body's joint. */
export function saddle(pen: Pen, colour: string, top: number): void {
  const at = (line: string) => shifted(line, 0, top);
  const cloth = loop(at('*-34 3, -10 -1, 10 0, *26 3, 29 26, *27 44, -2 50, *-38 44, -38 24'));
  pen.form(cloth, shaded(colour, [0, top], [0, top + 50], 0.2), BROAD_OUTLINE, () => {
    band(pen, at('-42 41, -2 46, 31 41'), 6, GOLD, { motif: 'diamonds', thread: colour });
    pen.stroke(open(at('-24 32, -19 24, -10 26, -11 34, -17 35')), GOLD, 2.2);
  });
}
