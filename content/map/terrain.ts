/*
 * Paints the layers of a map onto a `Land`, from the horizon or a sea of cloud through turf,
 * paving and water to the props and litter on top. Each function builds SVG strings and hands them
 * to the land, so the order of calls decides what covers what. Some also change what the land
 * knows of its ground: `pave` reserves, `pond` blocks and `plant` stands props. `litter` and
 * `plant` ask for vacant ground, so whatever they must keep clear of has to be laid first. The
 * scatter comes from seeded dice, where one added roll shifts all later ones.
 */
import { cloudBank, crane } from '@content/art/land/cloud';
import { type RockTone, range, skyline } from '@content/art/land/mountain';
import { ripples } from '@content/art/land/wild';
import { ink9, mix } from '@content/art/pen/colours';
import { clip, linear, linearBetween, pattern, stencil } from '@content/art/pen/paint';
import { dice, oneOf } from '@content/art/pen/random';
import {
  clipped,
  d,
  ellipse,
  line,
  type Point,
  path,
  place,
  rect,
  repeat,
  scaled,
} from '@content/art/pen/svg';
import type { Land } from './Land';
import type { Prop } from './props';
import { blob, contains, moved, outline, oval, type Shape, touches } from './shape';

/** The air over a map. */
export interface Air {
  sky: string;
  /**
   * What distance fades into: far ranges are mixed toward it, and cliffs dissolve into it at their
   * feet.
   */
  mist: string;
  /** The mountains on the horizon. */
  rock: string;
}

/** Sky, two ranges and a bank of cloud down to the horizon; mist over the rest. */
export function horizon(land: Land, air: Air, y: number): void {
  const tone = (share: number): RockTone => ({
    rock: mix(air.rock, air.mist, share),
    mist: air.mist,
    shade: 0.16,
    sunlit: 0.12,
    scrub: 14,
  });
  const peaks = (tops: [number, number], seed: number) =>
    skyline({ from: 0, to: land.size + 100, tops, seed, width: 250 });
  // Goes from back to front. With `y` at 500 the sky has faded to mist at 400, the far range is
  // 55% mist, and the near one is 10% mist with its foot 80 lower. The clouds come last, to cover
  // where the ranges end.
  land.paint(
    rect(0, 0, land.size, land.size, linearBetween([0, 0], [0, y * 0.8], [air.sky, air.mist])) +
      range({ peaks: peaks([y * 0.1, y * 0.4], 2), foot: y, tone: tone(0.55) }) +
      range({ peaks: peaks([y * 0.2, y * 0.6], 7), foot: y + 80, tone: tone(0.1) }) +
      cloudBank(-200, y - 130, land.size + 400, {
        colour: mix(air.mist, '#FFFFFF', 0.3),
        height: 120,
        shade: air.rock,
      }),
  );
}

/** Lifts a shape out of a sea of cloud: cliffs under its rim, clouds around their feet. */
export function island(land: Land, shape: Shape, air: Air): void {
  const top = Math.min(...shape.map(([, y]) => y));
  // `y` also picks colour and seed. Steps of 130 move the remainder by 3 on by one, so every third
  // bank in the loop takes the tone of the sky: 300 does, 430 and 560 don't, 690 does again. This
  // needs whole numbers, hence the rounding below.
  const bank = (y: number, height: number) =>
    cloudBank(-200, y, land.size + 400, {
      colour: y % 3 ? mix(air.mist, '#FFFFFF', 0.3) : mix(air.mist, air.sky, 0.16),
      height,
      seed: y,
      shade: air.sky,
    });
  for (let y = top; y < land.size; y += 130) land.paint(bank(Math.round(y), 130));

  const roll = dice(3);
  // Keeps the edges that run leftward. On an outline that goes clockwise on the screen, as `box`
  // and `oval` do, these are the lower ones, which face the viewer. An outline drawn the other way
  // round would get its cliffs along the top.
  const faces = shape
    .map((from, i) => ({ from, to: shape[(i + 1) % shape.length]! }))
    .filter(({ from, to }) => to[0] < from[0]);
  // Sorted from top to bottom, so that nearer faces are painted over those behind them.
  for (const { from, to } of faces.sort((a, b) => a.from[1] - b.from[1])) {
    // An edge that climbs toward the left faces lower left and stays light; the others get more
    // ink, as if the sun stood on the left.
    const rock = mix(air.rock, ink9, to[1] < from[1] ? roll(0.05, 0.2) : roll(0.3, 0.42));
    // One pixel wider on either side, so that no seam shows between neighbouring faces.
    const face = d`M${from[0] + 1} ${from[1]}L${to[0] - 1} ${to[1]}v330H${from[0] + 1}Z`;
    const crack = d`M${(from[0] + to[0]) / 2} ${from[1] + roll(40, 90)}l7 30l-2 60l-9-50Z`;
    land.paint(
      path(face, linear([rock, [mix(rock, air.mist, 0.45), 1, 0.6], [air.mist, 0]])) +
        path(crack, ink9, { opacity: 0.14 }),
    );
  }
  land.veil(bank(land.size - 190, 140) + bank(land.size - 100, 130));
  land.veil(
    repeat(9, i =>
      place(
        i % 2 ? roll(50, 110) : land.size - roll(50, 110),
        roll(top, land.size - 300),
        crane(),
        scaled(roll(0.9, 1.4)),
      ),
    ),
  );
}

