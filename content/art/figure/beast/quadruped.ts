/*
 * Builds four-legged beasts: a list of slots to paint, a rig of joints and the points where the
 * feet stand. `quadruped` makes the common plan and picks head and tail from tables by the beast's
 * kind; `turtle` takes that plan and slips a shell into it. The painters draw around their own
 * joints, so the rig decides where each part lands. The actions address the bones by the same
 * names the rig uses, and a renamed bone has to change in both.
 */
import { band } from '../drawing/band';
import { BROAD_OUTLINE, dark, light, lineOf } from '../drawing/colour';
import { fadingInk, GOLD, shaded } from '../drawing/ornaments';
import type { Paint, Pen, Stop } from '../drawing/Pen';
import { ellipse, loop, open, rows, shifted } from '../drawing/points';
import type { Actions } from '../movement/Action';
import { rigOf } from '../movement/Movement';
import type { Side } from '../person/Look';
import type { Plan } from '../skeleton/Model';
import { headSlot, limb } from '../skeleton/slots';
import { type Beast, maneOf } from './Beast';
import { fur, saddle, scales } from './features';
import { BEAST_HEADS } from './heads';
import { BEAST_TAILS } from './tails';

/** The body on four legs that pets, mounts and wild beasts share. */

function foot(pen: Pen, beast: Beast, colour: string): void {
  // A beast without a hoof colour gets paws in the colour passed in. With one, that colour is
  // ignored and the foot gets a hoof with flames.
  if (!beast.hoof) {
    const paw = loop('-12 38, -6 31, 8 31, 17 38, 15 44, -10 44');
    pen.form(paw, colour, BROAD_OUTLINE, () => pen.stroke('M3 39L4 44M9 39L10 44', lineOf(colour, 0.4), 1.7));
    return;
  }
  const fire = maneOf(beast);
  // The shading runs on to y 56 although the hoof ends at 44, so only the first half of the
  // gradient shows and the sole does not reach its last colour.
  pen.form(loop('*-9 32, *9 32, 14 44, *-11 44'), shaded(beast.hoof, [0, 32], [0, 56]), BROAD_OUTLINE);
  // Each row is x, y and height of a flame. For "-10 34 20" the tip is at y 14 and the base at 37,
  // and the gradient is stretched over that same span.
  for (const [x, y, height] of rows('-10 34 20, 8 32 14')) {
    const flame = loop(shifted(`*0 ${-height}, 6 -6, 2 3, -5 1, -6 -8`, x, y));
    pen.form(flame, { from: [x, y - height], to: [x, y + 3], stops: [light(fire, 0.6), fire] }, 1.8);
  }
}

/**
 * Outlines around the leg's joint. They end at y 36 while the foot begins at 31 or 32, and this
 * overlap keeps a gap from opening between them.
 */
const LEGS = {
  fore: '*-11 -14, -12 4, -9 36, 9 36, 12 4, *11 -14',
  hind: '*-14 -14, -17 4, -8 22, -9 36, 8 36, 10 22, 17 2, *13 -14',
};

/** A leg hangs 44 units from its joint; the upper end of a near one melts into the body. */
function leg(pen: Pen, beast: Beast, shape: string, side: Side): void {
  const far = side === 'far';
  const colour = far ? dark(beast.coat, 0.2) : beast.coat;
  // The gradient covers y -14 to 44, a span of 58. The leg is clear at the top, solid from 0.3,
  // which is y 3.4, and keeps the coat's colour to 0.55, about y 18, before it turns into the sock
  // or a darker coat.
  const melting: Stop[] = [[0, colour, 0], [0.3, colour], [0.55, colour], beast.sock ?? dark(colour, 0.22)];
  // A far leg needs no melting, because the trunk is painted over its upper end. It is solid and
  // already darkened, which sets it behind the near legs.
  const paint: Paint = far ? fur(colour, -14, 44) : { from: [0, -14], to: [0, 44], stops: melting };
  pen.form(loop(shape), paint, { width: BROAD_OUTLINE, line: fadingInk([0, -12], [0, 10]), rim: 0 }, () => {
    if (beast.pattern !== 'stripes') return;
    for (const y of [6, 18]) pen.ink(shifted('-18 0, -6 2, 2 0', 0, y), 5, beast.mark, 'end', 0.9);
  });
  // The sock colour has not been darkened yet, so a far foot gets its own shade here. Without a
  // sock the far foot is darkened twice and ends a little darker than its leg.
  const paw = beast.sock ?? colour;
  foot(pen, beast, far ? dark(paw, 0.15) : paw);
}

