/*
 * Draws trees, shrubs and bamboo as SVG markup, each from three tones of foliage. Leafy crowns are
 * lists of clumps that crown paints one over the other, while pine, willow and bamboo add pads,
 * strands or sprays of their own. Where chance is used it comes from dice, so the same seed gives
 * the same plant. The rolls form one sequence, so adding, removing or reordering a roll changes
 * what is drawn after it.
 */
import { ink9, mix } from '../pen/colours';
import { linear } from '../pen/paint';
import { dice } from '../pen/random';
import { brushLine, d, ellipse, line, path, place, repeat, scaled } from '../pen/svg';

/** Light, body and shade of a crown. Every tree stands on (0, 0) and is about 130 high. */
export type Foliage = readonly [light: string, body: string, shade: string];

/**
 * Checked with satisfies rather than annotated, so the names stay known to the compiler and a
 * misspelt one is an error.
 */
export const foliage = {
  pine: ['#3C8271', '#1F5450', '#123239'],
  snow: ['#FFFFFF', '#5E8C90', '#2A4E58'],
  peach: ['#FFEDE6', '#F6C6C0', '#E58F8C'],
  plum: ['#FFFFFF', '#FBF1EA', '#E3C3C6'],
  maple: ['#FBC98A', '#E98A4C', '#B9532F'],
  ginkgo: ['#FFF4BE', '#F2CF68', '#C99A3A'],
  green: ['#A9D6A0', '#62A57F', '#377A66'],
  willow: ['#CFE6A2', '#93C486', '#549470'],
  wisteria: ['#F1E6FF', '#C3ABE6', '#8C74BD'],
} satisfies Record<string, Foliage>;

/**
 * Lies a little to the right of the foot: rx 50 gives a centre at 7.5 and a height radius of 14.
 */
export const groundShadow = (rx: number, ry = rx * 0.28) =>
  ellipse(rx * 0.15, 1, rx, ry, ink9, { opacity: 0.18 });

/**
 * Reaches from -50 to 50, which is why pad divides its reach by 50.
 */
const needles =
  'M-50 0C-52-10-38-17-28-14C-20-26-2-26 4-18C15-25 31-20 33-11C45-12 53-4 50 0C30 6-30 6-50 0Z';
const needleLight = 'M-42-6C-35-15-28-13-25-12C-18-24-2-24 3-15C15-22 28-18 31-9C15-13-15-12-42-6Z';

/** Crooked trunk, flat pads of needles lit from above. */
export function pine([light, body, shade]: Foliage = foliage.pine): string {
  // The reach is half the width of the pad: 26 scales the outline by 0.52, to 52 wide.
  const pad = (x: number, y: number, reach: number) =>
    place(x, y, path(needles, linear([body, shade])) + path(needleLight, light), scaled(reach / 50));
  // A stem and two limbs in one path. The limbs end at about (-38, -66) and (44, -92), where pads
  // cover them, so move limb and pad together.
  const trunk =
    'M-5 0C-2-22-12-36-4-58C2-76 16-84 12-108L17-108C22-86 8-74 3-56C-2-38 8-22 7 0ZM0-50C-14-58-26-58-38-66L-36-69C-24-63-12-62 2-57ZM10-82C22-84 34-84 44-92L45-89C36-80 24-79 9-76Z';
  return (
    path(trunk, '#2A2A2A') +
    pad(-36, -64, 26) +
    pad(42, -88, 25) +
    pad(-8, -92, 22) +
    pad(14, -112, 34) +
    pad(30, -58, 18)
  );
}

/**
 * A cloud outline, 2r wide, made of relative steps that must add up to nothing. For r = 10 the top
 * goes 5 + 10 + 5 to the right and the bottom 7 + 6 + 7 back.
 */
const puff = (x: number, y: number, r: number) =>
  d`M${x - r} ${y}a${r * 0.6} ${r * 0.6} 0 0 1 ${r / 2} ${-r * 0.7}a${r * 0.62} ${r * 0.62} 0 0 1 ${r} 0a${r * 0.6} ${r * 0.6} 0 0 1 ${r / 2} ${r * 0.7}a${r * 0.55} ${r / 2} 0 0 1 ${-r * 0.7} ${r / 2}h${-r * 0.6}a${r * 0.55} ${r / 2} 0 0 1 ${-r * 0.7} ${-r / 2}z`;

type Clump = readonly [x: number, y: number, r: number];

/** Clumps of leaves or blossom, each with its own light and shade, speckled. */
export function crown(clumps: readonly Clump[], [light, body, shade]: Foliage, seed: number): string {
  const roll = dice(seed);
  // Shade sits lowest, the body is smaller and shifted up and left, and the light more so, which
  // leaves a dark rim at the lower right. The speckles are strokes of length 0.1 that round caps
  // turn into dots.
  const clump = ([x, y, r]: Clump) =>
    path(puff(x, y + r * 0.16, r), shade) +
    path(puff(x - 1, y - 1, r * 0.9), body) +
    path(puff(x - r * 0.2, y - r * 0.3, r * 0.5), light, { opacity: 0.6 }) +
    brushLine(
      repeat(6, () => d`M${x + roll(-0.8, 0.8) * r} ${y + roll(-0.6, 0.45) * r}h.1`),
      light,
      2.4,
    );
  return clumps.map(clump).join('');
}

