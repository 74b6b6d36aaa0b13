/*
 * Paints the light or missile that goes with each strike, centred on the trail's own origin. The
 * strike picks the function, and the colour is passed in by the caller. Broad tinted shapes mostly
 * come first and thin white ones after them, which gives a bright core within a coloured glow.
 */
import { light, lineOf } from '../drawing/colour';
import { halo, rod } from '../drawing/ornaments';
import type { Paint, Pen } from '../drawing/Pen';
import { ellipse, loop, polygon, rows, turned } from '../drawing/points';
import type { Strike } from '../person/strikes';

/** A musical note with its head at a place. */
function note(pen: Pen, [x, y]: number[], colour: string): void {
  // The stem is stroked twice, 6 wide and then 2.6, which leaves a rim of 1.7 on either side. The
  // head comes last and covers its foot.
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
    // One arc serves as the outer side of the smear and as the bright line on it, so the two
    // cannot drift apart. The gradient starts at opacity 0, which lets the tail fade out.
    const edge = 'M-58 -96A112 112 0 0 1 108 40';
    const smear = `${edge}C112 -14 74 -66 20 -78C-10 -84 -38 -88 -58 -96Z`;
    pen.fill(smear, {
      from: [-58, -96],
      to: [108, 40],
      stops: [[0, colour, 0], [0.45, colour, 0.45], '#ffffff'],
    });
    pen.stroke(edge, { from: [-58, -96], to: [108, 40], stops: [[0, '#fff', 0], '#fff'] }, 3.4);
  },
  cleave(pen, colour) {
    const edge = 'M-70 -100A122 122 0 0 1 112 58';
    const paint: Paint = {
      from: [-70, -100],
      to: [112, 58],
      stops: [[0, colour, 0], [0.4, colour, 0.8], '#ffffff'],
    };
    pen.fill(`${edge}L84 20L88 44L58 -16L56 6C44 -50 -10 -74 -70 -100Z`, paint).stroke(edge, paint, 6);
  },
  waft(pen, colour) {
    // Each row is one gust, smaller the further back it lies. The first, 0 and 56, gives the arc
    // '-22 -56, 8 0, -22 56'.
    for (const [back, reach] of rows('0 56, -26 42, -48 28')) {
      const arc = `${back - 22} ${-reach}, ${back + 8} 0, ${back - 22} ${reach}`;
      pen.ink(arc, reach / 3, colour, 'both', 0.6).ink(arc, reach / 8, '#ffffff');
    }
  },
  lash(pen, colour) {
    // The threads are one curve at four scales: a reach of 100 runs from -20 -100 over 70 -66 to
    // 100 20.
    for (const reach of [84, 100, 116, 132]) {
      const thread = `${-reach * 0.2} ${-reach}, ${reach * 0.7} ${-reach * 0.66}, ${reach} ${reach * 0.2}`;
      pen.ink(thread, 9, colour, 'start', 0.4).ink(thread, 3, '#ffffff', 'start');
    }
  },
  twirl(pen, colour) {
    pen.stroke(ellipse(0, 0, 44), colour, 5, 0.4);
    // Eight petals, pink at the multiples of 90 degrees and white between them.
    for (let angle = 0; angle < 360; angle += 45)
      pen.fill(loop(turned('*44 -12, 56 -2, *58 14, 44 4', angle)), angle % 90 ? '#ffffff' : '#ff8ab4');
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