/** Ground of one colour, with lighter and darker patches. */
export function turf(land: Land, shape: Shape, colour: string): void {
  const roll = dice(11);
  const patches = (count: number, size: number, fill: string) =>
    repeat(count, () => {
      const reach = size * roll(0.5, 1.3);
      // Patches are less than half as high as wide, so they seem to lie flat. Their centres fall
      // anywhere on the map, which is why they are clipped to the shape further down.
      return path(
        outline(blob([roll(0, land.size), roll(0, land.size)], reach, reach * 0.42, roll(1, 999))),
        fill,
      );
    });
  const mottled =
    patches(46, 300, mix(colour, '#1F5450', 0.08)) +
    patches(60, 190, mix(colour, '#FFF6C9', 0.1)) +
    patches(120, 60, mix(colour, '#FFF6C9', 0.17));
  // The dark copy 16 lower shows only as a thick edge below the ground.
  land.paint(
    path(outline(moved(shape, 0, 16)), mix(colour, ink9, 0.3)) +
      path(outline(shape), colour) +
      clipped(clip(path(outline(shape), '#000')), mottled) +
      line(outline(shape), mix(colour, '#FFF6C9', 0.35), 6, { join: 'round' }),
  );
}

/** Slabs in running bond, no two neighbours of one shade. */
export function slabs(stone: string): string {
  const roll = dice(6);
  const [wide, high] = [96, 48];
  const row = (y: number) => {
    const shades = Array.from({ length: 4 }, () =>
      mix(stone, oneOf(roll, ['#FFFFFF', '#9DB09C', '#E6D2A8']), roll(0.04, 0.3)),
    );
    return repeat(5, i => {
      // Odd rows start half a slab to the left, at -48, and their fifth slab runs from 336 to 432.
      // It shares its shade with the first through `i % 4`, so the two halves match where the tile
      // repeats at 384.
      const x = (i - (y % 2) / 2) * wide;
      return (
        rect(x + 1, y * high + 1, wide - 2, high - 2, shades[i % 4]!, { radius: 4 }) +
        rect(x + 4, y * high + 2, wide - 8, 2, '#FFFFFF', { opacity: 0.35 })
      );
    });
  };
  // The base colour shows through as joints, 2 pixels between slabs. The number of rows must stay
  // even, or two rows with the same offset would meet at the seam.
  return pattern(
    4 * wide,
    6 * high,
    rect(0, 0, 4 * wide, 6 * high, mix(stone, '#4F6F62', 0.26)) + repeat(6, row),
  );
}

export interface Paving {
  fill: string;
  kerb: string;
  /** The shadow line outside the kerb. */
  edge: string;
}

/** Ways and squares that run into each other under one kerb. */
export function pave(land: Land, shapes: Shape[], { fill, kerb, edge }: Paving): void {
  // Draws one layer for all shapes before the next begins, so the fills cover the kerbs wherever
  // two ways cross.
  const all = (draw: (data: string) => string) => shapes.map(shape => draw(outline(shape))).join('');
  // Lines are centred on the outline, so half of each lies under the fill. That leaves 12 pixels
  // of kerb, with the edge 2 wider and shifted down by 4: it shows 6 below and nothing above.
  land.paint(
    place(
      0,
      4,
      all(data => line(data, edge, 28, { join: 'round' })),
    ) +
      all(data => line(data, kerb, 24, { join: 'round' })) +
      all(data => path(data, fill)),
  );
  for (const shape of shapes) land.reserve(shape);
}

