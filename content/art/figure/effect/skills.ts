/*
 * Builds the clips for skills that strike once, each a length and a list of layers that name a
 * sprite and drive it with tracks. A track is a string of "time value" pairs, so '0 0, 24 200'
 * goes from 0 at time 0 to 200 at time 24, and a plain number holds still. Most clips are
 * constants shared by both camps, while fireball and arrows are built per camp because their
 * flight starts from COMING_FROM. strikingClips gathers them all under skill ids. ICE_SPIKES also
 * places the lasting ice in the states clips, so moving a spike moves it in both.
 */
import { rows } from '../drawing/points';
import { type Camp, CHEST, COMING_FROM } from './aiming';
import type { Clip, Layer } from './clip';
import { atHeight, between, flash, shockwave, sparks } from './motions';

/**
 * The rings start at 0, 3 and 6 and each falls for 8, to -36, -72 and -108, so they end stacked up
 * the body. Their later size keys, 15 and 22, are the same for all three, which makes them tighten
 * together while the seal shrinks below.
 */
const capture: Clip = {
  length: 24,
  layers: [
    {
      sprite: 'seal',
      colour: '#ffb23e',
      flat: true,
      r: '0 0, 24 200',
      size: '0 1.3, 16 0.7, 24 0.2',
      alpha: between(0, 24),
    },
    ...[0, 3, 6].map(
      (start): Layer => ({
        sprite: 'ring',
        colour: '#ffc84a',
        y: `${start} -240, ${start + 8} ${-36 - start * 12}`,
        sx: `${start} 1.2, 15 0.6, 22 0.3`,
        sy: `${start} 0.45, 15 0.22, 22 0.1`,
        alpha: between(start, 22),
      }),
    ),
    ...atHeight(CHEST, flash('#ffe08a', 14, 1.4)),
  ],
};

/**
 * Two crossing cuts, the second about three later than the first. Its r of 218 with a negative sy
 * is the mirror image of r -38 with a positive one, so the signs of sy and the angle must change
 * together. The core swells to 1.25 at 6, just as the second cut reaches the middle.
 */
const slash: Clip = {
  length: 16,
  layers: [
    {
      sprite: 'cut',
      colour: '#3fa8ff',
      atY: -80,
      r: -38,
      x: '0 -70, 4 0, 14 12',
      y: '0 55, 4 0, 14 -9',
      sx: '0 0.3, 4 1, 14 1.15',
      sy: '0 1.2, 4 1.1, 9 0.5, 14 0.15',
      alpha: '0 0, 1 100, 8 100, 12 0, 14 0',
    },
    {
      sprite: 'cut',
      colour: '#3fa8ff',
      atY: -80,
      r: 218,
      x: '0 70, 3 70, 6 0, 14 -12',
      y: '0 55, 3 55, 6 0, 14 -9',
      sx: '0 0.3, 3 0.3, 6 1, 14 1.15',
      sy: '0 -1.2, 6 -1.1, 10 -0.5, 14 -0.15',
      alpha: '0 0, 3 0, 4 100, 10 100, 13 0, 14 0',
    },
    {
      sprite: 'core',
      colour: '#8fe0ff',
      atY: -80,
      size: '0 0.2, 4 0.4, 6 1.25, 12 0.6, 14 0.5',
      alpha: '0 0, 3 0, 5 100, 12 0, 14 0',
    },
    ...sparks(9, 11, { colour: '#9be8ff', from: 4, life: 8, spread: 110, atY: -80 }),
  ],
};

/**
 * Phases hang on time 8: until then the ball flies in, and from then on the flames, wave and flash
 * play at the target. Changing the flight time means moving all of those starts too.
 */
