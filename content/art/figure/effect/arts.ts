/*
 * Builds the clips of the great skills and hands them out by number for the camp that is struck. A
 * clip is a length in frames and a list of layers, whose values are plain numbers or tracks of
 * "frame value" pairs. Places count from the struck fighter's feet, and negative y is up. Skills
 * that look the same from both sides are constants shared by both camps, while those that come
 * from one side are built from the camp. Within a clip the layers are tied together only by their
 * frame numbers, so moving a hit means moving the tracks around it too.
 */
import { rows } from '../drawing/points';
import { type Camp, CHEST, COMING_FROM, flight, impact } from './aiming';
import type { Clip, Layer } from './clip';
import { atHeight, between, flash, shockwave, sparks, traced } from './motions';
import { SKILL_SPRITES as drawn } from './skillSprites';
import { swordHost } from './swordHost';

/** The great skills, which cost a full bar of energy. */

const STONE = '#a08868';

/**
 * Cracks burst open within three frames and then keep their size: a rift of 1.3 from frame 5 grows
 * from 0.39 to 1.3 by frame 8.
 */
const rift = (colour: string, [from, to]: [number, number], size: number): Layer => ({
  sprite: drawn.cracks,
  colour,
  flat: true,
  size: `${from} ${size * 0.3}, ${from + 3} ${size}`,
  alpha: between(from, to),
});

const rubble = (from: number, count: number) =>
  sparks(count, 53, {
    sprite: drawn.rock,
    colour: STONE,
    from,
    life: 18,
    spread: 120,
    size: 0.32,
    up: 50,
    atY: -30,
  });

/**
 * The rock lands at frame 5, where the cracks, the shockwave and the impact begin; it sinks a
 * little further until 8, and the rubble follows at 6.
 */
const boulder: Clip = {
  length: 32,
  layers: [
    rift('#ffb23e', [5, 32], 1.3),
    { ...shockwave('#ffc86a', [5, 18], 2.2), flat: true },
    { sprite: 'streak', colour: '#ffc86a', r: 90, y: '0 -420, 5 -120', sx: 1.4, sy: 5, alpha: between(0, 7) },
    {
      sprite: drawn.rock,
      colour: STONE,
      y: '0 -400, 5 -70, 8 -60',
      r: '0 -40, 8 10',
      size: 1.1,
      alpha: between(0, 9),
    },
    ...rubble(6, 10),
    ...impact('#ffc04a', 5, 1.5),
  ],
};

/**
 * Each row is x, y, tilt and size. The crags rise one frame apart, shoot 15% too high, settle, and
 * sink from frame 22. The last one is 0.1 high at frame 4, 1.265 at 7 and 1.1 at 10.
 */
const quake: Clip = {
  length: 30,
  layers: [
    rift('#ff8a3a', [0, 30], 0.9),
    ...rows('-36 -6 -18 0.8, 34 -8 16 0.9, -2 14 -3 1.1').map(
      ([atX, atY, r, size], i): Layer => ({
        sprite: drawn.crag,
        colour: STONE,
        atX,
        atY,
        r,
        sx: size,
        sy: `${2 + i} 0.1, ${5 + i} ${size * 1.15}, ${8 + i} ${size}, 22 ${size}, 29 0.2`,
        alpha: between(2 + i, 29),
      }),
    ),
    ...rubble(4, 5),
  ],
};

/**
 * The bell's swings die down from 26 degrees to 0 while three rings sink from it to the ground,
 * seven frames apart. Their height stays at 0.4 of their width, so they seem to lie flat; the last
 * is gone at 36, together with the bell.
 */
const chime: Clip = {
  length: 38,
  layers: [
    { sprite: 'beam', colour: '#ffe89a', sx: 1.3, sy: 0.75, alpha: between(4, 36, 70) },
    ...[6, 13, 20].map(
      (start): Layer => ({
        sprite: 'ring',
        colour: '#9ff0b0',
        y: `${start} -160, ${start + 16} 0`,
        sx: `${start} 0.3, ${start + 16} 0.9`,
        sy: `${start} 0.12, ${start + 16} 0.36`,
        alpha: between(start, start + 16),
      }),
    ),
    {
      sprite: drawn.bell,
      colour: '#ffd24a',
      atY: -240,
      r: '0 0, 5 26, 12 -24, 19 18, 26 -10, 34 0',
      size: '0 0.3, 5 1.1',
      alpha: between(0, 36),
    },
    ...sparks(8, 59, { colour: '#c8ffc0', from: 10, life: 20, up: 50, atY: CHEST }),
  ],
};

