/*
 * Turns a list of peaks into misty rock pillars. Carving works out one outline, two faces, cracks
 * and places for pines per peak; the range then paints them in list order with gradients that run
 * from its highest summit to the foot. The skyline supplies such a list by seeded chance, already
 * sorted for painting.
 */
import { ink9, mix } from '../pen/colours';
import { linearBetween } from '../pen/paint';
import { dice } from '../pen/random';
import { d, type Point, path, place, repeat, scaled, through } from '../pen/svg';

/** A rock pillar with its summit at (x, y). */
export interface Peak {
  x: number;
  y: number;
  width: number;
  /**
   * Falls back to x, so a peak without a seed changes its shape when it is moved sideways.
   */
  seed?: number;
  /** Width of the summit as a share of the foot's. */
  cap?: number;
}

/** How far away a range stands: far ones are pale and flat. */
export interface RockTone {
  rock: string;
  mist: string;
  shade: number;
  sunlit: number;
  /** Size of the pines on summits and ledges; 0 leaves the rock bare. */
  scrub: number;
}

export const rockTones = {
  far: { rock: '#A6CBBE', mist: '#E9EDDA', shade: 0.07, sunlit: 0, scrub: 9 },
  middle: { rock: '#6AA6A0', mist: '#DFE9D7', shade: 0.13, sunlit: 0.14, scrub: 12 },
  near: { rock: '#2F6A6B', mist: '#CFE0D0', shade: 0.26, sunlit: 0.2, scrub: 15 },
} satisfies Record<string, RockTone>;

const ledges = 8;

function carve({ x, y, width, seed = x, cap = 0.3 }: Peak, foot: number) {
  const roll = dice(Math.abs(Math.round(seed)));
  const height = foot - y;
  // Half the width at a share of the way down, from 0 to 1. At width 200 and cap 0.3 it grows from
  // 30 to 100, slowly at first.
  const halfWidth = (down: number) => (width / 2) * (cap + (1 - cap) * down ** 1.25);
  const flank = (side: number): Point[] => {
    let out = halfWidth(0) * roll(0.7, 1.3);
    let drop = 0;
    const points: Point[] = [
      [x + side * out * 0.55, y + roll(0, 3)],
      [x + side * out, y + height * 0.02 + roll(0, 5)],
    ];
    for (let i = 1; i <= ledges; i++) {
      const nextOut = halfWidth(i / ledges) * roll(0.9, 1.1);
      const nextDrop = height * (i / ledges) ** 0.92;
      // A point well down but barely outward, followed by the ledge's outer end: the pair makes a
      // steep drop and then a shelf.
      points.push([
        x + side * (out + (nextOut - out) * roll(0.05, 0.3)),
        y + drop + (nextDrop - drop) * roll(0.55, 0.8),
      ]);
      points.push([x + side * nextOut, y + nextDrop]);
      [out, drop] = [nextOut, nextDrop];
    }
    return points;
  };
  // Both flanks, the spine, the cracks and the perches draw from the same roll in turn, so
  // reordering these steps reshapes existing peaks.
  const left = flank(-1);
  const right = flank(1);
  const spine: Point[] = [[x, y]];
  for (let i = 1; i <= ledges; i++) {
    const swing = roll(-0.1, 0.1) * width * (0.3 + i / ledges) + width * 0.02;
    spine.push([x + swing, y + (height * (i - 0.4)) / ledges], [x + swing * 0.3, y + (height * i) / ledges]);
  }
  const cracks = repeat(13, () => {
    const down = roll(0.1, 0.8);
    const long = height * roll(0.06, 0.16);
    const wide = width * roll(0.012, 0.03);
    return d`M${x + halfWidth(down) * roll(-0.7, 0.7)} ${y + height * down}l${wide} ${long * 0.35}l${wide * 0.4} ${long * 0.65}l${-wide * 1.1} ${-long / 2}z`;
  });
  // Goes down one edge and back up the other. The copy matters because reverse works in place and
  // both flanks are used again.
  const face = (from: Point[], back: Point[]) => `${through([...from, ...[...back].reverse()])}Z`;
  // The summit and its two edges keep their pines; each of the two ledges does so about six times
  // in ten.
  const perches = [left[1]!, right[1]!, [x, y + 3] as const, left[5]!, right[7]!].filter(
    (_, i) => i < 3 || roll() < 0.6,
  );
  return {
    whole: face(left, right),
    left: face(spine, left),
    right: face(spine, right),
    cracks,
    perches,
    roll,
  };
}

