/*
 * Strokes a repeated picture onto the lower part of a skirt. weave looks up the painter for the
 * dress's brocade and hands it a thread colour; a dress without a brocade is left plain. The
 * painters use fixed places and know nothing of the cloth's outline, so the picture lands in the
 * same spot on whichever skirt piece calls for it.
 */
import { mix } from '../../drawing/colour';
import { petals } from '../../drawing/ornaments';
import type { Pen } from '../../drawing/Pen';
import { ellipse, flipped, mapped, open, rows, shifted } from '../../drawing/points';
import type { Brocade, Dress } from '../Look';

/** Points drawn around 0 0, in their place and size. */
const stamped = (shape: string, [x, y, size]: number[]) =>
  mapped(shape, at => ({ x: x + at.x * size, y: y + at.y * size }));

const BROCADES: Record<Brocade, (pen: Pen, colour: string) => void> = {
  waves(pen, colour) {
    for (let row = 0; row < 4; row++) {
      const y = -22 - row * 6;
      const arch = (x: number, radius: number) =>
        `M${x - radius} ${y}A${radius} ${radius} 0 0 1 ${x + radius} ${y}`;
      // Odd rows start 8 later, half the step of 16, so their arches stand over the gaps of the
      // row below. The rows fade upwards from 0.75 to 0.27.
      for (let x = -72 + (row % 2) * 8; x < 76; x += 16)
        pen.stroke(arch(x, 7.4) + arch(x, 4.4), colour, 1.4, 0.75 - row * 0.16);
    }
  },
  clouds(pen, colour) {
    // The third number scales the curl and its line alike, so a size of 0.7 gives a line width of
    // 1.33.
    for (const place of rows('-34 -38 1, -8 -52 0.85, 34 -40 0.95, 6 -30 0.7, 44 -62 0.7, -26 -68 0.7'))
      for (const curl of ['-13 4, -6 -5, 2 -4, 4 2, -1 4, -3 0', '4 2, 9 -3, 14 0, 16 4'])
        pen.stroke(open(stamped(curl, place)), colour, 1.9 * place[2], 0.75);
  },
  flowers(pen, colour) {
    const places =
      '-36 -34 1, -14 -46 0.8, 6 -32 0.9, 30 -44 1, 46 -30 0.8, -24 -66 0.6, 18 -66 0.6, 36 -70 0.5';
    for (const [x, y, size] of rows(places)) {
      pen.fill(petals([x, y], 4.4 * size, 2.8 * size).join(''), colour, 0.75);
      pen.fill(ellipse(x, y, 1.6 * size), '#fff3c4', 0.9);
    }
  },
  bamboo(pen, colour) {
    const leaves = [
      '1 -6, 7 -4, 11 2',
      '2 -16, -3.4 -14, -7 -8',
      '4 -26, 9.4 -24, 13 -18',
      '5 -34, 1.4 -32, -1 -26',
    ];
    for (const [x, y, lean] of rows('-38 -26 1, -16 -30 -1, 10 -24 1, 34 -30 1')) {
      pen.stroke(`M${x} ${y + 8}L${x + lean * 5} ${y - 34}`, colour, 1.6, 0.7);
      // Mirroring comes before the shift, so that a leaf turns over at its own stem and not across
      // the whole figure.
      for (const leaf of leaves)
        pen.ink(shifted(lean < 0 ? flipped(leaf) : leaf, x, y), 3.4, colour, 'both', 0.75);
    }
  },
};

/** Woven pictures above the hem, in thread that stands out from the ground colour. */
export function weave(pen: Pen, { brocade, weft, thread }: Dress, ground: string): void {
  if (brocade) BROCADES[brocade](pen, weft ?? mix(ground, thread, 0.75));
}
