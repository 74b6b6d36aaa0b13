/*
 * Paints the hair that hangs from the head, as loose falls, ponytails and ribbons, for the front
 * or the rear view. Falls and ponytails are requested one half at a time: the complete shape is
 * painted through a slice that keeps the wanted piece, so strands and shading agree across the
 * cut. Ribbons are painted whole. Outlines come from tables of point text, and strands, streaks
 * and bows are laid over them at matching places.
 */
import { dark, light, lineOf, OUTLINE } from '../../drawing/colour';
import { fadingInk } from '../../drawing/ornaments';
import type { Pen, Stop } from '../../drawing/Pen';
import { ellipse, flipped, loop, middle, polygon, rows, shifted, strip } from '../../drawing/points';
import type { Look } from '../Look';
import { hairPaint, sheen, strandOf } from './lock';

/** Hair that falls behind the head. What is long is painted whole and cut in two pieces that swing. */

export type FallName = 'long' | 'tied' | 'bound' | 'mid' | 'short' | 'none';
export type Half = 'upper' | 'lower';

interface Fall {
  front: string;
  /**
   * Without it the rear view paints nothing, as with short hair.
   */
  rear?: string;
  /** Height of its ends. */
  end: number;
}

const FALLS: Record<Exclude<FallName, 'none'>, Fall> = {
  long: {
    front:
      '*-44 -232, -55 -196, -54 -150, -50 -112, *-52 -78, -40 -88, *-30 -66, -20 -82, *-4 -60, 10 -80, *24 -64, 34 -84, *50 -76, 52 -112, 56 -150, 58 -196, *50 -232',
    rear: '*-42 -236, -54 -200, -57 -150, -52 -108, *-58 -74, -44 -86, *-36 -60, -24 -78, *-10 -54, 0 -76, *14 -58, 22 -80, *42 -72, 40 -108, 44 -150, 42 -196, *30 -236',
    end: -58,
  },
  /** Drawn back behind the ears. */
  tied: {
    front:
      '*-30 -222, -36 -186, -43 -146, -46 -110, *-53 -74, -42 -86, *-33 -62, -22 -80, *-6 -58, 8 -78, *22 -62, 34 -82, *52 -74, 48 -110, 46 -146, 42 -186, *38 -222',
    rear: '*-34 -240, -42 -200, -44 -150, -44 -108, *-52 -74, -40 -86, *-32 -60, -21 -78, *-8 -54, 2 -76, *14 -58, 20 -80, *38 -72, 33 -108, 32 -150, 30 -200, *24 -240',
    end: -58,
  },
  /** Gathered low on the back with a ribbon. */
  bound: {
    front:
      '*-42 -232, -53 -196, -50 -150, -46 -112, *-50 -76, -40 -88, *-30 -64, -19 -82, *-4 -60, 9 -80, *23 -64, 33 -84, *49 -76, 49 -112, 53 -150, 56 -196, *48 -232',
    rear: '*-42 -236, -54 -200, -54 -166, -40 -138, *-25 -121, -36 -98, *-47 -62, -34 -76, *-27 -46, -16 -66, *-5 -40, 4 -64, *14 -48, 19 -76, *35 -64, 26 -98, *13 -121, 28 -138, 41 -166, 42 -200, *30 -236',
    end: -46,
  },
  mid: {
    front:
      '*-44 -232, -55 -196, -55 -168, *-56 -140, -44 -150, *-34 -132, -18 -146, *0 -130, 20 -146, *36 -133, 46 -150, *60 -142, 58 -168, 58 -196, *50 -232',
    rear: '*-42 -236, -54 -200, -56 -170, *-60 -136, -44 -148, *-36 -126, -20 -144, *-6 -122, 8 -144, *22 -128, 30 -148, *46 -140, 42 -170, 42 -196, *30 -236',
    end: -128,
  },
  short: {
    front: '*-44 -232, -54 -204, *-54 -180, -40 -186, 4 -180, 44 -186, *58 -182, 57 -204, *50 -232',
    end: -178,
  },
};

/**
 * The halves overlap, by 14 units at the sides and 33 in the middle (-166 to -133), so that no gap
 * opens when the pieces swing apart.
 */
const HALVES: Record<Half, string> = {
  upper: loop('*-80 -260, *90 -260, *76 -144, 46 -136, 3 -133, -40 -136, *-70 -144'),
  lower: loop('*-70 -158, -40 -164, 3 -166, 46 -164, *76 -158, 80 -40, 3 -30, -80 -40'),
};

/**
 * Eight strands, 12 apart, that start narrow at the scalp, widen and draw in again: the one at 42
 * passes through 33.6, 43.7 and 45.4 before it ends at 42. The last point lies 10 units below the
 * given end, and centre moves the whole sheaf sideways.
 */
function strands(pen: Pen, colour: string, centre: number, end: number): void {
  for (let x = -42; x <= 42; x += 12) {
    const strand = shifted(
      `${x * 0.8} -236, ${x * 1.04} -180, ${x * 1.08} -130, ${x} ${end + 10}`,
      centre,
      0,
    );
    pen.ink(strand, 1.8, lineOf(colour, 0.5), 'both', 0.75);
  }
}

/**
 * The front view darkens the colour first, since this hair lies in the shade behind the body, and
 * adds no streaks of light.
 */
function behindTheBody(pen: Pen, colour: string, { front, end }: Fall): void {
  pen.form(loop(front), hairPaint(dark(colour, 0.3), -240, end), { width: OUTLINE, rim: 0 }, () =>
    strands(pen, colour, 2, end),
  );
}

