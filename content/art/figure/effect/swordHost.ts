/*
 * Builds one clip in which eleven swords fall in ranks across a camp, followed by a great one in
 * the middle. A seal opens beneath them, and a wave and flash mark the great sword's landing at
 * 15.
 */
import { rows } from '../drawing/points';
import type { Camp } from './aiming';
import type { Clip, Layer } from './clip';
import { between, flash, shockwave } from './motions';

/** From the point where a camp's effects land to the middle of its ranks. */
const RANKS: Record<Camp, [x: number, y: number]> = { atk: [25, 86], def: [10, 42] };

/** The great skill that rains swords on a whole camp. */
export function swordHost(camp: Camp): Clip {
  const [atX, atY] = RANKS[camp];
  const blades = rows(
    '-2 -1 3, 1 -1 0, -1 -1 7, 2 -1 5, -1.5 0 9, 1.5 0 8, 2 1 2, 0 1 4, -2 1 6, 1 1 10, -1 1 1',
  ).flatMap(([along, across, wait]): Layer[] => {
    // Turns rank and file into slanted ground axes. For atk, the row -2 -1 gives x 25 - 196 - 47 =
    // -218 and y 86 + 90 - 23 = 153.
    const place = { atX: atX + along * 98 + across * 47, atY: atY - along * 45 + across * 23 };
    // The waits are 0 to 10 without repeats, so one sword lands at each step from 7 to 17.
    const start = 3 + wait;
    return [
      {
        sprite: 'blade',
        colour: '#ffc23a',
        ...place,
        r: 180,
        size: 1.1,
        y: `${start} -460, ${start + 4} -120`,
        alpha: between(start, 38),
      },
      { ...flash('#ffd86a', start + 4, 1.2), ...place },
    ];
  });
  // Dividing by 0.42 makes up for the squash of flat layers: 86 becomes about 205.
  const flat = { flat: true, atX, atY: atY / 0.42 };
  return {
    length: 42,
    layers: [
      {
        sprite: 'seal',
        colour: '#ffb23e',
        ...flat,
        r: '0 0, 42 70',
        size: '0 1, 8 3.1',
        alpha: between(0, 42, 85),
      },
      ...blades,
      {
        sprite: 'blade',
        colour: '#ffd24a',
        atX,
        atY,
        r: 180,
        size: 2.8,
        y: '10 -760, 15 -310',
        alpha: between(10, 40),
      },
      { ...shockwave('#ffd86a', [15, 32], 4.4), ...flat },
      { ...flash('#ffe08a', 15, 4), atX, atY: atY - 30 },
    ],
  };
}
