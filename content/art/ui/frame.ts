/*
 * Draws item cells, their quality rims and fields, equipment sockets and stars. A quality picks a
 * set of colours and decides how much ornament is added, while nearly all measures are shares of
 * the cell's size. Field and rim are made separately and meet at the same inset, so they can be
 * stacked in one picture or laid under and over another. The exported functions move the finished
 * shapes to x,y; inside, a cell begins at 0,0.
 */
import {
  gold1,
  gold2,
  gold3,
  gold4,
  gold6,
  ink9,
  mix,
  type Quality,
  qualities,
  shadow,
} from '../pen/colours';
import { linear, radial } from '../pen/paint';
import { d, line, path, place, rect } from '../pen/svg';
import { cutCorners } from './ornament';

/** Ornaments of a frame's corners, pointing to the upper left; they grow with the quality. */
const cornerShapes: Record<number, string> = {
  3: 'M0 17V7Q0 0 7 0H17Q9 3 8 8Q3 9 0 17Z',
  4: 'M-1 25Q-3 3 3 3Q3-3 25-1Q14 1 13 7Q15 13 9 9Q13 15 7 13Q1 14-1 25Z',
  5: 'M-2 30Q-5 4 2 2Q4-5 30-2Q18 0 16 6Q20 12 14 13Q13 20 6 16Q0 18-2 30Z',
};
/**
 * Centred on the origin, so it can be mirrored for the foot of the frame without being moved.
 */
const crestShape = 'M-15 1C-9-1-7-7 0-8S9-1 15 1C9 4 6 5 0 9C-6 5-9 4-15 1Z';

function corners(size: number, quality: number, look: Quality): string {
  // Qualities below 3 have no shape and get no corners; those above 5 use the shape for 5.
  const shape = cornerShapes[Math.min(quality, 5)];
  if (!shape) return '';
  const plain = quality < 5;
  const fill = linear(plain ? [look.light, look.body] : [look.light, [look.body, 1, 0.7], look.shade]);
  const ornament = path(shape, fill, { stroke: plain ? look.shade : gold2, width: plain ? 1.3 : 1.6 });
  // The shapes are drawn for a cell of 100, so a cell of 108 enlarges them by 1.08.
  const scale = size / 100;
  // Position and mirroring of each corner. The shape points to the upper left, and a factor of -1
  // flips it across or down for the others.
  return [
    [0, 0, 1, 1],
    [size, 0, -1, 1],
    [0, size, 1, -1],
    [size, size, -1, -1],
  ]
    .map(([x, y, h, v]) => place(x!, y!, ornament, `scale(${h! * scale} ${v! * scale})`))
    .join('');
}

/** Gold crest with a stone: above from orange on, above and below on red. */
function crests(size: number, quality: number, look: Quality): string {
  if (quality < 5) return '';
  const scale = size / 100;
  const crest =
    path(crestShape, linear([gold1, gold3, gold4]), { stroke: look.shade, width: 1.2 }) +
    path('M0-5L4 .5L0 6L-4 .5Z', look.body, { stroke: '#fff', width: 0.8 });
  const above = place(size / 2, 0, crest, `scale(${scale})`);
  // Quality 5 gets the upper crest alone; from 6 on a copy is flipped onto the lower edge.
  return quality < 6 ? above : above + place(size / 2, size, crest, `scale(${scale} ${-scale})`);
}

/** The coloured field behind an item. */
function field(size: number, quality: number): string {
  // The quality must be a key of `qualities`; for any other number the next reads of `look` would
  // throw.
  const look = qualities[quality]!;
  const margin = size * 0.045;
  // Equals the full thickness of the rim: 1.5 of dark line, the metal margin and 1.5 of dark line.
  // At size 108 this is 3 + 4.86 = 7.86. Change it together with the bands in rim(), or a gap or
  // an overlap appears.
  const inset = 3 + margin;
  // Light gathers a little above the middle, at 0.42 of the height, and darkens towards ink9 at
  // the sides.
  const glow = radial(
    [mix(look.field, look.body, 0.3), [mix(look.field, ink9, 0.22), 1, 0.55], mix(look.field, ink9, 0.66)],
    { y: 0.42, reach: 0.72 },
  );
  const mist = d`M${size * 0.1} ${size * 0.62}C${size * 0.3} ${size * 0.5} ${size * 0.7} ${size * 0.5} ${size * 0.9} ${size * 0.62}V${size * 0.9}H${size * 0.1}Z`;
  return (
    rect(inset, inset, size - 2 * inset, size - 2 * inset, glow, { radius: size * 0.1 - margin - 1 }) +
    path(mist, look.light, { opacity: 0.07 })
  );
}

