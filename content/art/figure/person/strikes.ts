import { type Action, varied } from '../movement/Action';
import { PERSON_ACTIONS } from './actions';

const { catt: cut } = PERSON_ACTIONS;

/** What leaves a weapon: it appears at one frame and is gone at another. */
const seen = (from: number, to: number, length: number) => ({
  trail: `0 0, ${from - 1} 0, ${from} 100, ${to - 2} 100, ${to} 0, ${length} 0`,
});

/** Draw the spear back along the hip and lunge. */
const thrust: Action = {
  ...varied(cut, {
    weapon: { w: '0 -4, 4 100, 7 104, 12 104, 20 -4' },
    trail: { w: 14, x: '0 60, 5 60, 8 150, 20 170', y: 30, sx: '0 0.4, 5 0.4, 8 1.2, 20 1.2' },
    hip: { f: '0 0, 4 -18, 7 42, 11 44, 20 0', y: '0 0, 4 8, 7 12, 11 12, 20 0' },
    chest: { r: '0 0, 4 -12, 7 14, 11 12, 20 0' },
    armN: { r: '0 15, 4 62, 7 -92, 11 -96, 20 15' },
    foreN: { r: '0 8, 4 -70, 7 10, 11 12, 20 8' },
    armF: { r: '0 -16, 4 -30, 7 -50, 11 -46, 20 -16' },
    foreF: { r: '0 62, 4 40, 7 -20, 11 -16, 20 62' },
  }),
  alpha: seen(6, 12, 20),
  rear: {
    weapon: { w: '0 -4, 4 74, 7 70, 12 70, 20 -4' },
    trail: { w: -20, x: '0 60, 5 60, 8 150, 20 170', y: -40 },
  },
};

/** Leap, and bring the whole weight down behind the blade. */
const cleave: Action = {
  ...varied(cut, {
    weapon: { w: '0 -16, 4 -112, 5.4 -60, 7 126, 13 140, 20 -16' },
    trail: { r: '0 -80, 5 -70, 7 14, 12 26, 20 26', sx: 1.15, sy: 1.15 },
    hip: { f: '0 0, 3 -12, 7 44, 13 44, 20 0', y: '0 0, 2 12, 5 -44, 7 20, 13 20, 20 0' },
    chest: { r: '0 0, 5 -22, 7 28, 13 24, 20 0' },
    armN: { r: '0 15, 2 -70, 5 -168, 7 -58, 13 -34, 20 15' },
    foreN: { r: '0 8, 2 -30, 5 -24, 7 -4, 13 0, 20 8' },
    armF: { r: '0 -16, 2 -70, 5 -160, 7 -40, 13 -20, 20 -16' },
    foreF: { r: '0 62, 2 0, 5 -30, 7 10, 13 16, 20 62' },
    legN: { step: '0 0, 5 6, 7 -18, 13 -18, 20 0', lift: '0 0, 2 0, 5 50, 7 0, 20 0' },
    legF: { step: '0 0, 5 30, 7 58, 13 58, 20 0', lift: '0 0, 2 0, 5 60, 7 0, 20 0' },
  }),
  alpha: seen(6, 13, 20),
};

/** Sweep the fan up from behind; the wind does the harm. */
const waft: Action = {
  ...varied(cut, {
    weapon: { w: '0 10, 4 -100, 7 70, 11 24, 20 10' },
    trail: {
      w: 10,
      x: '0 50, 5 50, 14 210, 20 210',
      y: 10,
      sx: '0 0.6, 5 0.6, 14 1.5',
      sy: '0 0.6, 5 0.6, 14 1.5',
    },
    hip: { f: '0 0, 4 -12, 7 12, 20 0', y: '0 0, 4 12, 8 -8, 13 -4, 20 0' },
    chest: { r: '0 0, 4 10, 8 -10, 12 -8, 20 0' },
    armN: { r: '0 15, 4 72, 7 -100, 11 -128, 20 15' },
    foreN: { r: '0 8, 4 20, 7 -10, 11 -24, 20 8' },
    legF: { step: '0 0, 7 16, 13 16, 20 0' },
  }),
  wind: '0 3, 4 -10, 8 28, 20 3',
  alpha: seen(6, 15, 20),
  rear: { trail: { w: -20, x: '0 50, 5 50, 14 210, 20 210', y: '0 -20, 5 -20, 14 -70, 20 -70' } },
};

