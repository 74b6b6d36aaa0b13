/*
 * Paints the front of a head in two steps: the bare head with ear and shading, and the features
 * that change with the mood. A mood is a row that names a gaze, a mouth and a frown; drawing a
 * face looks up the row and passes its parts to the eyes, the brows and a table of mouths. The
 * shapes share one fixed space in which y grows downwards, from about -272 at the crown to -171 at
 * the chin, so jaw, mouth, beard and marks have to fit each other.
 */
import { blush, dark, INK, light, lineOf, mix, OUTLINE } from '../drawing/colour';
import type { Pen } from '../drawing/Pen';
import { ellipse, loop, open } from '../drawing/points';
import { drawEyes, eyeOf, type Gaze } from './eyes';
import type { FaceShape, Head, Mark } from './Look';

/** The face, three quarters to the lower right. Expressions are separate pictures of one slot. */

/** Cheeks and chin, from the near temple to the far one. */
const JAWS: Record<FaceShape, string> = {
  oval: '-38.5 -212, -32 -195, -14 -181, 9 -174, 26 -180.5, 40 -194, 45.5 -207, 43.5 -220',
  round: '-40 -212, -37 -193, -20 -179, 8 -174.5, 31 -179, 45 -191, 48.5 -205, 44.5 -220',
  heart: '-38 -213, -30 -197, -12 -182.5, 3 -174.5, 11 -171.5, 20 -176, 37 -193, 44.5 -208, 43.5 -220',
  firm: '-38 -212, -33 -196, -19 -182, -2 -174, 10 -171.5, 21 -174.5, 35 -187, 43 -201, 43.5 -219',
  square: '-39 -212, -36 -195, -26 -181.5, -8 -173, 10 -170.5, 25 -173, 38 -184, 44.5 -200, 44 -219',
  lean: '-37 -213, -30 -197, -17 -182, 0 -171, 11 -167, 20 -172, 32 -187, 41.5 -203, 43 -219',
};

type Mouth = 'calm' | 'smile' | 'shout' | 'hurt';

const MOUTHS: Record<Mouth, (pen: Pen) => void> = {
  calm: pen =>
    pen
      .ink('6 -187.2, 13 -185, 19.5 -188', 2, '#8e3b46')
      .ink('11 -182, 14.5 -182', 1.1, '#c9707a', 'both', 0.5),
  smile: pen => pen.ink('4.5 -189, 12.5 -184.4, 21 -189.5', 2.2, '#8e3b46'),
  shout: pen =>
    pen.form(
      loop('6 -191, 13 -192.5, 20.5 -191, 18.5 -182.5, 12.5 -180, 7.5 -183'),
      '#7c2634',
      { width: 1.3, line: '#5b1d2a' },
      () =>
        pen
          .fill(ellipse(13, -180.5, 5.5, 4), '#e98a8c')
          .fill(loop('5 -193, 13 -193, 22 -193, 20 -189.6, 13 -189.4, 7 -189.6'), '#fff'),
    ),
  hurt: pen => pen.ink('5 -185.5, 9 -188.4, 13 -185.6, 17 -188.4, 21 -186', 2.3, '#8e3b46'),
};

/**
 * The frown is added to the height of the inner ends of the brows: 4 pulls them down in anger, -3
 * raises them in pain. The mood type and the list of moods are derived from these keys, and the
 * face tracks of the actions use the same words, so a renamed key must change there too.
 */
const EXPRESSIONS = {
  normal: { gaze: 'open', mouth: 'calm', frown: 0 },
  blink: { gaze: 'shut', mouth: 'calm', frown: 0 },
  fierce: { gaze: 'open', mouth: 'shout', frown: 4 },
  hurt: { gaze: 'wince', mouth: 'hurt', frown: -3 },
  faint: { gaze: 'shut', mouth: 'hurt', frown: 0 },
} satisfies Record<string, { gaze: Gaze; mouth: Mouth; frown: number }>;

export type Mood = keyof typeof EXPRESSIONS;
export const MOODS = Object.keys(EXPRESSIONS) as Mood[];

const MARKS: Record<Mark, (pen: Pen, colour: string) => void> = {
  // A star makes a point a sharp corner; the others are rounded.
  flame: (pen, colour) =>
    pen.fill(loop('*14 -243, 17.4 -236, 15.6 -230.5, *14 -229, 12.4 -230.5, 10.8 -236'), colour),
  // The side petals mirror each other about x 14, their tips 6.5 to either side.
  lotus: (pen, colour) =>
    pen
      .fill(loop('*14 -242, 16.2 -236, *14 -230.5, 11.8 -236'), colour)
      .fill(loop('*20.5 -239, 19 -233, *14.5 -230, 16 -235.5'), colour)
      .fill(loop('*7.5 -239, 9 -233, *13.5 -230, 12 -235.5'), colour),
  dot: (pen, colour) => pen.fill(ellipse(14, -234, 2.6, 3), colour),
  slit: (pen, colour) =>
    pen
      .fill(loop('*14 -245, 16 -237, *14 -229, 12 -237'), colour)
      .fill(ellipse(14, -237, 0.8, 3.4), '#fff3c8'),
};