function surge(camp: Camp): Clip {
  const { x, y } = COMING_FROM[camp];
  // 1 when the wave runs to the right, -1 when it runs to the left; as a factor of sx it mirrors
  // the sprite to face its way.
  const way = -Math.sign(x);
  // Starts at 60% of the distance, peaks over the fighter eight frames later and runs on while it
  // sinks. Against 'def' x goes 138, 0, -57.5.
  const crest = (start: number, size: number, colour: string): Layer => ({
    sprite: drawn.wave,
    colour,
    x: `${start} ${x * 0.6}, ${start + 8} 0, ${start + 20} ${-x * 0.25}`,
    y: `${start} ${y * 0.6}, ${start + 8} 10, ${start + 20} ${-y * 0.2}`,
    sx: way * size,
    sy: `${start} 0.2, ${start + 8} ${size * 1.1}, ${start + 20} ${size * 0.5}`,
    alpha: between(start, start + 20),
  });
  return {
    length: 30,
    layers: [
      { ...shockwave('#6fd0ff', [7, 26], 1.4), flat: true },
      crest(0, 1.1, '#2f9ae8'),
      crest(6, 0.75, '#4fd0e8'),
      ...sparks(8, 61, {
        sprite: drawn.drop,
        colour: '#9fe4ff',
        from: 8,
        life: 14,
        spread: 110,
        size: 1,
        up: 30,
        atY: CHEST,
      }),
    ],
  };
}

function skyArrow(camp: Camp): Clip {
  const { x, y, heading } = COMING_FROM[camp];
  // A ring across the arrow's path, narrow along the heading so that it looks edge-on. The share
  // is the distance still to go, and a negative one lies behind the fighter: the arrow arrives at
  // frame 6, so 0.6 and 0.3 open before the hit and -0.25 after it.
  const cloudRing = (share: number, start: number): Layer => ({
    sprite: 'ring',
    colour: '#d8f4ff',
    atX: x * share,
    atY: CHEST + y * share,
    r: heading,
    sx: `${start} 0.08, ${start + 12} 0.28`,
    sy: `${start} 0.2, ${start + 12} 0.8`,
    alpha: between(start, start + 12),
  });
  // Streak and arrow need the same flight to stay together; with 0.7 beyond they are gone at frame
  // 10.
  return {
    length: 24,
    layers: [
      cloudRing(0.6, 2),
      cloudRing(0.3, 4),
      cloudRing(-0.25, 7),
      { sprite: 'streak', colour: '#5fc4ff', ...flight(camp, [0, 6], 0.7), sx: 2, sy: 2 },
      { sprite: 'arrow', colour: '#8fe0ff', ...flight(camp, [0, 6], 0.7), size: 1.9 },
      ...impact('#8fe0ff', 6, 1.1),
    ],
  };
}

const PETAL_FRAMES = 34;

/**
 * The petals stand in for sparks, so the hit at frame 8 keeps just the first two layers of
 * impact().
 */
const petalStorm: Clip = {
  length: PETAL_FRAMES,
  layers: [
    { sprite: 'disc', colour: '#ff6aa0', flat: true, size: 1.2, alpha: between(0, PETAL_FRAMES, 60) },
    ...Array.from({ length: 14 }, (_, i): Layer => {
      // In radians: 2.4 is about 137 degrees, which scatters neighbouring petals round the circle,
      // and 9 adds nearly one and a half turns on the way.
      const angle = (share: number) => i * 2.4 + share * 9;
      const reach = (share: number) => 26 + (i % 4) * 8 + share * 34;
      // Height is squeezed to 0.35 so that the circling looks tilted towards the ground; i * 6
      // stacks the petals and the last term lifts them by 90.
      return {
        sprite: drawn.petal,
        colour: i % 3 ? '#ff7aa8' : '#ff4a6a',
        x: traced(PETAL_FRAMES, share => Math.cos(angle(share)) * reach(share)),
        y: traced(PETAL_FRAMES, share => Math.sin(angle(share)) * reach(share) * 0.35 - i * 6 - share * 90),
        r: `0 ${i * 50}, ${PETAL_FRAMES} ${i * 50 + 170}`,
        size: 0.8 + (i % 3) * 0.2,
        alpha: between(i % 5, PETAL_FRAMES - (i % 4)),
      };
    }),
    ...impact('#ff8ab4', 8, 0.9).slice(0, 2),
  ],
};

