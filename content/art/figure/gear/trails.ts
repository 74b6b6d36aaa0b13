import { light, lineOf } from '../drawing/colour';
import { halo, rod } from '../drawing/ornaments';
import type { Paint, Pen } from '../drawing/Pen';
import { ellipse, loop, polygon, rows } from '../drawing/points';
import type { Strike } from '../person/strikes';

/** A musical note with its head at a place. */
function note(pen: Pen, [x, y]: number[], colour: string): void {
  const stem = `M${x + 6} ${y}L${x + 6} ${y - 24}Q${x + 16} ${y - 20} ${x + 15} ${y - 10}`;
  pen
    .glow(x + 4, y - 8, 24, 26, colour, 0.6)
    .stroke(stem, lineOf(colour, 0.3), 6)
    .stroke(stem, '#fff', 2.6);
  pen.form(ellipse(x, y, 7, 5.4), '#fff', { width: 2, line: lineOf(colour, 0.3) });
}

/** What each kind of blow leaves in the air. */
export const TRAILS: Record<Strike, (pen: Pen, colour: string) => void> = {
  cut(pen, colour) {
    const edge = 'M-58 -96A112 112 0 0 1 108 40';
    const smear = `${edge}C112 -14 74 -66 20 -78C-10 -84 -38 -88 -58 -96Z`;
    pen.fill(smear, {
      from: [-58, -96],
      to: [108, 40],
      stops: [[0, colour, 0], [0.45, colour, 0.45], '#ffffff'],
    });
    pen.stroke(edge, { from: [-58, -96], to: [108, 40], stops: [[0, '#fff', 0], '#fff'] }, 3.4);
  },
  thrust(pen, colour) {
    const paint: Paint = {
      from: [-90, 0],
      to: [60, 0],
      stops: [[0, colour, 0], [0.6, colour, 0.7], '#ffffff'],
    };
    pen.fill(loop('*-90 -20, 0 -14, *64 0, 0 14, *-90 20, *-20 0'), paint);
  },
  shoot(pen, colour) {
    halo(pen, 'M-46 0L44 0', colour, 18);
    rod(pen, 'M-46 0L34 0', '#c9a066', 2.6);
    pen
      .form(polygon('30 -6, 50 0, 30 6'), '#e6eef8', 1.8)
      .form(polygon('-32 0, -42 -7, -52 -7, -46 0, -52 7, -42 7'), '#e4556a', 1.6);
  },
  play(pen, colour) {
    for (const place of rows('-30 12, 2 -14, 32 16')) note(pen, place, colour);
  },
  conjure(pen, colour) {
    pen
      .glow(0, 0, 46, 46, colour, 0.95)
      .glow(0, 0, 24, 24, '#ffffff', 1)
      .stroke(ellipse(0, 0, 24), light(colour, 0.7), 2, 0.8);
  },
};
