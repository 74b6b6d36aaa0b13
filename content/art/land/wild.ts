/*
 * Draws rocks, plants and water life as SVG markup, mostly from one or two colours given by the
 * caller. lighter and darker derive the other tones, so colours that pass through them must be
 * six-digit hex. Pieces are joined from back to front, with glows and dark undersides first.
 * Groups such as boulders, crystals and mushrooms reuse one shape, moved and scaled about its own
 * foot.
 */
import { ink9, mix } from '../pen/colours';
import { linear, radial } from '../pen/paint';
import { dice } from '../pen/random';
import { brushLine, circle, d, ellipse, line, mirrored, path, place, repeat, scaled } from '../pen/svg';

/* What grows and lies in the open, each on (0, 0). */

const lighter = (colour: string, share: number) => mix(colour, '#FFFFFF', share);
/**
 * Goes towards the darkest ink instead of black, so shades keep its cool tint.
 */
const darker = (colour: string, share: number) => mix(colour, ink9, share);

/** A rock in two flat faces under a cap of moss, snow or sand; 110 wide. */
export function boulder(rock: string, cap: string, seed = 1): string {
  const roll = dice(seed);
  const one = (height: number) => {
    // The ranges don't overlap: left stays below -18, edge between -6 and 8, right from 14 up.
    // This keeps the top corners in order and the outline from crossing itself.
    const [left, right, edge] = [roll(-30, -18), roll(14, 28), roll(-6, 8)];
    const top = -height;
    // The light face is the whole outline; the dark one then covers its right side from the same
    // edge, and the cap hides the top of both.
    return (
      path(
        d`M-44 0L-40 ${top * 0.5}L${left} ${top * 0.92}L${edge} ${top}L${right} ${top * 0.9}L40 ${top * 0.42}L46 0L8 8Z`,
        lighter(rock, 0.2),
      ) +
      path(
        d`M${edge} ${top}L${right} ${top * 0.9}L40 ${top * 0.42}L46 0L8 8L${edge + 10} ${top * 0.36}L${edge - 3} ${top * 0.6}Z`,
        darker(rock, 0.18),
      ) +
      path(
        d`M${left - 5} ${top * 0.8}L${left} ${top * 0.94}L${edge} ${top - 2}L${right} ${top * 0.92}l4 10l-14-3l-10 8l-12-7Z`,
        cap,
      )
    );
  };
  // Two small rocks stand 8 lower, in front of the large one. The fixed 46 at scale .32 is about
  // 15 high.
  return (
    one(roll(58, 96)) + place(38, 8, one(roll(44, 60)), 'scale(.5)') + place(-40, 8, one(46), 'scale(.32)')
  );
}

export const tuft = (colour: string) => path('M-9 0l1-11l4 8l3-14l3 13l5-9l1 13z', colour);

/**
 * Five petals, each 1.257 radians or a fifth of a turn after the last: the first at (0, -3), the
 * second at about (3.2, -0.9). The wider reach sideways flattens the bloom a little.
 */
export const flowers = (petal: string, leaf: string) =>
  tuft(leaf) +
  [
    [-11, -10],
    [3, -17],
    [13, -6],
  ]
    .map(([x, y]) =>
      place(
        x!,
        y!,
        repeat(5, i => circle(3.4 * Math.sin(i * 1.257), -3 * Math.cos(i * 1.257), 2.5, petal)) +
          circle(0, 0, 1.6, '#F2C25A'),
      ),
    )
    .join('');

/**
 * Darker ovals peep out below and to the right of the main stone as its shaded side.
 */
export const pebbles = (rock: string) =>
  ellipse(1, 2, 12, 6, darker(rock, 0.25)) +
  ellipse(0, 0, 11, 6, rock) +
  ellipse(19, 7, 6, 3.5, darker(rock, 0.12)) +
  ellipse(-14, 10, 4, 2.5, rock);

/**
 * Short strokes with round caps: a length of about 3 and a width of 4 give ovals some 7 long.
 */
export const petals = (colour: string) =>
  brushLine('M0 0l3-1M18 9l2 2M-14 12l3 1M8-13l3 1M30-5l2-1', colour, 4);

export const ripples = (colour: string) =>
  brushLine('M-40 0q20-8 40 0t40 0M-20 14q16-6 32 0t32 0', colour, 2.4);

/**
 * The three heads start exactly where the first three stems end, so move them together; the last
 * two strokes are bare blades.
 */
export const reeds = (stem = '#5E8F62') =>
  brushLine('M0 0Q-4-30-16-56M4 0Q4-40 2-72M8 0Q14-28 24-50M-4 0Q-14-16-26-26M12 0Q20-12 32-18', stem, 3) +
  brushLine('M-16-56l-5-11M2-72v-13M24-50l6-10', '#E9D9B0', 7);

/**
 * The arc takes the long way round and leaves a notch at the right; the dark oval 2 lower shows as
 * the rim of the leaf.
 */
