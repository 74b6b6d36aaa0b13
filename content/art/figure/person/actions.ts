import { type Actions, eachAction, varied } from '../movement/Action';
import { revalue } from '../movement/track';

/** What somebody on two legs can do. A blow winds up for four frames, lands on the seventh, holds and comes back slowly. */
export const PERSON_ACTIONS: Actions = {
  stand: {
    length: 48,
    loop: true,
    wind: '0 2.5, 14 6, 30 1, 48 2.5',
    face: '0 normal, 36 blink, 39 normal',

    bones: {
      weapon: { w: '0 -16, 26 -12, 48 -16' },
      hip: { y: '0 0, 24 2, 48 0' },
      chest: { r: '0 0.6, 26 -0.8, 48 0.6', sy: '0 1, 22 1.022, 48 1', sx: '0 1, 22 1.008, 48 1' },
      head: { r: '0 -1.6, 30 1.4, 48 -1.6', y: '0 0, 26 -0.8, 48 0' },
      armN: { r: '0 15, 24 18, 48 15' },
      foreN: { r: '0 8, 24 12, 48 8' },
      armF: { r: '0 -16, 24 -19, 48 -16' },
      foreF: { r: '0 62, 24 66, 48 62' },
    },
  },
  /** A light run: a foot stays on the ground for six frames of sixteen, 80 units long. */
  move: {
    length: 16,
    loop: true,
    wind: 15,
    face: '0 normal',

    bones: {
      weapon: { w: '0 -52, 8 -72, 16 -52' },
      hip: { y: '0 2, 3 6, 7 -6, 8 2, 11 6, 15 -6, 16 2', r: '0 3, 8 -3, 16 3' },
      chest: { r: '0 6, 4 8, 8 6, 12 8, 16 6' },
      head: { r: '0 -5, 4 -3.5, 8 -5, 12 -3.5, 16 -5', y: '0 0.6, 4 1.6, 8 0.6, 12 1.6, 16 0.6' },
      legN: { step: '0 38, 6 -38, 8 -44, 11 0, 14 42, 16 38', lift: '0 0, 6 0, 8.5 15, 12 19, 14.5 9, 16 0' },
      legF: { step: '0 -44, 3 0, 6 42, 8 38, 14 -38, 16 -44', lift: '0 13, 4 19, 6.5 9, 8 0, 14 0, 16 13' },
      armN: { r: '0 34, 8 -8, 16 34' },
      foreN: { r: '0 4, 8 -34, 16 4' },
      armF: { r: '0 -36, 8 14, 16 -36' },
      foreF: { r: '0 -14, 8 10, 16 -14' },
    },
    rear: { armN: { r: '0 36, 8 12, 16 36' }, foreN: { r: '0 12, 8 2, 16 12' } },
  },
  /** Wind up, step in, cut from above, hold, come back. The blade lands on frame 7. */
  catt: {
    length: 20,
    face: '0 normal, 2 fierce, 13 normal',
    events: { 7: 'hit' },
    alpha: { trail: '0 0, 5 0, 6 80, 8 90, 11 0, 20 0' },
    bones: {
      weapon: { w: '0 -16, 4 -66, 5.4 -20, 7 118, 11 132, 20 -16' },
      trail: {
        r: '0 -70, 5 -60, 7 6, 10 18, 20 18',
        sx: '0 0.8, 5 0.85, 7 1, 20 1.06',
        sy: '0 0.8, 5 0.85, 7 1, 20 1.06',
      },
      hip: {
        f: '0 0, 4 -13, 7 34, 11 36, 20 0',
        y: '0 0, 4 9, 7 4, 11 8, 20 0',
        r: '0 0, 4 -5, 7 5, 11 5, 20 0',
      },
      chest: { r: '0 0, 4 -17, 7 19, 11 16, 20 0', sy: '0 1, 4 0.95, 7 1.05, 11 0.98, 20 1' },
      head: { r: '0 0, 4 11, 7 -12, 11 -9, 20 0' },
      armN: { r: '0 15, 4 142, 5.5 190, 7 282, 11 294, 16 346, 20 375' },
      foreN: { r: '0 8, 4 38, 5.5 26, 7 -6, 11 -10, 20 8' },
      armF: { r: '0 -16, 4 -52, 7 30, 11 34, 20 -16' },
      foreF: { r: '0 62, 4 -30, 7 30, 11 26, 20 62' },
      legN: { step: '0 0, 4 -14, 7 -22, 11 -22, 15 -6, 20 0', lift: '0 0, 13 0, 16 6, 20 0' },
      legF: { step: '0 0, 3 2, 7 46, 12 46, 20 0', lift: '0 0, 3 3, 5 14, 7 0, 12 0, 16 10, 20 0' },
    },
  },
  /** Gather, draw a circle, let the power go; cloth rises with it. */
  satt: {
    length: 28,
    face: '0 normal, 3 blink, 9 fierce, 21 normal',
    wind: '0 3, 5 -4, 10 -10, 13 24, 20 14, 28 3',
    events: { 11: 'cast' },

    bones: {
      weapon: { w: '0 -16, 6 -74, 10 8, 20 3, 28 -16' },
      hip: { y: '0 0, 6 16, 10 -13, 13 -9, 20 -7, 28 0', f: '0 0, 6 -7, 10 8, 20 7, 28 0' },
      chest: { r: '0 0, 6 -9, 10 9, 20 6, 28 0', sy: '0 1, 6 0.93, 10 1.07, 14 1.02, 28 1' },
      head: { r: '0 0, 6 9, 10 -9, 20 -6, 28 0' },
      armN: { r: '0 15, 6 52, 10 138, 20 132, 28 15' },
      foreN: { r: '0 8, 6 -70, 10 22, 20 26, 28 8' },
      armF: { r: '0 -16, 6 6, 10 -86, 20 -78, 28 -16' },
      foreF: { r: '0 62, 6 72, 10 -8, 20 -14, 28 62' },
      legN: { gx: '0 0, 10 -6, 20 -6, 28 0', lift: '0 0, 8 0, 11 7, 20 4, 28 0' },
      legF: { gx: '0 0, 10 5, 20 5, 28 0', lift: '0 0, 8 0, 11 11, 20 7, 28 0' },
    },
  },
  hit: {
    length: 14,
    face: '0 hurt, 11 normal',

    bones: {
      weapon: { w: '0 -16, 3 -56, 14 -16' },
      hip: { f: '0 0, 2 -20, 6 -15, 14 0', y: '0 0, 2 5, 14 0', r: '0 0, 2 -7, 14 0' },
      chest: { r: '0 0, 2 -19, 6 -13, 14 0', sy: '0 1, 2 0.94, 5 1.03, 14 1' },
      head: { r: '0 0, 1.5 -14, 4 13, 8 5, 14 0' },
      armN: { r: '0 15, 3 66, 7 48, 14 15' },
      foreN: { r: '0 8, 3 -24, 14 8' },
      armF: { r: '0 -16, 3 -62, 7 -44, 14 -16' },
      foreF: { r: '0 62, 3 0, 14 62' },
      legN: { step: '0 0, 3 -24, 8 -22, 14 0', lift: '0 0, 2 7, 3 0, 9 0, 11 5, 14 0' },
    },
  },
  /** Struck, the knees give, falls back and stays. */
  down: {
    length: 28,
    face: '0 hurt, 10 faint',

    bones: {
      weapon: { w: '0 -16, 9 -50, 16 -128, 28 -118' },
      root: {
        r: '0 0, 5 -7, 9 -12, 16 -82, 19 -77, 22 -82, 28 -81',
        f: '0 0, 5 -8, 16 8, 28 8',
        y: '0 0, 9 0, 16 -42, 19 -52, 22 -43, 28 -43',
      },
      hip: { y: '0 0, 4 6, 9 26, 16 12, 28 10', r: '0 0, 4 -6, 9 6, 16 0' },
      chest: { r: '0 0, 4 -17, 9 12, 15 -8, 18 4, 28 2' },
      head: { r: '0 0, 4 -15, 9 20, 15 -16, 18 6, 28 4' },
      armN: { r: '0 15, 4 70, 9 30, 15 96, 19 66, 28 70' },
      foreN: { r: '0 8, 9 -30, 16 20, 28 16' },
      armF: { r: '0 -16, 4 -66, 9 -20, 15 -64, 19 -30, 28 -34' },
      foreF: { r: '0 62, 9 10, 28 8' },
      legN: { gx: '0 0, 12 0, 18 6, 28 6', lift: '0 0, 11 0, 15 20, 19 3, 28 4' },
      legF: { gx: '0 0, 12 0, 18 -4, 28 -4', lift: '0 0, 11 0, 14 28, 19 9, 28 10' },
    },
  },
};

/** How far a seat lifts its rider. Weapons and wings are only moved up by as much, so nothing above the hip may differ. */
const LIFT = 40;
/** Height of a mount's back. */
export const SEAT = 130;

/** The same upper body on a mount, which does the walking. */
export const RIDER_ACTIONS = eachAction(
  { ...PERSON_ACTIONS, move: { ...PERSON_ACTIONS.stand, wind: 12 } },
  action =>
    varied(action, {
      root: { ...action.bones.root, y: revalue(action.bones.root?.y ?? 0, y => y - LIFT) },
      tails: { sy: 0.62, a: -14 },
      cape1: { sy: 0.72 },
    }),
);
