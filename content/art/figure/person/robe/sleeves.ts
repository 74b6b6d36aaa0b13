/*
 * Paints an arm from the shoulder to the fist for either side of the body. Shapes are written
 * once, for the near arm, and an Arm supplies the two functions that place a shape and shade a
 * colour for the side in hand. drawUpperArm covers the part down to the elbow, an entry of SLEEVES
 * continues from there, and drawFist adds the hand.
 */
import { band } from '../../drawing/band';
import { blush, dark, INK, light, lineOf, mix, OUTLINE } from '../../drawing/colour';
import type { Pen } from '../../drawing/Pen';
import { flipped, loop, open, shifted } from '../../drawing/points';
import type { Look, Side, Sleeve } from '../Look';
import { cloth, crease, fold, hem } from './cloth';

/** Far pieces are the near ones mirrored and set in shade. */
export interface Arm {
  /**
   * Works on point strings, so it must be applied before loop or open turns the text into a shape.
   */
  at: (shape: string) => string;
  tone: (colour: string) => string;
}

export const ARMS: Record<Side, Arm> = {
  near: { at: shape => shape, tone: colour => colour },
  far: { at: shape => flipped(shape, 2.5), tone: colour => dark(colour, 0.13) },
};

function pauldron(pen: Pen, look: Look, { at, tone }: Arm): void {
  // The armor collar in torso.ts falls back to the same metal; change both to keep chest and
  // shoulder alike.
  const metal = tone(look.metal ?? '#c9a24e');
  pen.form(
    loop(at('-12 -166, -28 -168, -42 -154, *-46 -140, -34 -141, -22 -147, *-12 -150')),
    { from: [0, -168], to: [0, -138], stops: [light(metal, 0.45), metal, dark(metal, 0.35)] },
    OUTLINE,
    () => {
      for (const drop of [0, 7])
        pen.stroke(
          open(at(`-12 ${-158 + drop}, -28 ${-157 + drop}, -44 ${-146 + drop}`)),
          lineOf(metal, 0.4),
          1.5,
        );
    },
  );
}

export function drawUpperArm(pen: Pen, look: Look, arm: Arm): void {
  const { at, tone } = arm;
  // Only these two sleeves differ from the main colour above the elbow, and the rest fall back to
  // look.main. The cuffed one takes the second colour because its forearm does too.
  const own: Partial<Record<Sleeve, string>> = { gauze: light(look.main, 0.15), cuffed: look.second };
  const colour = tone(own[look.sleeve] ?? look.main);
  // Reaches down to about -120, while most sleeves start at -138, so the two parts overlap at the
  // elbow.
  pen.form(
    loop(at('-15 -163, -26 -162, -35 -150, -45 -133, -43 -123, -33 -120, -24 -127, -14 -144')),
    cloth(colour, [-164, -118]),
    OUTLINE,
    () => pen.fill(loop(at('-13 -150, -25 -124, -40 -113, -10 -112')), dark(colour, 0.32), 0.42),
  );
  if (look.pauldron) pauldron(pen, look, arm);
}

