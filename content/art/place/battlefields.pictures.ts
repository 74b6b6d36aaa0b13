/*
 * Draws round stone terraces afloat on clouds, one picture for each entry in the list of stones. A
 * terrace is built around (0, 0) from back to front, and only the finished drawing is moved to the
 * middle of the canvas. Its floor is worked out as a plain circle of radius 100 and then squeezed
 * into an ellipse, so measures inside the floor are shares of that radius and not design pixels.
 */
import { scrollCloud } from '../land/cloud';
import { gold2, gold3, gold4, ink9, mix } from '../pen/colours';
import { linear, radial } from '../pen/paint';
import { dice } from '../pen/random';
import { brushLine, circle, d, ellipse, line, path, place, repeat, scaled } from '../pen/svg';
import { type Picture, picture } from '../picture';

export const about = 'The terraces that battles are fought on; they float over the dimmed map';

/**
 * Half the canvas is 520 by 400. The floor's 452 leaves 68 at either side, and 318 plus the
 * thickness of 30 leaves 52 below for clouds.
 */
const [WIDTH, HEIGHT] = [1040, 800];
/** Wide enough for two full camps. */
const [REACH, DEPTH] = [452, 318];
const THICKNESS = 30;

interface Stone {
  /** In the middle, where the light falls, and at the rim. */
  lit: string;
  shade: string;
  inlay: string;
  /** What is carved in the middle, within a radius of 38. */
  emblem(colour: string): string;
}

/**
 * The body is drawn as it looks at the top and then turned about (0, 0): with a count of 8, index
 * 2 lands at 90 degrees, on the right.
 */
const around = (count: number, body: (index: number) => string) =>
  repeat(count, index => place(0, 0, body(index), `rotate(${(index * 360) / count})`));

const taiji = (colour: string) =>
  path('M-34 0A17 17 0 0 1 0 0A17 17 0 0 0 34 0A34 34 0 0 1-34 0Z', colour, { opacity: 0.3 }) +
  circle(-17, 0, 4.5, 'none', { stroke: colour, width: 0.7 }) +
  circle(17, 0, 4.5, colour, { opacity: 0.3 }) +
  circle(0, 0, 34, 'none', { stroke: colour, width: 0.6 });

/** Two rings of one leaf around a boss. */
const rosette = (count: number, leaf: string) => (colour: string) => {
  const ring = around(count, () =>
    path(leaf, colour, { opacity: 0.14, stroke: colour, width: 0.5, strokeOpacity: 0.7 }),
  );
  // The second, smaller ring is turned by half a step, 30 degrees for six leaves, so its leaves
  // point into the gaps of the first.
  return (
    ring + place(0, 0, ring, `rotate(${180 / count}) scale(0.66)`) + circle(0, 0, 6, colour, { opacity: 0.3 })
  );
};

const STONES: Stone[] = [
  { lit: '#6FA596', shade: '#24504F', inlay: '#D9F2DF', emblem: taiji },
  {
    lit: '#7F97B8',
    shade: '#2A3C5E',
    inlay: '#DCEBFF',
    emblem: rosette(6, 'M0 -8L6 -22L3 -24L0 -37L-3 -24L-6 -22Z'),
  },
  {
    lit: '#B0906C',
    shade: '#57362C',
    inlay: '#FFE2A8',
    emblem: rosette(8, 'M0 -8C9 -16 2 -24 8 -37C-8 -30 -9 -17 0 -8Z'),
  },
  {
    lit: '#968AB0',
    shade: '#3D3358',
    inlay: '#F2DEFF',
    emblem: rosette(8, 'M0 -8C10 -17 8 -28 0 -37C-8 -28 -10 -17 0 -8Z'),
  },
];

/**
 * Bit n decides line n, counted outwards from the centre: set is whole, clear is broken. Code 6
 * (binary 110) has a broken inner line and two whole ones outside it. Both kinds are 16 wide,
 * since 6.5 + 3 + 6.5 = 16.
 */
const trigram = (code: number) =>
  repeat(3, n => ((code >> n) & 1 ? d`M-8 ${-47 - n * 4}h16` : d`M-8 ${-47 - n * 4}h6.5m3 0h6.5`));

