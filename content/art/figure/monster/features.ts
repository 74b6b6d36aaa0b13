import { eyePair } from '../beast/features';
import { dark, INK, light } from '../drawing/colour';
import { shaded } from '../drawing/ornaments';
import type { Paint, Pen } from '../drawing/Pen';
import { ellipse, flipped, loop, mapped } from '../drawing/points';
import type { Side } from '../person/Look';
import type { Arm } from '../person/robe/sleeves';

/** Monsters have a heavier outline than people and beasts. */
export const HEAVY = 3.4;

/** Hide or stone, lit from the upper left between two heights. */
export const hide = (colour: string, top: number, bottom: number) =>
  shaded(colour, [-6, top], [8, bottom], 0.25);

interface Embers {
  x: number;
  y: number;
  gap: number;
  colour: string;
  shut: boolean;
}

/** Eyes that burn. */
export function embers(pen: Pen, { x, y, gap, colour, shut }: Embers): void {
  for (const { centre, narrow, out } of eyePair(x, gap)) {
    const at = (line: string) =>
      mapped(line, point => ({ x: centre + out * point.x * narrow, y: y + point.y }));
    if (shut) {
      pen.ink(at('-10 0, 0 4.5, 11 0'), 4.2);
      continue;
    }
    const fire: Paint = {
      from: [centre, y - 8],
      to: [centre, y + 6],
      stops: ['#fffbe0', light(colour, 0.5), colour],
    };
    pen.glow(centre, y, 19 * narrow, 15, colour, 0.75);
    pen.form(loop(at('*-8.4 2.8, 0 -3.7, *10.2 -7.4, 4.7 4.7')), fire, 2.2, () =>
      pen.fill(ellipse(centre + out * 1.5, y - 1.4, 1.7, 3.4), INK),
    );
  }
}

/** Limbs are drawn for the near side; the far ones are mirrored and set in shade. */
export const FLANKS: Record<Side, Arm> = {
  near: { at: shape => shape, tone: colour => colour },
  far: { at: shape => flipped(shape), tone: colour => dark(colour, 0.18) },
};