const tuft = 'M-10 0q1-5.5 5.5-5q4-6 8-.5q5.5-1 6.5 5.5z';

export interface Range {
  peaks: Peak[];
  /** Where the rock has become mist. */
  foot: number;
  tone: RockTone;
  /** Peaks turn their light face toward this x. */
  sun?: number;
}

/** Pillars in one tone that dissolve into mist below. */
export function range({ peaks, foot, tone, sun = -Infinity }: Range): string {
  const top = Math.min(...peaks.map(peak => peak.y));
  // Shared by the whole range, so lower peaks start further into the mist.
  const body = linearBetween(
    [0, top],
    [0, foot],
    [tone.rock, [mix(tone.rock, tone.mist, 0.3), 1, 0.4], [tone.mist, 1, 0.9], [tone.mist, 0]],
  );
  const veil = (colour: string, strength: number) =>
    linearBetween(
      [0, top],
      [0, foot],
      [
        [colour, strength],
        [colour, strength * 0.9, 0.35],
        [colour, 0, 0.92],
      ],
    );
  const ink = mix(tone.rock, ink9, 0.75);
  const pine =
    path(tuft, mix(tone.rock, '#0F3B3C', 0.45)) +
    place(-1, -1.8, path(tuft, mix(tone.rock, '#7FC0A0', 0.25)), 'scale(.62)');
  const draw = (peak: Peak) => {
    const rock = carve(peak, foot);
    // Peaks left of the sun are lit on the right. Without a sun the comparison fails, and light
    // falls on the left.
    const [dark, light] = peak.x < sun ? [rock.left, rock.right] : [rock.right, rock.left];
    // Pines move 15 percent toward the peak's middle so that they stand on rock. Scrub 12 and a
    // roll of 1 give a scale of 1.2.
    const pines = rock.perches.map(([x, y]) =>
      place(x + (peak.x - x) * 0.15, y + 2, pine, scaled((tone.scrub * rock.roll(0.7, 1.2)) / 10)),
    );
    return (
      path(rock.whole, body) +
      path(dark, veil(ink, tone.shade)) +
      path(rock.cracks, veil(ink, tone.shade * 1.3)) +
      path(light, veil('#FFF2CE', tone.sunlit)) +
      (tone.scrub ? pines.join('') : '')
    );
  };
  return peaks.map(draw).join('');
}

export interface Skyline {
  from: number;
  to: number;
  /** Highest and lowest summit. */
  tops: [number, number];
  seed: number;
  width?: number;
}

/** Peaks strewn over a stretch, for horizons that nobody composes by hand. */
export function skyline({ from, to, tops, seed, width = 180 }: Skyline): Peak[] {
  const roll = dice(seed);
  const peaks: Peak[] = [];
  // Steps are uneven: at width 180 they lie between 99 and 270, so some peaks overlap and others
  // stand apart.
  for (let x = from; x < to; x += width * roll(0.55, 1.5)) {
    peaks.push({
      x,
      y: roll(...tops),
      width: width * roll(0.8, 1.4),
      cap: roll(0.24, 0.4),
      seed: roll(1, 9999),
    });
  }
  // Smaller y is higher, so the tallest are painted first and lower peaks stand in front.
  return peaks.sort((a, b) => a.y - b.y);
}