/**
 * Two crescents swing down two frames apart, the second smaller at 1.2. The first is through at
 * frame 5, when ground, beam and impact answer.
 */
const sundering: Clip = {
  length: 30,
  layers: [
    rift('#ff4a2a', [5, 30], 1.3),
    { sprite: 'beam', colour: '#ff4a3a', sx: '5 1.6, 22 0.1', sy: 1.4, alpha: between(5, 22) },
    ...[0, 2].map(
      (start): Layer => ({
        sprite: drawn.crescent,
        colour: start ? '#ffb23e' : '#e8202a',
        atX: -20,
        atY: -130,
        r: `${start} -70, ${start + 5} 4, 22 12`,
        size: `${start} 0.9, ${start + 5} ${1.6 - start * 0.2}`,
        alpha: between(start, 20),
      }),
    ),
    ...rubble(6, 6),
    ...impact('#ff6a3a', 5, 1.5),
  ],
};

/**
 * Each row is x, y, first frame and size. Flames lean by their distance from the middle, so the
 * one at -34 sways between -10.8 and -1.8 degrees. A first frame must stay below 15, or start + 15
 * passes the closing key at 30.
 */
const inferno: Clip = {
  length: 32,
  layers: [
    rift('#ff5a24', [0, 32], 0.8),
    ...rows('0 -6 3 2.1, -34 4 1 1.2, 36 6 5 1.3, -8 16 7 0.9').map(
      ([atX, atY, start, size], i): Layer => ({
        sprite: 'flame',
        colour: i % 2 ? '#ff8a2e' : '#ff4a1e',
        atX,
        atY: atY - 14,
        r: `0 0, 10 ${atX / 5 - 4}, 18 ${atX / 5 + 5}, 30 0`,
        sx: `${start} 0.3, ${start + 4} ${size * 0.75}, 30 0.3`,
        sy: `${start} 0.2, ${start + 4} ${size * 1.15}, ${start + 10} ${size * 0.85}, ${start + 15} ${size * 1.1}, 30 0.6`,
        alpha: between(start, 30, 90),
      }),
    ),
    ...sparks(7, 67, { colour: '#ffc04a', from: 6, life: 18, spread: 60, up: 110, atY: CHEST }),
  ],
};

/**
 * The falling flake turns upright just as it reaches the chest at frame 8; the cut opens one frame
 * earlier and the shards fly one frame later.
 */
const hoarfrost: Clip = {
  length: 32,
  layers: [
    {
      sprite: drawn.snowflake,
      colour: '#8fd0ff',
      flat: true,
      r: '0 0, 32 50',
      size: '0 0.3, 8 1.5',
      alpha: between(0, 32, 80),
    },
    {
      sprite: drawn.snowflake,
      colour: '#bfeaff',
      y: `0 -280, 8 ${CHEST}`,
      r: '0 -120, 8 0, 20 14',
      size: '0 0.5, 8 1, 20 1.5',
      alpha: between(0, 20),
    },
    {
      sprite: 'cut',
      colour: '#bfeaff',
      atY: CHEST,
      r: -12,
      sx: '7 0.2, 10 0.7',
      sy: '7 1, 20 0.2',
      alpha: between(7, 20),
    },
    ...sparks(7, 73, {
      sprite: 'shard',
      colour: '#9fdcff',
      from: 9,
      life: 14,
      spread: 100,
      size: 0.4,
      up: -20,
      atY: CHEST,
    }),
  ],
};

