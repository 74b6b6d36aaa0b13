/*
 * Paints treasures, weapons and books as sprites that take a pen and one main colour, and lists
 * each sprite with its colour under a name. A sprite paints from back to front, so the order of
 * its calls decides which part hides the ends and seams of another. Symmetric parts are mostly
 * written as one half and painted again through flipped. The books share one drawing, which is
 * made into a sprite by giving it a letter.
 */
import { band } from '../drawing/band';
import { BROAD_OUTLINE, dark, INK, light, OUTLINE } from '../drawing/colour';
import { GOLD, gem, rod, shaded, steel, tassel } from '../drawing/ornaments';
import type { Pen } from '../drawing/Pen';
import { ellipse, flipped, loop, open, polygon, rows, shifted, straight, strip } from '../drawing/points';
import { type Sprite, words } from '../effect/sprites';

/** Magic treasures and god weapons, each drawn around its middle and about 200 units high. */

function dragonSpike(pen: Pen, jade: string): void {
  const blade = loop('*-13 -22, -17 14, -9 40, -11 66, *0 112, 9 72, 8 44, 17 16, *13 -22');
  // The third number of each point is the width of the strip, from 0 at the tail to 14 near the
  // head. The same string then guides the light line along the coil.
  const coil = '-20 58 0, 12 44 9, 16 26 11, -14 12 12, -17 -6 13, 4 -20 14';
  pen.form(blade, steel(light(jade, 0.35), [-16, 0], [16, 0]), OUTLINE, () =>
    pen.ink('0 -18, -1 40, 0 104', 2.4, dark(jade, 0.4)),
  );
  pen.form(strip(coil), shaded(jade, [-20, 0], [20, 50]), 2.2, () => pen.ink(coil, 2.6, light(GOLD, 0.4)));
  rod(pen, 'M0 -84L0 -34', dark(jade, 0.45), 11);
  // Slanting wraps on the grip; they reach 5 to each side, just inside the rod's half width of
  // 5.5.
  for (const y of [-74, -62, -50]) pen.stroke(`M-5 ${y}L5 ${y + 4}`, GOLD, 2.4);
  // The half begins and ends at x 0, so that its flipped copy meets it without a gap.
  const guard = '*0 -44, 14 -36, 30 -40, *44 -58, 42 -32, 24 -20, *0 -14';
  for (const half of [guard, flipped(guard)]) pen.form(loop(half), shaded(GOLD, [0, -58], [0, -12]), 2.4);
  pen.form(loop('*0 -112, 13 -96, *0 -80, -13 -96'), shaded(GOLD, [-10, -110], [10, -80]), 2.4);
  gem(pen, [0, -29], 8, '#e4475a');
  gem(pen, [0, -96], 4.6, jade);
}

function greatBell(pen: Pen, bronze: string): void {
  const body = loop(
    '*-30 -66, -50 -48, -56 10, -62 50, *-78 80, -52 74, *-38 88, -18 80, *0 92, 18 80, *38 88, 52 74, *78 80, 62 50, 56 10, 50 -48, *30 -66',
  );
  // The handle comes before the body, which covers its two ends at y -66.
  rod(pen, open('-18 -66, -20 -90, 0 -102, 20 -90, 18 -66'), bronze, 9);
  pen.form(body, shaded(bronze, [-60, -20], [70, 10], 0.55), BROAD_OUTLINE, () => {
    band(pen, '-58 -40, 0 -32, 58 -40', 11, dark(bronze, 0.35), {
      motif: 'meander',
      thread: light(bronze, 0.5),
    });
    band(pen, '-70 52, 0 62, 70 52', 14, '#2c7d76', { motif: 'clouds', thread: light(bronze, 0.4) });
    // Twelve studs, six on each side. The inner columns at 32 leave the middle free for the disc
    // of radius 20 that is drawn later.
    for (const x of [-44, -32, 32, 44]) for (const y of [-14, 6, 26]) gem(pen, [x, y], 3.4, bronze);
    pen.ink('-40 -56, -50 -10, -54 44', 6, '#fff', 'both', 0.45);
  });
  pen.form(ellipse(0, 10, 20), dark(bronze, 0.4), 2, () =>
    pen.stroke(ellipse(0, 10, 16), light(bronze, 0.5), 2),
  );
  gem(pen, [0, 10], 10, '#e4475a');
}