/** The sleeve from the elbow down. */
export const SLEEVES: Record<Sleeve, (pen: Pen, look: Look, arm: Arm) => void> = {
  wide(pen, look, { at, tone }) {
    const colour = tone(look.main);
    pen.form(
      loop(
        at(
          '-30 -138, -42 -138, -50 -124, -57 -106, *-70 -80, -58 -82, -44 -77, *-27 -80, -25 -104, -24 -126',
        ),
      ),
      cloth(colour, [-138, -78], tone(look.second), look.ombre),
      OUTLINE,
      () => {
        fold(pen, at('-33 -132, -33 -106, -31 -76'), colour, 10);
        crease(pen, at('-41 -130, -46 -108, -52 -90'), colour);
        hem(pen, look, at('-74 -83, -58 -86, -44 -81, -23 -84'), 7.5);
      },
    );
  },
  /** Long pointed sleeves for dancers and immortals. */
  butterfly(pen, look, { at, tone }) {
    // The turn to the second colour is at least 0.6 here: a look.ombre of 0 becomes 0.6, and 0.8
    // stays 0.8.
    const colour = tone(look.main);
    pen.form(
      loop(
        at(
          '-30 -138, -42 -138, -51 -122, -65 -94, *-90 -46, -76 -58, -62 -76, *-51 -85, -38 -87, *-26 -85, -25 -104, -24 -126',
        ),
      ),
      cloth(colour, [-138, -54], tone(look.second), Math.max(look.ombre, 0.6)),
      OUTLINE,
      () => {
        fold(pen, at('-34 -132, -40 -110, -52 -84'), colour, 10);
        crease(pen, at('-41 -130, -52 -100, -70 -68'), colour);
        hem(pen, look, at('-94 -48, -77 -62, -63 -80, -51 -88.5, -38 -90.5, -23 -88.5'), 6.5);
      },
    );
  },
  /** Narrow sleeve in a bracer. */
  bracer(pen, look, { at, tone }) {
    pen.form(
      loop(at('-31 -135, -42 -134, -49 -120, -49 -104, *-51 -88, *-34 -87, -30 -104, -27 -122')),
      tone(look.main),
      OUTLINE,
    );
    const leather = tone(look.boots);
    // The leather runs from about -116 to -83 and covers the cloth's lower end at -88, so it has
    // to come second.
    pen.form(
      loop(at('*-29 -113, -39 -116, *-51 -112, -51 -100, *-50 -85, -42 -83, *-33 -85, -30 -100')),
      { from: [0, -114], to: [0, -84], stops: [light(leather, 0.22), leather] },
      2.4,
      () => {
        band(pen, at('-54 -110, -39 -113, -26 -110'), 4, look.trim);
        band(pen, at('-54 -88, -42 -86.5, -30 -88'), 4, look.trim);
        pen.stroke(open(at('-47 -104, -36 -98, -46 -94')), look.thread, 1.5);
      },
    );
  },
  /** Gauze over a narrow inner sleeve. */
  gauze(pen, look, { at, tone }) {
    const colour = tone(light(look.main, 0.2));
    pen.form(
      loop(at('-32 -134, -42 -133, -48 -118, -50 -92, *-51 -84, *-36 -84, -31 -104, -28 -122')),
      tone(look.inner),
      2,
      () => band(pen, at('-54 -86, -32 -86'), 4, look.trim),
    );
    // Outline, fill and clip all need this same shape, so it is built once.
    const veil = loop(
      at('-30 -138, -42 -138, -51 -124, -61 -102, *-78 -72, -62 -70, -48 -64, *-28 -72, -25 -100, -24 -126'),
    );
    // The stroke lies under the fill, which covers its inner half, so it is drawn wider than other
    // outlines. The third value of a stop is opacity: the veil thins from 1 at the elbow to 0.62
    // at the hem and lets the inner sleeve show through.
    pen.stroke(veil, INK, OUTLINE * 1.5).fill(veil, {
      from: [0, -138],
      to: [0, -66],
      stops: [
        [0, colour, 1],
        [0.4, colour, 0.8],
        [1, tone(look.second), 0.62],
      ],
    });
    // The border line runs from x -82 to -24, past both sides of the veil, and the clip cuts it
    // and the folds to the sleeve.
    pen.clip(veil, () => {
      fold(pen, at('-34 -132, -36 -100, -38 -62'), colour);
      crease(pen, at('-42 -130, -52 -100, -62 -78'), colour);
      band(pen, at('-82 -74, -62 -73.5, -48 -67.5, -24 -76'), 4.5, look.trim);
    });
  },
  /** Turned-back cuffs in the main colour. */
  cuffed(pen, look, { at, tone }) {
    const colour = tone(look.main);
    // Colours are swapped against the wide sleeve: the cloth is in the second colour with 0.2 of
    // the main one mixed in at its end, and the cuff is in the main colour.
    pen.form(
      loop(at('-30 -138, -42 -138, -50 -124, -55 -106, *-61 -84, -48 -80, *-28 -83, -25 -104, -24 -126')),
      cloth(tone(look.second), [-138, -80], colour, 0.2),
      OUTLINE,
      () => {
        fold(pen, at('-33 -132, -33 -106, -31 -76'), colour, 9);
        crease(pen, at('-41 -130, -45 -110, -49 -94'), colour);
      },
    );
    // The cuff starts above -104 and ends near -73, so it hides the sleeve's edge at about -80 and
    // must follow it.
    pen.form(
      loop(at('*-26 -104, -42 -107, *-60 -105, -62 -92, *-66 -78, -48 -73, *-25 -78, -24 -90')),
      cloth(colour, [-106, -74]),
      2.4,
      () => {
        hem(pen, look, at('-68 -82, -48 -77, -22 -82'), 5.5);
        band(pen, at('-64 -102, -42 -104, -22 -101'), 3.2, look.trim);
      },
    );
  },
};

/** The fist sits at the same place under every sleeve, so that every weapon fits every robe. */
export function drawFist(pen: Pen, look: Look, side: Side): void {
  const skin = side === 'far' ? blush(look.skin, 0.12) : look.skin;
  // The fist is shifted to the near hand's place first and only then mirrored. In the other order
  // the far fist would land on the near side.
  const at = (shape: string) => ARMS[side].at(shifted(shape, -44, -75));
  pen.form(loop(at('-6 -9, -8 0, -5.5 7, 2 8, 7.5 3.4, 7.5 -4, 5 -10')), skin, 2.2, () =>
    pen.fill(loop(at('-10 3, 0 5, 9 1, 9 12, -10 12')), blush(skin, 0.4), 0.6),
  );
  pen.ink(at('7 -3, 1 -2, -1.5 3'), 1.6, lineOf(mix(skin, '#c05050', 0.4), 0.4));
}