/** The rim of a quality around an item, with its ornaments. */
function rim(size: number, quality: number): string {
  const look = qualities[quality]!;
  const margin = size * 0.045;
  const metal = linear([look.light, [look.body, 1, 0.45], look.shade]);
  // A stroke lies half on each side of its path, so `inset` is the middle of the band. At size 108
  // the bands cover 0 to 1.5, 1.5 to 6.36 and 6.36 to 7.86, with no gap between them.
  const band = (inset: number, width: number, colour: string) =>
    rect(inset, inset, size - 2 * inset, size - 2 * inset, 'none', {
      radius: size * 0.1 - inset,
      stroke: colour,
      width,
    });
  return (
    band(0.75, 1.5, ink9) +
    band(1.5 + margin / 2, margin, metal) +
    band(2.25 + margin, 1.5, ink9) +
    corners(size, quality, look) +
    crests(size, quality, look)
  );
}

/**
 * Lies 2 lower than the cell, so the canvas needs at least that much room below.
 */
const dropShadow = (size: number) => rect(0, 2, size, size, shadow, { radius: size * 0.1, opacity: 0.4 });

/** Frame and field of a quality in one. */
export const qualityFrame = (x: number, y: number, size: number, quality: number) =>
  place(
    x,
    y,
    dropShadow(size) +
      rect(0, 0, size, size, ink9, { radius: size * 0.1 }) +
      field(size, quality) +
      rim(size, quality),
  );

/** Only the rim, to lie over a picture. */
export const qualityRim = (x: number, y: number, size: number, quality: number) =>
  place(x, y, rim(size, quality));

/** Only the field, to lie under a picture. */
export const qualityField = (x: number, y: number, size: number, quality: number) =>
  place(x, y, dropShadow(size) + rect(0, 0, size, size, ink9, { radius: size * 0.1 }) + field(size, quality));

/** A cell that holds nothing. */
export const emptyCell = (x: number, y: number, size: number) =>
  rect(x, y + 2, size, size, shadow, { radius: size * 0.1, opacity: 0.3 }) +
  rect(x, y, size, size, ink9, { radius: size * 0.1 }) +
  rect(x + 1.5, y + 1.5, size - 3, size - 3, '#3E5A5D', { radius: size * 0.09 }) +
  rect(x + size * 0.05, y + size * 0.05, size * 0.9, size * 0.9, linear(['#16323A', '#20434A']), {
    radius: size * 0.07,
  });

/** The gold line around what is chosen. */
export const selection = (size: number, radius: number) =>
  rect(3.5, 3.5, size - 7, size - 7, 'none', { radius, stroke: gold1, width: 3.4 }) +
  rect(1.4, 1.4, size - 2.8, size - 2.8, 'none', {
    radius: radius + 2,
    stroke: gold3,
    strokeOpacity: 0.6,
    width: 2.4,
  });

/** Place for one piece of equipment. */
export const socket = (x: number, y: number, size: number) =>
  path(cutCorners(x, y + 3, size, size, 9), shadow, { opacity: 0.35 }) +
  path(cutCorners(x, y, size, size, 9), linear(['#16343C', '#265057']), { stroke: ink9, width: 3.4 }) +
  line(cutCorners(x + 1, y + 1, size - 2, size - 2, 9), gold3, 2.4) +
  line(cutCorners(x + 6, y + 6, size - 12, size - 12, 7), gold3, 1.2, { strokeOpacity: 0.3 });

const star = 'M0-9L2.6-3.2L8.8-2.6L4.2 1.6L5.5 7.8L0 4.6L-5.5 7.8L-4.2 1.6L-8.8-2.6L-2.6-3.2Z';

/** A star, lit or dull, `size` times 18 wide. */
export const starMark = (x: number, y: number, size = 1, lit = true) => {
  // The stroke is 2.4 wide, but the star painted over it hides the inner half, which leaves a rim
  // of 1.2 outside.
  const rimmed = path(star, gold6, { stroke: gold6, width: 2.4, join: 'round' });
  return place(x, y, rimmed + path(star, lit ? linear([gold1, gold3]) : '#4E6A6B'), `scale(${size})`);
};