function jingleBells(pen: Pen, violet: string): void {
  rod(pen, ellipse(0, -56, 42), GOLD, 9);
  for (const end of [
    '-4 -96 8, -44 -104 14, -72 -76 14, -92 -84 0',
    '4 -96 8, 46 -100 14, 70 -70 14, 94 -72 0',
  ])
    pen.form(strip(end), '#e4556a', 2.2);
  gem(pen, [0, -98], 9, violet);
  // Each row is x, y and radius. The middle bell comes last because it overlaps both others: their
  // centres are about 58 apart, less than the radii 34 and 28 together.
  for (const [x, y, radius] of rows('-54 14 28, 54 14 28, 0 36 34')) {
    // The cord starts on the ring, of radius 42 around 0 -56: for x -54 at about -30 -26, for x 0
    // at 0 -14. It ends at the top of the bell, which is drawn after it.
    rod(pen, straight(`${x * 0.55} ${x ? -26 : -14}, ${x} ${y - radius}`), GOLD, 3.4);
    tassel(pen, [x, y + radius], 24, '#e4556a');
    pen.form(
      ellipse(x, y, radius),
      shaded(violet, [x - radius, y - radius], [x + radius, y + radius]),
      BROAD_OUTLINE,
      () => {
        band(pen, shifted(`${-radius} -5, 0 1, ${radius} -5`, x, y), 7, GOLD, {
          motif: 'dots',
          thread: violet,
        });
        // The slit runs from the small hole at 14 below the centre down to the bell's edge,
        // whatever the radius.
        pen.stroke(straight(shifted(`0 14, 0 ${radius}`, x, y)), INK, 3.6).fill(ellipse(x, y + 14, 4.6), INK);
        pen.fill(ellipse(x - radius * 0.4, y - radius * 0.55, radius * 0.22, radius * 0.14), '#fff', 0.8);
      },
    );
  }
}

function godSword(pen: Pen, colour: string): void {
  const blade = loop(
    '*-15 44, *-13 20, *-19 10, -15 -40, *-18 -84, *0 -126, *18 -84, 15 -40, *19 10, *13 20, *15 44',
  );
  // The points of the band run upwards along x 0, so the pattern climbs the blade.
  pen.form(blade, steel(light(colour, 0.4), [-18, 0], [18, 0]), OUTLINE, () =>
    band(pen, '0 40, 0 -20, 0 -84', 8, dark(colour, 0.4), { motif: 'meander', thread: light(colour, 0.7) }),
  );
  // The grip is drawn before guard and pommel, which cover its ends at 58 and 104.
  rod(pen, 'M0 58L0 104', '#4c3450', 10);
  const wing = '*0 36, 20 40, 38 32, *56 14, *50 38, *60 36, *46 54, 22 60, *0 68';
  for (const half of [wing, flipped(wing)]) pen.form(loop(half), shaded(GOLD, [0, 20], [0, 70]), 2.4);
  pen.form(polygon('0 98, 12 110, 0 126, -12 110'), shaded(GOLD, [-10, 100], [10, 124]), 2.4);
  gem(pen, [0, 51], 9, colour);
}

function godAxe(pen: Pen, colour: string): void {
  const bit = '*6 -76, 30 -82, *50 -112, 76 -80, 82 -50, 72 -16, *48 8, 32 -24, *6 -32';
  rod(pen, 'M0 -96L0 112', '#5a2a34', 10);
  // The first entry leaves a shape as it is and the second flips it, so one body of code paints
  // both blades.
  for (const side of [(shape: string) => shape, flipped]) {
    pen.form(loop(side(bit)), shaded(dark(colour, 0.3), [0, -110], [0, 10], 0.3), OUTLINE, () => {
      // The pale edge repeats the outer points of bit; a change to the blade's curve has to be
      // made in both.
      pen.stroke(open(side('50 -112, 76 -80, 82 -50, 72 -16, 48 8')), '#eef2f8', 22);
      pen.stroke(open(side('20 -54, 34 -68, 50 -60, 46 -44, 36 -48')), GOLD, 3);
    });
  }
  for (const y of [20, 60, 104]) pen.form(ellipse(0, y, 9, 5), GOLD, 2);
  // This plate comes after the blades to cover their inner edges at 6 on either side of the haft.
  pen.form(
    polygon('0 -128, 11 -92, 14 -54, 9 -22, -9 -22, -14 -54, -11 -92'),
    shaded(GOLD, [-14, 0], [14, 0]),
    2.4,
  );
  gem(pen, [0, -54], 9, colour);
}