/** The round floor of a square: the eight trigrams about the two fishes. */
export function taiji([x, y]: Point, radius: number, dark = '#6A978D'): string {
  const light = '#EFEEDC';
  // The bits of `i` choose the bars, from the inside out: 1 is a whole bar of 26, 0 is two of 11
  // with a gap of 4. So 5 gives whole, broken, whole, turned by 225 degrees.
  const trigram = (i: number) => {
    const bars = repeat(3, n =>
      (i >> n) & 1 ? d`M-13 ${-76 - n * 6}h26` : d`M-13 ${-76 - n * 6}h11m4 0h11`,
    );
    return line(bars, dark, 3.4, { transform: `rotate(${i * 45})` });
  };
  const ring = (r: number, fill: string, stroke: string) => ellipse(0, 0, r, r, fill, { stroke, width: 1.2 });
  const floor =
    ring(104, light, mix(dark, light, 0.4)) +
    ring(98, mix(dark, light, 0.72), '#C9A45A') +
    repeat(8, trigram) +
    ring(66, light, '#C9A45A') +
    path('M-58 0A29 29 0 0 1 0 0A29 29 0 0 0 58 0A58 58 0 0 1-58 0Z', dark) +
    ellipse(-29, 0, 8, 8, light) +
    ellipse(29, 0, 8, 8, dark) +
    ring(58, 'none', dark);
  // Drawn for a radius of about 100, then pressed to roughly half its height, so that it lies on
  // the ground.
  return place(x, y, floor, scaled(radius / 100, radius / 190));
}

export interface Water {
  colour: string;
  bank: string;
  /** What floats on it. */
  afloat: string[];
}

/**
 * Sinks water into the ground and closes it to walkers. The water is drawn 20 lower than the shape
 * but clipped to it, which leaves a dark strip of bank along the far side.
 */
export function pond(land: Land, shape: Shape, { colour, bank, afloat }: Water): void {
  const data = outline(shape);
  const depth =
    rect(0, 0, land.size, land.size, mix(bank, ink9, 0.38)) +
    path(
      outline(moved(shape, 0, 20)),
      linear([mix(colour, ink9, 0.14), colour, mix(colour, '#FFFFFF', 0.14)]),
    ) +
    line(outline(moved(shape, 0, 20)), '#FFFFFF', 22, { strokeOpacity: 0.13 });
  land.paint(
    line(data, mix(bank, ink9, 0.2), 34, { join: 'round' }) +
      line(data, bank, 28, { join: 'round', dash: '46 3' }) +
      clipped(clip(path(data, '#000')), depth),
  );
  const marks = [ripples(mix(colour, '#FFFFFF', 0.45)), ...afloat].map(stencil);
  const roll = dice(Math.round(shape[0]![0]));
  for (const point of spots(land, 112, 5)) {
    // Eight points on an oval around the mark must all be in the water, so that nothing floats
    // over the bank.
    if (oval(point, 64, 50, 8).every(rim => contains(shape, rim))) land.paint(oneOf(roll, marks)(...point));
  }
  land.block(shape);
}

/** Points all over a map, about `step` apart. */
export function spots(land: Land, step: number, seed: number): Point[] {
  const roll = dice(seed);
  const count = Math.ceil(land.size / step) + 1;
  // Goes row by row. Each point strays up to 0.42 of a step, so neighbours in a row stay at least
  // 0.16 of a step apart; points on the border may fall just outside the map.
  return Array.from(
    { length: count * count },
    (_, i): Point => [
      ((i % count) + roll(-0.42, 0.42)) * step,
      (Math.floor(i / count) + roll(-0.42, 0.42)) * step,
    ],
  );
}

/** Grass, flowers and pebbles, wherever the ground is still bare. */
export function litter(land: Land, within: Shape, marks: string[]): void {
  const roll = dice(8);
  const stencils = marks.map(stencil);
  for (const point of spots(land, 74, 9)) {
    // The roll comes first: it thins the litter by about a third and spares those points the
    // costlier tests.
    if (roll() < 0.3 || !contains(within, point) || !land.isVacant(point, 26)) continue;
    land.paint(oneOf(roll, stencils)(...point, scaled(roll(0.9, 1.4))));
  }
}

export interface Planting {
  /**
   * A prop that is listed twice gets two chances to be picked.
   */
  props: Prop[];
  step: number;
  seed: number;
  where: (point: Point) => boolean;
}

/** Strews props over vacant ground. A crown keeps off what lies behind it too, so ways stay in sight. */
export function plant(land: Land, { props, step, seed, where }: Planting, inSight: Shape[] = []): void {
  const roll = dice(seed);
  for (const point of spots(land, step, seed)) {
    // Prop and size are rolled before the tests, so a rejected point uses up as many rolls as a
    // planted one, and a change to `where` leaves the choices for other points alone.
    const prop = oneOf(roll, props);
    const size = roll(0.82, 1.15) * (roll() < 0.5 ? -1 : 1);
    // A point 62% up the cover: for a tree of 220 it lies about 136 above the foot. Without a
    // cover it is the foot itself.
    const crown: Point = [point[0], point[1] - (prop.cover?.[1] ?? 0) * 0.62];
    if (!where(point) || !land.isVacant(point, 50) || inSight.some(shape => touches(shape, crown, 50)))
      continue;
    land.stand(prop, point, size);
  }
}
