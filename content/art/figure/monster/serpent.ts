/*
 * Draws and animates a snake made of coils, a neck of four joints and a hooded head. serpentPlan
 * stacks coil, neck and head in that order and hangs each neck joint from the one below, so a turn
 * low down carries everything above it. The neck is one drawing shared by its four joints through
 * chain, laid out along SPINE. SERPENT_ACTIONS moves these same joint names, with sway supplying
 * the steady wave for standing and moving.
 */
import { LIP } from '../beast/features';
import { wave } from '../beast/floating';
import { dark, INK, light, lineOf } from '../drawing/colour';
import { shaded } from '../drawing/ornaments';
import type { Pen } from '../drawing/Pen';
import {
  beside,
  ellipse,
  loop,
  mapped,
  type Point,
  polygon,
  rows,
  sample,
  shifted,
  straight,
  strip,
} from '../drawing/points';
import type { Actions, Bones } from '../movement/Action';
import { rigOf } from '../movement/Movement';
import type { Plan } from '../skeleton/Model';
import { chain, type Glance, headSlot, limb } from '../skeleton/slots';
import { embers, HEAVY, hide } from './features';

/** A hooded snake that rises from its coils. */
export interface Serpent {
  coat: string;
  belly: string;
  mark: string;
  hood: string;
  eye: string;
  crown?: string;
}

/**
 * Points run from the coils up to the head, each as x, y and width. Both the neck's outline and
 * the lines of its belly and marks come from this string, so they bend together when it changes.
 */
const SPINE = '-8 -26 34, 26 -44 34, 22 -80 33, -6 -106 34, -2 -140 36, 24 -160 32, 34 -168 30';

function diamond(pen: Pen, { x, y }: Point, colour: string): void {
  pen.form(polygon(shifted('0 -7.5, 6.5 0, 0 7.5, -6.5 0', x, y)), colour, 1.3);
}

function neck(pen: Pen, serpent: Serpent, rear: boolean): void {
  const spine = sample(SPINE, 6);
  const belly = beside(spine, 4);
  // From behind, one row of marks runs down the middle; from the front, two rows flank the belly
  // at -13 and 14. Keeping the indices 0, 3, 6 and so on spaces the diamonds out.
  const marks = (rear ? [0] : [-13, 14]).flatMap(gap => beside(spine, gap).filter((_, i) => i % 3 === 0));
  // Every second belly point, starting with index 1, gets a crossbar 18 wide. The bars are later
  // joined into one path and drawn in a single stroke.
  const plates = belly.filter((_, i) => i % 2).map(({ x, y }) => straight(shifted('-9 0, 9 0', x, y)));
  pen.form(strip(SPINE), shaded(serpent.coat, [-20, 0], [40, 0], 0.2), HEAVY, () => {
    if (!rear)
      pen
        .stroke(straight(belly), serpent.belly, 17)
        .stroke(plates.join(''), lineOf(serpent.belly, 0.1), 2, 0.6);
    for (const place of marks) diamond(pen, place, serpent.mark);
  });
}

function coils(pen: Pen, serpent: Serpent): void {
  // The tail tip is drawn first, so the rings cover its thick end.
  pen.form(strip('50 -16 22, 84 -8 16, 106 -24 10, 112 -44 0'), serpent.coat, HEAVY);
  for (const [y, reach] of rows('-18 80, -38 58')) {
    // The outline has a half width of 1 and is scaled sideways only, so both rings are equally
    // tall, from 27 above y to 20 below. The shading uses the same two offsets. The wide lower
    // ring comes first and the narrower one rests on it.
    const ring = mapped('-1 0, -0.7 -20, 0 -27, 0.7 -20, 1 0, 0.66 15, 0 20, -0.66 15', at => ({
      x: at.x * reach,
      y: at.y + y,
    }));
    pen.form(loop(ring), shaded(serpent.coat, [0, y - 27], [0, y + 20], 0.25), HEAVY, () => {
      // Marks step by 21 from 12 inside the left edge: a reach of 58 puts them at -46, -25, -4, 17
      // and 38, and the next, 59, is past the edge.
      for (let x = 12 - reach; x < reach; x += 21) diamond(pen, { x, y: y - 1 }, serpent.mark);
    });
  }
}

function head(pen: Pen, serpent: Serpent, { rear, shut }: Glance): void {
  pen.form(
    loop('-24 14, -54 -2, *-66 -34, -44 -40, -26 -62, 10 -70, 42 -58, 58 -36, *78 -28, 60 2, 34 16'),
    { from: [0, -70], to: [0, 16], stops: [light(serpent.hood, 0.2), serpent.hood, dark(serpent.hood, 0.3)] },
    HEAVY,
    () => {
      for (const line of [
        '0 0, -30 -20, -56 -32',
        '0 0, -18 -34, -28 -60',
        '6 0, 10 -40, 10 -70',
        '12 0, 32 -32, 42 -58',
        '14 0, 44 -18, 74 -28',
      ])
        pen.ink(line, 4, serpent.mark, 'end', 0.85);
    },
  );
  pen.form(
    loop('-30 -4, -28 -28, -6 -44, 20 -42, 38 -26, 48 -8, 44 8, 22 18, -8 16'),
    hide(serpent.coat, -44, 18),
    HEAVY,
    () => rear || pen.fill(loop('-20 20, 0 2, 24 6, 56 -4, 50 30'), serpent.belly),
  );
  // The crown is optional and shows from both sides, so it has to come before the rear view
  // returns. Its jewel takes the eye colour.
  if (serpent.crown) {
    pen.form(
      loop('*-18 -38, *-22 -58, *-8 -50, *4 -70, *16 -50, *30 -58, *26 -36, 4 -44'),
      { from: [0, -70], to: [0, -38], stops: [light(serpent.crown, 0.5), serpent.crown] },
      2.8,
    );
    pen.form(ellipse(4, -51, 4.4, 5), serpent.eye, 2);
  }
  if (rear) return;
  embers(pen, { x: 6, y: -18, gap: 32, colour: serpent.eye, shut });
  pen.fill(ellipse(34, -5, 2), INK).fill(ellipse(41, -6, 1.8), INK);
  pen.ink('2 6, 22 10, 46 3', 3, LIP);
  // Fangs hang down, from y 8 to a tip at 22.
  for (const x of [16, 36]) pen.form(loop(`*${x - 4} 8, *${x + 4} 8, *${x} 22`), '#fffaf0', 2);
  // The second stroke starts at 29 22, close to the first one's middle point 30 24, which makes
  // the tongue fork there.
  pen.ink('26 10, 30 24, 24 34', 3, '#d8323c', 'start').ink('29 22, 34 30, 38 33', 2.6, '#d8323c');
}

