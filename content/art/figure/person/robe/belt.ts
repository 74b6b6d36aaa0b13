/*
 * Paints what a figure wears round the waist, for front and rear views. drawBelt picks a painter
 * from the skirt and belt in the look, while drawTails separately paints the hanging sash ends and
 * the pendant. Heights grow more negative upwards, so -110 lies above -42. Later shapes cover
 * earlier ones, which is why knots, gems and buckles come after the cloth they sit on.
 */
import { dark, INK, light, lineOf } from '../../drawing/colour';
import type { Pen } from '../../drawing/Pen';
import { ellipse, flipped, loop, open, polygon, shifted, straight, strip } from '../../drawing/points';
import type { Belt, Look } from '../Look';
import { cloth, crease } from './cloth';

/** The bow that closes a sash at the back. */
function bow(pen: Pen, colour: string, y: number): void {
  // Both pieces are shifted to x 4, the same 4 that flipped receives and the knot is centred on,
  // so these values must change together.
  const [wing, dent] = [shifted('*0 0, 12 -10, 22 -6, 20 6, 10 6', 4, y), shifted('3 0, 12 -2', 4, y)];
  const paint = cloth(colour, [y - 10, y + 8]);
  pen.form(loop(flipped(wing, 4)), paint, 2.2, () => crease(pen, flipped(dent, 4), colour));
  pen.form(loop(wing), paint, 2.2, () => crease(pen, dent, colour));
  pen.form(ellipse(4, y, 4.6, 5), light(colour, 0.12), 2);
}

const BELTS: Record<Belt, (pen: Pen, look: Look, rear: boolean) => void> = {
  sash(pen, look, rear) {
    pen.form(
      loop('-22 -124, -8 -121, 8 -121, 26 -125, 27 -109, 8 -104.5, -8 -104.5, -22.5 -108'),
      look.sash,
      2.3,
      () => {
        pen.fill(loop('-26 -112, 4 -108, 30 -114, 30 -100, -26 -100'), dark(look.sash, 0.35), 0.5);
        pen
          .stroke(open('-24 -121, 3 -117.4, 29 -122'), look.thread, 1.5)
          .stroke(open('-24 -110.5, 3 -107.5, 29 -112'), look.thread, 1.5);
      },
    );
    // The band spans roughly -124 to -104, so -114 puts the bow at mid-height. Returning here also
    // keeps the gem off the back.
    if (rear) return bow(pen, look.sash, -114);

    pen.form(
      loop('4 -121, 10.5 -114, 4 -107, -2.5 -114'),
      look.gem,
      { width: 2, line: lineOf(look.thread, 0.4) },
      () => pen.fill(ellipse(2.2, -116, 2.2, 2.8), '#fff', 0.8),
    );
  },
  /** Leather set with jade plates. */
  plates(pen, look, rear) {
    pen.form(loop('*-22 -121, 3 -117, *27 -122, *27.5 -109, 3 -104.5, *-23 -108'), look.boots, 2.3);
    // The front row leaves a gap for the buckle, which spans x -3 to 13: the plate at -7 ends at
    // -3.7 and the one at 17 starts at 13.7.
    for (const x of rear ? [-15, -5, 6, 17] : [-16, -7, 17]) {
      // A plate is lifted by its distance from x 4 to follow the sagging strap; x 17 gives 13 *
      // -0.08, about 1 up.
      const plate = shifted('-3.3 -117.5, 3.3 -117.5, 3.3 -108.3, -3.3 -108.3', x, Math.abs(x - 4) * -0.08);
      pen.form(polygon(plate), light(look.gem, 0.15), { width: 1.4, line: lineOf(look.thread, 0.3) });
    }
    if (rear) return;
    pen.form(
      ellipse(5, -112.5, 8, 7.6),
      {
        from: [0, -120],
        to: [8, -104],
        stops: [light(look.thread, 0.4), look.thread, dark(look.thread, 0.35)],
      },
      2,
      () => pen.fill(ellipse(5, -112.5, 4, 3.8), look.gem).fill(ellipse(3.6, -114, 1.5), '#fff', 0.9),
    );
  },
  /** Twisted cord, tied in front. */
  cord(pen, look, rear) {
    for (const y of [-116.5, -110]) {
      const cord = open(shifted('-22 -2, 3 2, 27 -3', 0, y));
      // The ink goes first and shows 1.5 on either side of the colour. The lower cord's ink starts
      // just where the upper cord's colour ends.
      pen.stroke(cord, INK, 8).stroke(cord, look.sash, 5);
      // The marks rise with their distance from x 3, as the cord does: at x -20 the lift is 23 /
      // 6, about 3.8.
      for (let x = -20; x < 27; x += 5)
        pen.stroke(straight(shifted('0 0, 3 4', x, y - Math.abs(x - 3) / 6)), light(look.sash, 0.5), 1.3);
    }
    if (rear) return bow(pen, look.sash, -113);
    pen.form(ellipse(4, -112, 6.4, 7), light(look.sash, 0.2), 2, () =>
      pen.stroke(open('0 -116, 4 -111, 8 -108'), lineOf(look.sash), 1.5),
    );
  },
};

