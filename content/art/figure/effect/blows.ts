/*
 * Short clips that play on a target when a normal attack strikes it, gathered by number in
 * `blowClips`. Blows that travel or lean from the striker are functions of the camp, because
 * `flight` and `COMING_FROM` need it to know the side; the others are constants and look the same
 * for both. Each clip lists its layers from back to front, mostly the weapon's own picture first
 * and the shared impact or sparks over it. The start frames tie them together: an impact begins
 * when the picture arrives, and all fades must end within the clip's length.
 */
import { TRAILS } from '../gear/trails';
import { type Camp, CHEST, COMING_FROM, flight, impact } from './aiming';
import type { Clip, Layer } from './clip';
import { atHeight, between, shockwave, sparks } from './motions';
import { SKILL_SPRITES as drawn } from './skillSprites';

/** What the normal attack of each weapon, claw and fang does to its target. */

const chop: Clip = {
  length: 16,
  layers: [
    {
      sprite: drawn.crescent,
      colour: '#ff5a3a',
      atY: CHEST,
      r: '0 -50, 3 10, 14 24',
      size: '0 0.5, 3 0.8, 14 0.9',
      alpha: between(0, 13),
    },
    ...impact('#ff8a4a', 2),
  ],
};

/**
 * Three thrusts, begun at frames 0, 2 and 4 and set apart in height, pass through the target away
 * from the striker. The last fades out at frame 13, within the 16 of the clip.
 */
function stab(camp: Camp): Clip {
  const { x, y, heading } = COMING_FROM[camp];
  // Runs from a third of the striker's offset to the opposite side: an x of 120 would give 40,
  // then -20, then -30. `start` must stay below 11, or the key at `start + 3` would no longer come
  // before the one at 14.
  const lance = (start: number, aside: number): Layer => ({
    sprite: TRAILS.thrust,
    colour: '#5fe0d0',
    atY: CHEST + aside,
    r: heading,
    x: `${start} ${x / 3}, ${start + 3} ${-x / 6}, 14 ${-x / 4}`,
    y: `${start} ${y / 3}, ${start + 3} ${-y / 6}, 14 ${-y / 4}`,
    sx: 1.5,
    sy: `${start} 1, ${start + 9} 0.2`,
    alpha: between(start, start + 9),
  });
  return { length: 16, layers: [lance(0, 0), lance(2, -24), lance(4, 22), ...impact('#7fe8d8', 2, 0.8)] };
}

/**
 * The flight ends at frame 5, where the impact begins, so change both together. The arrow's own
 * `alpha` comes after the spread and therefore wins; it keeps the arrow stuck in the target until
 * it fades from frame 9 to 13.
 */
const arrow = (camp: Camp): Clip => ({
  length: 18,
  layers: [
    { sprite: 'streak', colour: '#ffd86a', ...flight(camp, [0, 5]), sy: 0.7 },
    { sprite: 'arrow', colour: '#ffd86a', ...flight(camp, [0, 5]), alpha: between(0, 13) },
    ...impact('#ffc04a', 5, 0.7),
  ],
});

/**
 * Two pictures arrive at frames 7 and 9, and rings answer at 7, 9 and 11. The last ring ends at
 * 21, just inside the clip. `atHeight` lifts rings and sparks together, replacing the `atY` of 0
 * that sparks have by default.
 */
const tune = (camp: Camp): Clip => ({
  length: 22,
  layers: [
    ...[0, 2].map(
      (start): Layer => ({
        sprite: TRAILS.play,
        colour: '#8fb8ff',
        ...flight(camp, [start, start + 7]),
        r: `0 -20, 10 20`,
      }),
    ),
    ...atHeight(
      CHEST,
      ...[7, 9, 11].map(start => shockwave('#9fc4ff', [start, start + 10], 1)),
      ...sparks(3, 17, { sprite: TRAILS.play, colour: '#8fb8ff', from: 7, life: 11, spread: 80, up: 30 }),
    ),
  ],
});

/**
 * Once the gust is nearly there, three comets circle at heights -40, -76 and -112, a third of a
 * turn apart. Each turns 420 degrees and the upper ones grow larger, which makes a funnel.
 */