const STRIPES = [
  '-44 -34, -40 -14, -32 0',
  '-26 -36, -22 -16, -16 -2',
  '-8 -36, -6 -16, -2 -2',
  '12 -36, 12 -16, 14 -4',
  '30 -36, 30 -18, 30 -6',
];

function trunk(pen: Pen, beast: Beast, rear: boolean): void {
  const shape = loop('-54 2, -50 -22, -26 -32, 2 -30, 30 -32, 50 -16, 52 8, 34 24, 0 27, -34 24');
  // The order of the inner painting counts: the pattern lies on the coat, the pale chest covers
  // the pattern, and the thin shadow along the underside tints them all. The chest is left out
  // from the rear.
  pen.form(shape, fur(beast.coat, -32, 26, beast.belly), BROAD_OUTLINE, () => {
    if (beast.pattern === 'scales') scales(pen, lineOf(beast.coat, 0.1));
    if (beast.pattern === 'stripes') for (const stripe of STRIPES) pen.ink(stripe, 7, beast.mark, 'end', 0.9);
    if (!rear) pen.fill(loop('38 -26, 26 0, 36 28, 62 30, 62 -30'), beast.belly, 0.9);
    pen.fill(loop('-60 14, 0 20, 50 16, 50 40, -60 40'), dark(beast.coat, 0.3), 0.35);
  });
}

/** `neck` is where the head sits in the view from the front, "x y". */
export function quadruped(beast: Beast, rear: boolean, neck = '50 -82'): Plan {
  // `rows` gives a list of number rows, and only the first one is used. From the rear the height
  // is fixed and x moves back by 6, so the default neck stands at 50 -82 from the front and at 44
  // -90 from the rear.
  const [[neckX, neckY]] = rows(neck);
  const head = headSlot(rear, (pen, glance) => BEAST_HEADS[beast.kind](pen, beast, glance));
  const tail = limb('tail', pen => BEAST_TAILS[beast.kind](pen, beast));
  // Held in a constant so that the test for a saddle still counts inside the painter, which runs
  // later; TypeScript would not keep that narrowing for a property of `beast`.
  const cloth = beast.saddle;
  // From back to front: far legs, trunk, near legs, then the saddle over them. The saddle has no
  // joint of its own and moves with `body`.
  const body = [
    limb('hindF', pen => leg(pen, beast, LEGS.hind, 'far')),
    limb('foreF', pen => leg(pen, beast, LEGS.fore, 'far')),
    limb('body', pen => trunk(pen, beast, rear)),
    limb('hindN', pen => leg(pen, beast, LEGS.hind, 'near')),
    limb('foreN', pen => leg(pen, beast, LEGS.fore, 'near')),
    ...(cloth ? [limb('saddle', pen => saddle(pen, cloth, -34), 'body')] : []),
  ];
  // Only head and tail change places between the views, since the one nearer to the viewer must be
  // painted last. Each entry in `feet` is the leg's joint moved down by the leg's length of 44:
  // hindF goes from -48 to -4 and hindN from -44 to 0. Change a joint or the length of a leg and
  // `feet` has to follow.
  return {
    slots: rear ? [head, ...body, tail] : [tail, ...body, head],
    rig: rigOf({
      body: '0 -62 root',
      tail: '-48 -72 body',
      hindF: '-20 -48 body',
      foreF: '36 -48 body',
      hindN: '-38 -44 body',
      foreN: '24 -44 body',
      head: rear ? `${neckX - 6} -90 body` : `${neckX} ${neckY} body`,
    }),
    feet: { hindF: [-20, -4], foreF: [36, -4], hindN: [-38, 0], foreN: [24, 0] },
  };
}

