/*
 * Draws wings and sets them beating along with a player's actions. The kind selects two painters,
 * which share one pen, so a wing is a single picture that moves on a single bone. The same drawing
 * serves both sides, with one side mirrored and the far one made smaller. The figure then adds the
 * beats to the actions of a person and hangs both wings on the person's joints, so they follow the
 * body through each action.
 */
import { dark, INK, light, lineOf, mix } from '../drawing/colour';
import { GOLD, gem, halo, rod, shaded, steel } from '../drawing/ornaments';
import { drawn, type Paint, type Pen } from '../drawing/Pen';
import {
  ellipse,
  loop,
  open,
  points,
  polygon,
  rows,
  shifted,
  straight,
  strip,
  turned,
} from '../drawing/points';
import {
  type ActionName,
  type Bones,
  type BoneTracks,
  eachAction,
  FRAME_RATE,
  varied,
} from '../movement/Action';
import { revalue } from '../movement/track';
import { PERSON_ACTIONS } from '../person/actions';
import { onJoints } from '../person/joints';
import type { Side } from '../person/Look';
import { Figure } from '../skeleton/Figure';
import type { Slot } from '../skeleton/Model';

/** Wings are drawn for the right side around their root, in an inner and an outer piece. */

export type WingKind = 'feathers' | 'butterfly' | 'blades' | 'leather';

export interface Wing {
  kind: WingKind;
  main: string;
  tip: string;
  /**
   * Read by feathers and butterfly wings, each with a fallback of its own.
   */
  gem?: string;
  /** How large a player wears them; 1 when not given. */
  span?: number;
}

type Draw = (pen: Pen, wing: Wing) => void;

const EDGE = 2.6;

/**
 * The shape lists points along the quill with a width at each, so one string gives the outline and
 * the line down the middle. The gradient runs from its first point to its last, so the tip's
 * colour lands at the far end at any slant.
 */
function feather(pen: Pen, shape: string, colour: string, tip: string): void {
  const line = points(shape);
  const [start, end] = [line[0], line[line.length - 1]];
  const paint: Paint = {
    from: [start.x, start.y],
    to: [end.x, end.y],
    stops: [light(colour, 0.35), colour, tip],
  };
  pen.form(strip(shape), paint, EDGE, () => pen.ink(shape, 1.6, light(colour, 0.75), 'both', 0.85));
}

/** A sword that points away from the root; 0 degrees is straight up. */
function flyingBlade(pen: Pen, { main, tip }: Wing, angle: number, length: number): void {
  // The sword is laid out along the x axis, which is 90 degrees here, hence the subtraction: an
  // angle of 80 turns it by -10, just above level. The shift moves it off the root afterwards.
  const at = (shape: string) => shifted(turned(shape, angle - 90), 4, -4);
  const blade = polygon(at(`62 -7, ${length - 18} -6, ${length} 0, ${length - 18} 6, 62 7`));
  // Two points on either side of the blade, turned with it, so that the shine runs across the
  // steel whatever the angle.
  const [lit, dim] = points(at('90 -7, 90 7'));
  halo(pen, blade, tip, 14);
  pen.form(blade, steel(main, [lit.x, lit.y], [dim.x, dim.y]), EDGE);
  rod(pen, straight(at('36 0, 54 0')), '#4c3450', 4.6);
  pen.form(polygon(at('56 -15, 64 -13, 67 0, 64 13, 56 15, 54 0')), GOLD, 2.2);
}