/** A gown is tied under the arms with a narrow ribbon. */
function gownTie(pen: Pen, look: Look): void {
  pen
    .form(strip('3 -146 4, -4 -134 5, -3 -118 4.4, -9 -102 5'), look.sash, 1.8)
    .form(strip('5 -146 4, 11 -132 5, 9 -114 4.4, 14 -96 5'), dark(look.sash, 0.1), 1.8);
  pen
    .form(loop('*4 -145, -6 -152, -11 -146, -6 -140'), look.sash, 1.8)
    .form(loop('*4 -145, 14 -152, 19 -146, 14 -140'), look.sash, 1.8);
  pen.form(ellipse(4, -145.5, 3.4), look.gem, 1.6);
}

export function drawBelt(pen: Pen, look: Look, rear: boolean): void {
  // A gown ignores look.belt, because it is tied near its top edge at -143 and not at the waist.
  // Any other skirt without a belt in the look gets the sash.
  if (look.skirt !== 'gown') BELTS[look.belt ?? 'sash'](pen, look, rear);
  else if (rear) bow(pen, look.sash, -146);
  else gownTie(pen, look);
}

function pendant(pen: Pen, look: Look): void {
  pen.stroke('M-14 -107L-14 -92', look.thread, 1.8);
  pen
    .form(ellipse(-14, -86, 5.4), look.gem, 1.8, () => pen.fill(ellipse(-15.6, -88, 1.8), '#fff', 0.85))
    .fill(ellipse(-14, -86, 1.7), INK);
  pen.form(strip('-14 -80 3, -14.5 -72 6, -14 -60 7'), look.trim, 1.6, () => {
    for (const x of [-16, -14, -12]) pen.stroke(`M${x} -74L${x} -58`, lineOf(look.trim), 0.9);
  });
}

/** What hangs from the belt: the two ends of the sash, and a jade on a tassel. */
export function drawTails(pen: Pen, look: Look, rear: boolean): void {
  const { sash, thread, skirt } = look;
  // Behind a gown the tails move up by 34, so that -110 becomes -144 and they start just under the
  // bow at -146.
  const hung = (line: string) => shifted(line, 0, skirt === 'gown' && rear ? -34 : 0);
  pen.form(
    strip(hung('6 -110 5, 12 -92 7, 10 -70 8, 15 -52 9')),
    cloth(dark(sash, 0.14), [-110, -52]),
    2,
    () => pen.stroke(open(hung('6 -56, 22 -55')), thread, 2.6),
  );
  pen.form(strip(hung('1 -110 5, -4 -90 7, 0 -66 8, -5 -42 9.5')), cloth(sash, [-110, -42]), 2, () => {
    crease(pen, hung('0 -104, -4 -80, -3 -52'), sash, 1.4);
    pen.stroke(open(hung('-13 -46, 4 -46')), thread, 2.6);
  });
  if (!rear && skirt !== 'gown') pendant(pen, look);
}
