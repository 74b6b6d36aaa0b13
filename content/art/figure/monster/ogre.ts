/*
 * Draws a horned brute with a club on the giant's joints. ogrePlan binds colours and view into one
 * drawing function per slot, and far and near limbs share a function that gets its side from
 * FLANKS. Within a function later shapes cover earlier ones, so skin comes first and bands,
 * buckles and studs last. The view decides both which details are drawn and how the slots are
 * stacked. The head is exported on its own and needs just four of the colours.
 */
import { band } from '../drawing/band';
import { dark, INK, light, lineOf } from '../drawing/colour';
import { shaded } from '../drawing/ornaments';
import type { Pen } from '../drawing/Pen';
import { ellipse, loop, points, polygon, rows, straight, strip } from '../drawing/points';
import type { Arm } from '../person/robe/sleeves';
import type { Plan } from '../skeleton/Model';
import { type Glance, headSlot, inOrder, limb } from '../skeleton/slots';
import { embers, FLANKS, HEAVY, hide } from './features';
import { GIANT } from './giant';

export interface Ogre {
  skin: string;
  cloth: string;
  metal: string;
  pelt: string;
  horn: string;
  hair: string;
  eye: string;
  spikes?: boolean;
}

function leg(pen: Pen, ogre: Ogre, { tone }: Arm): void {
  const colour = tone(ogre.skin);
  pen.form(loop('*-20 -16, -22 10, -16 38, 16 38, 22 10, *20 -16'), ogre.cloth, HEAVY, () => {
    // Each crease bends a little: x 4 gives the points 4 -10, 2 10 and 5 32.
    for (const x of [-8, 4]) pen.ink(`${x} -10, ${x - 2} 10, ${x + 1} 32`, 2, lineOf(ogre.cloth, 0.3));
  });
  pen.form(
    loop('-18 44, -15 34, 14 34, 25 50, 28 62, 18 68, -12 68, -19 60'),
    hide(colour, 34, 68),
    HEAVY,
    () => {
      for (const x of [10, 18]) pen.stroke(`M${x} 58L${x + 2} 68`, lineOf(colour, 0.3), 2.2);
    },
  );
  // The trouser leg ends at y 38 and the foot starts at 34; the band is drawn last to hide that
  // seam.
  band(pen, '-17 38, 0 41, 17 38', 7, ogre.metal);
}

function upperArm(pen: Pen, ogre: Ogre, { at, tone }: Arm): void {
  const colour = tone(ogre.skin);
  pen.form(
    loop(at('20 -16, -4 -26, -26 -12, -36 14, -32 42, -12 46, 2 26, 16 10')),
    hide(colour, -26, 46),
    HEAVY,
    () => pen.ink(at('-8 -8, -18 8, -20 28'), 2.6, lineOf(colour, 0.2), 'both', 0.7),
  );
  // Spikes are optional, and leaving the field out means a bare shoulder.
  if (!ogre.spikes) return;
  for (const spike of ['2 -19, -14 -42, -13 -16', '-14 -9, -38 -28, -29 -6'])
    pen.form(polygon(at(spike)), ogre.horn, 2.4);
}

function forearm(pen: Pen, ogre: Ogre, { at, tone }: Arm): void {
  const colour = tone(ogre.skin);
  pen.form(loop(at('14 -12, -8 -15, -22 2, -26 28, -14 40, 8 36, 16 12')), hide(colour, -14, 40), HEAVY);
  // The cuff lies over the forearm, and the fist drawn after it covers the lower edge of both. The
  // studs need plain numbers for their ellipses, so their string goes through at first and is
  // split into points afterwards.
  pen.form(loop(at('-28 8, -4 4, 17 10, 14 32, -8 36, -28 30')), ogre.metal, 2.8, () => {
    for (const { x, y } of points(at('-18 20, -4 20, 8 20')))
      pen.fill(ellipse(x, y, 3.4), light(ogre.metal, 0.6));
  });
  pen.form(loop(at('-24 40, -20 32, 8 32, 13 44, 8 58, -10 62, -23 54')), hide(colour, 32, 62), HEAVY, () => {
    for (const finger of ['12 42, -2 43', '12 49, -2 50'])
      pen.stroke(straight(at(finger)), lineOf(colour, 0.3), 2.2);
  });
}

