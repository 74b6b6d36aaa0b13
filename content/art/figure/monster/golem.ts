/*
 * Draws a stone monster as slots on the giant's joints. golemPlan binds the colours and the view
 * into one drawing function per slot; the stone goes through rock, and moss and heart are laid
 * over it with curved outlines. Far and near limbs share a function and differ only by the FLANKS
 * entry they receive. A rear view drops heart, eyes and mouth and puts the slots in another order.
 */
import { dark, INK, light, lineOf } from '../drawing/colour';
import type { Pen } from '../drawing/Pen';
import { loop, open, polygon } from '../drawing/points';
import type { Arm } from '../person/robe/sleeves';
import type { Plan } from '../skeleton/Model';
import { type Glance, headSlot, inOrder, limb } from '../skeleton/slots';
import { embers, FLANKS, HEAVY, hide } from './features';
import { GIANT } from './giant';

export interface Golem {
  stone: string;
  moss: string;
  /** Colour of the light in its heart, eyes and cracks. */
  core: string;
}

interface Rock {
  corners: string;
  colour?: string;
  cracks?: string[];
}

/**
 * Shading runs from -60 to 50 whatever the corners are, so it does not stretch to fit a small
 * stone. Without a colour the plain stone is used, which suits chest and head; the limbs have to
 * pass their toned colour, or far and near would look alike.
 */
function rock(pen: Pen, golem: Golem, { corners, colour = golem.stone, cracks = [] }: Rock): void {
  pen.form(polygon(corners), hide(colour, -60, 50), HEAVY, () => {
    // Two strokes on the same line make a crack glow: a wide one of 6 in the core colour, then a
    // lighter one of 2.4 along its middle.
    for (const crack of cracks)
      pen.stroke(open(crack), golem.core, 6, 0.35).stroke(open(crack), light(golem.core, 0.4), 2.4);
  });
}

function leg(pen: Pen, golem: Golem, { tone }: Arm): void {
  const colour = tone(golem.stone);
  // The upper stone reaches down to y 22 and the lower one starts at 14, so the lower, drawn
  // second, covers the joint between them.
  rock(pen, golem, { corners: '-18 -16, -20 10, -12 22, 14 22, 20 8, 16 -16', colour: dark(colour, 0.15) });
  rock(pen, golem, {
    corners: '-24 28, -16 16, 16 14, 26 30, 28 62, 18 68, -18 68, -26 58',
    colour,
    cracks: ['-10 24, -4 38, -8 52'],
  });
}

function shoulder(pen: Pen, golem: Golem, { at, tone }: Arm): void {
  const corners = at('20 -20, -6 -36, -34 -24, -42 4, -24 22, 4 20, 20 2');
  // Outline, crack and moss must all go through at, or they would part company on one of the two
  // sides.
  rock(pen, golem, { corners, colour: tone(golem.stone), cracks: [at('-22 -20, -14 -4, -20 12')] });
  pen.form(
    loop(at('*-38 -14, *-30 -28, *-6 -38, *14 -26, 2 -22, -8 -14, -18 -20, -28 -8')),
    tone(golem.moss),
    2.4,
  );
}

function fist(pen: Pen, golem: Golem, { at, tone }: Arm): void {
  const colour = tone(golem.stone);
  const corners = at('16 10, -14 8, -34 20, -36 50, -20 66, 8 64, 22 46, 22 22');
  // The wrist comes first and ends at y 14, under the fist that begins at 8.
  rock(pen, golem, { corners: at('10 -14, -12 -14, -20 4, -14 14, 8 14, 14 0'), colour: dark(colour, 0.2) });
  rock(pen, golem, { corners, colour, cracks: [at('-22 20, -10 36, -16 54')] });
  pen.stroke(open(at('20 40, 6 42, -2 40')), lineOf(colour, 0.2), 3);
}

function chest(pen: Pen, golem: Golem, rear: boolean): void {
  const corners = '-40 14, -54 -24, -48 -62, -20 -82, 30 -80, 58 -60, 60 -20, 46 14, 4 24';
  rock(pen, golem, { corners, cracks: ['-36 -50, -20 -36, -24 -16', '44 -56, 34 -40, 42 -22'] });
  // The heart is front only, while the two chest cracks above are drawn in both views. The glow
  // goes down before the heart so that it shines from behind it.
  if (!rear) {
    pen.glow(6, -34, 40, 40, golem.core, 0.8);
    pen.form(
      loop('*6 -58, *24 -40, *18 -16, *-6 -14, *-14 -38'),
      { from: [0, -58], to: [6, -14], stops: ['#ffffff', light(golem.core, 0.4), golem.core] },
      2.8,
      () => pen.stroke('M6 -58L4 -36L18 -16M4 -36L-14 -38M4 -36L24 -40', '#ffffff', 2, 0.8),
    );
  }
  pen.form(
    loop('*-50 -56, *-22 -84, *28 -82, *56 -62, 44 -62, 34 -52, 22 -66, 6 -58, -8 -70, -22 -58, -34 -64'),
    golem.moss,
    2.4,
  );
}

function head(pen: Pen, golem: Golem, { rear, shut }: Glance): void {
  const moss =
    '*-36 -22, *-22 -46, *-10 -58, *0 -48, *14 -62, *22 -46, *40 -24, 28 -28, 18 -36, 6 -28, -8 -36, -22 -26';
  rock(pen, golem, {
    corners: '-30 6, -36 -24, -20 -44, 20 -46, 40 -24, 36 8, 14 18, -14 16',
    cracks: rear ? ['0 -40, 6 -20, 0 0'] : [],
  });
  pen.form(loop(moss), golem.moss, 2.4);
  // Stone and moss serve both views; the face stops here when seen from behind.
  if (rear) return;
  embers(pen, { x: 4, y: -12, gap: 32, colour: golem.core, shut });
  pen.stroke('M-12 6L0 3L8 8L18 3L28 6', INK, 3.4);
}

export function golemPlan(golem: Golem, rear: boolean): Plan {
  const pelvis = { corners: '-36 -10, 40 -12, 44 8, 22 20, -18 20, -40 6', colour: dark(golem.stone, 0.22) };
  // Listed from back to front: far limbs, legs, trunk, head, then the near arm, with the shoulder
  // over the fist. The giant's weapon joint gets no slot, so the golem carries nothing.
  const slots = [
    limb('armF', pen => shoulder(pen, golem, FLANKS.far)),
    limb('foreF', pen => fist(pen, golem, FLANKS.far)),
    limb('legF', pen => leg(pen, golem, FLANKS.far)),
    limb('legN', pen => leg(pen, golem, FLANKS.near)),
    limb('hip', pen => rock(pen, golem, pelvis)),
    limb('chest', pen => chest(pen, golem, rear)),
    headSlot(rear, (pen, glance) => head(pen, golem, glance)),
    limb('foreN', pen => fist(pen, golem, FLANKS.near)),
    limb('armN', pen => shoulder(pen, golem, FLANKS.near)),
  ];
  // Seen from behind, the head goes under the chest. The string names all nine slots, the head's
  // as face, so a slot added above needs a place here too.
  return { ...GIANT, slots: rear ? inOrder(slots, 'legF legN face armF foreF hip chest foreN armN') : slots };
}
