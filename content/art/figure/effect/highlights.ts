/*
 * Clips that light up cells, buttons and cards, either looping for as long as something is marked
 * or playing once when something changes. Most are put together from the shared motions, and those
 * that take a colour also derive a paler one from it for their flashes or trails. In the loops a
 * track ends where it began, or jumps back while its layer is unseen, so that no seam shows. In
 * the others the layers are timed against each other by frame numbers, so moving one event means
 * moving its companions.
 */
import { light } from '../drawing/colour';
import { type Point, polar, rows } from '../drawing/points';
import { AMBER, type Clip, type Layer, PALE_GOLD } from './clip';
import { between, flash, motes, pulse, shockwave, sparks, spin, traced } from './motions';

/** Lights on cells and buttons of windows, drawn around their middle. */

/** A place on the edge of an item's cell, by the share of the way round. */
function onFrame(share: number): Point {
  // The distance of 1000 only sets a direction; it cancels out when the point is scaled by
  // `reach`.
  const { x, y } = polar(share * 360, 1000);
  // Scales the point onto a square with rounded corners, where x and y to the eighth power add up
  // to 38 to the eighth. Straight to the right this gives 38 0, and on the diagonal about 34.8
  // 34.8 instead of 38 38. A higher power would sharpen the corners, while a power of 2 would give
  // a circle.
  const reach = 38 / (Math.abs(x) ** 8 + Math.abs(y) ** 8) ** (1 / 8);
  return { x: x * reach, y: y * reach };
}

/** Two lights chase each other round a cell 82 wide. */
export function runningFrame(colour: string): Clip {
  // Shared by the tracks, the pulse and the clip. If they differed, the lights would jump at the
  // seam.
  const length = 60;
  // The two lights start half the way round from each other, so they stay opposite.
  const runners = [0, 0.5].flatMap(start =>
    [3, 2, 1, 0].map((behind): Layer => {
      // Each follower trails the one before it by 0.018 of the way round, so the third is 0.054
      // behind, or about 19 degrees.
      const place = (share: number) => onFrame(start + share - behind * 0.018);
      // The path bends at the corners, so it needs a key on every frame; a few keys would cut
      // across them.
      const way = { x: traced(length, share => place(share).x), y: traced(length, share => place(share).y) };
      // The head comes last in the list and therefore lies over its own trail.
      if (!behind) return { sprite: 'star', colour, ...way, size: 0.42 };
      // The trail shrinks towards its end: 0.16, 0.13 and 0.1.
      return { sprite: 'disc', colour: light(colour, 0.4), ...way, size: 0.19 - behind * 0.03 };
    }),
  );
  return {
    length,
    loop: true,
    layers: [{ sprite: 'frame', colour, alpha: pulse(length, 60, 100) }, ...runners],
  };
}

/** The same round something round, 130 wide. */
export const runningRing = (colour: string): Clip => ({
  length: 40,
  loop: true,
  layers: [
    { sprite: 'ring', colour, size: pulse(40, 0.8, 0.85), alpha: pulse(40, 60, 100) },
    ...[0, 180].map((from): Layer => ({ sprite: 'comet', colour, size: 0.82, r: spin(40, 1, from) })),
    ...motes(4, 40, { colour, width: 120, height: 70, size: 0.4, atY: 30 }),
  ],
});

/** Hugs the medal of an entrance, and leaves its foot free for the name. */
export const runningArch = (colour: string): Clip => ({
  length: 40,
  loop: true,
  layers: [
    { sprite: 'arch', colour, size: pulse(40, 0.44, 0.46), alpha: pulse(40, 60, 100) },
    { sprite: 'comet', colour, size: 0.45, r: '0 140, 40 285', alpha: between(0, 40) },
    ...motes(3, 40, { colour, width: 56, height: 36, size: 0.28, atY: 6 }),
  ],
});

/** A light that sweeps along a bar 240 long. */
export const sweep = (way: 1 | -1): Clip => ({
  length: 40,
  loop: true,
  layers: [
    {
      sprite: 'streak',
      colour: AMBER,
      x: `0 ${-110 * way}, 32 ${120 * way}`,
      sx: `0 ${0.05 * way}, 16 ${0.8 * way}, 32 ${0.3 * way}`,
      sy: 0.5,
      alpha: between(0, 34),
    },
    {
      sprite: 'star',
      colour: AMBER,
      x: `0 ${-110 * way}, 32 ${120 * way}`,
      size: 0.5,
      alpha: between(0, 34),
    },
  ],
});

/** A cell whose content has just changed. */
export const RENEWAL: Clip = {
  length: 18,
  layers: [
    { sprite: 'frame', colour: AMBER, size: '0 1, 14 1.4', alpha: between(0, 14) },
    flash(PALE_GOLD, 0, 1.1),
    ...sparks(7, 3, { colour: PALE_GOLD, from: 1, spread: 62, size: 0.5 }),
  ],
};

/** Light closes in on a cell, before it bursts. */
export const CLOSING_IN: Clip = {
  length: 6,
  layers: [
    { sprite: 'ring', colour: AMBER, size: '0 1, 6 0.3', alpha: '0 30, 6 100' },
    { sprite: 'core', colour: PALE_GOLD, size: '0 0.2, 6 0.8', alpha: '0 30, 6 100' },
  ],
};

/**
 * `RISING` takes over these layers with a length of its own, 22 frames. The latest spark starts at
 * frame 4 and ends at 18, so both clips have room for it; longer lives must fit both.
 */