/**
 * Width grows from 0.15 but height from 0.4, so the flower begins as a slim bud and spreads out by
 * frame 12.
 */
const lotus: Clip = {
  length: 38,
  layers: [
    ...[0, 8].map((start): Layer => ({ ...shockwave('#6fe0e0', [start, start + 24], 1.2), flat: true })),
    { sprite: 'beam', colour: '#8ff0e0', sx: 1.2, sy: 0.8, alpha: between(6, 36, 60) },
    {
      sprite: drawn.lotus,
      colour: '#ff8ab8',
      atY: 10,
      sx: '0 0.15, 12 0.9, 38 1',
      sy: '0 0.4, 12 0.8',
      alpha: between(0, 38, 90),
    },
    ...sparks(7, 79, {
      sprite: drawn.drop,
      colour: '#9ff0ff',
      from: 10,
      life: 22,
      spread: 60,
      size: 0.9,
      up: 90,
      atY: -50,
    }),
  ],
};

/**
 * Against 'def' the heading of 213 degrees would turn the dragon on its back, so a negative sy
 * flips it upright again.
 */
const dragon = (camp: Camp): Clip => ({
  length: 34,
  layers: [
    { sprite: 'rays', colour: '#5fb0ff', atY: CHEST, size: '9 0.3, 13 1.5, 26 1.8', alpha: between(9, 26) },
    {
      sprite: drawn.dragon,
      colour: '#3f9cff',
      ...flight(camp, [0, 10], 0.9),
      sx: 1.4,
      sy: camp === 'def' ? -1.4 : 1.4,
    },
    ...impact('#7fc8ff', 9, 1.5),
    ...atHeight(CHEST, shockwave('#ffd86a', [14, 26], 1.9), flash('#bfe4ff', 17, 1.6)),
  ],
});

/**
 * Three wisps start one frame apart, swing outwards until frame 6 and meet at the chest at 12,
 * where a single larger one takes over and rises. A start in the rows must stay below 6 to keep
 * the keys in order.
 */
const haunting: Clip = {
  length: 32,
  layers: [
    {
      sprite: 'seal',
      colour: '#9a4ae8',
      flat: true,
      r: '0 0, 32 -140',
      size: '0 0.3, 6 0.8',
      alpha: between(0, 32),
    },
    ...rows('-96 -150 0, 100 -120 1, -70 -10 2').map(
      ([x, y, start]): Layer => ({
        sprite: drawn.wisp,
        colour: '#b45cff',
        x: `${start} ${x * 0.7}, 6 ${x}, 12 0`,
        y: `${start} ${y + 30}, 6 ${y}, 12 ${CHEST}`,
        alpha: between(start, 14),
      }),
    ),
    {
      sprite: drawn.wisp,
      colour: '#8a3ad8',
      y: `12 ${CHEST}, 31 -170`,
      size: '12 1, 31 2',
      alpha: between(12, 31, 80),
    },
    ...impact('#c58aff', 11),
  ],
};

/**
 * The web is thrown wider than it ends, 1.1 at frame 5, then tightens to 0.85 at 9. atHeight()
 * wraps the whole list, so no layer sets its own height.
 */
const snare: Clip = {
  length: 30,
  layers: atHeight(
    CHEST,
    {
      sprite: drawn.web,
      colour: '#b8f07a',
      r: '0 -60, 6 0',
      size: '0 0.2, 5 1.1, 9 0.85, 30 0.8',
      alpha: between(0, 30),
    },
    ...sparks(6, 83, { sprite: 'puff', colour: '#7fd03a', from: 5, life: 20, spread: 70, size: 1, up: 30 }),
  ),
};

/** By the camp of whom they strike. */
export const artClips = (camp: Camp) => ({
  1201: boulder,
  1202: quake,
  1203: chime,
  1204: surge(camp),
  1205: skyArrow(camp),
  1206: petalStorm,
  1207: sundering,
  1208: inferno,
  1209: hoarfrost,
  1210: swordHost(camp),
  1211: lotus,
  1212: dragon(camp),
  1213: haunting,
  1214: snare,
});
