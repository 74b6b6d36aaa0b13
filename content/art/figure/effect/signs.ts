/*
 * Marks that loop over the map or a window, and two announcements that play once and clear
 * themselves away. All are constants, so their sparks are rolled once on loading and fly the same
 * way every time. Chinese text becomes a sprite through `words`, either whole or letter by letter
 * where each letter needs its own timing. The announcements are built around a moment of landing:
 * the text shrinks onto its place, and rings, flashes or sparks start on that frame. Their
 * backdrops are listed first, because later layers cover earlier ones.
 */
import { drawn } from '../drawing/Pen';
import { drawOgreHead } from '../monster/ogre';
import { AMBER, type Clip, type Layer } from './clip';
import { between, flash, motes, pulse, shockwave, sparks, spin, traced } from './motions';
import { type Sprite, words } from './sprites';

/** Marks and announcements that tell the player something. */

const CREAM = '#ffe9a8';
const LACQUER = '#4a1a14';

/** Where on the ground the player has tapped. */
export const TAP_MARK: Clip = {
  length: 20,
  loop: true,
  layers: [
    { ...shockwave('#3fd0b0', [0, 19], 0.62), flat: true },
    { sprite: 'ring', colour: '#3fd0b0', flat: true, size: 0.24 },
    { sprite: 'pointer', colour: '#6fe6c0', size: 0.7, y: pulse(20, -4, -16) },
  ],
};

/**
 * The ring is gone by frame 28, which leaves a short rest before the next one. The pointer needs
 * the full 30 frames to come back to -34, or it would jerk when the loop restarts.
 */
export const TARGET_MARK: Clip = {
  length: 30,
  loop: true,
  layers: [shockwave(AMBER, [0, 28], 0.8), { sprite: 'pointer', colour: '#ffc84a', y: pulse(30, -34, -48) }],
};

/** The guide's finger, which taps 0 0. */
export const FINGER: Clip = {
  length: 30,
  loop: true,
  layers: [
    shockwave(AMBER, [9, 24], 0.6),
    shockwave(CREAM, [14, 29], 0.75),
    {
      sprite: 'hand',
      colour: '#2c7d76',
      x: '0 14, 9 0, 14 0, 30 14',
      y: '0 20, 9 0, 14 0, 30 20',
      size: '0 1, 9 0.9, 14 0.9, 30 1',
    },
  ],
};

/** Letters that hop one after the other while the role finds its own way. */
export const FINDING_THE_WAY: Clip = {
  length: 44,
  loop: true,
  layers: [...'自动寻路中'].map((letter, i) => ({
    sprite: words(letter, 46, '#1d3a36'),
    colour: CREAM,
    atX: (i - 2) * 46,
    y: `${1 + i * 4} 0, ${6 + i * 4} -13, ${12 + i * 4} 0`,
  })),
};

/**
 * The comet goes round twice while the seal turns once. `spin` makes a single turn, hence the
 * track of 720 degrees. Both must be whole turns for the loop to close.
 */
export const LOADING: Clip = {
  length: 60,
  loop: true,
  layers: [
    { sprite: 'seal', colour: '#e0a83c', size: 0.6, r: spin(60) },
    { sprite: 'comet', colour: CREAM, size: 0.84, r: traced(60, share => share * 720) },
  ],
};

/** Two blades cross over those who fight. */
export const CLASH: Clip = {
  length: 24,
  loop: true,
  layers: [
    {
      sprite: 'sword',
      colour: '#e4475a',
      atX: -30,
      atY: -24,
      size: 0.62,
      r: '0 22, 8 22, 11 50, 14 45, 20 40, 24 22',
    },
    {
      sprite: 'sword',
      colour: '#57cfae',
      atX: 30,
      atY: -24,
      size: 0.62,
      r: '0 -22, 8 -22, 11 -50, 14 -45, 20 -40, 24 -22',
    },
    {
      sprite: 'core',
      colour: '#ffc04a',
      atY: -58,
      size: '0 0.1, 10 0.1, 12 0.75, 17 0.3, 24 0.1',
      alpha: '0 0, 10 0, 12 100, 18 0, 24 0',
    },
    ...sparks(6, 17, { colour: '#ffd86a', from: 10, life: 8, spread: 46, size: 0.5, atY: -58 }),
  ],
};

/**
 * Everything meets at frame 6: the stroke has reached its full width, the words have shrunk from
 * 2.4 to 0.94, and the ring and sparks set out. Stroke and words then hold until 42 and leave
 * together by 48, while the rays begin to fade earlier, at about frame 34.
 */
export const CONQUEST: Clip = {
  length: 48,
  layers: [
    { sprite: 'rays', colour: AMBER, r: '0 0, 48 50', size: '5 0.4, 12 2.4', alpha: between(5, 48) },
    { sprite: 'smear', colour: '#8e1f30', sx: '0 0.2, 6 1.6', sy: 1.5, alpha: '0 0, 3 100, 42 100, 48 0' },
    {
      sprite: words('攻略成功', 104, LACQUER),
      colour: CREAM,
      size: '0 2.4, 6 0.94, 9 1',
      alpha: '0 0, 4 100, 42 100, 48 0',
    },
    shockwave(AMBER, [6, 20], 3.4),
    ...sparks(14, 9, { colour: AMBER, from: 6, life: 22, spread: 300, size: 1 }),
  ],
};

