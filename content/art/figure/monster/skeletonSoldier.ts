/*
 * Draws an armed skeleton on the giant's joints. skeletonSoldierPlan binds colours and view into
 * one drawing function per slot, and the long limb bones come from longBone. Bones are laid down
 * first and armour after them, so plates, belt and helmet cover the joints and ends beneath. The
 * rear view leaves out the face, joins the ribs across the back and restacks the slots.
 */
import { dark, INK, light, lineOf } from '../drawing/colour';
import { rod, shaded, steel } from '../drawing/ornaments';
import type { Pen } from '../drawing/Pen';
import { ellipse, loop, open, polygon, rows, straight } from '../drawing/points';
import type { Arm } from '../person/robe/sleeves';
import type { Plan } from '../skeleton/Model';
import { type Glance, headSlot, inOrder, limb } from '../skeleton/slots';
import { embers, FLANKS, HEAVY, hide } from './features';
import { GIANT } from './giant';

/** Bones that still stand in the ranks, in what is left of their armour. */
export interface SkeletonSoldier {
  bone: string;
  armour: string;
  metal: string;
  /** Colour of the fire in the eyes. */
  glow: string;
}

/** A bone between two joints, with a knob at each end. */
function longBone(pen: Pen, colour: string, [x1, y1, x2, y2]: number[], width: number): void {
  const line = `M${x1} ${y1}L${x2} ${y2}`;
  // The order makes shaft and knobs read as one bone: ink first, 3 wider on each side, then the
  // outlined knobs, then the coloured shaft. Drawn before the knobs, the shaft would be cut by
  // their outlines.
  pen.stroke(line, INK, width + 6);
  for (const [x, y] of [
    [x1, y1],
    [x2, y2],
  ])
    pen.form(ellipse(x, y, width * 0.95), colour, HEAVY);
  // The highlight is three tenths of the width, so 3 on a bone of 10.
  pen.stroke(line, colour, width).stroke(line, light(colour, 0.7), width * 0.3);
}

function leg(pen: Pen, soldier: SkeletonSoldier, { tone }: Arm): void {
  const colour = tone(soldier.bone);
  longBone(pen, colour, [0, -8, -1, 26], 10);
  longBone(pen, colour, [-1, 32, 0, 58], 9);
  pen.form(loop('*-14 68, -12 58, 2 54, 18 60, *24 68'), colour, HEAVY);
  // The plate starts at y 22 and so covers the gap at the knee, where one bone ends at 26 and the
  // next begins at 32.
  pen.form(loop(`*-13 30, 0 22, *13 30, 11 52, 0 58, -11 52`), tone(soldier.metal), 2.6);
}

function upperArm(pen: Pen, soldier: SkeletonSoldier, { at, tone }: Arm): void {
  // Two points make two rows, but longBone wants four numbers in one. Replacing the comma joins
  // them, so 0 -2, -20 34 would become the single row 0, -2, -20, 34. Only the first comma is
  // replaced, so this works for exactly two points.
  const [bone] = rows(at('0 -2, -20 34').replace(',', ' '));
  longBone(pen, tone(soldier.bone), bone, 10);
  pen.form(
    loop(at('*18 -18, -4 -30, -28 -18, *-40 8, -20 12, 2 8, *18 6')),
    hide(tone(soldier.armour), -30, 12),
    HEAVY,
    () => pen.stroke(open(at('-38 2, -20 6, 0 2, 18 0')), soldier.metal, 4),
  );
}

function forearm(pen: Pen, soldier: SkeletonSoldier, { at, tone }: Arm): void {
  const colour = tone(soldier.bone);
  const [bone] = rows(at('0 -2, -6 32').replace(',', ' '));
  longBone(pen, colour, bone, 9);
  // The hand is drawn over the wrist end of the bone, and the finger lines go through at to stay
  // on its side.
  pen.form(loop(at('-18 36, -10 32, 4 34, 8 46, 0 56, -14 54')), colour, HEAVY, () => {
    for (const finger of ['8 41, -4 42', '7 48, -4 49'])
      pen.stroke(straight(at(finger)), lineOf(colour, 0.2), 2.2);
  });
}

function chest(pen: Pen, soldier: SkeletonSoldier, rear: boolean): void {
  const { bone, armour, metal } = soldier;
  // A nearly black shape fills the chest first, so the spaces between the ribs look hollow.
  pen.form(loop('-34 -10, -44 -44, -28 -74, 4 -78, 38 -74, 54 -44, 44 -10, 4 2'), dark(bone, 0.82), HEAVY);
  // Each row is a rib's height and its reach to either side of the spine at x 5. From behind one
  // pass is enough, since each rib crosses the whole back.
  for (const [y, reach] of rows('-62 34, -46 40, -30 38, -15 31'))
    for (const side of rear ? [1] : [-1, 1]) {
      // For the row -62 34 the back gets one arch, -29 -56, 5 -67, 39 -56. The front gets two
      // halves that start at 5 -62 and droop to y -53, at x 39 on one side and -29 on the other.
      const rib = rear
        ? `${5 - reach} ${y + 6}, 5 ${y - 5}, ${5 + reach} ${y + 6}`
        : `5 ${y}, ${5 + side * reach * 0.7} ${y - 4}, ${5 + side * reach} ${y + 9}`;
      pen.stroke(open(rib), INK, 12).stroke(open(rib), bone, 7.4);
    }
  // The spine follows the ribs to hide the place where the halves meet.
  rod(pen, 'M5 -74L5 8', bone, 9);
  pen.form(polygon('-48 -64, -22 -84, 0 -66, -30 -40'), hide(armour, -84, -40), HEAVY, () =>
    pen.stroke(straight('-34 -42, -2 -66'), metal, 5),
  );
}