/** Colour and outline fade in at the top, so that the fall grows out of the skull. */
function overTheBack(pen: Pen, colour: string, { rear, end }: Fall): void {
  if (!rear) return;
  // The first stop is fully clear. With an end of -58 the gradient is 182 long, so the colour is
  // solid from about y -211 on.
  const stops: Stop[] = [[0, colour, 0], [0.16, dark(colour, 0.08)], [0.6, colour], dark(colour, 0.42)];
  const outline = { width: OUTLINE, rim: 0, line: fadingInk([0, -222], [0, -196]) };
  pen.form(loop(rear), { from: [0, -240], to: [4, end], stops }, outline, () => {
    strands(pen, colour, -7, end);
    // Each row is x, y and length; "0 -143 30" makes a streak from -173 down to -122, reaching
    // further above its middle than below.
    for (const [x, y, length] of rows(
      '-45 -160 15, -36 -152 24, -24 -146 30, -12 -143 32, 0 -143 30, 12 -146 27, 23 -151 20, 32 -158 13',
    ))
      pen.ink(
        `${x} ${y - length}, ${x * 1.03} ${y}, ${x} ${y + length * 0.7}`,
        6.5,
        sheen(colour),
        'both',
        0.4,
      );
  });
}

/**
 * The knot at -6 -121 lies midway between the pinched corners, x -25 and 13, of the bound fall's
 * rear outline, so they must move together. Ends go first, then the wings, and the knot covers
 * where they meet.
 */
function lowBow(pen: Pen, colour: string): void {
  for (const end of ['-6 -121 5, -20 -101 8, -14 -77 9', '-6 -121 5, 6 -103 8, 2 -83 9'])
    pen.form(strip(end), colour, 2);
  const wing = '*-6 -121, -20 -131, -27 -121, -20 -113';
  pen.form(loop(wing), colour, 2).form(loop(flipped(wing, -6)), colour, 2);
  pen.form(ellipse(-6, -121, 4.6), light(colour, 0.3), 1.8);
}

export function drawFall(pen: Pen, look: Look, { half, rear }: { half: Half; rear: boolean }): void {
  const name = look.hair.fall;
  if (name === 'none') return;
  const whole = () => (rear ? overTheBack : behindTheBody)(pen, look.hairColour, FALLS[name]);
  // Hair this short is not cut: the upper half carries all of it and the lower half stays empty,
  // or it would be painted twice.
  if (name === 'mid' || name === 'short') {
    if (half === 'upper') whole();
    return;
  }
  pen.slice(HALVES[half], whole);
  // Painted after the slice, so the cut does not touch it, and with the lower half, so it is not
  // drawn with both pieces.
  if (rear && name === 'bound' && half === 'lower') lowBow(pen, look.trim);
}

/**
 * The shapes are "x y width" along the middle of the tail and end in a width of 0. The cutting
 * areas overlap by 16 units in both views, such as -228 to -212 in front.
 */
const PONYTAIL = {
  front: {
    shape: '-2 -290 16, -34 -286 28, -62 -262 32, -70 -220 32, -62 -176 26, -66 -132 0',
    shine: '-52 -276, -76 -250, -80 -222',
    upper: '-120 -320, 40 -320, 40 -212, -120 -212',
    lower: '-120 -228, 0 -228, 0 -100, -120 -100',
  },
  rear: {
    shape: '3 -290 18, -8 -274 34, -10 -230 36, -8 -190 34, -2 -150 28, 2 -118 0',
    shine: '-20 -262, -22 -236, -20 -212',
    upper: '-80 -320, 80 -320, 80 -194, -80 -194',
    lower: '-80 -210, 80 -210, 80 -100, -80 -100',
  },
};

export function drawPonytail(pen: Pen, colour: string, { half, rear }: { half: Half; rear: boolean }): void {
  const tail = PONYTAIL[rear ? 'rear' : 'front'];
  pen.slice(polygon(tail[half]), () =>
    pen.form(strip(tail.shape), hairPaint(colour, -300, -120), OUTLINE, () => {
      // The strands are taken from the same text as the outline, so they bend with it when the
      // shape is changed.
      for (const share of [-0.24, 0.06, 0.3])
        pen.ink(strandOf(tail.shape, share), 1.8, lineOf(colour, 0.5), 'both', 0.8);
      pen.ink(tail.shine, 6, sheen(colour), 'both', 0.55);
    }),
  );
}

/** Two long ribbons from the knot of the hair. */
export function drawRibbons(pen: Pen, colour: string, rear: boolean): void {
  // From behind the ribbons hang to either side; from the front both blow towards the near side.
  // They widen on the way, from about 5 to 13.
  for (const ribbon of rear
    ? ['2 -286 6, -18 -250 10, -10 -204 11, -30 -152 13', '6 -286 6, 26 -250 9, 14 -208 11, 30 -164 12']
    : [
        '0 -286 5, -30 -284 9, -56 -258 10, -60 -218 10, -78 -186 11, -72 -156 12',
        '0 -290 6, -30 -301 9, -62 -288 11, -78 -254 11, -104 -236 12, -116 -206 13',
      ])
    pen.form(
      strip(ribbon),
      { from: [0, -290], to: [-20, -180], stops: [light(colour, 0.2), colour, dark(colour, 0.15)] },
      2.2,
      () => pen.ink(middle(ribbon), 2, light(colour, 0.6), 'both', 0.8),
    );
}
