import { round } from '../drawing/points';
import type { Actions, Bones, Track } from '../movement/Action';

/** A swing to both sides over so many frames; `lag` is how far it is ahead, in radians. */
export const wave = (length: number, reach: number, lag: number): Track =>
  [0, 1, 2, 3, 4]
    .map(quarter => `${(length * quarter) / 4} ${round(reach * Math.sin(lag + (quarter * Math.PI) / 2), 1)}`)
    .join(', ');

/** Actions of what swims through the air; `ripple` moves its own fins or coils. */
export const floating = (ripple: (length: number, reach: number) => Bones): Actions => ({
  stand: {
    length: 48,
    loop: true,
    face: '0 normal, 32 blink, 35 normal',
    bones: { body: { y: '0 0, 24 -9, 48 0' }, head: { r: '0 -3, 24 4, 48 -3' }, ...ripple(48, 5) },
  },
  move: {
    length: 24,
    loop: true,
    face: '0 normal',
    bones: { body: { y: '0 0, 12 -7, 24 0', r: 5 }, head: { r: '0 2, 12 7, 24 2' }, ...ripple(24, 9) },
  },
  catt: {
    length: 20,
    face: '0 normal',
    events: { 7: 'hit' },
    bones: {
      body: {
        f: '0 0, 4 -24, 7 54, 11 48, 20 0',
        y: '0 0, 4 -12, 7 14, 20 0',
        r: '0 0, 4 -14, 7 18, 11 12, 20 0',
      },
      head: { r: '0 0, 4 -16, 7 20, 11 10, 20 0', f: '0 0, 4 -8, 7 14, 20 0' },
      ...ripple(20, 8),
    },
  },
  satt: {
    length: 28,
    face: '0 normal, 3 blink, 9 normal',
    events: { 11: 'cast' },
    bones: {
      body: { y: '0 0, 6 14, 11 -28, 19 -24, 28 0', r: '0 0, 6 7, 11 -12, 19 -10, 28 0' },
      head: { r: '0 0, 6 18, 11 -18, 15 -8, 19 -14, 28 0' },
      ...ripple(28, 11),
    },
  },
  hit: {
    length: 14,
    face: '0 blink, 11 normal',
    bones: {
      body: { f: '0 0, 2 -22, 14 0', r: '0 0, 2 -14, 6 5, 14 0' },
      head: { r: '0 0, 2 -20, 6 8, 14 0' },
    },
  },
  down: {
    length: 26,
    face: '0 blink',
    bones: {
      body: {
        y: '0 0, 4 -14, 13 40, 16 33, 19 38, 26 38',
        r: '0 0, 4 -14, 13 22, 26 20',
        sy: '0 1, 13 0.86, 17 0.94, 26 0.9',
      },
      head: { r: '0 0, 4 -20, 14 30, 26 26' },
    },
  },
});