/**
 * A sprite of its own, which a layer takes in place of a name. The layer's colour becomes the
 * skin; horn, hair and eye stay fixed. The inner `pen` is not the outer one: it draws the head as
 * a separate picture, which the outer one then stamps.
 */
const DEMON: Sprite = (pen, skin) => {
  const look = { skin, horn: '#f3e3bd', hair: '#33263a', eye: '#ffb52e' };
  const head = drawn(pen => drawOgreHead(pen, look, { rear: false, shut: false }));
  pen.stamp(head, [0, 0], 2.3);
};

/**
 * Shared by the stroke of ink and the two streaks, so that they come and go as one. The demon and
 * the letters also hold until 50 and vanish at 58, the end of the clip, so a new length has to
 * reach them too.
 */
const STAYING = '0 0, 3 100, 50 100, 58 0';

/** A stroke of ink tears across the field, a demon rises behind it in flames, and four letters slam down. */
export const BOSS_ENTRANCE: Clip = {
  length: 58,
  layers: [
    { sprite: 'disc', colour: '#b01020', size: 9, alpha: '0 0, 6 70, 16 40, 26 75, 38 40, 50 60, 58 0' },
    ...[-150, 150, -80, 80].map(
      (atX, i): Layer => ({
        sprite: 'flame',
        colour: i < 2 ? '#e02a1e' : '#ff6a2a',
        atX,
        atY: -50,
        r: atX / 8,
        sx: 2,
        sy: `4 0.2, ${12 + i} ${2 + i * 0.3}, ${22 + i * 2} 1.8, ${34 + i} ${2.2 + i * 0.3}, 54 1.6`,
        alpha: between(4, 56),
      }),
    ),
    {
      sprite: DEMON,
      colour: '#c9564a',
      y: '4 -20, 12 -126, 16 -112, 50 -118',
      size: '4 0.6, 12 1.1, 16 1, 58 1.07',
      alpha: '0 0, 4 0, 8 100, 50 100, 58 0',
    },
    {
      sprite: 'smear',
      colour: '#1c0d18',
      x: '0 -700, 5 0',
      sx: 2.3,
      sy: '0 0.6, 6 1.9, 50 1.9, 58 0.3',
      alpha: STAYING,
    },
    ...[-1, 1].map(
      (side): Layer => ({
        sprite: 'streak',
        colour: '#ff4a2a',
        atY: side * 78,
        x: `0 ${-400 * side}, 8 ${330 * side}, 58 ${370 * side}`,
        sx: 4.8 * side,
        sy: 0.5,
        alpha: STAYING,
      }),
    ),
    ...[...'强敌来袭'].flatMap((letter, i): Layer[] => {
      // Four letters centred on 0, at -189, -63, 63 and 189, which land at frames 12, 16, 20 and
      // 24. The 1.5 holds for four letters only. The sparks further down start at 24, with the
      // last landing.
      const [atX, lands] = [(i - 1.5) * 126, 12 + i * 4];
      // Unseen until four frames before landing and solid two frames before it, so the first
      // letter shows up after frame 8. By then it is already shrinking from three times its size.
      const alpha = `0 0, ${lands - 4} 0, ${lands - 2} 100, 50 100, 58 0`;
      // The flash follows its letter in the list and so covers it on landing, but later letters
      // still lie over it. `flash` sets no place sideways, so `atX` is added here.
      return [
        {
          sprite: words(letter, 128, '#a3141e'),
          colour: CREAM,
          atX,
          size: `${lands - 4} 3, ${lands} 0.92, ${lands + 3} 1`,
          alpha,
        },
        { ...flash('#ff6a2a', lands, 1.6), atX },
      ];
    }),
    ...sparks(12, 5, { colour: '#ff8a3a', from: 24, life: 24, spread: 330, up: 60, size: 0.8 }),
  ],
};

/** The circle that leads out of a map: gold over a dark well, which stands out on every floor. */
export const EXIT: Clip = {
  length: 120,
  loop: true,
  layers: [
    { sprite: 'disc', colour: '#101c5c', flat: true, size: 2.4 },
    { sprite: 'disc', colour: '#101c5c', flat: true, size: 2, alpha: pulse(120, 70, 100) },
    { sprite: 'seal', colour: '#ffb82e', flat: true, r: spin(120) },
    { sprite: 'beam', colour: '#ffc94a', sx: pulse(120, 1.5, 1.7), sy: 0.7, alpha: pulse(120, 45, 75) },
    ...motes(7, 120, { colour: '#ffd86a', width: 130, height: 150 }),
  ],
};

/**
 * The length given to `motes` must equal that of the clip, or the lights would jump when it loops.
 * They are a ninth of the way apart, so at frame 0 they already hang at all heights instead of
 * starting together from the ground.
 */
export const DRIFTING_LIGHTS: Clip = {
  length: 120,
  loop: true,
  layers: motes(9, 120, { colour: '#ffd86a', width: 200, height: 170, size: 0.4 }),
};
