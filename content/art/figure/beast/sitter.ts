/*
 * Draws a small sitting animal in four kinds and supplies the clips that move it. `sitterPlan` is
 * the way in: it derives shades from the sitter's colours, gives each slot a picture drawn round
 * its own joint, and returns the slots with a rig of those joints. The kind chooses ears, ear
 * joints, tail and face details, while `rear` leaves out the face and changes the order of the
 * slots. `SITTER_ACTIONS` addresses the rig's bones by name, so a bone renamed in one must be
 * renamed in the other.
 */
import { BROAD_OUTLINE, dark, INK, light, mix } from '../drawing/colour';
import { drawn, type Pen } from '../drawing/Pen';
import { ellipse, loop, open, strip } from '../drawing/points';
import type { Actions } from '../movement/Action';
import { rigOf } from '../movement/Movement';
import type { Plan } from '../skeleton/Model';
import { type Glance, headSlot, inOrder, limb } from '../skeleton/slots';
import { beastEyes, LIP } from './features';

/** A small round animal that sits up and hops. */
export interface Sitter {
  /**
   * A new kind does not compile until `EARS` and `EAR_JOINTS` have an entry for it. The checks in
   * `head` and `tail` raise no such error: the kind would get an ink nose, no whiskers and a round
   * tail.
   */
  kind: 'rabbit' | 'panda' | 'monkey' | 'cat';
  coat: string;
  /**
   * Also tints the soles and the inner ears of rabbit and cat, and fills a monkey's face and inner
   * ears.
   */
  belly: string;
  /** Colour of arms and feet, and of a panda's patches. */
  limbs: string;
  iris: string;
  scarf: string;
  /** Colours of a hoop round the head and of a sign on the forehead. */
  hoop?: string;
  /**
   * Both are drawn only from the front, and an empty string counts as none.
   */
  mark?: string;
}

/**
 * One ear, drawn round its root at 0 0; `sitterPlan` uses the same picture for both sides. Rabbit
 * and cat lose the inner ear when seen from behind, panda and monkey ears look alike from both
 * sides.
 */
const EARS: Record<Sitter['kind'], (pen: Pen, sitter: Sitter, rear: boolean) => void> = {
  rabbit: (pen, sitter, rear) => {
    pen.form(
      strip('0 6 13, -4 -18 19, -10 -42 17, -12 -58 0'),
      sitter.coat,
      BROAD_OUTLINE,
      () =>
        rear || pen.fill(strip('0 4 5, -4 -18 10, -9 -40 8, -11 -50 0'), mix(sitter.belly, '#f09aa4', 0.6)),
    );
  },
  panda: (pen, sitter) => pen.form(ellipse(-2, -8, 13), sitter.limbs, BROAD_OUTLINE),
  monkey: (pen, sitter) =>
    pen.form(ellipse(-8, 8, 12, 13), sitter.coat, BROAD_OUTLINE, () =>
      pen.fill(ellipse(-7, 9, 7, 8), sitter.belly),
    ),
  cat: (pen, sitter, rear) =>
    pen.form(loop('*-16 10, -19 -14, *-12 -32, 2 -20, *14 2'), sitter.coat, BROAD_OUTLINE, () => {
      if (!rear) pen.fill(loop('*-10 6, -13 -12, *-10 -22, -1 -13, *6 0'), mix(sitter.belly, '#f09aa4', 0.6));
    }),
};

/** Where the near and the far ear grow. */
const EAR_JOINTS: Record<Sitter['kind'], [string, string]> = {
  rabbit: ['-12 -116', '28 -116'],
  panda: ['-24 -114', '28 -114'],
  monkey: ['-34 -88', '46 -88'],
  cat: ['-18 -108', '30 -108'],
};

/**
 * The skull and what is painted on it go through `form`, which clips them to the skull; eyes,
 * nose, mouth and whiskers follow outside that clip. From behind only the bare skull remains.
 */