function club(pen: Pen, ogre: Ogre): void {
  // A wide ink stroke under a narrower brown one gives the handle its outline: 17 against 10.5
  // leaves 3.25 on each side. The club's head starts at y -26 and covers the handle's upper end at
  // -28.
  pen.stroke('M0 20L0 -28', INK, 17).stroke('M0 20L0 -28', '#7a5236', 10.5);
  pen.form(
    loop('-13 -26, -17 -62, -22 -98, -12 -116, 10 -116, 22 -98, 17 -60, 13 -26'),
    shaded('#8b6242', [-20, 0], [20, 0], 0.3),
    HEAVY,
    () => {
      for (const line of ['-6 -34, -8 -70, -6 -106', '6 -34, 7 -70, 8 -104']) pen.ink(line, 2.4, '#4c3022');
    },
  );
  // Each row is x, y and the side the spike points to. For -19 -88 -1 the base runs from -17 -96
  // to -17 -81, two units inside the edge, and the tip lands at -35 -93. A side of 1 mirrors this
  // to the right.
  for (const [x, y, side] of rows('-19 -88 -1, -17 -62 -1, 20 -90 1, 17 -62 1, -12 -112 -1, 12 -113 1'))
    pen.form(
      loop(`*${x - side * 2} ${y - 8}, *${x + side * 16} ${y - 5}, *${x - side * 2} ${y + 7}`),
      '#f0e6cf',
      2.2,
    );
  band(pen, '-17 -44, 0 -41, 17 -44', 8, ogre.metal);
}

function chest(pen: Pen, ogre: Ogre, rear: boolean): void {
  const { skin } = ogre;
  pen.form(
    loop('-44 12, -52 -20, -56 -52, -36 -76, 0 -78, 40 -76, 62 -52, 56 -18, 48 14, 2 26'),
    hide(skin, -78, 26),
    HEAVY,
    () => {
      if (rear) {
        pen
          .ink('2 -70, 4 -30, 2 14', 4, lineOf(skin, 0.2), 'both', 0.6)
          .ink('-34 -50, -18 -30, -24 -8', 4, lineOf(skin, 0.2), 'both', 0.5)
          .ink('40 -50, 26 -30, 30 -8', 4, lineOf(skin, 0.2), 'both', 0.5);
        // Leaves only the callback that fills the torso. The strap below is still drawn on the
        // back; its buckle is not.
        return;
      }
      pen.fill(loop('-30 16, -28 -16, 8 -26, 42 -16, 44 20'), light(skin, 0.28), 0.8);
      pen
        .ink('-38 -38, -16 -26, 8 -36', 3.4, lineOf(skin, 0.2), 'both', 0.7)
        .ink('8 -36, 30 -26, 50 -38', 3.4, lineOf(skin, 0.2), 'both', 0.7);
      pen.ink('10 -6, 10 0, 12 4', 3, lineOf(skin, 0.2));
    },
  );
  const strap = '-42 -70, -8 -34, 48 8';
  band(pen, strap, 10, ogre.cloth, { motif: 'dots', thread: ogre.metal });
  if (!rear) pen.form(ellipse(-6, -34, 11), ogre.metal, 2.6, () => pen.fill(ellipse(-6, -34, 5), ogre.eye));
}

function loincloth(pen: Pen, ogre: Ogre, rear: boolean): void {
  pen.form(
    loop('-46 -12, 2 -4, 52 -14, 54 10, 34 34, *18 24, *6 50, *-6 24, -28 34, -48 10'),
    hide(ogre.pelt, -12, 50),
    HEAVY,
    () => {
      // Each row places one tuft as a short bent line: -30 14 becomes -30 8, -32 14, -28 22.
      for (const [x, y] of rows('-30 14, -14 18, 26 16, 40 4, 4 28'))
        pen.ink(`${x} ${y - 6}, ${x - 2} ${y}, ${x + 2} ${y + 8}`, 2.6, lineOf(ogre.pelt, 0.2));
    },
  );
  // The belt follows the pelt so that it covers the pelt's upper edge, and the front buckle sits
  // on top of the belt.
  band(pen, '-48 -8, 2 0, 54 -10', 11, ogre.cloth);
  if (!rear) {
    pen.form(ellipse(8, -2, 13, 12), shaded(ogre.metal, [0, -14], [14, 10]), 2.6, () =>
      pen
        .stroke(ellipse(8, -2, 8.6, 8), lineOf(ogre.metal, 0.2), 1.8)
        .fill(ellipse(8, -2, 4.6, 4.4), ogre.eye)
        .fill(ellipse(6.4, -3.6, 1.6), '#fff'),
    );
  }
}