const lilyPad = (x: number, y: number, size: number) =>
  place(
    x,
    y,
    ellipse(0, 2, 27, 12, '#2E7560') + path('M0 0L24-6A26 11 0 1 0 26 1Z', '#5BAA7E'),
    scaled(size),
  );

/**
 * The outer petals are drawn for the right side and mirrored, then the middle one covers the place
 * where they meet.
 */
export const lotus = (blooming: boolean) =>
  lilyPad(0, 0, 1) +
  lilyPad(40, 14, 0.7) +
  lilyPad(-30, 18, 0.55) +
  (blooming
    ? mirrored(
        path('M0-2C14-2 24-10 25-20C16-20 6-14 0-2Z', '#EE98A4') +
          path('M0-2C12-8 16-18 14-28C6-24 0-14 0-2Z', '#F7BCC2'),
      ) + path('M0-2C-10-12-8-24 0-33C8-24 10-12 0-2Z', '#FDE4E2')
    : '');

export const koi = (colour: string) =>
  path('M-18 0C-8-8 10-7 16 0L27-7L24 1L28 8L16 2C8 8-8 8-18 0Z', '#FBF4E3', { opacity: 0.85 }) +
  ellipse(-6, -1, 8, 4, colour) +
  ellipse(9, 0, 4, 3, colour);

/**
 * Fades to full transparency at its reach, so the circle shows no edge. It must come before the
 * things that should stand out against it.
 */
const halo = (y: number, reach: number, colour: string) =>
  circle(
    0,
    y,
    reach,
    radial([
      [colour, 0.45],
      [colour, 0],
    ]),
  );

export function crystals(colour: string): string {
  // Two faces that meet on x = 0, the left one light and the right one dark, give the crystal its
  // edge.
  const shard =
    path('M-11 0L-14-62L0-86L0 4Z', linear([lighter(colour, 0.8), colour])) +
    path('M11 0L14-62L0-86L0 4Z', linear([colour, darker(colour, 0.4)]));
  return (
    halo(-36, 76, colour) +
    place(-12, 0, shard, 'rotate(-26) scale(.7)') +
    place(14, 0, shard, 'rotate(24) scale(.76)') +
    shard +
    place(10, 8, shard, 'rotate(40) scale(.4)')
  );
}

/**
 * One set of branches is stroked three times. The strokes of 12 and 8 would leave a rim of 2 on
 * both sides, but the shift by -1.5 makes it 3.5 at the right and 0.5 at the left. The dash of .1
 * with round caps turns the last stroke into dots.
 */
export function coral(colour: string): string {
  const branches =
    'M0 0V-36Q-22-44-24-74M0-30Q24-40 26-66M0-36Q4-70-4-98M-20-54Q-40-56-44-76M22-48Q42-48 48-66M0-70Q16-78 16-96M-2-14Q-26-14-36-32';
  return (
    brushLine(branches, darker(colour, 0.25), 12) +
    place(
      -1.5,
      -1.5,
      brushLine(branches, colour, 8) + brushLine(branches, lighter(colour, 0.6), 3, { dash: '.1 11' }),
    )
  );
}

/**
 * Goes from back to front: each blade stands 2 lower and is brighter, the last in the full colour.
 * The middle blade is mirrored by its negative scale, so the three don't look alike.
 */
export const kelp = (colour: string) =>
  [
    [-16, 0.75],
    [14, 0.85],
    [0, 1.1],
  ]
    .map(([x, size], i) =>
      place(
        x!,
        i * 2,
        path(
          'M0 0C-22-30 10-46-8-76C-16-96 2-108 2-128C20-100 2-92 10-72C22-42-4-28 6 0Z',
          mix(darker(colour, 0.3), colour, i / 2),
        ),
        scaled(i % 2 ? -size! : size!),
      ),
    )
    .join('');

/**
 * The glow is painted over shell and lip but under the pearl, whose own light sits off centre,
 * towards the upper left.
 */
export const clam = () =>
  path('M0-8L-42-34C-44-78 44-78 42-34Z', linear(['#F7D3D8', '#C98AA6'])) +
  line('M0-8L-28-58M0-8L-10-66M0-8L10-66M0-8L28-58', '#B27496', 2) +
  ellipse(0, -6, 44, 15, '#C98AA6') +
  ellipse(0, -10, 40, 11, '#FBE8E6') +
  halo(-20, 44, '#FFFFFF') +
  circle(0, -20, 13, radial(['#FFFFFF', '#CFE6EE'], { x: 0.35, y: 0.3, reach: 0.8 }));

export function mushrooms(colour: string): string {
  // The cap is painted after the stalk and hides its top; the strokes of .1 become round spots 6
  // across.
  const one =
    path('M-6 0Q-3-20-5-36H5Q4-18 8 0Z', '#E9E6CF') +
    path('M-30-34C-28-66 28-66 30-34Q0-24-30-34Z', linear([lighter(colour, 0.4), colour])) +
    brushLine('M-14-44h.1M2-51h.1M15-40h.1', '#FBF8EA', 6);
  return halo(-34, 64, colour) + one + place(28, 6, one, 'scale(.55)') + place(-24, 8, one, 'scale(.4)');
}