function head(pen: Pen, sitter: Sitter, { rear, shut }: Glance): void {
  // Stops without an offset are spread evenly, so the plain coat colour sits at 0.5, halfway
  // between the light crown at y -60 and the darker chin at 10.
  pen.form(
    loop('-42 -18, -38 -44, -12 -60, 18 -60, 42 -44, 48 -18, 40 0, 20 10, -12 10, -34 0'),
    { from: [0, -60], to: [4, 10], stops: [light(sitter.coat, 0.25), sitter.coat, dark(sitter.coat, 0.12)] },
    BROAD_OUTLINE,
    () => {
      // Leaves only this callback; the second check below is what ends `head`.
      if (rear) return;
      // The patches are centred at x -9 and 25, 34 apart like the `gap` handed to `beastEyes`.
      // Move both together, or the eyes slip off their patches.
      if (sitter.kind === 'panda')
        pen.fill(ellipse(-9, -20, 13, 15), sitter.limbs).fill(ellipse(25, -20, 10, 14), sitter.limbs);
      if (sitter.kind === 'monkey')
        pen.fill(
          loop('-26 -22, -18 -40, 2 -36, 10 -32, 18 -36, 36 -40, 42 -22, 34 4, 8 12, -18 4'),
          sitter.belly,
        );
      // The blush comes after patches and mask, which would otherwise hide it.
      pen.glow(-22, -8, 9, 6, '#ff6f6f', 0.5).glow(36, -8, 7, 6, '#ff6f6f', 0.5);
    },
  );
  if (rear) return;
  beastEyes(pen, { x: 4, y: -20, gap: 34, size: 0.98, iris: sitter.iris, mood: 'sweet', shut });
  // An outline of 0.8 is under the 2.1 at which `form` adds a lit rim, so the nose is just a line
  // of 0.8 * 1.6 = 1.28 and a fill.
  pen.form(loop('3 -8, 8 -9, 13 -8, 8 -3.6'), sitter.kind === 'rabbit' ? '#e0707e' : INK, 0.8);
  // Both halves of the mouth meet at 8 -3, right beneath the tip of the nose at 8 -3.6.
  pen.ink('0 -3, 4 1, 8 -3', 2, LIP).ink('8 -3, 12 1, 16 -3', 2, LIP);
  // Whiskers reach x -48 and 56, past the skull's -42 and 48. Drawn inside the form they would be
  // cut off there; here they also widen the picture's bounds.
  if (sitter.kind === 'cat')
    for (const whisker of [
      '-20 -4, -34 -6, -48 -4',
      '-20 2, -33 3, -46 8',
      '34 -4, 46 -6, 56 -4',
      '34 2, 45 3, 54 8',
    ])
      pen.ink(whisker, 2, LIP, 'end');
  // The same line twice: ink 8 wide, then colour 4.8 wide, which leaves a border of 1.6 on either
  // side.
  if (sitter.hoop)
    pen
      .stroke(open('-38 -40, 0 -48, 44 -40'), INK, 8)
      .stroke(open('-38 -40, 0 -48, 44 -40'), sitter.hoop, 4.8);
  // Comes after the hoop because the two overlap between y -48 and -40.
  if (sitter.mark) pen.fill(loop('*5 -54, 9 -47, *5 -39, 1 -47'), sitter.mark);
}

function body(pen: Pen, sitter: Sitter, rear: boolean): void {
  // The top takes the colour of the limbs, so that the arms blend into the shoulders, and turns to
  // plain coat halfway down, at y -10.
  pen.form(
    loop('-30 2, -28 -24, -16 -40, 8 -42, 28 -28, 34 -2, 26 18, 2 22, -22 18'),
    { from: [0, -42], to: [4, 22], stops: [sitter.limbs, sitter.coat, dark(sitter.coat, 0.16)] },
    BROAD_OUTLINE,
    () => rear || pen.fill(ellipse(8, 0, 20, 19), sitter.belly),
  );
  // The scarf is put on after the trunk and outside its clip, from the front and from behind
  // alike; its hanging end lies over the band.
  pen.form(loop('*-22 -36, 4 -28, *30 -36, 30 -26, 4 -16, -22 -26'), sitter.scarf, 2.6);
  pen.form(strip('-6 -22 9, -10 -8 11, -4 6 12'), sitter.scarf, 2.4);
}

