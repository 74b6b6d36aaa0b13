/*
 * Paints the skirt of a figure, cut into three pieces for each kind. A piece lays down its cloth,
 * usually as a gradient from waist to hem, and then adds folds, any woven picture and the border
 * on top. Where a piece has several layers, the inner one comes first, since later paint covers
 * earlier. The border lines are written out by hand a few units above the cloth's edge, so a
 * changed outline needs its border moved as well.
 */
import { band } from '../../drawing/band';
import { dark, light, OUTLINE } from '../../drawing/colour';
import type { Pen } from '../../drawing/Pen';
import { loop, open, rows } from '../../drawing/points';
import type { Look, Skirt } from '../Look';
import { weave } from './brocade';
import { cloth, crease, fold, hem, pleats } from './cloth';

/**
 * Methods that look the same from both sides simply leave out the rear parameter, which TypeScript
 * accepts.
 */
type Draw = (pen: Pen, look: Look, rear: boolean) => void;

/** A skirt in three pieces that swing: behind the legs, its far half and its near half. */
export const SKIRTS: Record<Skirt, { back: Draw; far: Draw; near: Draw }> = {
  /** Straight robe to the ankles, lapped in front. */
  long: {
    back: lining,
    // This half starts at x 0, while the near half reaches x 14 at the waist in front, so the two
    // overlap and leave some cover when they swing.
    far(pen, look) {
      const colour = dark(look.main, 0.08);
      pen.form(
        loop('*0 -112, *26 -112, 32 -80, 41 -50, *56 -25, 45 -17, 32 -18, 20 -13, *4 -14, 2 -60'),
        cloth(colour, [-112, -14], dark(look.second, 0.08), look.ombre),
        OUTLINE,
        () => {
          pleats(pen, colour, rows('20 32 11, 10 14 7'), [-108, -12]);
          crease(pen, '20 -104, 28 -66, 38 -30', colour);
          // When look.ombre is set the cloth turns towards the second colour at the hem, so that
          // colour is named as the ground the thread must stand out from.
          weave(pen, look, look.second);
          hem(pen, look, '0 -18, 20 -17.5, 32 -22, 45 -21.5, 60 -31');
        },
      );
    },
    near(pen, look, rear) {
      // From behind there is no lap: the near edge moves left by 14, from 14 to 0 at the waist and
      // from 23 to 9 at the hem.
      const lap = rear ? -14 : 0;
      pen.form(
        loop(
          `*-21 -112, *${14 + lap} -112, ${18 + lap} -78, ${19 + lap} -46, *${23 + lap} -12, 2 -14, -14 -10, -28 -16, -42 -14, *-55 -24, -41 -50, -29 -80`,
        ),
        cloth(look.main, [-112, -12], look.second, look.ombre),
        OUTLINE,
        () => {
          pleats(pen, look.main, rows('-15 -33 13, -3 -8 9'), [-110, -10]);
          crease(pen, '-10 -106, -15 -70, -22 -32', look.main);
          crease(pen, '4 -102, 5 -70, 3 -38', look.main);
          weave(pen, look, look.second);
          hem(pen, look, `-59 -30, -42 -18.5, -28 -20.5, -14 -14.5, 2 -18.5, ${26 + lap} -16`, 8.5);
          // The border down the lap belongs to the front view only. It comes last and so covers
          // the end of the lower border.
          if (!rear) hem(pen, look, '13 -114, 16.5 -78, 17 -46, 20 -8', 6.5);
        },
      );
    },
  },
  /** Over-skirt in three petals on a flowing under-skirt. */
  petal: {
    back: lining,
    far(pen, look) {
      const under = dark(look.second, 0.08);
      // Giving cloth a hem colour and an ombre above 0 replaces its usual darkening, so the
      // under-skirt turns lighter towards the ground. The 0.6 is fixed, and look.ombre plays no
      // part here.
      pen.form(
        loop('*0 -112, *25 -112, 34 -76, 44 -46, *60 -20, 46 -15, 34 -19, 20 -12, *2 -14'),
        cloth(under, [-112, -12], light(under, 0.3), 0.6),
        OUTLINE,
        () => {
          pleats(pen, under, rows('18 30 9, 22 46 8, 8 12 7'), [-100, -10]);
          weave(pen, look, under);
          hem(pen, look, '0 -17, 20 -15.5, 34 -22, 46 -18.5, 64 -25', 5);
        },
      );
      const colour = dark(look.main, 0.06);
      // The petal ends at about -48 and leaves the under-skirt bare below it. Its edge calls band
      // with the trim alone, where hem would pass the whole dress too.
      pen.form(
        loop('*8 -112, *26 -112, 35 -88, 42 -70, *46 -48, 32 -56, 22 -72'),
        cloth(colour, [-112, -46], look.second, 0.35),
        OUTLINE,
        () => band(pen, '48 -44, 32 -59, 21 -75, 10 -110', 4.5, look.trim),
      );
    },
    near(pen, look, rear) {
      const under = look.second;
      pen.form(
        loop(
          '*-20 -112, *12 -112, 14 -70, *12 -12, 0 -10, -12 -15, -26 -9, -40 -15, *-60 -17, -43 -46, -30 -78',
        ),
        cloth(under, [-112, -10], light(under, 0.35), 0.7),
        OUTLINE,
        () => {
          pleats(pen, under, rows('-14 -38 9, -10 -22 8, 0 -6 8'), [-100, -8]);
          weave(pen, look, under);
          hem(pen, look, '-64 -21, -40 -18.5, -26 -13, -12 -18.5, 0 -14, 14 -16', 5);
        },
      );
      // This side petal reaches x 4 at the waist and the front petal starts at -10, so the front
      // one must be painted after it to cover the join.
      pen.form(
        loop('*-21 -112, *4 -112, -2 -84, -14 -64, *-42 -44, -40 -66, -30 -88'),
        cloth(look.main, [-112, -44], look.second, 0.35),
        OUTLINE,
        () => {
          fold(pen, '-12 -110, -20 -84, -30 -56', look.main);
          band(pen, '6 -112, 0 -84, -13 -67, -44 -45', 4.5, look.trim);
        },
      );
      pen.form(
        loop('*-10 -112, *18 -112, 20 -84, 14 -60, *5 -36, -6 -60, -12 -84'),
        cloth(light(look.main, 0.1), [-112, -36], look.second, 0.4),
        OUTLINE,
        () => {
          fold(pen, '4 -110, 5 -80, 5 -50', look.main, 7);
          // A single line goes down one side, round the tip and up the other, so it has to follow
          // any change to the petal's outline.
          band(pen, '-11 -112, -9 -84, -4 -60, 5 -41, 12 -60, 17 -84, 17 -112', 4.5, look.trim);
          if (!rear) pen.stroke(open('-1 -74, 2 -81, 8 -80, 8 -74, 4 -73'), look.thread, 1.5);
        },
      );
    },
  },
  /** Riding coat: panels split for the leg, trousers and boots show. */
  split: {
    back: (pen, look) =>
      pen.form(
        loop('*-18 -112, -30 -78, *-36 -46, -16 -40, 6 -42, 26 -40, *42 -48, 34 -78, *25 -112'),
        dark(look.lining, 0.3),
        OUTLINE,
      ),
    // Neither this skirt nor the short one calls weave, so a brocade in the look has no effect on
    // them.
    far(pen, look) {
      const colour = dark(look.main, 0.1);
      pen.form(
        loop('*14 -112, *26 -112, 36 -84, *52 -50, 38 -46, *25 -42, 20 -74'),
        cloth(colour, [-112, -44], look.second, look.ombre),
        OUTLINE,
        () => {
          fold(pen, '22 -108, 30 -78, 36 -48', colour);
          hem(pen, look, '14 -108, 21 -74, 26 -44, 38 -49, 56 -53', 5.5);
        },
      );
    },
    near(pen, look) {
      // The flap goes first, and the coat panel then covers its left side. They overlap from x -8
      // to -2 at the waist, but near the lower edge the panel ends at -12 and the flap starts at
      // -7, so a narrow split opens.
      pen.form(
        loop('*-8 -112, *18 -112, 21 -80, *22 -34, 7 -30, *-7 -35, -10 -78'),
        cloth(light(look.second, 0.05), [-112, -32]),
        OUTLINE,
        () => {
          band(pen, '-8 -112, -9.5 -78, -6 -37, 7 -33, 21 -37, 19.5 -80, 17 -112', 5, look.trim);
          pen
            .stroke(open('1 -62, 4 -70, 12 -69, 12 -61, 6 -60'), look.thread, 1.9)
            .stroke(open('3 -52, 7 -48, 11 -52'), look.thread, 1.7);
        },
      );
      pen.form(
        loop('*-21 -112, *-2 -112, -8 -78, *-12 -40, -28 -46, *-50 -44, -38 -78'),
        cloth(look.main, [-112, -42], look.second, look.ombre),
        OUTLINE,
        () => {
          fold(pen, '-14 -110, -24 -76, -30 -44', look.main, 11);
          hem(pen, look, '-4 -112, -11 -78, -15 -43, -28 -49, -54 -48', 5.5);
        },
      );
    },
  },
  /** Gown from under the arms, many soft pleats. */
  gown: {
    back: lining,
    far(pen, look) {
      // The gown reverses the colours: it starts in the second and turns towards the main one by a
      // fixed amount, so weave is given look.main as its ground.
      const colour = dark(look.second, 0.07);
      pen.form(
        loop('*2 -143, *29 -143, 32 -110, 41 -60, *59 -18, 46 -11, 34 -15, 20 -9, *4 -11'),
        cloth(colour, [-143, -10], look.main, 0.55),
        OUTLINE,
        () => {
          pleats(pen, colour, rows('12 16 7, 18 32 8, 25 48 8'), [-138, -8]);
          weave(pen, look, look.main);
          hem(pen, look, '0 -14, 20 -12.5, 34 -18.5, 46 -14.5, 64 -23', 5.5);
        },
      );
    },
    near(pen, look) {
      // The tie and the rear bow in belt.ts are placed for this top edge at -143, while the other
      // skirts start at -112. Moving the edge means moving them too.
      pen.form(
        loop(
          '*-24 -143, *20 -143, 21 -90, *21 -9, 6 -7, -8 -12, -22 -6, -38 -12, *-58 -15, -40 -60, -27 -110',
        ),
        cloth(look.second, [-143, -8], look.main, 0.65),
        OUTLINE,
        () => {
          pleats(pen, look.second, rows('-18 -44 9, -12 -24 8, -4 -9 8, 6 5 8, 13 15 6'), [-138, -6]);
          // Each crease runs between two neighbouring pleats: tops at -18 and -12 give -15. The
          // middle point is the average, so the crease from -15 to -36 passes through -25.5.
          for (const [top, bottom] of rows('-15 -36, -8 -17, 1 -2, 10 10'))
            crease(pen, `${top} -134, ${(top + bottom) / 2} -90, ${bottom} -40`, look.second, 1.4);
          weave(pen, look, look.main);
          hem(pen, look, '-62 -19, -38 -15.5, -22 -9.5, -8 -15.5, 6 -10.5, 24 -12.5', 5.5);
        },
      );
    },
  },
  /** Short tunic with a swinging skirt. */
  short: {
    back: (pen, look) =>
      pen.form(
        loop('*-18 -112, *-33 -68, -12 -62, 14 -62, *40 -69, *25 -112'),
        dark(look.lining, 0.3),
        OUTLINE,
      ),
    far(pen, look) {
      const colour = dark(look.main, 0.08);
      pen.form(
        loop('*4 -112, *26 -112, 36 -88, *50 -66, 38 -59, 26 -63, *10 -57'),
        cloth(colour, [-112, -58], look.second, look.ombre),
        OUTLINE,
        () => {
          pleats(pen, colour, rows('20 34 8, 12 19 7'), [-108, -56]);
          hem(pen, look, '8 -61, 26 -67, 38 -63, 54 -71', 6);
        },
      );
    },
    near(pen, look) {
      pen.form(
        loop('*-21 -112, *14 -112, 18 -86, *24 -58, 10 -61, -4 -55, -20 -61, -34 -56, *-50 -63, -34 -88'),
        cloth(look.main, [-112, -56], look.second, look.ombre),
        OUTLINE,
        () => {
          pleats(pen, look.main, rows('-15 -36 9, -7 -14 8, 4 8 8'), [-108, -54]);
          hem(pen, look, '-54 -68, -34 -60.5, -20 -65.5, -4 -59.5, 10 -65.5, 28 -62', 6.5);
        },
      );
    },
  },
  /** Open over-coat of gauze on an inner robe. */
  gauze: {
    // Takes the place of lining and is wider, from x -60 to 64 at the hem against -43 to 47. It
    // also carries a border of its own.
    back: (pen, look) =>
      pen.form(
        loop('*-22 -112, -42 -60, *-60 -16, -30 -10, 4 -12, 34 -10, *64 -18, 44 -60, *27 -112'),
        cloth(dark(look.second, 0.2), [-112, -10]),
        OUTLINE,
        () => hem(pen, look, '-64 -20, -30 -13.5, 4 -15.5, 34 -13.5, 68 -22', 5),
      ),
    far(pen, look) {
      const colour = look.inner;
      pen.form(
        loop('*0 -112, *22 -112, 27 -70, *36 -20, 18 -14, *2 -14'),
        cloth(dark(colour, 0.12), [-112, -14], look.second, 0.35),
        OUTLINE,
        () => {
          pleats(pen, colour, rows('14 22 8'), [-108, -12]);
          hem(pen, look, '0 -18, 18 -18, 40 -24', 5);
        },
      );
      const outer = dark(look.main, 0.08);
      // At the waist the coat starts at x 18 and the inner robe ends at 22, so the coat has to
      // come second to cover that edge.
      pen.form(
        loop('*18 -112, *27 -112, 38 -76, 48 -44, *66 -18, 52 -13, *34 -16, 28 -70'),
        cloth(outer, [-112, -14], look.second, look.ombre),
        OUTLINE,
        () => {
          fold(pen, '24 -108, 38 -60, 52 -16', outer);
          weave(pen, look, look.second);
          hem(pen, look, '19 -112, 29.5 -70, 36 -18, 52 -16.5, 70 -22', 5);
        },
      );
    },
    near(pen, look) {
      const colour = look.inner;
      pen.form(
        loop('*-14 -112, *15 -112, 17 -70, *18 -12, 2 -15, *-20 -11, -17 -60'),
        cloth(colour, [-112, -12], look.second, 0.35),
        OUTLINE,
        () => {
          pleats(pen, colour, rows('-6 -10 8, 6 7 8'), [-108, -10]);
          hem(pen, look, '-24 -15, 2 -19, 22 -16', 5);
        },
      );
      // The coat's front edge runs from x -7 at the waist to -17 at the hem, which leaves the
      // inner robe visible to the right of it.
      pen.form(
        loop('*-22 -112, *-7 -112, -13 -70, *-17 -10, -32 -15, -46 -10, *-68 -14, -46 -46, -33 -78'),
        cloth(look.main, [-112, -12], look.second, look.ombre),
        OUTLINE,
        () => {
          pleats(pen, look.main, rows('-16 -44 10, -11 -26 8'), [-108, -8]);
          weave(pen, look, look.second);
          hem(pen, look, '-8 -112, -15.5 -70, -20 -13, -32 -18.5, -46 -13.5, -72 -18', 5.5);
        },
      );
    },
  },
};

/**
 * Lies behind the two halves and should stay inside their outlines, so it is narrower and its hem
 * ends a little higher. Being a function declaration it is hoisted, which lets the table above
 * name it before this point.
 */
function lining(pen: Pen, look: Look): void {
  pen.form(
    loop('*-19 -112, -32 -60, *-43 -26, -20 -20, 4 -18, 28 -20, *47 -27, 35 -60, *25 -112'),
    dark(look.lining, 0.32),
    OUTLINE,
  );
}