function shell(pen: Pen, colour: string): void {
  const shape = loop('*-62 12, -60 -20, -36 -50, 0 -60, 36 -50, 58 -20, *60 12, 0 20');
  pen.form(
    shape,
    { from: [-10, -60], to: [10, 20], stops: [light(colour, 0.35), colour, dark(colour, 0.35)] },
    BROAD_OUTLINE,
    () => {
      const seam = dark(colour, 0.45);
      // The seams start and end outside the shell's outline, so they run right to its edge once
      // `form` holds them inside.
      for (const line of [
        '-24 -58, -14 -30, -20 -2, -14 22',
        '22 -58, 16 -30, 24 -2, 20 22',
        '-64 -14, -38 -20, -16 -30, 16 -30, 38 -20, 64 -14',
        '-64 8, -38 0, -18 -2, 24 -2, 40 0, 64 8',
      ])
        pen.stroke(open(line), seam, 3);
      // Each row is x, y and radius of a ring. The height is 0.8 of the width, which makes the
      // plates look seen from a slant.
      for (const [x, y, radius] of rows('0 -44 8, 0 -16 9, -38 -34 6, 38 -34 6, -42 -8 7, 42 -8 7'))
        pen.stroke(ellipse(x, y, radius, radius * 0.8), light(colour, 0.5), 2.2, 0.75);
    },
  );
  band(pen, '-62 12, 0 20, 60 12', 9, GOLD, { motif: 'diamonds', thread: colour });
  // The crystals share one gradient from y -100 to -50, not one each. The tall middle one
  // therefore reaches the palest tone, and the short one, whose top is at -80, starts well into
  // the blue.
  for (const line of [
    '*-16 -56, *-20 -84, *-8 -92, *-2 -58',
    '*-4 -58, *2 -102, *14 -88, *14 -56',
    '*14 -55, *24 -80, *30 -74, *28 -50',
  ])
    pen.form(loop(line), { from: [0, -100], to: [0, -50], stops: [light('#8fe0ee', 0.7), '#8fe0ee'] }, 2.4);
}

/** A turtle with crystals growing on its shell. */
export function turtle(beast: Beast, rear: boolean, shellColour: string): Plan {
  const plan = quadruped(beast, rear, '56 -58');
  // Index -1 inserts the shell just before the last slot: under the head from the front, under the
  // tail from the rear. This depends on `quadruped` ending its list with one of them. `toSpliced`
  // returns a new list and leaves the first plan's slots as they were.
  return {
    ...plan,
    slots: plan.slots.toSpliced(
      -1,
      0,
      limb('shell', pen => shell(pen, shellColour), 'body'),
    ),
  };
}

/** Legs move in diagonal pairs. */
const LEADING = { step: '0 26, 7 -26, 11 0, 14 26', lift: '0 0, 7 0, 10.5 16, 14 0' };
/**
 * The same stride half a cycle later, keyed to the 14 frames of `move`. While this pair swings
 * forward from -26 to 26 in frames 0 to 7, lifted by 16 at 3.5, the leading pair is on the ground
 * and slides back; then they trade. First and last values agree, so the loop closes without a
 * jump.
 */
const TRAILING = { step: '0 -26, 3 0, 7 26, 14 -26', lift: '0 0, 3.5 16, 7 0, 14 0' };

