/*
 * Draws a masked robe with a lantern and gives it a skeleton, pendulums and actions. The plan
 * hangs each drawing on a bone of one shared rig, listed from back to front, so the order of the
 * slots decides what covers what. The actions start from those of a person; tracks for bones that
 * the rig lacks have no effect, since movement poses only the bones of the rig.
 */
import { dark, light, lineOf, mix } from '../drawing/colour';
import type { Pen } from '../drawing/Pen';
import { brush, loop, rows, strip } from '../drawing/points';
import { type ActionName, type Bones, eachAction, varied } from '../movement/Action';
import { pendulums } from '../movement/hanging';
import { rigOf } from '../movement/Movement';
import { PERSON_ACTIONS } from '../person/actions';
import type { Arm } from '../person/robe/sleeves';
import type { Plan } from '../skeleton/Model';
import { type Glance, headSlot, inOrder, inPlace, limb } from '../skeleton/slots';
import { embers, FLANKS, HEAVY } from './features';
import { wincing } from './giant';

/** A masked robe without legs that carries a lantern. */
export interface Wraith {
  robe: string;
  bone: string;
  glow: string;
}

function cloak(pen: Pen, wraith: Wraith): void {
  const shape = loop(
    '*-34 -150, -50 -110, -58 -70, -66 -40, *-70 -8, -52 -24, *-44 4, -30 -18, *-18 10, -4 -16, *8 12, 18 -16, *34 6, 42 -22, *62 -4, 60 -40, 54 -74, 50 -110, *40 -150',
  );
  // Both strokes are centred on the edge and the robe is painted over their inner halves, so the
  // shine reaches 7 units out, and is denser within the first 4.
  pen.stroke(shape, wraith.glow, 14, 0.16).stroke(shape, wraith.glow, 8, 0.22);
  pen.form(
    shape,
    {
      from: [0, -150],
      to: [0, 8],
      stops: [
        [0, light(wraith.robe, 0.12)],
        [0.5, wraith.robe],
        [0.82, mix(wraith.robe, wraith.glow, 0.4)],
        [1, light(wraith.glow, 0.2)],
      ],
    },
    HEAVY,
    () => {
      // Each row is where a fold starts and ends across the robe; its middle point is the mean, so
      // -20 and -48 pass through -34 and the folds fan out downwards.
      for (const [top, bottom] of rows('-20 -48, -6 -22, 8 6, 22 34'))
        pen.fill(
          brush(`${top} -140, ${(top + bottom) / 2} -80, ${bottom} -4`, 11, 'start'),
          dark(wraith.robe, 0.5),
          0.45,
        );
    },
  );
}

function sleeve(pen: Pen, wraith: Wraith, { at, tone }: Arm): void {
  const colour = tone(wraith.robe);
  const shape = loop(at('12 -10, -12 -12, -34 8, *-52 44, -36 38, *-26 56, -16 36, *-2 46, 4 18'));
  pen.form(shape, { from: [0, -12], to: [0, 54], stops: [colour, mix(colour, wraith.glow, 0.35)] }, HEAVY);
}

/**
 * Three points for each finger, from knuckle to tip; the third number falls to 0, which draws the
 * tip out to a point.
 */
const FINGERS = [
  '-20 12 7, -26 24 6, -32 36 0',
  '-13 19 7, -15.5 32 6, -18 46 0',
  '-5 18 7, -3.5 31 6, -2 44 0',
  '3 8 7, 8.5 17 6, 14 26 0',
];

function claw(pen: Pen, wraith: Wraith, { at, tone }: Arm): void {
  pen.form(loop(at('4 -8, -16 -2, -22 16, -8 22, 4 12')), tone(wraith.bone), HEAVY);
  for (const finger of FINGERS) pen.form(strip(at(finger)), tone(wraith.bone), 2.4);
}

function lantern(pen: Pen, wraith: Wraith): void {
  pen.stroke('M0 0L0 18', '#c9a24e', 3.4);
  pen.glow(0, 38, 40, 40, wraith.glow, 0.8);
  pen.form(
    loop('*-9 18, *9 18, *16 28, *14 50, *8 56, *-8 56, *-14 50, *-16 28'),
    { from: [0, 18], to: [0, 56], stops: [light(wraith.glow, 0.75), wraith.glow] },
    2.8,
    () => {
      // The bars spread with the glass: one that starts at x 6 ends at 8.4.
      for (const x of [-6, 6]) pen.stroke(`M${x} 18L${x * 1.4} 56`, '#5b4630', 2.4);
      pen.fill(loop('*0 28, 6 42, 0 50, -6 42'), '#fff');
    },
  );
  pen.form(loop('*-12 18, *0 8, *12 18'), '#c9a24e', 2.4);
}

