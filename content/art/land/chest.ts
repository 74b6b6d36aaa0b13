/*
 * Draws a treasure chest as one string of shapes joined in painting order, so a later shape covers
 * an earlier one. The raised lid and its dark inside come first, then a glow and the hoard, and
 * last the front panel with its metalwork. The front has to follow the hoard, because it hides
 * whatever reaches below the rim at y -76.
 */
import { solid, sparkle } from '../icon/paint';
import { gold1, gold2, gold3, gold4, gold5, ink9, mix, type Stuff } from '../pen/colours';
import { linear, radial } from '../pen/paint';
import { circle, ellipse, line, mirrored, path, rect, repeat } from '../pen/svg';

const inked = { stroke: ink9, width: 4, join: 'round' } as const;
const metal = () => linear([gold1, gold3, gold5]);

/** What lies in it, from back to front. */
const HOARD: [glyph: string, Stuff, x: number, y: number, size: number][] = [
  ['ingot', 'gold', -44, -116, 62],
  ['ingot', 'gold', 42, -118, 62],
  ['ingot', 'gold', 0, -130, 66],
  ['cut-diamond', 'water', -66, -92, 40],
  ['cut-diamond', 'ruby', 64, -94, 42],
  ['ingot', 'gold', -26, -92, 58],
  ['ingot', 'gold', 28, -90, 58],
];

/** An open chest of ingots and jewels, 200 wide. */
export function chest(lacquer = '#A8382E'): string {
  // Lighter, plain and darker tones are mixed from the one lacquer colour, so another colour needs
  // no further change here. Lid and front share this gradient.
  const wood = linear([mix(lacquer, '#FFFFFF', 0.16), lacquer, mix(lacquer, ink9, 0.45)]);
  // Two brackets for the right-hand side only; the mirrored call below supplies the left.
  const corner = path('M62-78H98V-54L62-72ZM74 4H94V-24L66 4Z', metal(), { stroke: gold5, width: 1.5 });
  return (
    ellipse(6, 4, 116, 18, ink9, { opacity: 0.28 }) +
    path('M-92-74L-102-150C-70-190 70-190 102-150L92-74Z', wood, inked) +
    path('M-80-74L-88-144C-60-172 60-172 88-144L80-74Z', mix(lacquer, ink9, 0.62)) +
    line('M-97-146C-66-182 66-182 97-146', gold3, 6) +
    ellipse(
      0,
      -104,
      104,
      62,
      radial([
        [gold1, 0.95],
        [gold2, 0.5, 0.5],
        [gold2, 0],
      ]),
    ) +
    HOARD.map(([glyph, stuff, ...place]) => solid({ glyph, stuff }, ...place)).join('') +
    path('M-98-76H98L92 4H-92Z', wood, inked) +
    mirrored(corner) +
    rect(-98, -80, 196, 13, metal(), { ...inked, width: 3 }) +
    repeat(9, i => circle(-80 + 20 * i, -73.5, 2.4, gold5)) +
    line('M-94-8H94', gold4, 5) +
    circle(0, -62, 22, metal(), { stroke: ink9, width: 3 }) +
    circle(0, -62, 15, 'none', { stroke: gold5, width: 2 }) +
    rect(-6, -68, 12, 12, ink9) +
    sparkle(-72, -132, 12) +
    sparkle(78, -140, 9)
  );
}