/** The two pieces of each kind, the one behind first. */
const PIECES: Record<WingKind, [Draw, Draw]> = {
  feathers: [
    (pen, { main: colour, tip }) => {
      // Listed from the lowest feather to the highest, so each one overlaps the one below it.
      for (const line of [
        '40 -30 14, 74 -8 25, 100 18 22, 112 44 0',
        '40 -34 14, 84 -22 27, 118 -4 24, 138 18 0',
        '42 -38 14, 92 -38 28, 132 -30 25, 156 -16 0',
        '42 -42 14, 94 -56 28, 136 -60 25, 164 -54 0',
        '44 -46 14, 92 -76 27, 130 -92 23, 160 -96 0',
        '44 -48 14, 82 -92 24, 112 -120 20, 140 -136 0',
      ])
        feather(pen, line, colour, tip);
      // The short feathers along the leading edge come last, over the upper long ones. The small
      // curves on them stand for rows of down.
      pen.form(
        strip('36 -42 16, 62 -66 17, 84 -92 13, 104 -112 8, 122 -128 0'),
        { from: [40, -40], to: [104, -118], stops: [light(colour, 0.5), colour, mix(colour, tip, 0.35)] },
        EDGE,
        () => {
          for (const [x, y] of rows('52 -56, 62 -68, 72 -80, 82 -93'))
            pen.ink(`${x - 6} ${y - 3}, ${x + 3} ${y + 2}, ${x + 6} ${y + 10}`, 1.8, lineOf(colour, 0.3));
        },
      );
    },
    (pen, wing) => {
      const colour = wing.main;
      // Mixing the tip with the main colour makes these inner feathers end more softly than the
      // outer ones.
      const tip = mix(wing.tip, colour, 0.3);
      for (const line of [
        '0 8 10, 12 36 22, 20 62 20, 22 90 0',
        '6 4 12, 28 30 24, 42 56 21, 50 84 0',
        '14 -4 13, 46 18 26, 66 42 22, 78 68 0',
        '24 -14 13, 60 0 26, 86 20 23, 102 44 0',
      ])
        feather(pen, line, colour, tip);
      pen.form(
        strip('-4 8 16, 14 -16 26, 34 -40 28, 54 -58 22, 66 -68 8'),
        { from: [0, 0], to: [60, -60], stops: [colour, light(colour, 0.5), colour] },
        EDGE,
        () => {
          for (const [x, y] of rows('4 2, 12 -10, 22 -22, 32 -34, 42 -46, 52 -56'))
            pen.ink(`${x - 7} ${y - 5}, ${x + 3} ${y + 1}, ${x + 8} ${y + 11}`, 1.8, lineOf(colour, 0.3));
        },
      );
      // The clasp sits at the root and is drawn last, over the inner ends of the feathers.
      pen.form(ellipse(4, 0, 8), shaded(GOLD, [0, -8], [10, 10]), 2);
      gem(pen, [4, 0], 3.6, wing.gem ?? '#e4475a');
    },
  ],
  butterfly: [
    (pen, wing) => {
      const colour = wing.main;
      const shape = loop('*2 2, 50 0, 88 22, *100 56, 76 58, 66 82, *44 98, 26 60, 10 30');
      // The outline is stroked first, 2.6 × 1.7 = 4.42 wide. The fill then covers its inner half,
      // so about 2.2 remains around the wing, and the fill can stay slightly see-through.
      pen.stroke(shape, INK, EDGE * 1.7).fill(shape, {
        from: [2, 2],
        to: [80, 80],
        stops: [
          [0, light(colour, 0.7), 0.95],
          [0.6, colour, 0.85],
          [1, wing.tip, 0.95],
        ],
      });
      // Keeps the veins and the spot inside the wing's outline.
      pen.clip(shape, () => {
        for (const line of ['2 2, 50 26, 96 52', '2 2, 38 44, 48 92'])
          pen.ink(line, 2.2, '#fff', 'end', 0.85);
        pen.fill(ellipse(70, 44, 8), '#fff', 0.5).fill(ellipse(70, 44, 4.4), wing.gem ?? '#ffd27a', 0.9);
      });
      pen.form(ellipse(4, 0, 6), light(colour, 0.5), 2);
    },
    (pen, wing) => {
      const colour = wing.main;
      const shape = loop('*4 -6, 20 -62, 64 -112, 116 -124, *138 -108, 128 -76, 132 -48, 104 -26, 60 -8');
      pen.stroke(shape, INK, EDGE * 1.7).fill(shape, {
        from: [4, -6],
        to: [130, -110],
        stops: [
          [0, light(colour, 0.7), 0.95],
          [0.5, colour, 0.85],
          [1, wing.tip, 0.95],
        ],
      });
      pen.clip(shape, () => {
        for (const line of ['4 -6, 46 -70, 116 -122', '4 -6, 66 -62, 134 -84', '4 -6, 66 -34, 126 -44'])
          pen.ink(line, 2.4, '#fff', 'end', 0.85);
        // Each spot is a pale disc with a coloured one of 0.55 times its radius on it: 10 holds
        // 5.5.
        for (const [x, y, radius] of rows('104 -98 10, 106 -62 8, 76 -84 6'))
          pen
            .fill(ellipse(x, y, radius), '#fff', 0.5)
            .fill(ellipse(x, y, radius * 0.55), wing.gem ?? '#ffd27a', 0.9);
      });
    },
  ],
  blades: [
    (pen, wing) => {
      // With the inner piece's 80 and 108, the four swords stand 28 degrees apart, and the lower
      // two are shorter.
      for (const angle of [24, 52]) flyingBlade(pen, wing, angle, 164);
    },
    (pen, wing) => {
      flyingBlade(pen, wing, 80, 152);
      flyingBlade(pen, wing, 108, 134);
      rod(pen, open('-4 8, 12 -14, 34 -26'), GOLD, 5.4);
    },
  ],
  leather: [
    (pen, { main: colour, tip }) => {
      // The starred corners are the claws of the skin. The dark fingers below end at or just
      // inside three of them, so a new corner needs its finger moved too.
      const shape = loop(
        '*38 -50, 84 -104, *134 -132, 126 -92, *150 -66, 118 -52, *126 -14, 92 -20, *84 12, 54 -14',
      );
      pen.form(
        shape,
        { from: [40, -50], to: [130, -40], stops: [dark(colour, 0.25), colour, light(tip, 0.25)] },
        EDGE,
        () => {
          for (const line of ['40 -50, 92 -62, 148 -66', '40 -50, 82 -36, 125 -15', '40 -50, 62 -20, 84 10'])
            pen.ink(line, 4.4, dark(colour, 0.5), 'end');
        },
      );
      // The arm bone runs along the upper edge of the skin and is drawn over it to hide that edge.
      pen.form(strip('38 -50 9, 84 -102 7, 134 -134 0'), dark(colour, 0.35), EDGE);
      pen.form(strip('84 -102 6, 82 -120 0'), '#efe0bf', 2);
    },
    (pen, { main: colour }) => {
      pen.form(
        loop('*0 4, 20 -26, *42 -54, 62 -30, *70 14, 46 8, *40 44, 22 22'),
        { from: [0, 0], to: [60, 10], stops: [dark(colour, 0.35), colour] },
        EDGE,
        () =>
          pen
            .ink('2 2, 34 0, 68 12', 4, dark(colour, 0.5), 'end')
            .ink('2 4, 22 20, 40 42', 3.6, dark(colour, 0.5), 'end'),
      );
      // Ends at 42 -54, close to where the outer piece's arm begins at 38 -50, so the two read as
      // one limb.
      pen.form(strip('-2 6 12, 20 -26 11, 42 -54 9'), dark(colour, 0.35), EDGE);
    },
  ],
};

