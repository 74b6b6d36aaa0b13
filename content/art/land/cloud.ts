/*
 * Builds clouds, streaks and a crane as strings of painted paths. The cloud bank walks from left
 * to right, drops large and small discs by seeded chance, and gathers them into separate paths for
 * back heads, front heads and curls. Those paths are painted only after the walk, so a head that
 * comes late still lies behind the curls of an early one. The other shapes are fixed drawings or
 * scale with a width.
 */
import { gold3, mix } from '../pen/colours';
import { linear } from '../pen/paint';
import { dice } from '../pen/random';
import { brushLine, circle, d, disc, path, rect } from '../pen/svg';

/** The spiral inside a head of cloud; `way` is 1 or -1. */
function curl(x: number, y: number, r: number, way: number): string {
  // Each row holds an arc's radius and its end point, as shares of r. Every chord is slightly
  // shorter than twice its radius: with r 100 the first runs from -74 to 72, about 146 against a
  // diameter of 148. SVG enlarges a radius that cannot span its chord, so change both together.
  const turns = [
    [0.74, 0.72, 0.1],
    [0.52, -0.3, 0.06],
    [0.31, 0.3, 0.08],
    [0.17, -0.03, 0.1],
  ] as const;
  const arcs = turns.map(
    ([size, toX, toY]) =>
      d`A${r * size} ${r * size} 0 0 ${way > 0 ? 1 : 0} ${x + way * r * toX} ${y + r * toY}`,
  );
  // Negating way mirrors the x values, and the sweep flag above must flip with it or the arcs
  // would bulge the wrong way.
  return d`M${x - way * r * 0.74} ${y + r * 0.16}${arcs.join('')}`;
}

export interface CloudLook {
  colour?: string;
  /** Height of the heads. */
  height?: number;
  seed?: number;
  /** What the heads behind lean toward. */
  shade?: string;
}

/** Bank of cloud from its upper left corner: curled heads on top, an underside that dissolves. */
export function cloudBank(x: number, y: number, width: number, look: CloudLook = {}): string {
  const { colour = '#F6F4E4', height = 90, seed = 4, shade = '#8FBFB2' } = look;
  // One roll feeds every choice below, so adding or moving a call reshapes the rest of the bank
  // for the same seed.
  const roll = dice(seed);
  let [behind, heads, curls] = ['', '', ''];
  let great = roll() < 0.5;
  // Large and small heads take turns. A width of half the height or less leaves no room for a
  // head, and only the underside shows.
  for (let at = x + height * 0.3; at < x + width - height * 0.2; great = !great) {
    const fromEnd = Math.min(at - x, x + width - at);
    // Heads shrink toward both ends and reach full size two heights inside. At height 90 the first
    // stands 27 from the edge, so swell is the root of 27/180, about 0.39, and its radius is cut
    // to roughly 0.66.
    const swell = Math.min(1, Math.sqrt(fromEnd / (height * 2)));
    const r = height * (great ? roll(0.42, 0.56) : roll(0.22, 0.32)) * (0.45 + 0.55 * swell);
    const centre = y + height - r * (great ? 0.75 : 0.45) - height * roll(0.04, 0.2) * swell;
    heads += disc(at, centre, r);
    if (great) {
      behind += disc(at + height * 0.3, centre - height * 0.16, r * 0.86);
      curls += curl(at, centre, r, roll() < 0.5 ? 1 : -1);
    }
    // The step follows the radius so that neighbours overlap; height must be above zero for the
    // walk to advance.
    at += r * (great ? 1.15 : 1.35) + height * 0.14;
  }
  // Solid for the first 35 percent, then fading out. The rectangle starts at 0.64 of the height,
  // so the colour holds until about 0.99 and is gone at 1.64.
  const underside = linear([colour, [colour, 1, 0.35], [colour, 0]]);
  return (
    path(behind, mix(colour, shade, 0.28)) +
    rect(x, y + height * 0.64, width, height, underside, { radius: height * 0.4 }) +
    path(heads, colour) +
    brushLine(curls, gold3, Math.max(1.8, height / 55), { strokeOpacity: 0.5 })
  );
}

/** Scroll cloud around (0, 0), 200 wide: three curled heads and a long tail. */
export const scrollCloud = (fill: string, curls: string, width = 3) =>
  path(
    'M-92 18C-70 20-62 6-46 4C-52-14-30-28-14-18C-8-40 30-42 36-16C52-24 70-10 62 6C78 4 88 14 112 14C92 24 70 24 56 24H-40C-62 26-78 26-92 18Z',
    fill,
  ) +
  brushLine(
    'M-34 12a9 9 0 1 1 14-6M-20 6a5 5 0 1 1-8 2M2 6a17 17 0 1 1 26-10M28-4a10 10 0 1 1-17 3M11-1a5 5 0 1 1 8 0M44 10a9 9 0 1 1 13-6M57 4a5 5 0 1 1-8 1M-70 22C-50 22-40 16-30 17M64 18C78 16 88 18 98 17',
    curls,
    width,
  );

/** A thin streak of high cloud. */
export const streak = (x: number, y: number, width: number, colour = '#FBEFD2') =>
  path(
    d`M${x} ${y}c${width * 0.2} -12 ${width * 0.3} 8 ${width / 2} 0s${width * 0.3} -14 ${width / 2} -2c${-width * 0.2} 14 ${-width * 0.35} 6 ${-width / 2} 14s${-width * 0.35} 4 ${-width / 2} -12Z`,
    colour,
    { opacity: 0.45 },
  );

/** Crane in flight around (0, 0), 90 wide. */
export const crane = () =>
  path(
    'M-30 4C-24 0-14-1-6 0C4-2 14 1 20-4C25-8 31-9 36-8L44-6L36-5C30-5 28-3 24 1C16 8 2 8-6 6C-14 8-22 6-30 4Z',
    '#FBFAF2',
  ) +
  path(
    'M-4 1C-10-14-26-24-42-26C-34-20-34-18-38-18C-30-14-30-12-33-11C-24-8-16 0-6 5ZM6 1C4-16 12-30 26-38C22-30 23-28 27-29C21-22 21-20 24-20C18-14 18-4 12 5Z',
    '#FBFAF2',
  ) +
  path(
    'M-42-26C-34-20-34-18-38-18C-30-14-30-12-33-11C-30-10-27-8-24-6C-26-14-32-21-42-26ZM26-38C22-30 23-28 27-29C21-22 21-20 24-20C22-18 20-16 19-13C17-20 19-30 26-38ZM-30 4L-50 7L-30 6Z',
    '#1B2B30',
  ) +
  circle(36.5, -7.5, 1.8, '#D8432F');