function fireball(camp: Camp): Clip {
  // The offset is where the flight begins relative to the target, and heading turns the sprites
  // along that path.
  const { x, y, heading } = COMING_FROM[camp];
  // Spread into both the streak and the flame below, so the two parts of the ball stay together.
  // It ends at offset 0 at time 8 and is gone by 9.
  const flight = { x: `0 ${x}, 8 0`, y: `0 ${y}, 8 0`, alpha: '0 0, 1 100, 8 100, 9 0' };
  // Flames further from the middle sit lower, lean more and grow less. For atX -52, atY is -34.4,
  // the lean goes from -20.8 to -41.6 and the peak size is about 1.08; for atX 16 the peak is
  // about 1.37.
  const flames = [-52, -18, 16, 48].map(
    (atX, i): Layer => ({
      sprite: 'flame',
      colour: i % 2 ? '#ff5a24' : '#ff8a2e',
      atX,
      atY: -50 + Math.abs(atX) * 0.3,
      r: `8 ${atX * 0.4}, 25 ${atX * 0.8}`,
      y: '9 0, 24 -34',
      size: `8 0.2, 12 ${1.5 - Math.abs(atX) * 0.008}, 24 0.5`,
      alpha: between(8, 24),
    }),
  );
  // The streak is drawn with its tail along negative x, so heading fits it as it is. The flame is
  // drawn with its tip upwards and needs 90 less for the tip to trail behind in the same
  // direction.
  const ball = atHeight(
    CHEST,
    { sprite: 'streak', colour: '#ff7a2e', ...flight, r: heading, sx: 1.2, sy: 2.6 },
    { sprite: 'flame', colour: '#ff6a2a', ...flight, r: heading - 90, size: '0 0.7, 8 1.15' },
    shockwave('#ff8a3a', [8, 18], 1.7),
    flash('#ffb23e', 8, 2),
    ...sparks(11, 5, { colour: '#ffc04a', from: 9, life: 13, spread: 130, up: 30 }),
  );
  return { length: 26, layers: [...flames, ...ball] };
}

/**
 * Four arrows land one after another around the target, each with its own small flash.
 */
function arrows(camp: Camp): Clip {
  const { x, y, heading } = COMING_FROM[camp];
  // Each row is start, atX and atY. An arrow flies for 5 and stops a sixth of the way short of its
  // mark, so it seems to stick out on the side it came from. The last one starts at 6, stops at 11
  // and has faded by 16; its flash starts at 10. atX and atY come after the spread of flash so
  // that they place it at the arrow's mark.
  const volley = rows('0 -10 -96, 2 22 -70, 4 -26 -58, 6 8 -110').flatMap(([start, atX, atY]): Layer[] => [
    {
      sprite: 'arrow',
      colour: '#ffd86a',
      atX,
      atY,
      r: heading,
      x: `${start} ${x}, ${start + 5} ${x / 6}`,
      y: `${start} ${y}, ${start + 5} ${y / 6}`,
      alpha: between(start, start + 10),
    },
    { ...flash('#ffc04a', start + 4, 0.7), atX, atY },
  ]);
  return {
    length: 20,
    layers: [...volley, ...sparks(7, 3, { colour: '#ffc04a', from: 6, life: 9, atY: CHEST })],
  };
}

/**
 * Two bolts strike in turn, at 3 and at 7, and the core swells at those same two times, to 1.7 and
 * 1.5. The second bolt has a negative sx, which mirrors the shape so that it does not look like a
 * repeat. The bolt sprite ends at 0 0, so its foot stays on the ground.
 */
const lightning: Clip = {
  length: 20,
  layers: [
    {
      sprite: 'disc',
      colour: '#5f7cff',
      atY: -10,
      sx: '0 0.4, 4 2.2, 20 2.4',
      sy: '0 0.2, 4 0.8, 20 0.9',
      alpha: '0 0, 2 0, 3 80, 12 40, 20 0',
    },
    { sprite: 'bolt', colour: '#7f9cff', sx: 1.1, alpha: '0 0, 2 0, 3 100, 5 30, 6 100, 9 0, 20 0' },
    {
      sprite: 'bolt',
      colour: '#b79cff',
      atX: 8,
      sx: -0.9,
      sy: 1,
      alpha: '0 0, 6 0, 7 100, 9 60, 10 100, 14 0, 20 0',
    },
    {
      sprite: 'core',
      colour: '#8fb0ff',
      atY: -12,
      size: '0 0.3, 3 1.7, 6 0.9, 7 1.5, 14 0.6, 20 0.3',
      alpha: '0 0, 2 0, 3 100, 14 60, 18 0, 20 0',
    },
    {
      sprite: 'ring',
      colour: '#9cb0ff',
      atY: -8,
      sx: '0 0.1, 3 0.2, 14 1.5, 20 1.7',
      sy: '0 0.05, 3 0.1, 14 0.6, 20 0.66',
      alpha: '0 0, 3 0, 4 100, 15 0, 20 0',
    },
    ...sparks(10, 23, { colour: '#c4d2ff', from: 4, life: 9, spread: 100, up: 20, atY: -16 }),
  ],
};

/**
 * The seal and beam open first, then eleven leaves and stars rise through them at scattered times.
 */