const gale = (camp: Camp): Clip => ({
  length: 20,
  layers: [
    { sprite: TRAILS.waft, colour: '#6fe6c8', ...flight(camp, [0, 6], 0.3), size: '0 0.6, 8 1.3' },
    ...[0, 1, 2].map(
      (turn): Layer => ({
        sprite: 'comet',
        colour: '#8ff0dc',
        atY: -40 - turn * 36,
        r: `5 ${turn * 120}, 19 ${turn * 120 + 420}`,
        size: `5 0.3, 19 ${0.6 + turn * 0.15}`,
        alpha: between(5, 19),
      }),
    ),
    ...sparks(6, 37, { sprite: 'leaf', colour: '#7fe8b0', from: 6, life: 10, up: 30, atY: CHEST }),
  ],
});

/**
 * The threads snap open by frame 3, while the talisman comes down from 1.8 times its size and sits
 * on the target until frame 15.
 */
const lash: Clip = {
  length: 16,
  layers: [
    {
      sprite: drawn.threads,
      colour: '#c8b4ff',
      atY: CHEST,
      r: '0 -30, 4 26, 12 36',
      sx: '0 0.4, 3 1',
      alpha: between(0, 10),
    },
    {
      sprite: drawn.talisman,
      colour: '#ffd24a',
      atY: CHEST,
      r: '2 30, 6 -8',
      size: '2 1.8, 5 1, 15 1.1',
      alpha: between(2, 15),
    },
    ...sparks(7, 43, { colour: '#d8c8ff', from: 3, life: 9, atY: CHEST }),
  ],
};

/**
 * The `slice` keeps the first two layers of the impact, so it depends on their order there. A
 * negative `up` lets the petals sink by 20 instead of rising. They start at frame 4 at the latest
 * and live 15 frames, which ends at 19 of 20.
 */
const blossom: Clip = {
  length: 20,
  layers: [
    ...impact('#ff8ab4', 1, 0.9).slice(0, 2),
    ...sparks(12, 47, {
      sprite: drawn.petal,
      colour: '#ff7aa8',
      from: 1,
      life: 15,
      spread: 110,
      size: 1.3,
      up: -20,
      atY: CHEST,
    }),
  ],
};

/**
 * The sign of `lean` also mirrors the picture: -34 with size 1.2 gives an `sx` of -1.2. A lean of
 * 0 would make the width 0 and hide the scratch.
 */
const scratch = (start: number, lean: number, size: number): Layer => ({
  sprite: drawn.claws,
  colour: '#ff4a4a',
  atY: CHEST,
  r: lean,
  y: `${start} -34, ${start + 3} 0`,
  sx: Math.sign(lean) * size,
  sy: `${start} ${size * 0.3}, ${start + 3} ${size}`,
  alpha: between(start, start + 12),
});

const claw: Clip = { length: 16, layers: [scratch(0, 28, 0.9), ...impact('#ff7a5a', 2, 0.7)] };

/**
 * Two crossing scratches and a third, nearly level one, four frames apart. The second, larger
 * impact waits for the third scratch, which starts at 8.
 */
const mauling: Clip = {
  length: 26,
  layers: [
    scratch(0, 34, 1.2),
    scratch(4, -34, 1.2),
    scratch(8, 80, 1.4),
    ...impact('#ff5a4a', 2),
    ...impact('#ffb23e', 10, 1.3),
  ],
};

/**
 * One picture serves as both jaws: a `side` of -1 turns it upside down and reverses its way. They
 * meet at frame 3, when the impact starts, part by 8 and close again at 7.
 */
const bite: Clip = {
  length: 16,
  layers: [
    ...[1, -1].map(
      (side): Layer => ({
        sprite: drawn.jaw,
        colour: '#b45cff',
        atY: CHEST,
        y: `0 ${-side * 56}, 3 0, 5 ${-side * 8}, 7 0`,
        sy: side,
        alpha: between(0, 13),
      }),
    ),
    ...impact('#d09cff', 3, 0.7),
  ],
};

const orb = (camp: Camp): Clip => ({
  length: 20,
  layers: [
    { sprite: 'streak', colour: '#c58aff', ...flight(camp, [0, 7]), sy: 1.8 },
    { sprite: TRAILS.conjure, colour: '#c58aff', ...flight(camp, [0, 7]) },
    ...impact('#d8a8ff', 7),
  ],
});

/** By the camp of whom they strike. */
export const blowClips = (camp: Camp) => ({
  1101: chop,
  1102: stab(camp),
  1103: arrow(camp),
  1104: tune(camp),
  1105: gale(camp),
  1106: lash,
  1107: blossom,
  1108: claw,
  1109: bite,
  1110: orb(camp),
  1111: mauling,
});