function hood(pen: Pen, wraith: Wraith, { rear, shut }: Glance): void {
  pen.form(
    loop('-44 10, -46 -24, -28 -54, *4 -72, 34 -54, 50 -24, 48 10, 30 26, -26 26'),
    { from: [0, -70], to: [0, 26], stops: [light(wraith.robe, 0.2), wraith.robe, dark(wraith.robe, 0.2)] },
    HEAVY,
    () => rear && pen.ink('4 -66, 2 -30, 4 20', 3, lineOf(wraith.robe, 0.3)),
  );
  // From behind only the cowl and its seam show; everything below belongs to the face and is
  // painted over the cowl, from the dark opening up to the eyes.
  if (rear) return;
  pen.form(
    loop('-26 6, -28 -20, -8 -40, 20 -40, 38 -20, 36 6, 20 20, -8 20'),
    dark(wraith.robe, 0.85),
    2.4,
    () => pen.glow(8, 0, 34, 30, wraith.glow, 0.35),
  );
  pen.form(
    loop('-16 0, -16 -22, 6 -32, 28 -22, 28 0, *8 20'),
    { from: [0, -32], to: [0, 20], stops: ['#ffffff', wraith.bone, dark(wraith.bone, 0.25)] },
    2.6,
    () =>
      pen
        .stroke('M6 -32L4 -22L8 -16', lineOf(wraith.bone), 2)
        .fill(loop('*6 -30, 9 -24, *6 -17, 3 -24'), '#d8323c'),
  );
  embers(pen, { x: 5, y: -8, gap: 27, colour: wraith.glow, shut });
  pen.ink('2 8, 8 11, 14 8', 2.4);
}

/**
 * Joints are in the coordinates of the whole figure, not offsets from their parents. A parent must
 * stand before its children, because poses are worked out in this order and each child reads the
 * place of its parent.
 */
const RIG = rigOf({
  hip: '2 -102 root',
  cloak1: '2 -102 hip',
  cloak2: '0 -56 cloak1',
  chest: '2 -106 hip',
  armF: '34 -150 chest',
  foreF: '56 -128 armF',
  head: '10 -160 chest',
  armN: '-30 -150 chest',
  foreN: '-54 -128 armN',
  lantern: '-72 -96 foreN',
});

/**
 * With a follow of 0 the lantern seeks the upright however the arm turns, while the cloak takes on
 * half of the hip's lean: 6 degrees in the walk draw it towards 3, before any wind. No flare is
 * given, so a drop of the body does not spread the cloth.
 */
const HANGING = pendulums({
  cloak1: '0.5 120 8 160 0.5 26',
  cloak2: '0.2 70 6 120 1 40',
  lantern: '0 90 5 100 0.5 80',
});

export function wraithPlan(wraith: Wraith, rear: boolean): Plan {
  // Both pieces draw the whole cloak and keep one region of it. The regions overlap, from about y
  // -62 to -34 in the middle, so that no gap opens when the lower piece swings against the upper.
  const piece = (name: string, region: string) =>
    inPlace(name, pen => pen.slice(region, () => cloak(pen, wraith)));
  const slots = [
    limb('foreF', pen => claw(pen, wraith, FLANKS.far)),
    limb('armF', pen => sleeve(pen, wraith, FLANKS.far)),
    piece('cloak2', 'M-90 -56Q0 -68 90 -56L90 20L-90 20Z'),
    piece('cloak1', 'M-90 -170L90 -170L90 -42Q0 -26 -90 -42Z'),
    headSlot(rear, (pen, glance) => hood(pen, wraith, glance)),
    limb('foreN', pen => claw(pen, wraith, FLANKS.near)),
    limb('lantern', pen => lantern(pen, wraith)),
    limb('armN', pen => sleeve(pen, wraith, FLANKS.near)),
  ];
  // Seen from behind, both arms and the lantern go beneath the cloak, and the head comes last.
  return {
    slots: rear ? inOrder(slots, 'foreF armF foreN lantern armN cloak2 cloak1 face') : slots,
    rig: RIG,
    hanging: HANGING,
  };
}

/** It hovers where a person stands, and sinks into a heap where a person falls. */
const HOVERING: Partial<Record<ActionName, Bones>> = {
  stand: {
    hip: { y: '0 0, 24 -10, 48 0' },
    armN: { r: '0 24, 24 34, 48 24' },
    foreN: { r: '0 -8, 24 4, 48 -8' },
    armF: { r: '0 -24, 24 -34, 48 -24' },
    foreF: { r: '0 8, 24 -4, 48 8' },
  },
  move: { hip: { y: '0 0, 8 -6, 16 0', r: 6 } },
  down: {
    root: {},
    hip: { y: '0 0, 5 -16, 18 66, 28 70', sx: '0 1, 18 1.2, 28 1.24', sy: '0 1, 5 1.1, 18 0.5, 28 0.44' },
  },
};

/**
 * A bone named in HOVERING loses all its tracks from the person's action, not just the channels
 * given here; the empty root in the fall thus holds the root still. Actions without an entry keep
 * the person's bones.
 */
export const WRAITH_ACTIONS = eachAction(PERSON_ACTIONS, (action, name) =>
  wincing(varied(action, HOVERING[name] ?? {})),
);
