/*
 * Paints the neck and chest, and then either the collar or the back of the robe. drawTorso lays
 * down the shared base for both views; from behind it adds a neckline and crest and stops, while
 * from the front it runs one entry of COLLARS inside a clip. The collar painters count on that
 * clip, since several of their shapes reach beyond the chest. Two of them start from the cross
 * collar and cover part of it.
 */
import { band } from '../../drawing/band';
import { blush, dark, INK, light, lineOf, OUTLINE } from '../../drawing/colour';
import type { Pen } from '../../drawing/Pen';
import { ellipse, loop, open } from '../../drawing/points';
import type { Collar, Look } from '../Look';
import { cloth, crease, hem } from './cloth';

const CHEST =
  '*-7 -169, -18 -165, -26 -156, -27 -142, -20 -126, -21 -104, 4 -100, 26 -104, 24 -126, 31 -142, 31 -156, 25 -165, *15 -169, *5 -160';

const COLLARS: Record<Collar, (pen: Pen, look: Look) => void> = {
  /** The wearer's left side lies on top. */
  cross(pen, look) {
    // The order makes the overlap: skin first, then the strips from the left of the picture, then
    // those from the right, so the last border lies on top.
    pen.fill(loop('*-6 -170, *3 -148, *16 -170'), blush(look.skin, 0.18));
    band(pen, '-9 -172, -2 -157, 8 -140', 5, look.inner);
    band(pen, '-12.5 -171, -6 -157, 6 -136', 6, look.trim);
    band(pen, '15 -172, 9 -158, -12 -134', 5, look.inner);
    hem(pen, look, '19 -171, 13 -156, -2 -137, -24 -118', 7.5);
  },
  round(pen, look) {
    band(pen, '-10 -169, -2 -162, 5 -160.5, 12 -162, 18 -169', 6, look.inner);
    band(pen, '-14 -167, -4 -157.5, 5 -155.5, 14 -157.5, 22 -167', 6, look.trim);
    hem(pen, look, '17 -160, 21 -140, 19 -100', 5);
    pen.form(ellipse(2, -139, 9.5), look.trim, 1.4, () =>
      pen
        .stroke(ellipse(2, -139, 7), look.thread, 1.2)
        .stroke(open('-3 -137, 0 -143, 5 -142, 5 -137, 1 -137'), look.thread, 1.5),
    );
  },
  high(pen, look) {
    hem(pen, look, '6 -158, 8 -140, 9 -100', 9);
    // The stone sits at the middle of its bar, which runs from x -2 to 18 and rises by 1, hence x
    // 8 and y - 0.5.
    for (const y of [-148, -136])
      pen.stroke(`M-2 ${y}L18 ${y - 1}`, look.thread, 2.4).fill(ellipse(8, y - 0.5, 2.6), look.gem);
    // Comes after the front strip so that it covers the strip's upper end at -158.
    pen.form(
      loop('*-12 -176, -14 -165, -3 -158, 5 -156, 14 -158, 23 -165, *20 -176, *5 -166'),
      look.trim,
      1.8,
      () => pen.stroke(open('-12 -167, 5 -158.5, 21 -167'), look.thread, 1.6),
    );
  },
  bodice(pen, look) {
    pen.fill(loop('*-8 -172, -13 -156, -10 -145, 6 -143, 20 -145, 22 -156, *17 -172'), look.skin);
    pen.fill(loop('*-7 -172, 5 -166, *16 -172, 14 -162, 5 -159, -5 -162'), blush(look.skin, 0.35), 0.6);
    hem(pen, look, '-12 -173, -16 -158, -13 -138', 7);
    hem(pen, look, '20 -173, 24 -158, 21 -138', 7);
    pen.form(
      loop('*-24 -147, -8 -150.5, 6 -148, 20 -151, *34 -147, 30 -98, -26 -98'),
      cloth(look.second, [-150, -90]),
      1.5,
    );
    // Calls band directly, because hem would use the trim colour and this edge takes the sash
    // colour.
    band(pen, '-26 -144.5, -8 -148, 6 -145.5, 20 -148.5, 36 -144.5', 5.5, look.sash, look);
  },
  vest(pen, look) {
    const panel = (shape: string, edge: string, colour: string) => {
      pen.form(loop(shape), cloth(colour, [-168, -100]), 1.4);
      band(pen, edge, 3.6, look.thread);
    };
    COLLARS.cross(pen, look);
    // The panels run out to x -42 and 46, well past the chest, and the clip in drawTorso trims
    // them to the body.
    panel('*-20 -174, -14 -150, -12 -98, -42 -96, -42 -174', '-17 -174, -12 -150, -11 -98', look.second);
    panel('*24 -174, 23 -150, 20 -98, 46 -96, 46 -174', '23 -174, 22 -150, 19 -98', dark(look.second, 0.14));
  },
  armor(pen, look) {
    COLLARS.cross(pen, look);
    const metal = look.metal ?? '#c9a24e';
    const plate = loop('*-26 -150, -12 -153, 4 -146, 20 -153, *34 -150, 28 -98, -26 -98');
    pen.form(
      plate,
      { from: [-24, -150], to: [28, -100], stops: [light(metal, 0.45), metal, dark(metal, 0.4)] },
      1.6,
      () => {
        // Each scale is a curve 8 wide whose control point lies 6 lower, so it hangs 3 deep at its
        // middle. The last one in a row starts at x 30 and ends at 38, past the plate's edge.
        for (const y of [-138, -128, -118, -108])
          for (let x = -26; x < 34; x += 8)
            pen.stroke(`M${x} ${y}Q${x + 4} ${y + 6} ${x + 8} ${y}`, lineOf(metal, 0.3), 1.3, 0.75);
        band(pen, '-26 -147, -12 -150, 4 -143, 20 -150, 36 -147', 3.4, light(metal, 0.3));
      },
    );
    pen.form(ellipse(4, -134, 6.5), look.trim, 1.6, () => pen.fill(ellipse(2, -136, 2.2), '#fff', 0.75));
  },
};