/** Breathe, trot, pounce, rear up, flinch, fall. */
export const QUADRUPED_ACTIONS: Actions = {
  stand: {
    length: 48,
    loop: true,
    face: '0 normal, 30 blink, 33 normal',
    bones: {
      body: { y: '0 0, 24 2, 48 0', sy: '0 1, 24 1.025, 48 1' },
      head: { r: '0 -2, 26 3, 48 -2', y: '0 0, 22 1.5, 48 0' },
      tail: { r: '0 -9, 14 8, 30 -6, 40 10, 48 -9' },
    },
  },
  move: {
    length: 14,
    loop: true,
    face: '0 normal',
    bones: {
      body: { y: '0 0, 3.5 -3, 7 0, 10.5 -3, 14 0', r: '0 -1.5, 7 1.5, 14 -1.5' },
      head: { r: '0 2, 3.5 -3, 7 2, 10.5 -3, 14 2' },
      tail: { r: '0 14, 7 24, 14 14' },
      foreN: LEADING,
      hindF: LEADING,
      foreF: TRAILING,
      hindN: TRAILING,
    },
  },
  catt: {
    length: 20,
    face: '0 normal',
    events: { 7: 'hit' },
    bones: {
      body: {
        f: '0 0, 4 -16, 7 46, 11 42, 20 0',
        y: '0 0, 4 12, 6 -20, 8 2, 11 4, 20 0',
        r: '0 0, 4 -8, 6 -12, 8 12, 11 7, 20 0',
      },
      head: { r: '0 0, 4 -14, 7 22, 11 12, 20 0', f: '0 0, 4 -6, 7 12, 20 0' },
      tail: { r: '0 0, 4 20, 8 -30, 13 10, 20 0' },
      foreN: { step: '0 0, 4 0, 7 52, 12 48, 20 0', lift: '0 0, 4 0, 5.5 34, 7.5 0, 20 0' },
      foreF: { step: '0 0, 4 0, 7 56, 12 50, 20 0', lift: '0 0, 4 0, 5.5 30, 7.5 0, 20 0' },
      hindN: { step: '0 0, 5 0, 9 34, 13 32, 20 0', lift: '0 0, 6 0, 7.5 10, 9 0, 20 0' },
      hindF: { step: '0 0, 5 0, 9 36, 13 34, 20 0', lift: '0 0, 6 0, 7.5 10, 9 0, 20 0' },
    },
  },
  satt: {
    length: 28,
    face: '0 normal, 3 blink, 8 normal',
    events: { 12: 'cast' },
    bones: {
      body: { y: '0 0, 6 10, 11 -14, 19 -12, 28 0', r: '0 0, 6 6, 11 -24, 19 -21, 28 0' },
      head: { r: '0 0, 6 16, 11 -14, 14 -8, 19 -12, 28 0' },
      tail: { r: '0 0, 11 36, 19 28, 28 0' },
      foreN: { gx: '0 0, 8 0, 11 8, 19 8, 28 0', lift: '0 0, 7 0, 11 40, 14 32, 19 38, 26 0, 28 0' },
      foreF: { gx: '0 0, 8 0, 11 10, 19 10, 28 0', lift: '0 0, 7 0, 11 30, 14 40, 19 30, 26 0, 28 0' },
    },
  },
  hit: {
    length: 14,
    face: '0 blink, 11 normal',
    bones: {
      body: { f: '0 0, 2 -20, 6 -14, 14 0', y: '0 0, 2 6, 14 0', r: '0 0, 2 -9, 14 0' },
      head: { r: '0 0, 2 -22, 5 8, 14 0' },
      tail: { r: '0 0, 3 -26, 14 0' },
    },
  },
  down: {
    length: 26,
    face: '0 blink',
    bones: {
      body: {
        y: '0 0, 4 -10, 12 34, 15 30, 18 34, 26 34',
        r: '0 0, 4 -10, 12 4, 26 3',
        sy: '0 1, 12 0.92, 15 1, 26 0.96',
      },
      head: { r: '0 0, 4 -24, 13 26, 16 16, 26 20', y: '0 0, 13 26, 26 26', x: '0 0, 13 6, 26 6' },
      tail: { r: '0 0, 5 40, 13 -34, 26 -30' },
      foreN: { gx: '0 0, 12 18, 26 18' },
      foreF: { gx: '0 0, 12 20, 26 20' },
      hindN: { gx: '0 0, 12 -14, 26 -14' },
      hindF: { gx: '0 0, 12 -10, 26 -10' },
    },
  },
};
