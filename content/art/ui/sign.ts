/*
 * Draws the small signs laid over other pictures: dots, ticks, locks, arrows, stamps, seals and
 * coins. The functions return SVG strings to be joined into a larger drawing, except `stamped`,
 * which wraps `stamp` in a picture wide enough for its text. Check where a sign is anchored before
 * placing it: some are centred on (x, y), some hang from their top left corner, and the arrows
 * have fixed coordinates.
 */
import { bad, cinnabar, gold1, gold2, gold3, gold6, good, ink7, ink9 } from '../pen/colours';
import { lettering, textWidth } from '../pen/letters';
import { linear } from '../pen/paint';
import { brushLine, circle, d, ellipse, line, path, place, rect } from '../pen/svg';
import { type Picture, picture } from '../picture';

/** Red dot: something waits here. */
export const redDot = (x: number, y: number, r: number) =>
  circle(x, y + 1, r + 2.5, ink9, { opacity: 0.55 }) +
  circle(x, y, r + 1.5, '#FFF1DA') +
  circle(x, y, r, linear(['#FF7A5C', cinnabar, '#B82618'])) +
  ellipse(x, y - r * 0.45, r * 0.5, r * 0.26, '#fff', { opacity: 0.6 });

/**
 * (x, y) is the top left of the mark, which is `size` wide but only 0.8 of that high. In
 * `checkBox`, 22 gives points from 7 to 29 across the box of 34.
 */
export const tick = (x: number, y: number, size: number, colour: string, width: number) =>
  brushLine(d`M${x} ${y + size * 0.45}L${x + size * 0.36} ${y + size * 0.8}L${x + size} ${y}`, colour, width);

/** Box to tick. */
export const checkBox = (x: number, y: number, ticked: boolean) =>
  rect(x, y, 34, 34, linear([ink9, ink7]), { radius: 6, stroke: gold3, width: 2 }) +
  (ticked ? tick(x + 7, y + 7, 22, gold2, 5) : '');

/**
 * The lock fills 14 by 18 from (x, y). The bow's stroke reaches 1.1 above y, so leave that much
 * room.
 */
export const padlock = (x: number, y: number, colour = '#A9BDB9') =>
  place(x, y, line('M2 8V5a5 5 0 0 1 10 0V8', colour, 2.2) + rect(0, 8, 14, 10, colour, { radius: 2 }));

/** Arrow up (better) or down (worse). */
export const trendArrow = (rising: boolean) =>
  rising
    ? brushLine('M10 21V5M3 11L10 3L17 11', good, 3.4)
    : brushLine('M10 3V19M3 13L10 21L17 13', bad, 3.4);

export const nextArrow = (colour: string) => brushLine('M4 12H44M34 3L45 12L34 21', colour, 3.4);

const stampSize = 27;
/**
 * The frame in `stamp` takes the text width plus 32; the other 20 are room for its stroke and
 * slant. Text 100 wide gives a frame of 132 in a picture of 152.
 */
const stampWidth = (text: string) => Math.ceil(textWidth(text, stampSize, 'serif')) + 52;

/** Slanting stamp for what is over, around (x, y). */
export function stamp(x: number, y: number, text: string, colour = bad): string {
  // Half the frame's width: 16 of room on each side of the text, but never under 46, so text
  // narrower than 60 gets the same frame of 92.
  const half = Math.max(46, textWidth(text, stampSize, 'serif') / 2 + 16);
  const body =
    rect(-half, -24, 2 * half, 46, 'none', { radius: 6, stroke: colour, width: 3.4 }) +
    rect(5 - half, -19, 2 * half - 10, 36, 'none', { radius: 3, stroke: colour, width: 1.2 }) +
    (text && lettering(0, 9, text, { size: stampSize, fill: colour }));
  // The body is drawn around the origin, so it turns about its own middle and not about a corner
  // of the picture.
  return place(x, y, body, 'rotate(-9)');
}

/** Seal with a letter under the other. */
export function seal(x: number, y: number, size: number, text: string, colour = cinnabar): string {
  // Two letters at size 50 give 98 + 10 = 108. The baselines below fall at 46 and 93.5, so change
  // these factors together.
  const height = size * text.length * 0.98 + size * 0.2;
  // The corners are off square by fixed amounts of 1 to 4, which do not grow with `size`.
  const block = d`M2 1L${size - 3} 0L${size} ${height - 3}L${size - 4} ${height}L1 ${height - 1}L0 4Z`;
  const letters = [...text].map((letter, i) =>
    lettering(size / 2, size * (0.92 + i * 0.95), letter, { size: size * 0.84, fill: '#FFF6E4' }),
  );
  return place(x, y, path(block, colour) + letters.join(''));
}

/** Coins: jade for the rare currency, gold ingot, copper cash. */
export const coins = {
  jade: (x: number, y: number) =>
    path(
      d`M${x} ${y - 13}L${x + 12} ${y - 3}L${x} ${y + 13}L${x - 12} ${y - 3}Z`,
      linear(['#E8FFF6', '#6FD9BE', '#1F8C7C']),
      {
        stroke: ink9,
        width: 2,
      },
    ) +
    line(
      d`M${x - 12} ${y - 3}H${x + 12}M${x - 5} ${y - 3}L${x} ${y + 12}L${x + 5} ${y - 3}L${x} ${y - 12}Z`,
      '#fff',
      1.2,
      { strokeOpacity: 0.7 },
    ),
  ingot: (x: number, y: number) =>
    path(
      d`M${x - 15} ${y - 4}C${x - 9} ${y + 1} ${x - 8} ${y - 6} ${x} ${y - 8}S${x + 9} ${y + 1} ${x + 15} ${y - 4}L${x + 10} ${y + 9}H${x - 10}Z`,
      linear([gold1, '#F0A83C', '#B2661E']),
      { stroke: gold6, width: 2 },
    ),
  // The square hole is painted in the rim's colour, not cut out, so the ground does not show
  // through.
  cash: (x: number, y: number) =>
    circle(x, y, 12, linear(['#F6D9A0', '#C98D45', '#8D5722']), { stroke: gold6, width: 2 }) +
    rect(x - 4, y - 4, 8, 8, gold6),
};

/** A stamp as a picture of its own. */
export function stamped(path: string, text: string, colour = bad): Picture {
  // The least width of 106 leaves 14 around the smallest frame of 92. The frame runs from -24 to
  // 22 about its origin, so y 39 brings its middle to 38, half of 76.
  const width = Math.max(106, stampWidth(text));
  return picture(path, [width, 76], () => stamp(width / 2, 39, text, colour));
}