/** One wing on its bone; the far one is a little smaller. */
export function wingSlot(wing: Wing, side: Side, scale = 1): Slot {
  // Names the slot and its bone alike. They have to match the keys that the beats are stored
  // under, or the wing would stay still.
  const name = side === 'far' ? 'wingF' : 'wingN';
  const pen = drawn(pen => {
    for (const piece of PIECES[wing.kind]) piece(pen, wing);
  });
  // The far wing's factor applies on top of the given scale: a span of 1.2 gives 1.08 for the far
  // wing and 1.2 for the near one.
  const picture = {
    name: 'wing',
    pen,
    local: true,
    mirrored: side === 'near',
    scale: side === 'far' ? scale * 0.9 : scale,
  };
  return { name, bone: name, pictures: [picture] };
}

/** Both wings doing the same, mirrored. */
export const beating = (tracks: BoneTracks): Bones => ({
  wingF: tracks,
  wingN: { ...tracks, r: revalue(tracks.r ?? 0, angle => -angle) },
});

/**
 * Turns in degrees and stretches, keyed by frame. Every beat but the fall ends on the values it
 * started with, so it can repeat without a jump; the fall stays open at 24. The record type
 * demands a beat for each action.
 */
const BEATS: Record<ActionName, BoneTracks> = {
  stand: { r: '0 -4, 22 9, 48 -4', sx: '0 1, 22 0.9, 48 1' },
  move: { r: '0 -8, 7 16, 16 -8', sx: '0 1, 7 0.9, 16 1' },
  catt: { r: '0 -4, 4 -24, 8 26, 20 -4' },
  satt: { r: '0 -4, 6 22, 11 -22, 20 -18, 28 -4', sx: '0 1, 11 1.12, 20 1.1, 28 1' },
  hit: { r: '0 -4, 3 20, 14 -4' },
  down: { r: '0 -4, 16 28, 28 24' },
};

/** A player's wings, on the joints of every body. */
export function wingFigure(wing: Wing): Figure {
  const actions = eachAction(PERSON_ACTIONS, (action, name) => varied(action, beating(BEATS[name])));
  // Battles play every action of wings in a loop: they lie with the fallen for a minute before they fall again.
  const down = { ...actions.down, length: 60 * FRAME_RATE };
  // A wing without a span passes undefined, which brings in the default scale of 1.
  const slots = () => (['far', 'near'] as const).map(side => wingSlot(wing, side, wing.span));
  // The lengthened fall must come after the spread, or the ordinary one would replace it.
  return new Figure(rear => onJoints(slots(), rear), { ...actions, down });
}