export const burst = (colour: string): Clip => ({
  length: 20,
  layers: [
    { sprite: 'rays', colour, r: '0 0, 20 30', size: '0 0.2, 5 0.7, 16 0.85', alpha: between(0, 16) },
    shockwave(colour, [0, 13], 0.95),
    flash(light(colour, 0.4), 0, 1.1),
    ...sparks(9, 17, { colour, from: 1, life: 14, spread: 80, up: 16, size: 0.55 }),
  ],
});

/** Something has grown: arrows rise through a burst. */
export const RISING: Clip = {
  length: 22,
  layers: [
    ...burst('#4fd894').layers,
    ...rows('-28 2, 26 5, 0 0').map(
      ([atX, start]): Layer => ({
        sprite: 'pointer',
        colour: '#6fe08a',
        atX,
        r: 180,
        size: atX ? 0.55 : 0.8,
        y: `${start} 10, ${start + 16} -64`,
        alpha: between(start, start + 16),
      }),
    ),
  ],
};

/** A seal turns and closes, and what it held breaks out. */
export const awakening = (colour: string): Clip => ({
  length: 36,
  layers: [
    { sprite: 'rays', colour, r: '12 0, 36 40', size: '12 0.3, 18 1.7, 36 2', alpha: between(12, 36) },
    {
      sprite: 'seal',
      colour,
      r: '0 0, 14 220, 30 250',
      size: '0 1.7, 12 0.8, 18 1.5, 30 1.6',
      alpha: '0 0, 5 100, 20 100, 30 0',
    },
    shockwave(colour, [13, 28], 2.6),
    flash(light(colour, 0.4), 12, 2.6),
    ...sparks(14, 41, { colour, from: 13, life: 18, spread: 200, size: 0.9 }),
  ],
});

/** The glory behind a hero who has just joined. */
export const GLORY: Clip = {
  length: 240,
  loop: true,
  layers: [
    { sprite: 'disc', colour: AMBER, size: pulse(240, 3.2, 3.8), alpha: '0 60' },
    { sprite: 'rays', colour: PALE_GOLD, size: 2.7, r: spin(240) },
    { sprite: 'rays', colour: AMBER, size: 2.1, r: spin(240, -1), alpha: '0 70' },
    { sprite: 'ring', colour: PALE_GOLD, size: pulse(240, 2.1, 2.25), alpha: '0 70' },
  ],
};

/**
 * Two flat pictures pass for one turning card. The back narrows to a sliver by frame 12, and the
 * front widens from the same sliver after it. Opacity changes hands between frames 11 and 12, when
 * both have the same width, height and `y`, so the swap does not show. The flash peaks at 13 and
 * covers what is left of it. The front then overshoots to 1.08 and settles at 1 by frame 22.
 */
export const CARD_FLIP: Clip = {
  length: 30,
  layers: [
    {
      sprite: 'disc',
      colour: '#ffb84a',
      size: '0 0.6, 10 1.1, 13 2.3, 22 1.9, 30 1.7',
      alpha: '0 0, 8 30, 13 100, 22 60, 30 50',
    },
    {
      sprite: 'cardBack',
      colour: '#22324b',
      sx: '0 1, 3 1.04, 12 0.02, 30 0.02',
      sy: '0 1, 3 0.97, 12 1.1, 30 1.1',
      y: '0 0, 3 4, 12 -14, 30 -14',
      alpha: '0 100, 11 100, 12 0, 30 0',
    },
    {
      sprite: 'cardFront',
      colour: '#f0a83a',
      sx: '0 0.02, 12 0.02, 18 1.08, 22 1, 30 1',
      sy: '0 1.1, 12 1.1, 18 0.98, 22 1, 30 1',
      y: '0 -14, 12 -14, 19 3, 24 0, 30 0',
      alpha: '0 0, 11 0, 12 100, 30 100',
    },
    {
      sprite: 'core',
      colour: '#ffe08a',
      size: '0 0.4, 11 0.6, 14 1.7, 21 1, 30 0.8',
      alpha: '0 0, 10 0, 13 100, 20 0, 30 0',
    },
    ...sparks(12, 13, { colour: '#ffe9a0', from: 12, life: 14, spread: 120 }),
  ],
};

/** A money tree sheds its coins. */
export const COIN_SHOWER: Clip = {
  length: 34,
  layers: [
    flash(PALE_GOLD, 0, 2),
    ...Array.from({ length: 16 }, (_, i): Layer => {
      // Steps of 5 within 12 give 0, 5, 10, 3, 8 and so on, reaching every start from 0 to 11
      // before one repeats. The latest coin fades out at frame 33 of 34, while it is still
      // falling.
      const start = (i * 5) % 12;
      // Multiples of 0.618 spread the coins evenly without a visible pattern, from -210 to 210.
      // Coin 0 lands at -210, coin 1 at about 50 and coin 2 at about -111.
      const aside = (((i * 0.618) % 1) - 0.5) * 420;
      return {
        sprite: 'coin',
        colour: '#f2c14e',
        x: `${start} ${aside / 4}, ${start + 22} ${aside}`,
        y: `${start} 0, ${start + 7} ${-70 - (i % 4) * 24}, ${start + 24} 260`,
        sx: `${start} 1, ${start + 6} 0.25, ${start + 12} 1, ${start + 18} 0.25`,
        r: i * 25,
        alpha: between(start, start + 22),
      };
    }),
  ],
};