function godHalberd(pen: Pen, colour: string): void {
  const moon = '*44 -96, 34 -72, 34 -50, *46 -24, 20 -42, 16 -62, 22 -82';
  rod(pen, 'M0 -40L0 116', dark(colour, 0.55), 8);
  // The bar ends at 24 on each side, between the inner and outer edges of the moon blades, which
  // are drawn over it and hide its ends.
  rod(pen, 'M-24 -62L24 -62', GOLD, 6);
  for (const half of [moon, flipped(moon)])
    pen.form(loop(half), steel(light(colour, 0.4), [0, -96], [0, -24]), OUTLINE);
  pen.form(
    loop('*-6 -50, -12 -88, *0 -132, 12 -88, *6 -50'),
    steel(light(colour, 0.4), [-12, 0], [12, 0]),
    OUTLINE,
  );
  pen.form(loop('*0 -44, 14 -26, *20 0, *8 -10, *0 6, *-8 -10, *-20 0, -14 -26'), '#d8434a', 2.2);
  for (const y of [34, 74, 116]) pen.form(ellipse(0, y, 7.5, 5), GOLD, 2);
  // The boss hides the place where the spearhead's base at -50 meets the top of the red tuft at
  // -44.
  pen.form(ellipse(0, -50, 13), shaded(GOLD, [-10, -62], [10, -38]), 2.4);
  gem(pen, [0, -50], 7, colour);
}

/** A thread-bound book with one letter on its cover. */
const manual =
  (letter: string): Sprite =>
  (pen, colour) => {
    // The pages lie 7 to the right of the cover and 7 below it, so a strip of paper shows along
    // those two sides.
    pen.form(polygon('-50 -68, 62 -68, 62 82, -50 82'), '#f6ecd2', OUTLINE);
    pen.form(
      polygon('-58 -76, 55 -76, 55 75, -58 75'),
      shaded(dark(colour, 0.4), [-58, -76], [55, 75], 0.2),
      OUTLINE,
      () => {
        // One long thread down the spine and four short ones across it, 36 apart.
        pen.stroke(
          'M-42 -76L-42 75M-58 -54L-42 -54M-58 -18L-42 -18M-58 18L-42 18M-58 54L-42 54',
          '#f6ecd2',
          2.2,
        );
        band(pen, '-38 62, 8 62, 56 62', 11, dark(colour, 0.55), { motif: 'clouds', thread: GOLD });
      },
    );
    pen.form(ellipse(3, 0, 36), '#f6ecd2', { width: 2.4, line: GOLD });
    words(letter, 56, '#f6ecd2')(pen, dark(colour, 0.6));
  };

/**
 * The colour is kept beside the sprite because it also tints what is drawn around the treasure,
 * not just the treasure.
 */
export interface Treasure {
  sprite: Sprite;
  colour: string;
}

/**
 * The keys become file names, so renaming one changes the path of its skeleton; fabao2 is also
 * used by name for a still picture.
 */
export const MAGIC_TREASURES: Record<string, Treasure> = {
  fabao1: { sprite: dragonSpike, colour: '#3fb89a' },
  fabao2: { sprite: greatBell, colour: '#e0a83c' },
  fabao3: { sprite: jingleBells, colour: '#9a5cd8' },
};

export const GOD_WEAPONS: Record<string, Treasure> = {
  shenbing1: { sprite: godSword, colour: '#4a9cf0' },
  shenbing2: { sprite: godAxe, colour: '#f0563c' },
  shenbing3: { sprite: godHalberd, colour: '#3fc8a0' },
};

/**
 * The letters are the five elements, metal, wood, water, fire and earth, and then the Way.
 */
export const MENTAL_ARTS: Record<string, Treasure> = {
  xinfa1: { sprite: manual('金'), colour: '#e0a83c' },
  xinfa2: { sprite: manual('木'), colour: '#4fb86a' },
  xinfa3: { sprite: manual('水'), colour: '#4a9cf0' },
  xinfa4: { sprite: manual('火'), colour: '#f0563c' },
  xinfa5: { sprite: manual('土'), colour: '#c08a4a' },
  xinfa6: { sprite: manual('道'), colour: '#9a5cd8' },
};