function tail(pen: Pen, { kind, coat }: Sitter): void {
  if (kind === 'monkey' || kind === 'cat')
    pen.form(strip('6 2 6, -18 6 9, -38 -10 9, -36 -36 8, -22 -42 7, -20 -32 5'), coat, BROAD_OUTLINE);
  else pen.form(ellipse(-2, 6, 12), light(coat, 0.4), BROAD_OUTLINE);
}

/**
 * Without a `sole` the callback draws nothing and the foot stays plain.
 */
function foot(pen: Pen, colour: string, sole?: string): void {
  pen.form(
    loop('-15 2, -10 -9, 6 -11, 19 -3, 17 8, -10 9'),
    colour,
    BROAD_OUTLINE,
    () => sole && pen.fill(ellipse(8, 2, 5, 4), sole, 0.8),
  );
}

/**
 * Makes the plan for one view. Pictures are drawn round 0 0 and the rig says where that point sits
 * in the figure, so a part is moved in the rig and reshaped in its drawing function.
 */
export function sitterPlan(sitter: Sitter, rear: boolean): Plan {
  const [nearEar, farEar] = EAR_JOINTS[sitter.kind];
  const sole = rear ? undefined : mix(sitter.belly, '#f09aa4', 0.5);
  // Far arm and far foot are darker than the near ones, which sets them back.
  const shade = dark(sitter.limbs, 0.14);
  // Drawn once and shared: the far ear's slot spreads this object and adds `mirrored`, so a change
  // to the picture shows on both sides.
  const ear = { name: 'ear', pen: drawn(pen => EARS[sitter.kind](pen, sitter, rear)), local: true };
  // Listed from back to front: the tail lies under everything, the near arm over body and head.
  const slots = [
    limb('tail', pen => tail(pen, sitter)),
    limb('footF', pen => foot(pen, shade, sole)),
    limb('armF', pen => pen.form(strip('0 -2 15, 7 12 16, 4 26 15, 0 30 10'), shade, BROAD_OUTLINE)),
    limb('body', pen => body(pen, sitter, rear)),
    limb('footN', pen => foot(pen, sitter.limbs, sole)),
    { name: 'earF', bone: 'earF', pictures: [{ ...ear, mirrored: true }] },
    { name: 'earN', bone: 'earN', pictures: [ear] },
    headSlot(rear, (pen, glance) => head(pen, sitter, glance)),
    limb('armN', pen => pen.form(strip('0 -2 15, -8 12 17, -4 26 16, 0 30 10'), sitter.limbs, BROAD_OUTLINE)),
  ];
  // Joints are places in the whole figure, not offsets from their parent. The head's joint is at y
  // -58 and its picture rises 60 above it, to -118, which is why a rabbit's ears are rooted at
  // -116.
  const rig = rigOf({
    body: '0 -22 root',
    footN: '-20 -8 root',
    footF: '24 -10 root',
    tail: '-32 -24 body',
    armF: '26 -50 body',
    head: '4 -58 body',
    earF: `${farEar} head`,
    earN: `${nearEar} head`,
    armN: '-22 -50 body',
  });
  // From behind, feet and arms go under the body and the tail over it. The string names all nine
  // slots, the head's being `face`; a slot added above needs its place here too.
  return { slots: rear ? inOrder(slots, 'footF footN armF armN body tail earF earN face') : slots, rig };
}

/**
 * Each track lists pairs of time and value, with times up to the clip's `length`. Looping clips
 * end on the values they began with, or they would jump at the seam. `catt`, `satt` and `hit`
 * return to rest, while `down` stays lying with the root at -82. Events are timed to the pose:
 * `hit` falls at 7, when the root is furthest forward at 52, and `cast` at 11, when the arms are
 * flung highest. Negative `y` is up, so the hop in `move` peaks at -26, after a crouch to 0.86.
 */