/** Stand tall, and flick the whisk twice from the wrist. */
const lash: Action = {
  ...varied(cut, {
    weapon: { w: '0 -2, 4 -96, 7 112, 9.5 44, 12 128, 20 -2' },
    trail: { r: '0 -60, 5 -50, 7 10, 9.5 -26, 12 22, 20 22' },
    hip: { f: '0 0, 4 -8, 7 14, 13 14, 20 0' },
    chest: { r: '0 0, 4 -8, 7 8, 9.5 2, 12 9, 20 0' },
    armN: { r: '0 15, 4 142, 5.5 190, 7 270, 9.5 236, 12 290, 20 375' },
    legF: { step: '0 0, 7 20, 13 20, 20 0' },
  }),
  alpha: seen(6, 15, 20),
};

/** Push the parasol ahead and spin it until its blossoms fly. */
const twirl: Action = {
  ...varied(thrust, {
    weapon: { w: '0 -6, 4 -40, 7 80, 14 84, 20 -6', sx: '0 1, 6 1, 8 1.4, 10 0.9, 12 1.4, 14 1, 20 1' },
    trail: { r: '0 0, 5 0, 16 170, 20 170', x: 130, sx: '0 0.4, 5 0.4, 16 1.4', sy: '0 0.4, 5 0.4, 16 1.4' },
    hip: { f: '0 0, 4 -10, 7 20, 14 20, 20 0', y: '0 0, 4 8, 8 -8, 14 -4, 20 0' },
  }),
  alpha: seen(6, 16, 20),
  rear: undefined,
};

/** Raise the bow, draw to the cheek, loose; the string hand flies back. */
const shoot: Action = {
  length: 24,
  face: '0 normal, 10 fierce, 16 normal',
  events: { 11: 'hit' },
  alpha: seen(5, 16, 24),
  bones: {
    weapon: {
      w: '0 -6, 4 8, 10 6, 12 16, 17 8, 24 -6',
      sx: '0 1, 4 1, 10 1.35, 11.5 0.85, 14 1, 24 1',
      sy: '0 1, 4 1, 10 0.92, 11.5 1.04, 14 1, 24 1',
    },
    trail: { w: 6, x: '0 84, 5 84, 10 66, 11 90, 15 300, 24 300', y: '0 -6, 10 -6, 15 30, 24 30' },
    hip: { f: '0 0, 10 -10, 12 -15, 24 0', y: '0 0, 5 7, 16 7, 24 0' },
    chest: { r: '0 0, 4 2, 10 -5, 12 1, 24 0' },
    head: { r: '0 0, 10 6, 13 0, 24 0' },
    armN: { r: '0 15, 4 -104, 17 -104, 24 15' },
    foreN: { r: '0 8, 4 14, 10 18, 12 24, 17 16, 24 8' },
    armF: { r: '0 -16, 4 -20, 10 20, 12 30, 17 26, 24 -16' },
    foreF: { r: '0 62, 4 -40, 10 84, 12 112, 17 104, 24 62' },
    legN: { gx: '0 0, 4 -16, 18 -16, 24 0' },
    legF: { gx: '0 0, 4 12, 18 12, 24 0' },
  },
  rear: {
    trail: { w: -14, x: '0 84, 5 84, 10 66, 11 90, 15 300, 24 300', y: '0 -14, 10 -12, 15 -80, 24 -80' },
  },
};