/** Neck and chest, with the collar in front and a crest on the back. */
export function drawTorso(pen: Pen, look: Look, rear: boolean): void {
  // The neck goes before the chest, which then covers its lower end.
  pen.form(loop('-4 -184, -4 -170, 4 -160, 12 -170, 12 -184'), blush(look.skin, 0.3), 2.2);
  pen.form(loop(CHEST), cloth(look.main, [-168, -100]), OUTLINE, () => {
    pen.fill(loop('36 -170, 27 -146, 20 -122, 26 -98, 40 -98'), dark(look.main, 0.3), 0.45);
    crease(pen, '-24 -140, -16 -134, -9 -133', look.main);
    crease(pen, '29 -138, 22 -131, 15 -130', look.main);
  });
  if (rear) {
    hem(pen, look, '-11 -169, 4 -164, 19 -169', 7);
    crease(pen, '4 -158, 5 -140, 4 -124', look.main);
    if (look.collar !== 'bodice')
      pen
        .stroke(ellipse(4, -142, 9), look.thread, 1.3, 0.8)
        .stroke(open('-1 -140, 2 -146, 8 -145, 8 -140, 4 -139'), look.thread, 1.5, 0.8);
    return;
  }
  // A little larger than CHEST, by about 1 at the sides and 6 at the top, so a collar can stand
  // above the robe without spilling over the arms.
  pen.clip(
    loop(
      '*-12 -175, -19 -166, -27 -156, -28 -142, -21 -126, -22 -100, 27 -100, 25 -126, 32 -142, 32 -156, 26 -166, *20 -175, *5 -166',
    ),
    () => {
      COLLARS[look.collar](pen, look);
      // Painted last, so that the shade falls on the collar as well as on the neck.
      pen.fill(loop('-30 -176, -22 -160, 4 -153, 30 -160, 40 -176, 4 -190'), INK, 0.2);
    },
  );
}