export const SITTER_ACTIONS: Actions = {
  stand: {
    length: 48,
    loop: true,
    face: '0 normal, 34 blink, 37 normal',
    bones: {
      body: { sy: '0 1, 24 1.035, 48 1' },
      head: { r: '0 -2, 26 3, 48 -2' },
      earN: { r: '0 3, 20 -5, 26 8, 32 -3, 48 3' },
      earF: { r: '0 -3, 22 5, 28 -8, 34 3, 48 -3' },
      armN: { r: '0 4, 24 -4, 48 4' },
      armF: { r: '0 -4, 24 4, 48 -4' },
      tail: { r: '0 -8, 24 8, 48 -8' },
    },
  },
  move: {
    length: 16,
    loop: true,
    face: '0 normal',
    bones: {
      root: { y: '0 0, 3.2 5, 8 -26, 12.8 0, 16 0' },
      body: { sy: '0 0.94, 3.2 0.86, 8 1.08, 13 1, 16 0.94', r: '0 8, 8 2, 16 8' },
      head: { r: '0 -4, 8 4, 16 -4' },
      earN: { r: '0 -8, 5 16, 10 -20, 16 -8' },
      earF: { r: '0 -6, 5 14, 10 -18, 16 -6' },
      armN: { r: '0 20, 8 60, 16 20' },
      armF: { r: '0 -10, 8 -60, 16 -10' },
      footN: { r: '0 0, 8 30, 13 0, 16 0' },
      footF: { r: '0 0, 8 30, 13 0, 16 0' },
      tail: { r: '0 0, 8 12, 16 0' },
    },
  },
  catt: {
    length: 20,
    face: '0 normal',
    events: { 7: 'hit' },
    bones: {
      root: { f: '0 0, 4 -14, 7 52, 11 48, 20 0', y: '0 0, 4 0, 5.5 -34, 7.5 0, 14 0, 17 -14, 20 0' },
      body: { sy: '0 1, 4 0.82, 6 1.1, 8 0.9, 12 1, 20 1', r: '0 0, 4 -8, 7 20, 11 10, 20 0' },
      head: { r: '0 0, 4 -8, 7 14, 20 0' },
      earN: { r: '0 0, 4 10, 7 -34, 11 16, 20 0' },
      earF: { r: '0 0, 4 10, 7 -30, 11 14, 20 0' },
      armN: { r: '0 0, 4 70, 7 -80, 11 -60, 20 0' },
      armF: { r: '0 0, 4 40, 7 -70, 11 -50, 20 0' },
    },
  },
  satt: {
    length: 28,
    face: '0 normal, 3 blink, 9 normal',
    events: { 11: 'cast' },
    bones: {
      root: { y: '0 0, 7 0, 11 -26, 19 -22, 24 0, 28 0' },
      body: { sy: '0 1, 6 0.84, 11 1.1, 19 1.04, 24 0.94, 28 1' },
      armN: { r: '0 0, 6 -30, 11 140, 19 128, 28 0' },
      armF: { r: '0 0, 6 30, 11 -140, 19 -128, 28 0' },
      earN: { r: '0 0, 6 -14, 11 18, 19 4, 28 0' },
      earF: { r: '0 0, 6 14, 11 -18, 19 -4, 28 0' },
    },
  },
  hit: {
    length: 14,
    face: '0 blink, 11 normal',
    bones: {
      root: { f: '0 0, 2 -20, 14 0' },
      body: { r: '0 0, 2 -16, 6 6, 14 0', sy: '0 1, 2 0.88, 6 1.04, 14 1' },
      head: { r: '0 0, 2 -14, 6 8, 14 0' },
      earN: { r: '0 0, 3 30, 14 0' },
      earF: { r: '0 0, 3 30, 14 0' },
      armN: { r: '0 0, 3 50, 14 0' },
      armF: { r: '0 0, 3 -50, 14 0' },
    },
  },
  down: {
    length: 26,
    face: '0 blink',
    bones: {
      root: {
        r: '0 0, 5 -10, 13 -84, 16 -76, 19 -82, 26 -82',
        y: '0 0, 5 -18, 13 -30, 26 -30',
        x: '0 0, 13 -12, 26 -12',
      },
      head: { r: '0 0, 14 -12, 26 -8' },
      armN: { r: '0 0, 5 90, 14 30, 26 34' },
      armF: { r: '0 0, 5 -90, 14 -40, 26 -34' },
      earN: { r: '0 0, 14 -24, 26 -14' },
      earF: { r: '0 0, 14 -24, 26 -14' },
    },
  },
};