const heal: Clip = {
  length: 36,
  layers: [
    {
      sprite: 'seal',
      colour: '#3cc88a',
      flat: true,
      r: '0 0, 36 90',
      size: '0 0.4, 8 0.95, 36 1.04',
      alpha: '0 0, 6 100, 27 90, 36 0',
    },
    {
      sprite: 'beam',
      colour: '#6fe6b0',
      sx: '0 0.5, 10 1.3, 30 1.2, 36 0.8',
      sy: '0 0.4, 12 0.92, 36 1',
      alpha: '0 0, 8 70, 26 60, 36 0',
    },
    ...[-58, 40, -22, 62, 4, -44, 24, 52, -10, -64, 34].map((atX, i): Layer => {
      // Steps of 7 modulo 16 scatter the starts without randomness: 2, 9, 16, 7, 14 and so on,
      // with no repeats among the eleven. The latest is 17, and its 18 of life ends at 35, inside
      // the length of 36. More entries or a longer life must still fit that.
      const start = 2 + ((i * 7) % 16);
      // Remainders of i vary the pieces: every third is a star, neighbours sway to opposite sides,
      // and the climb ends at -140, -166 or -192.
      return {
        sprite: i % 3 ? 'leaf' : 'star',
        colour: i % 2 ? '#4fd894' : '#a8e86a',
        atX,
        x: `${start} 0, ${start + 9} ${i % 2 ? 12 : -12}, ${start + 18} 0`,
        y: `${start} -10, ${start + 18} ${-140 - (i % 3) * 26}`,
        r: `0 ${-i * 20}, 36 ${i * 26}`,
        size: `${start} 0.3, ${start + 6} ${0.8 + (i % 3) * 0.2}, ${start + 18} 0.3`,
        alpha: between(start, start + 18),
      };
    }),
  ],
};

/**
 * Each row is atX, start and size. The blade sprite points up, so r 180 turns it down, and its
 * resting height of -106 times size keeps the tip slightly below the ground line at each size. The
 * extra x starts at half of atX, so the blade at -76 comes in from -114 and closes in as it falls.
 */
const swordRain: Clip = {
  length: 26,
  layers: [
    {
      sprite: 'seal',
      colour: '#3fb8d8',
      flat: true,
      size: '0 0.3, 6 0.9, 26 1',
      alpha: '0 0, 4 90, 18 70, 26 0',
    },
    ...rows('-76 5 0.9, -42 2 0.9, 40 1 0.9, 74 3 0.9, 0 4 1.25').map(
      ([atX, start, size]): Layer => ({
        sprite: 'blade',
        colour: '#3fb0f0',
        atX,
        r: 180,
        size,
        x: `${start} ${atX / 2}, ${start + 5} 0`,
        y: `${start} -400, ${start + 5} ${-106 * size}`,
        alpha: between(start, 24),
      }),
    ),
    { ...shockwave('#5fd0ff', [7, 18], 1.7), flat: true },
    ...atHeight(
      -16,
      flash('#9cf0ff', 7, 1.9),
      ...sparks(9, 71, { colour: '#8fe4ff', from: 8, spread: 110, up: 30 }),
    ),
  ],
};

/** Spikes of ice round the feet: "x y lean size". */
export const ICE_SPIKES = rows(
  '-34 -6 -16 0.9, 32 -8 14 1, -58 4 -34 0.6, 56 4 32 0.65, -14 14 -6 0.55, 18 16 10 0.45',
);

/**
 * Spikes rise one time step apart in the order of ICE_SPIKES, so reordering that list changes the
 * rhythm. Each one overshoots and settles: the first, of size 0.9, reaches about 1.4 at 3 and
 * falls back to about 1.2 at 6. The shard's foot lies at y 0, so stretching sy grows it upwards.
 */
const iceSpikes: Clip = {
  length: 24,
  layers: [
    { ...shockwave('#7fd0ff', [0, 14], 1.4), flat: true },
    ...ICE_SPIKES.map(
      ([atX, atY, r, size], i): Layer => ({
        sprite: 'shard',
        colour: '#9fdcff',
        atX,
        atY,
        r,
        sx: size * 1.2,
        sy: `${i} 0.1, ${i + 3} ${size * 1.55}, ${i + 6} ${size * 1.35}`,
        alpha: between(i, 24),
      }),
    ),
    ...sparks(9, 29, { colour: '#bfeaff', from: 5, atY: CHEST }),
  ],
};

/**
 * Two clouds of puffs overlap, the second starting three later, spreading wider and rising higher.
 * Their lives end at 22 and 23, ahead of the length.
 */
const poison: Clip = {
  length: 28,
  layers: atHeight(
    CHEST,
    shockwave('#8a4ad0', [0, 12], 1.2),
    ...sparks(7, 7, { sprite: 'puff', colour: '#7a3ec0', life: 22, spread: 70, size: 1.6, up: 20 }),
    ...sparks(7, 19, { sprite: 'puff', colour: '#7fd03a', from: 3, life: 20, spread: 84, size: 1.1, up: 40 }),
  ),
};

