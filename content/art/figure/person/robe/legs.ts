/*
 * Paints one leg, the trousers first and then the boot over their lower end. Points are written
 * relative to the foot and moved into place by at. The far leg takes darker colours, and a silk
 * shoe is the same boot shape with its shaft painted over.
 */
import { band } from '../../drawing/band';
import { dark, light, OUTLINE } from '../../drawing/colour';
import type { Pen } from '../../drawing/Pen';
import { ellipse, loop, open, shifted } from '../../drawing/points';
import type { Look, Side } from '../Look';

export interface Leg {
  side: Side;
  rear: boolean;
  /** Where the foot stands. */
  foot: [x: number, y: number];
  /** How far the trousers reach up from it. */
  length: number;
}

const BOOT = {
  front: '*-9 -40, -8 -20, -9.5 -8, -7.5 -0.5, 6 0.8, 17 0, *21 -8, 14 -10, 8 -17, *9 -40',
  rear: '*-9 -40, -8 -20, -9 -8, -8 0, 2 1, 11 -1, *14 -8, 9 -13, 8 -20, *9 -40',
};

/** Trousers in a boot, or a white stocking in a low silk shoe. */
export function drawLeg(pen: Pen, look: Look, { side, rear, foot, length }: Leg): void {
  const [x, y] = foot;
  const at = (shape: string) => shifted(shape, x, y);
  const pants = side === 'far' ? dark(look.pants, 0.2) : look.pants;
  const boot = side === 'far' ? dark(look.boots, 0.18) : look.boots;
  // Only the knee and the top follow the length, while the trouser ends stay at -26. A length of
  // 100 puts the knee at -64; below about 41 the knee would sink under the trouser ends.
  const knee = -length * 0.64;
  pen.form(
    loop(at(`*-8 ${-length}, -10 ${knee}, -8.5 -26, 7.5 -26, 10 ${knee}, *9 ${-length}`)),
    pants,
    OUTLINE,
    () => pen.fill(loop(at('2 -94, 1 -22, 14 -22, 14 -94')), dark(pants, 0.3), 0.45),
  );
  pen.form(loop(at(rear ? BOOT.rear : BOOT.front)), boot, OUTLINE, () => {
    pen.fill(loop(at('2 -42, 2 -13, 22 -6, 14 -44')), light(boot, 0.3), 0.25);
    pen.fill(loop(at('*-14 -2.6, 6 -2, *25 -4, *25 5, *-14 5')), look.inner);
    if (look.silkShoes) {
      // Covers the shaft down to about -13, so only the lower part keeps the boot colour and reads
      // as a shoe. The return below then skips the boot's band and stitching.
      pen.fill(loop(at('*-14 -44, *14 -44, *12 -17, 2 -13, *-14 -15')), look.inner);
      if (!rear)
        pen.fill(ellipse(x + 13, y - 7, 3.4), look.thread).fill(ellipse(x + 13, y - 7, 1.5), look.gem);
      return;
    }
    band(pen, at('-11 -37, 0 -35.5, 11 -37'), 5, look.trim);
    if (!rear) pen.stroke(open(at('2 -16, 8 -11, 14 -8')), look.thread, 1.5);
  });
}