/**
 * The brows sit above the eye by half its height, so tall eyes push them up. A woman's eye 26 high
 * gives y = -208 - 13 - 7.5 = -228.5, and a frown of 4 puts the inner ends at -223.5.
 */
function brows(pen: Pen, head: Head, frown: number): void {
  const { height, brow } = eyeOf(head);
  const [rise, width] = brow;
  const colour = mix(dark(head.hairColour, 0.55), INK, 0.45);
  const y = -208 - height / 2 - (head.sex === 'f' ? 7.5 : 6.5);
  pen.ink(`2 ${y + 1 + frown}, -10 ${y - 3}, -22 ${y + 2 - rise * 0.9}`, width, colour, 'end');
  pen.ink(`22 ${y + 1 + frown}, 30 ${y - 2.4}, 38 ${y + 1.5 - rise * 0.7}`, width * 0.92, colour, 'end');
}

function beard(pen: Pen, colour: string): void {
  pen.form(
    loop('*-8 -186, 2 -190.5, 12 -191, 22 -191, *30 -187, 25 -178, 20 -164, *12 -146, 5 -162, -2 -176'),
    { from: [0, -190], to: [0, -146], stops: [colour, dark(colour, 0.2)] },
    2.2,
    () =>
      pen
        .ink('2 -183, 6 -170, 10 -156', 2.2, light(colour, 0.34), 'both', 0.8)
        .ink('20 -183, 18 -172, 15 -160', 2, light(colour, 0.34), 'both', 0.8)
        .ink('8 -184, 10 -170, 12 -152', 1.5, lineOf(colour))
        .ink('17 -184, 15 -172, 14 -158', 1.3, lineOf(colour)),
  );
  // The beard has just been painted over most of the mouth, so a moustache and a plain mouth line
  // go on top. That last line is the same in each mood.
  pen
    .ink('12 -193, 2 -191, -7 -184', 4.6, colour)
    .ink('13 -193, 22 -191.5, 29 -185', 4.6, colour)
    .ink('7 -186, 12.5 -184.6, 18 -186.4', 1.8, '#8e3b46');
}

/** What changes with the mood: everything on the skin. */
export function drawFace(pen: Pen, head: Head, mood: Mood): void {
  const { gaze, mouth, frown } = EXPRESSIONS[mood];
  const female = head.sex === 'f';
  const rouge = female ? 0.5 : 0.16;
  pen.glow(-17, -193, 10.5, 6.5, '#ff6f6f', rouge).glow(34, -194, 7, 6, '#ff6f6f', rouge);
  drawEyes(pen, head, gaze);
  brows(pen, head, frown);
  pen.ink('18 -198.6, 19.6 -196.2, 17.2 -195.4', 1.5, '#b8696a', 'both', 0.9);
  // A smiling person smiles only where the mood leaves the mouth calm, blinking included; pain and
  // shouting keep their own mouths.
  MOUTHS[mouth === 'calm' && head.smile ? 'smile' : mouth](pen);
  // Tint of the lower lip, left out for a shout because it would lie across the open mouth.
  if (female && mouth !== 'shout')
    pen.fill(loop('8.5 -185.4, 13 -184.2, 17.5 -185.8, 13 -181.8'), '#e0606c', 0.55);
  if (head.beard) beard(pen, head.hairColour);
  if (head.mark) MARKS[head.mark](pen, head.markColour ?? '#d8323c');
}

/** The bare head with its ear, shaded by the hair and under the chin. */
export function drawHead(pen: Pen, { skin, face }: Head): void {
  const shade = blush(skin, 0.32);
  // The ear comes first, so that the head covers its inner part.
  pen.form(ellipse(-38, -206, 7, 10), skin, 2.8, () => pen.fill(ellipse(-37, -205, 4, 6.5), shade, 0.8));
  // The jaw is spliced into the outline between the near temple and the skull, so its points must
  // keep running from the near side to the far one.
  pen.form(loop(`-37 -234, ${JAWS[face]}, 46 -238, 38 -260, 8 -272, -26 -260`), skin, OUTLINE, () => {
    pen.fill(
      loop('-46 -280, -46 -226, -38 -196, -33 -214, -27 -230, 0 -240, 20 -243, 40 -238, 50 -226, 54 -280'),
      shade,
      0.5,
    );
    pen.stroke(open(JAWS[face]), shade, 7, 0.35);
  });
}
