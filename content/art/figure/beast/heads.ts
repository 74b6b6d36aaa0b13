/*
 * Paints the head of a beast by its species, in coordinates around the neck joint. The painters
 * share one pattern: neck, ears or horns come first, then the skull covers their bases and takes
 * its markings, and the features of the face go on top. The glance tells whether the head is seen
 * from the rear and whether its eyes are shut. From the rear a painter leaves out the face, and
 * some put a nape in its place.
 */
import { BROAD_OUTLINE, dark, INK, light, lineOf, mix } from '../drawing/colour';
import { fadingInk } from '../drawing/ornaments';
import type { Pen } from '../drawing/Pen';
import { ellipse, loop, polygon, rows, shifted, strip } from '../drawing/points';
import type { Glance } from '../skeleton/slots';
import { type Beast, maneOf, type Species } from './Beast';
import { beastEyes, fur, LIP, muzzle, scales } from './features';

/**
 * Stands in for the face when a furred head is seen from the rear: five short hairs, then a faint
 * dark patch across the lower part where the head meets the neck.
 */
function nape(pen: Pen, colour: string): void {
  for (const line of [
    '-26 -34, -20 -16, -24 2',
    '-8 -40, -4 -18, -8 4',
    '12 -40, 14 -18, 10 4',
    '30 -34, 30 -16, 28 2',
    '-2 -54, 2 -40, 0 -26',
  ])
    pen.ink(line, 2.4, lineOf(colour, 0.25), 'both', 0.8);
  pen.fill(loop('-60 -6, 0 -14, 60 -6, 60 30, -60 30'), dark(colour, 0.4), 0.3);
}

/**
 * Each place "x y" is the middle of a tooth's upper edge, and the tip hangs 7 below it. The place
 * "14 0" gives the corners 11.6 0 and 16.4 0 and a tip at 14 7.
 */
function fangs(pen: Pen, places: string): void {
  for (const [x, y] of rows(places)) pen.form(polygon(shifted('-2.4 0, 2.4 0, 0 7', x, y)), '#fff', 1.2);
}

/**
 * Covers only the side behind the face, so its place in the painting order matters: the caller
 * puts it under the head in the front view and over it in the rear view.
 */
function mane(pen: Pen, colour: string): void {
  pen.form(
    loop(
      '*-10 -58, *-30 -72, -38 -52, *-58 -54, -50 -32, *-66 -22, -50 -10, *-60 8, -40 8, *-40 26, -18 16, 0 4, 4 -40',
    ),
    { from: [0, -70], to: [-40, 26], stops: [light(colour, 0.35), colour, dark(colour, 0.25)] },
    BROAD_OUTLINE,
    () => {
      for (const line of [
        '-8 -46, -28 -50, -50 -44',
        '-8 -32, -32 -28, -58 -20',
        '-8 -16, -30 -6, -52 4',
        '-4 -4, -20 6, -36 18',
      ])
        pen.ink(line, 2.2, lineOf(colour, 0.3));
    },
  );
}