/**
 * Limbs end near (-24, -53), (4, -82) and (29, -58). The twigs of bareTree start there, so they
 * must follow any change.
 */
const forkedTrunk =
  'M-6 0C-2-14-8-28-26-52L-22-55C-10-38-2-34 0-38C1-52-1-66 2-82L6-82C6-60 6-46 8-36C16-40 22-48 27-60L31-57C24-36 8-28 7 0Z';

/** A broad tree in leaf or blossom. */
export function broadTree(colours: Foliage = foliage.peach, seed = 4): string {
  const roll = dice(seed);
  const clumps: Clump[] = [
    [-14, -98, 21],
    [16, -100, 20],
    [-36, -78, 20],
    [38, -80, 20],
    [0, -80, 24],
    [-44, -58, 15],
    [46, -60, 15],
    [-20, -60, 18],
    [20, -62, 18],
  ];
  // Each clump moves by up to 4 either way and its radius of, say, 20 becomes 17.6 to 22. crown
  // starts dice afresh from the seed, so its speckles don't depend on the number of rolls here.
  const grown = clumps.map(([x, y, r]): Clump => [x + roll(-4, 4), y + roll(-4, 4), r * roll(0.88, 1.1)]);
  return path(forkedTrunk, '#4A2E2A') + crown(grown, colours, seed);
}

export const shrub = (colours: Foliage = foliage.green, seed = 2) =>
  crown(
    [
      [0, -17, 15],
      [-15, -7, 12],
      [15, -7, 13],
      [0, -4, 10],
    ],
    colours,
    seed,
  );

/** Long strands hang from a low dome. */
export function willow(colours: Foliage = foliage.willow): string {
  const roll = dice(9);
  // Needs a count of at least 2, as count - 1 is a divisor.
  const strands = (colour: string, count: number, reach: number) =>
    brushLine(
      repeat(count, i => {
        const side = (i / (count - 1)) * 2 - 1;
        // Leaves the dome at half the reach and ends at the full reach: with reach 54 the
        // outermost strand runs from x = 27 to 54. The outer ones start up to 12 lower, along the
        // curve of the dome.
        return d`M${side * reach * 0.5} ${-104 + Math.abs(side) * 12}q${side * reach * 0.55} 2 ${side * reach * 0.5} ${roll(44, 74)}`;
      }),
      colour,
      3.6,
      { dash: '9 3.4' },
    );
  const dome: Clump[] = [
    [0, -108, 20],
    [-22, -98, 16],
    [22, -98, 16],
  ];
  // The darkest strands hang behind the trunk and the lighter ones before it; the dome comes last
  // to hide where they begin.
  return (
    strands(colours[2], 18, 54) +
    path(forkedTrunk, '#4A382A') +
    strands(colours[1], 14, 48) +
    strands(colours[0], 8, 40) +
    crown(dome, colours, 3)
  );
}

const bambooLeaves = 'M0 0Q9-5 22 2Q9 3 0 0ZM0 0Q10 3 16 14Q6 8 0 0ZM0 0Q6-9 18-10Q10-3 0 0Z';

/** A clump of canes. */
export function bamboo(seed = 1, [light, body, shade]: Foliage = ['#B5DC96', '#63AB78', '#2F7360']): string {
  const roll = dice(seed);
  const cane = (i: number) => {
    // Runs from shade at cane 0 to body at cane 6, so the 6 must stay one less than the number of
    // canes.
    const colour = mix(shade, body, i / 6);
    const height = roll(100, 150);
    // The second line is wider and dashed, 1 on and 17 off, which puts a joint on the cane every
    // 18.
    const stem =
      line(d`M0 0V${-height}`, colour, 3.4) + line(d`M0 0V${-height}`, light, 4.2, { dash: '1 17' });
    // Sprays go down from the tip in steps of 11, the last 66 below it, so even a cane of 100 is
    // bare for the lowest 34. A negative scale turns every other spray to the left without
    // upending it.
    const sprays = repeat(7, n =>
      place(
        0,
        -height + n * 11,
        path(bambooLeaves, mix(colour, light, roll(0, 0.5))),
        `${scaled(n % 2 ? 0.9 : -0.9)} rotate(${Math.round(roll(-25, 20))})`,
      ),
    );
    const x = roll(-20, 20);
    // Canes lean away from the middle, about 8 degrees at x = 20, give or take 3. Later ones stand
    // lower, and so nearer.
    return place(x, i - 4, stem + sprays, `rotate(${Math.round(x * 0.4 + roll(-3, 3))})`);
  };
  return repeat(7, cane);
}

/** A tree that has lost its leaves. */
export const bareTree = (colour = '#4A3A34') =>
  path(forkedTrunk, colour) +
  brushLine(
    'M-24-53L-40-62L-46-78M-33-58L-30-76M4-80L-8-98L-6-110M4-80L14-100M29-58L44-68L48-84M36-63L32-82M3-62L-12-74',
    colour,
    3,
  );