/** Lift the flute to the lips and sway; the notes do the harm. */
const play: Action = {
  length: 26,
  face: '0 normal, 4 blink, 21 normal',
  wind: '0 3, 8 18, 18 14, 26 3',
  events: { 12: 'hit' },
  alpha: seen(7, 21, 26),
  bones: {
    weapon: { w: '0 -22, 5 84, 12 90, 20 84, 26 -22' },
    trail: {
      w: '0 -10, 12 8, 20 -8',
      x: '0 60, 6 60, 21 190',
      y: '0 -60, 6 -60, 13 -72, 21 -40',
      sx: '0 0.4, 6 0.4, 21 1.3',
      sy: '0 0.4, 6 0.4, 21 1.3',
    },
    hip: { y: '0 0, 5 4, 12 -6, 20 3, 26 0' },
    chest: { r: '0 0, 5 -4, 12 5, 20 -3, 26 0' },
    head: { r: '0 0, 5 -3, 12 3, 20 -2, 26 0' },
    armN: { r: '0 15, 5 -4, 20 -4, 26 15' },
    foreN: { r: '0 8, 5 -166, 20 -166, 26 8' },
    armF: { r: '0 -16, 5 -14, 20 -14, 26 -16' },
    foreF: { r: '0 62, 5 -152, 20 -152, 26 62' },
  },
};

/** Hold the staff high while light gathers in it, then send the light ahead. */
const conjure: Action = {
  length: 24,
  face: '0 normal, 3 blink, 9 fierce, 17 normal',
  wind: '0 3, 7 -8, 11 22, 24 3',
  events: { 11: 'hit' },
  alpha: seen(4, 17, 24),
  bones: {
    weapon: { w: '0 -4, 6 -8, 8 -14, 11 52, 16 48, 24 -4' },
    trail: {
      x: '0 -84, 8 -92, 11 140, 17 260',
      y: '0 -170, 8 -186, 11 -90, 17 -20',
      sx: '0 0.3, 8 1, 17 1.3',
      sy: '0 0.3, 8 1, 17 1.3',
    },
    hip: { y: '0 0, 7 -8, 11 8, 16 6, 24 0', f: '0 0, 7 -8, 11 16, 16 16, 24 0' },
    chest: { r: '0 0, 7 -6, 11 9, 16 7, 24 0' },
    head: { r: '0 0, 7 -7, 11 -4, 24 0' },
    armN: { r: '0 15, 6 84, 8 90, 11 -96, 16 -92, 24 15' },
    foreN: { r: '0 8, 6 40, 8 44, 11 6, 16 8, 24 8' },
    armF: { r: '0 -16, 7 -8, 11 -60, 16 -54, 24 -16' },
    foreF: { r: '0 62, 7 110, 11 -30, 16 -24, 24 62' },
    legF: { step: '0 0, 8 0, 11 26, 17 26, 24 0', lift: '0 0, 7 0, 9 10, 11 0, 18 0, 21 6, 24 0' },
  },
};

export const STRIKES = { cut, cleave, waft, lash, twirl, thrust, shoot, play, conjure };
export type Strike = keyof typeof STRIKES;

/** Besides the plain cut, what players strike with their weapons. */
const PLAYERS_STRIKES: Strike[] = ['cleave', 'waft', 'lash', 'twirl', 'thrust'];

/** Only the arms and what they hold take a strike's way: wings and mounts go with the trunk, and know only the cut. */
function withArmsOf(strike: Strike, catt: Action): Action {
  const { bones, rear, alpha } = STRIKES[strike];
  const { armN, foreN, armF, foreF, weapon, trail } = bones;
  return { ...varied(catt, { armN, foreN, armF, foreF, weapon, trail }), rear, alpha };
}

/** A player's plain strike in the manner of each weapon, under the names that battles play. */
export const mannersOf = (catt: Action, strikes = PLAYERS_STRIKES): Record<string, Action> =>
  Object.fromEntries(strikes.map(strike => [`catt_${strike}`, withArmsOf(strike, catt)]));