/** Heads around the joint of the neck, facing the lower right. */
export const BEAST_HEADS: Record<Species, (pen: Pen, beast: Beast, glance: Glance) => void> = {
  turtle(pen, beast, { rear, shut }) {
    // The neck has to melt into the body. Its paint is clear at x -34 and reaches full strength at
    // the middle stop, x -21, while the outline fades in over -34 to -14. A solid line here would
    // show as a seam.
    pen.form(
      strip('-34 10 24, -14 2 24, 2 -12 22'),
      {
        from: [-34, 0],
        to: [-8, 0],
        stops: [
          [0, beast.coat, 0],
          [0.5, beast.coat, 1],
        ],
      },
      { width: BROAD_OUTLINE, rim: 0, line: fadingInk([-34, 0], [-14, 0]) },
    );
    pen.form(
      loop('-26 -20, -20 -42, 2 -54, 26 -48, 42 -28, 42 -10, 28 4, 4 6, -16 0'),
      fur(beast.coat, -54, 6, light(beast.coat, 0.3)),
      BROAD_OUTLINE,
      () => rear || pen.glow(-10, -10, 8, 6, '#ff6f6f', 0.45).glow(34, -10, 7, 6, '#ff6f6f', 0.45),
    );
    // The skull is complete at this point, and whatever follows belongs to the face.
    if (rear) return;
    beastEyes(pen, { x: 8, y: -24, gap: 28, size: 0.9, iris: beast.iris, mood: beast.mood, shut });
    pen.ink('4 -5, 14 -1, 26 -6', 2.4, LIP);
  },
  fox(pen, beast, { rear, shut }) {
    const colour = beast.coat;
    // Each pair holds the outline of an ear and its inner patch. The ears are painted before the
    // skull, which hides their lower ends.
    for (const [ear, inside] of [
      ['*-34 -38, -40 -68, *-36 -88, -14 -70, *-6 -52', '-30 -48, -34 -66, *-34 -78, -20 -66, -14 -54'],
      ['*10 -54, 20 -74, *42 -88, 44 -66, *36 -42', '18 -56, 26 -70, *39 -78, 38 -64, 32 -50'],
    ]) {
      pen.form(loop(ear), fur(colour, -88, -40), BROAD_OUTLINE, () => {
        if (!rear) pen.fill(loop(inside), mix(beast.belly, '#f0a0a0', 0.4));
      });
    }
    pen.form(
      loop(
        '-38 -26, -34 -48, -12 -62, 14 -62, 36 -48, 42 -26, *54 -10, 40 -4, *44 8, 26 8, 6 14, -14 9, *-36 10, -32 -2, *-50 -8',
      ),
      fur(colour, -62, 12),
      BROAD_OUTLINE,
      () => {
        // The nape replaces the pale cheeks, and returning here leaves only this inner painting.
        // The outer function goes on and needs its own test for `rear` below.
        if (rear) return nape(pen, colour);
        // The patch reaches down to y 20, past the chin, so it relies on `form` to keep inner
        // painting within the outline.
        pen.fill(loop('*-50 -8, -30 -16, -8 -10, 6 -2, 20 -10, 40 -16, *54 -10, 50 20, -50 20'), beast.belly);
        pen.ink('-34 -2, -39 -1, -42 2', 1.8, lineOf(beast.belly, 0.3), 'both', 0.8);
      },
    );
    if (rear) return;
    beastEyes(pen, { x: 2, y: -24, gap: 32, iris: beast.iris, mood: beast.mood, shut });
    muzzle(pen, [8, -8], '#4a3040');
    // The mark is optional here and is simply left out when absent. Other species use the same
    // field differently: the tiger paints its stripes with it and the qilin falls back to a colour
    // of its own.
    if (beast.mark) pen.fill(loop('*4 -56, 8 -48, *4 -39, 0 -48'), beast.mark);
  },
  tiger(pen, beast, { rear, shut }) {
    const colour = beast.coat;
    for (const x of [-28, 32])
      pen.form(
        ellipse(x, -54, 12, 13),
        fur(colour, -66, -42),
        BROAD_OUTLINE,
        () => rear || pen.fill(ellipse(x + 1, -52, 6.5, 7.5), mix(beast.belly, '#f0a0a0', 0.35)),
      );
    pen.form(
      loop(
        '-42 -22, -38 -46, -14 -62, 16 -62, 40 -46, 46 -22, *56 -6, 44 -4, *48 10, 30 9, 6 16, -18 10, *-42 12, -38 -2, *-52 -4',
      ),
      fur(colour, -62, 12),
      BROAD_OUTLINE,
      () => {
        const stripe = beast.mark ?? INK;
        // The stripes come before the test for `rear` because both views need them. In the front
        // view the pale muzzle is then laid over whatever reaches it.
        for (const line of [
          '4 -64, 4 -52, 4 -42',
          '-8 -64, -8 -54, -4 -46',
          '16 -64, 16 -54, 12 -46',
          '-46 -30, -34 -30, -26 -26',
          '-48 -16, -36 -18, -28 -14',
          '50 -30, 40 -30, 34 -26',
          '52 -16, 42 -18, 36 -14',
        ])
          pen.ink(line, 5.4, stripe, 'end', 0.92);
        if (rear) return nape(pen, colour);
        pen.fill(loop('-22 4, -18 -12, 4 -14, 8 -12, 12 -14, 30 -12, 32 4, 6 22'), beast.belly);
        pen.fill(ellipse(-14, -40, 6, 4), beast.belly, 0.9).fill(ellipse(24, -40, 5, 4), beast.belly, 0.9);
      },
    );
    if (rear) return;
    // With x 2 and gap 34, `eyePair` sets the near eye at -12.28 and the far one at 21.72. The
    // pale spots above were placed by hand over these middles, so move them along with the eyes.
    beastEyes(pen, { x: 2, y: -24, gap: 34, iris: beast.iris, mood: beast.mood, shut });
    muzzle(pen, [8, -10], '#c4596a', 1.25);
    if (beast.mood !== 'sweet') fangs(pen, '1 0, 14 0');
    for (const [x, y] of rows('-8 -5, -12 -1, 22 -5, 26 -1')) pen.fill(ellipse(x, y, 1.1), INK, 0.7);
  },
  qilin(pen, beast, { rear, shut }) {
    const { coat: colour, horn = '#e7b750' } = beast;
    // From the front the mane lies behind horns and skull; from the rear it is painted last,
    // further down, and covers them. Exactly one of the two calls runs.
    if (!rear) mane(pen, maneOf(beast));
    // The third number of a point is the width of the strip there, so a horn narrows from about 10
    // at the skull to a point at 0.
    for (const line of [
      '-4 -58 10, -12 -78 8, -8 -96 6, 4 -108 0',
      '20 -60 9, 20 -80 7, 30 -96 5, 42 -102 0',
    ])
      pen.form(
        strip(line),
        { from: [0, -108], to: [0, -58], stops: ['#fff7dc', horn, dark(horn, 0.3)] },
        BROAD_OUTLINE,
      );
    for (const line of ['-11 -82 6, -22 -92 0', '21 -82 5, 13 -94 0']) pen.form(strip(line), horn, 2.2);
    pen.form(loop('*-18 -46, -36 -52, *-44 -40, -30 -36, *-18 -34'), colour, BROAD_OUTLINE);
    pen.form(
      loop('-24 -28, -20 -50, 0 -62, 20 -60, 34 -46, 38 -28, 50 -16, 54 -4, 46 8, 26 12, 4 10, -14 0'),
      fur(colour, -62, 12),
      BROAD_OUTLINE,
      () => {
        // Scales are drawn in both views. In the front view they have to follow the pale muzzle,
        // or it would cover them.
        if (rear) return scales(pen, lineOf(colour, 0.2));
        pen.fill(loop('20 -14, 38 -24, 60 -14, 58 16, 20 18, 10 2'), beast.belly);
        scales(pen, lineOf(colour, 0.2));
      },
    );
    if (rear) return mane(pen, maneOf(beast));
    beastEyes(pen, { x: 8, y: -28, gap: 28, size: 0.9, iris: beast.iris, mood: beast.mood, shut });
    pen.fill(ellipse(36, -6, 2, 2.6), INK).fill(ellipse(47, -7, 1.6, 2.4), INK);
    pen.ink('16 4, 32 8, 50 2', 2.4, LIP);
    // Two whiskers that start beside the mouth and hang below the chin, in the colour of the mane.
    // They are separate shapes, because inner painting of the skull could not reach past its
    // outline.
    for (const line of ['34 0 4, 22 16 4, 14 34 0', '50 -2 4, 60 12 4, 62 30 0'])
      pen.form(strip(line), maneOf(beast), 1.8);
    pen.fill(loop('*10 -56, 14 -49, *10 -41, 6 -49'), beast.mark ?? '#e4475a');
  },
  wolf(pen, beast, { rear, shut }) {
    const colour = beast.coat;
    // Both ears differ only in their outlines, so the helper holds what they share. The dark
    // inside is skipped from the rear.
    const ear = (outer: string, inner: string) =>
      pen.form(
        loop(outer),
        fur(colour, -88, -40),
        BROAD_OUTLINE,
        () => rear || pen.fill(loop(inner), dark(colour, 0.45)),
      );
    ear('*-32 -40, -38 -66, *-30 -86, -14 -68, *-6 -52', '-26 -48, -30 -66, *-28 -76, -18 -64, -12 -54');
    ear('*12 -54, 22 -70, *40 -84, 42 -62, *36 -42', '20 -56, 28 -68, *37 -74, 37 -60, 32 -48');
    pen.form(
      loop(
        '-36 -26, -32 -48, -10 -60, 16 -60, 36 -46, 40 -26, *56 -14, 46 -2, *52 12, 34 10, *20 20, 6 14, *-10 20, -18 9, *-40 14, -34 0, *-52 -4, -42 -14',
      ),
      fur(colour, -60, 14),
      BROAD_OUTLINE,
      () => {
        if (rear) return nape(pen, colour);
        // One shape makes both the pale cheeks and the blaze: its middle climbs to y -52 between
        // the eyes and drops again on the other side.
        pen.fill(
          loop('*-54 -4, -34 -14, -14 -12, 2 -30, 8 -52, 14 -30, 26 -12, 44 -16, *58 -12, 50 24, -50 24'),
          beast.belly,
        );
      },
    );
    if (rear) return;
    beastEyes(pen, { x: 2, y: -24, gap: 34, size: 0.95, iris: beast.iris, mood: beast.mood, shut });
    muzzle(pen, [9, -6], INK, 1.3);
    if (beast.mood !== 'sweet') fangs(pen, '0 3, 16 3');
    if (beast.mark) pen.fill(loop('*6 -58, 11 -48, *6 -38, 1 -48'), beast.mark);
  },
};
