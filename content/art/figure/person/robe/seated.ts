import { dark, light, OUTLINE } from '../../drawing/colour';
import type { Pen } from '../../drawing/Pen';
import { loop, rows, shifted } from '../../drawing/points';
import type { Look } from '../Look';
import { cloth, crease, fold, hem, pleats } from './cloth';

/** The lower body of a rider, who sits sideways with both knees forward and the robe spread over the seat. */

const isShort = ({ skirt }: Look) => skirt === 'short' || skirt === 'split';

/** A gown and a petal skirt show their second colour first. */
const coloursOf = ({ skirt, main, second }: Look) =>
  skirt === 'gown' || skirt === 'petal' ? [second, main] : [main, second];

const waistOf = ({ skirt }: Look) =>
  skirt === 'gown' ? '*-24 -143, *29 -143, 30 -116' : '*-21 -112, *26 -112';

/** The tail of the robe, which falls over the seat behind the rider. */
export function drawTrain(pen: Pen, look: Look): void {
  const [colour, turn] = coloursOf(look).map(shade => dark(shade, 0.1));
  const edge = isShort(look)
    ? '*8 -78, -12 -70, -28 -74, *-48 -72'
    : '*8 -64, -12 -56, -30 -62, -46 -57, *-64 -66';
  pen.form(
    loop(`*-21 -112, *10 -112, ${edge}, -38 -92`),
    cloth(colour, [-112, -56], turn, look.ombre),
    OUTLINE,
    () => {
      pleats(pen, colour, rows('-18 -46 9, -10 -24 9'), [-104, -54]);
      hem(pen, look, shifted(edge, 0, -4), 6);
    },
  );
}

/** The robe over thighs and knees. */
export function drawLap(pen: Pen, look: Look): void {
  const [colour, turn] = coloursOf(look);
  const edge = isShort(look)
    ? '*52 -78, 40 -76, 29 -69, 15 -70, *4 -68'
    : '*56 -57, 43 -56, 31 -48, 17 -51, *2 -47';
  const shape = `${waistOf(look)}, 41 -107, 51 -96, ${edge}, *1 -77, -14 -80, -26 -88, -26 -102`;
  pen.form(loop(shape), cloth(colour, [-116, -48], turn, look.ombre), OUTLINE, () => {
    pen.fill(
      loop('*-32 -96, -12 -90, 8 -90, 22 -84, 32 -88, 44 -91, *58 -98, *60 -40, *-32 -40'),
      dark(colour, 0.3),
      0.4,
    );
    pen.glow(16, -93, 16, 9, light(colour, 0.6), 0.7).glow(41, -99, 11, 7, light(colour, 0.6), 0.6);
    fold(pen, '31 -92, 33 -72, 32 -46', colour, 8);
    crease(pen, '8 -106, 25 -100, 32 -88, 32 -68', colour, 2.2);
    crease(pen, '-18 -100, -6 -88, 2 -76', colour, 2);
    hem(pen, look, shifted(edge, 0, -4), 7);
  });
}

/** From behind the robe covers the seat, and the knees point away. */
export function drawSeat(pen: Pen, look: Look): void {
  const [colour, turn] = coloursOf(look);
  const hemline = '*44 -68, 28 -62, 12 -56, -6 -61, -24 -55, *-48 -66';
  const edge = shifted(hemline, 0, isShort(look) ? -12 : 0);
  const shape = `${waistOf(look)}, 42 -113, 53 -106, 52 -92, ${edge}, -36 -92`;
  pen.form(loop(shape), cloth(colour, [-116, -56], turn, look.ombre), OUTLINE, () => {
    pleats(pen, colour, rows('-16 -32 10, -4 -8 9, 12 18 9'), [-96, -52]);
    fold(pen, '26 -110, 38 -96, 40 -66', colour, 12);
    crease(pen, '-28 -96, 0 -86, 30 -94', colour, 2);
    hem(pen, look, shifted(edge, 0, -4), 7);
  });
}