/** The floor seen from above, with a radius of 100. */
function floor({ lit, shade, inlay, emblem }: Stone, seed: number): string {
  const roll = dice(seed);
  const joint = mix(shade, ink9, 0.3);
  const ring = (radius: number, stroke: string, width: number, opacity: number) =>
    circle(0, 0, radius, 'none', { stroke, width, opacity });
  // Both rings of slabs draw from the same dice, so changing the count of the inner ring also
  // changes the tints of the outer one.
  const slabs = (count: number, inner: number, outer: number) => {
    const [sin, cos] = [Math.sin((2 * Math.PI) / count), Math.cos((2 * Math.PI) / count)];
    const slab = d`M0 ${-inner}V${-outer}A${outer} ${outer} 0 0 1 ${outer * sin} ${-outer * cos}L${inner * sin} ${-inner * cos}A${inner} ${inner} 0 0 0 0 ${-inner}`;
    const tone = () => (roll() < 0.5 ? inlay : ink9);
    return around(count, () =>
      path(slab, tone(), { opacity: roll(0, 0.07), stroke: joint, width: 0.3, strokeOpacity: 0.5 }),
    );
  };
  return (
    circle(0, 0, 100, radial([lit, [mix(lit, shade, 0.35), 1, 0.6], shade])) +
    slabs(24, 61, 76) +
    slabs(32, 76, 91) +
    ring(95.5, joint, 9, 0.45) +
    around(48, () => line('M-4 -93.2v-4.6h8v4.6h-5.4v-2.3h2.8', gold3, 0.5, { opacity: 0.7 })) +
    ring(91, gold3, 0.6, 0.9) +
    ring(99.6, gold2, 0.9, 1) +
    ring(61, inlay, 0.6, 0.6) +
    ring(41, inlay, 0.6, 0.6) +
    around(8, index => line(trigram([7, 6, 5, 4, 0, 1, 2, 3][index]), inlay, 2.2, { opacity: 0.3 })) +
    emblem(inlay)
  );
}

/** Clouds carry it: degrees along the rim, and size. */
const CLOUDS = [
  [200, 1.1],
  [236, 0.8],
  [302, 0.9],
  [338, 1.2],
  [18, 1.3],
  [52, 1.6],
  [96, 1.2],
  [128, 1.7],
  [162, 1.3],
];

function terrace(stone: Stone, seed: number): string {
  const mist = mix(stone.lit, stone.shade, 0.45);
  // The comparison with 180 is made first, then matched with the flag. As y grows downwards,
  // angles below 180 lie on the lower, near half of the rim.
  const clouds = (isNear: boolean) =>
    CLOUDS.filter(([degrees]) => degrees < 180 === isNear)
      .map(([degrees, size]) => {
        const angle = (degrees * Math.PI) / 180;
        const [x, y] = [Math.cos(angle) * (REACH - 6), Math.sin(angle) * DEPTH + (isNear ? 46 : -6)];
        return place(x, y, scrollCloud(mist, gold4, 2), scaled(x < 0 ? -size * 0.7 : size * 0.7, size * 0.7));
      })
      .join('');
  const side = mix(stone.shade, ink9, 0.5);
  // The side is the same ellipse 30 lower; the floor covers all of it but a crescent at the front,
  // along which the gold line runs.
  return (
    clouds(false) +
    ellipse(0, THICKNESS, REACH, DEPTH, linear([ink9, side, ink9], 'right'), { stroke: ink9, width: 4 }) +
    brushLine(d`M${-REACH} ${THICKNESS / 2}a${REACH} ${DEPTH} 0 0 0 ${2 * REACH} 0`, gold4, 1.5, {
      opacity: 0.6,
    }) +
    place(0, 0, floor(stone, seed), scaled(REACH / 100, DEPTH / 100)) +
    clouds(true)
  );
}

/**
 * The position in the list gives both file name and seed, so reordering the stones changes which
 * terrace a name shows.
 */
export const pictures: Picture[] = STONES.map((stone, index) => ({
  ...picture(`texture/bigImage/bg_battle${index + 1}.png`, [WIDTH, HEIGHT], () =>
    place(WIDTH / 2, HEIGHT / 2, terrace(stone, index + 1)),
  ),
  density: 1,
}));