function hip(pen: Pen, soldier: SkeletonSoldier): void {
  const { armour, metal, bone } = soldier;
  pen.form(loop('-34 -14, 4 -8, 42 -16, 40 4, 22 14, 4 6, -14 14, -32 4'), bone, HEAVY);
  pen.form(
    loop('*-40 -8, 3 0, *46 -10, 44 18, *36 44, *26 26, *18 50, *4 28, *-8 46, *-18 26, *-32 38, -38 14'),
    hide(armour, -10, 50),
    HEAVY,
    () => {
      for (const line of ['-20 0, -22 30', '4 4, 4 30', '28 0, 28 30'])
        pen.ink(line, 2.6, lineOf(armour, 0.3));
    },
  );
  // The belt comes last, over the top edge of the torn skirt. Ink of 13 under metal of 8 leaves a
  // rim of 2.5.
  pen.stroke(open('-42 -8, 3 0, 48 -10'), INK, 13).stroke(open('-42 -8, 3 0, 48 -10'), metal, 8);
}

function skull(pen: Pen, soldier: SkeletonSoldier, { rear, shut }: Glance): void {
  const { bone, armour, metal, glow } = soldier;
  // The jaw goes under the skull, which overlaps its upper edge.
  if (!rear) pen.form(loop('-18 6, 8 2, 30 6, *26 24, 8 28, *-10 24'), dark(bone, 0.12), HEAVY);
  pen.form(
    loop('-34 -10, -38 -34, -20 -56, 6 -62, 32 -54, 44 -32, 42 -10, *32 4, 24 10, 8 12, -12 10, *-24 4'),
    hide(bone, -62, 12),
    HEAVY,
  );
  if (!rear) {
    pen.fill(loop('-26 -14, -22 -26, -8 -27, 0 -17, -6 -7, -20 -6'), dark(bone, 0.95));
    pen.fill(loop('14 -17, 22 -27, 34 -26, 38 -14, 32 -6, 20 -7'), dark(bone, 0.95));
    // The fires must follow the dark sockets, or the sockets would cover them.
    embers(pen, { x: 4, y: -16, gap: 36, colour: glow, shut });
    pen.fill(loop('*8 -8, 12 2, 8 0, 4 2'), dark(bone, 0.9));
    for (const x of [-8, -1, 6, 13, 20]) pen.stroke(`M${x} 7L${x} 20`, lineOf(bone, 0.4), 2.4);
    // One line across the upright strokes splits them into upper and lower teeth.
    pen.stroke('M-14 13L27 13', lineOf(bone, 0.4), 2.2);
  }
  const brim = '*-42 -32, -30 -42, 4 -46, 38 -42, *50 -32, 44 -58, 4 -78, -34 -58';
  pen.form(loop(brim), hide(armour, -78, -32), HEAVY, () =>
    pen.stroke(open('-42 -35, 4 -48, 50 -35'), metal, 7),
  );
  pen.form(loop('*-2 -74, 4 -98, *10 -74'), shaded(metal, [0, -98], [6, -74]), 2.4);
  pen.form(loop('*3 -96, -14 -106, *-34 -98, -18 -92, *-30 -84, -8 -86'), '#a8382f', 2.4);
}

/** A broad sword with a nicked edge. */
function blade(pen: Pen, { metal }: SkeletonSoldier): void {
  rod(pen, 'M0 16L0 -16', '#4c3028', 6);
  // The step from -9 -60 in to -4 -66 and out to -10 -72 is the nick in the left edge.
  pen.form(
    polygon('-8 -18, -9 -60, -4 -66, -10 -72, -11 -104, 2 -128, 12 -104, 12 -18'),
    steel('#9fb0b4', [-10, 0], [12, 0]),
    HEAVY,
    () => pen.ink('2 -118, 3 -60, 2 -22', 2.4, '#5b6a70', 'both', 0.7),
  );
  // The guard covers the small gap between the grip, which ends at y -16, and the blade, which
  // starts at -18.
  pen.form(polygon('-18 -20, 20 -20, 16 -11, -14 -11'), metal, 2.6);
}

export function skeletonSoldierPlan(soldier: SkeletonSoldier, rear: boolean): Plan {
  // Back to front. The weapon comes before the near forearm so that the hand closes over the grip,
  // and the upper arm is last so that its shoulder plate lies over the forearm. The rear order
  // below keeps this ending and moves the head under arms and chest.
  const slots = [
    limb('armF', pen => upperArm(pen, soldier, FLANKS.far)),
    limb('foreF', pen => forearm(pen, soldier, FLANKS.far)),
    limb('legF', pen => leg(pen, soldier, FLANKS.far)),
    limb('legN', pen => leg(pen, soldier, FLANKS.near)),
    limb('chest', pen => chest(pen, soldier, rear)),
    limb('hip', pen => hip(pen, soldier)),
    headSlot(rear, (pen, glance) => skull(pen, soldier, glance)),
    limb('weapon', pen => blade(pen, soldier)),
    limb('foreN', pen => forearm(pen, soldier, FLANKS.near)),
    limb('armN', pen => upperArm(pen, soldier, FLANKS.near)),
  ];
  return {
    ...GIANT,
    slots: rear ? inOrder(slots, 'legF legN face armF foreF chest hip weapon foreN armN') : slots,
  };
}