/**
 * Asks for four colours only, so a caller can draw this head without having cloth, metal or pelt
 * to give.
 */
export function drawOgreHead(
  pen: Pen,
  ogre: Pick<Ogre, 'skin' | 'horn' | 'hair' | 'eye'>,
  { rear, shut }: Glance,
): void {
  const { skin } = ogre;
  // The third number of each point is the horn's width, tapering to 0 at the tip. The horns come
  // before the skull so that it covers their thick ends, and their shading darkens from the tip at
  // y -84 to the base at -34.
  for (const line of [
    '-26 -34 15, -46 -46 13, -56 -66 9, -48 -84 0',
    '30 -36 14, 48 -50 12, 56 -70 8, 46 -86 0',
  ])
    pen.form(
      strip(line),
      { from: [0, -84], to: [0, -34], stops: ['#fff6e0', ogre.horn, dark(ogre.horn, 0.4)] },
      HEAVY,
    );
  // A single ear shows, on the left, and the skull drawn next hides its root.
  pen.form(loop('*-34 -10, -40 -30, *-50 -34, -34 -44'), skin, HEAVY);
  pen.form(
    loop('-36 -6, -36 -34, -14 -52, 16 -52, 38 -34, 40 -8, 34 12, 10 20, -18 16'),
    hide(skin, -52, 20),
    HEAVY,
    () => rear || pen.fill(loop('-30 -2, 4 -8, 42 -2, 36 26, -24 26'), light(skin, 0.2), 0.55),
  );
  pen.form(
    loop('*-26 -40, *-30 -58, *-14 -52, *-6 -72, *6 -54, *20 -68, *22 -50, *38 -54, *32 -38, 4 -46'),
    ogre.hair,
    HEAVY,
  );
  // A sheet of hair takes the place of the face, and the return keeps eyes, nose, mouth and tusks
  // out of the rear view.
  if (rear) {
    pen.form(
      loop('-36 -30, -10 -56, 20 -56, 40 -30, *38 4, *24 -8, *14 14, *0 -6, *-12 12, *-22 -8, *-36 4'),
      ogre.hair,
      HEAVY,
    );
    return;
  }
  embers(pen, { x: 4, y: -18, gap: 34, colour: ogre.eye, shut });
  // Brows follow the eyes so that they can overlap them.
  pen.ink('-26 -32, -12 -27, 2 -21', 7, ogre.hair).ink('36 -32, 26 -27, 14 -21', 6.4, ogre.hair);
  pen.fill(ellipse(6, -8, 2.2), INK).fill(ellipse(13, -8, 2), INK);
  pen.form(loop('-16 2, 8 -2, 32 2, 26 13, 8 15, -10 12'), '#5b1d2a', 2.4, () =>
    pen.fill(loop('-18 0, 8 -3, 34 0, 30 5, 8 2, -12 5'), '#fffaf0'),
  );
  // Tusks stand upwards over the finished mouth: for x 27 the base runs from 22 to 32 at y 8 and
  // the tip is at y -8.
  for (const x of [-11, 27]) pen.form(loop(`*${x - 5} 8, *${x} -8, *${x + 5} 8`), '#fffaf0', 2.2);
}

export function ogrePlan(ogre: Ogre, rear: boolean): Plan {
  // Back to front. The hip follows the chest so that the belt lies over the belly, and the weapon
  // comes before the near arm so that the fist closes over the handle.
  const slots = [
    limb('armF', pen => upperArm(pen, ogre, FLANKS.far)),
    limb('foreF', pen => forearm(pen, ogre, FLANKS.far)),
    limb('legF', pen => leg(pen, ogre, FLANKS.far)),
    limb('legN', pen => leg(pen, ogre, FLANKS.near)),
    limb('chest', pen => chest(pen, ogre, rear)),
    limb('hip', pen => loincloth(pen, ogre, rear)),
    headSlot(rear, (pen, glance) => drawOgreHead(pen, ogre, glance)),
    limb('weapon', pen => club(pen, ogre)),
    limb('armN', pen => upperArm(pen, ogre, FLANKS.near)),
    limb('foreN', pen => forearm(pen, ogre, FLANKS.near)),
  ];
  // From behind, the head goes under arms and chest, while club, near arm and forearm stay last in
  // the same order. All ten slots are named, the head's as face.
  return {
    ...GIANT,
    slots: rear ? inOrder(slots, 'legF legN face armF foreF chest hip weapon armN foreN') : slots,
  };
}