/**
 * The first four points given to chain are the joints neck1 to neck4 in the rig, and the fifth is
 * where SPINE ends. Move a joint in one place and it must move in the other, or the neck would
 * bend away from its joints. There are no feet to name.
 */
export const serpentPlan = (serpent: Serpent, rear: boolean): Plan => ({
  slots: [
    limb('coil', pen => coils(pen, serpent)),
    ...chain(['neck1', 'neck2', 'neck3', 'neck4'], '26 -42, 22 -80, -6 -106, -2 -140, 34 -168', 26, pen =>
      neck(pen, serpent, rear),
    ),
    headSlot(rear, (pen, glance) => head(pen, serpent, glance)),
  ],
  rig: rigOf({
    coil: '0 0 root',
    neck1: '26 -42 root',
    neck2: '22 -80 neck1',
    neck3: '-6 -106 neck2',
    neck4: '-2 -140 neck3',
    head: '36 -172 neck4',
  }),
});

/** A wave that climbs the neck, a quarter turn from joint to joint. */
const sway = (length: number, reach: number): Bones => ({
  neck1: { r: wave(length, reach, -Math.PI / 2) },
  neck2: { r: wave(length, reach, Math.PI) },
  neck3: { r: wave(length, reach, Math.PI / 2) },
  neck4: { r: wave(length, reach, 0) },
  coil: { sx: `0 1, ${length / 2} 1.03, ${length} 1` },
});

/**
 * Times of hit and cast match the poses: at 7 the head has snapped to -46, and at 11 it is swollen
 * to 1.2. In move, coil stands after the sway spread and so replaces the coil that sway returns.
 * Looping tracks end on their first value. Because joints hang from one another, turns add up:
 * down ends with 50 + 32 + 28 - 8 = 102 along the neck, and the head's -66 brings it back to 36.
 */
export const SERPENT_ACTIONS: Actions = {
  stand: {
    length: 48,
    loop: true,
    face: '0 normal, 34 blink, 36 normal',
    bones: { ...sway(48, 4), head: { r: '0 -3, 24 4, 48 -3' } },
  },
  move: {
    length: 20,
    loop: true,
    face: '0 normal',
    bones: {
      ...sway(20, 7),
      coil: { sx: '0 1, 10 1.08, 20 1', r: '0 -3, 10 3, 20 -3' },
      head: { r: '0 4, 10 -4, 20 4' },
    },
  },
  catt: {
    length: 20,
    face: '0 normal',
    events: { 7: 'hit' },
    bones: {
      neck1: { r: '0 0, 4 -14, 7 24, 11 20, 20 0' },
      neck2: { r: '0 0, 4 -20, 7 26, 11 20, 20 0' },
      neck3: { r: '0 0, 4 -22, 7 24, 11 18, 20 0' },
      neck4: { r: '0 0, 4 10, 7 14, 20 0' },
      head: { r: '0 0, 4 30, 7 -46, 11 -36, 20 0', sx: '0 1, 7 1.12, 20 1', sy: '0 1, 7 1.12, 20 1' },
    },
  },
  satt: {
    length: 28,
    face: '0 normal',
    events: { 11: 'cast' },
    bones: {
      neck1: { r: '0 0, 6 8, 11 -8, 28 0', sy: '0 1, 6 0.86, 11 1.12, 19 1.08, 28 1' },
      neck3: { r: '0 0, 6 14, 11 -12, 19 -10, 28 0' },
      neck4: { r: '0 0, 6 12, 11 -10, 28 0' },
      head: {
        r: '0 0, 6 14, 11 -16, 15 -6, 19 -14, 28 0',
        sx: '0 1, 6 0.9, 11 1.2, 19 1.14, 28 1',
        sy: '0 1, 6 0.9, 11 1.2, 19 1.14, 28 1',
      },
    },
  },
  hit: {
    length: 14,
    face: '0 blink, 11 normal',
    bones: {
      neck1: { r: '0 0, 2 -14, 14 0' },
      neck3: { r: '0 0, 2 -14, 6 6, 14 0' },
      head: { r: '0 0, 2 -20, 6 10, 14 0' },
    },
  },
  down: {
    length: 28,
    face: '0 blink',
    bones: {
      neck1: { r: '0 0, 5 -10, 15 52, 28 50' },
      neck2: { r: '0 0, 5 -8, 15 34, 28 32' },
      neck3: { r: '0 0, 5 -8, 15 30, 28 28' },
      neck4: { r: '0 0, 15 -8, 28 -8' },
      head: { r: '0 0, 5 -14, 16 -60, 19 -70, 28 -66' },
    },
  },
};