/**
 * The flash starts at 0 with no flight before it, and the wave and sparks follow one step later.
 */
const blow: Clip = {
  length: 14,
  layers: atHeight(
    CHEST,
    { sprite: 'rays', colour: '#ff9a2e', size: '0 0.2, 3 0.9, 10 1.1', alpha: between(0, 10) },
    shockwave('#ffb23e', [1, 10], 1),
    flash('#ffd86a', 0, 1.2),
    ...sparks(8, 31, { colour: '#ffc04a', from: 1, life: 8, spread: 100 }),
  ),
};

/** Power gathers at the caster, in the colour of its element. */
const gathering = (colour: string): Clip => ({
  length: 26,
  layers: [
    {
      sprite: 'seal',
      colour,
      flat: true,
      r: '0 0, 26 160',
      size: '0 0.3, 6 0.95, 26 1',
      alpha: between(0, 26),
    },
    { sprite: 'crown', colour, sx: 0.9, sy: '0 0.2, 11 1.5, 26 0.4', alpha: between(2, 24, 70) },
    ...atHeight(
      CHEST,
      ...[0, 120, 240].map(
        (from): Layer => ({
          sprite: 'comet',
          colour,
          r: `0 ${from}, 12 ${from + 300}`,
          size: '0 1.4, 12 0.2',
          alpha: between(0, 12),
        }),
      ),
      flash(colour, 10, 1.4),
    ),
  ],
});

/**
 * The light builds in stages: seal and beam first, the core's flare at 9, then two rings that
 * climb from 6 and 13. The layers written out here all return to alpha 0 by 44, so none of them is
 * cut off at the end. The seal is squashed by its own sy, about 0.42 of sx, instead of by flat.
 */
const revival: Clip = {
  length: 44,
  layers: [
    {
      sprite: 'seal',
      colour: '#ffcf4a',
      atY: -6,
      sx: '0 0.2, 10 1.1, 36 1.16, 44 1.2',
      sy: '0 0.08, 10 0.46, 36 0.48, 44 0.5',
      alpha: '0 0, 5 100, 34 90, 44 0',
    },
    {
      sprite: 'beam',
      colour: '#ffd86a',
      sx: '0 0.2, 8 1.7, 30 1.3, 44 0.3',
      sy: '0 0.3, 8 1.15, 44 1.2',
      alpha: '0 0, 6 100, 30 70, 44 0',
    },
    {
      sprite: 'crown',
      colour: '#ffe08a',
      atY: -4,
      sx: '0 0.6, 12 1.05, 44 1.1',
      sy: '0 0.2, 12 1.2, 26 0.8, 44 0.2',
      alpha: '0 0, 6 90, 30 60, 44 0',
    },
    {
      sprite: 'core',
      colour: '#ffe9a8',
      atY: -90,
      size: '0 0.2, 9 2, 20 1.2, 44 1',
      alpha: '0 0, 6 0, 9 100, 24 0, 44 0',
    },
    {
      sprite: 'ring',
      colour: '#ffd24a',
      y: '0 0, 6 0, 34 -210, 44 -220',
      sx: '0 0.5, 6 0.9, 34 0.7, 44 0.6',
      sy: '0 0.2, 6 0.36, 34 0.28, 44 0.24',
      alpha: '0 0, 6 100, 28 80, 38 0, 44 0',
    },
    {
      sprite: 'ring',
      colour: '#ffb23e',
      y: '0 0, 13 0, 40 -190, 44 -200',
      sx: '0 0.5, 13 0.8, 40 0.6, 44 0.6',
      sy: '0 0.2, 13 0.32, 40 0.24, 44 0.24',
      alpha: '0 0, 13 0, 14 100, 34 70, 43 0, 44 0',
    },
    ...sparks(13, 41, { colour: '#fff0a8', from: 8, life: 24, spread: 120, up: 60, size: 0.9, atY: -90 }),
  ],
};

/** Skills that strike once, by the camp of whom they strike. */
export const strikingClips = (camp: Camp) => ({
  1001: capture,
  1002: slash,
  1003: fireball(camp),
  1004: lightning,
  1005: heal,
  1006: swordRain,
  1007: iceSpikes,
  1008: poison,
  1009: blow,
  1010: arrows(camp),
  1011: gathering('#ffc23e'),
  1012: revival,
  1013: gathering('#4fb8ff'),
  1014: gathering('#ff5a34'),
  1015: gathering('#5fe08a'),
  1016: gathering('#b46aff'),
});
