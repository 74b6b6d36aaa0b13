import { dice } from '../../pen/random';
import { polar, round } from '../drawing/points';
import type { Layer } from './clip';

/** Ways of moving that many effects share. */

/** A track with a key on every frame; `value` gets the share of the length that has passed. */
export const traced = (length: number, value: (share: number) => number): string =>
  Array.from({ length: length + 1 }, (_, frame) => `${frame} ${round(value(frame / length))}`).join(', ');

/** One even turn, clockwise or against the clock. */
export const spin = (length: number, way = 1, from = 0) => traced(length, share => from + share * 360 * way);

/** From one value to another and back. */
export const pulse = (length: number, from: number, to: number) =>
  `0 ${from}, ${length / 2} ${to}, ${length} ${from}`;

/** Opacity of what shows between two frames: it comes at once and fades over its last third. */
export const between = (from: number, to: number, strength = 100) =>
  `${from ? '0 0, ' : ''}${from} 0, ${from + 1} ${strength}, ${Math.round(to - (to - from) / 3)} ${strength}, ${to} 0`;

interface Burst {
  colour: string;
  sprite?: Layer['sprite'];
  /** They start within four frames of `from`. */
  from?: number;
  life?: number;
  spread?: number;
  size?: number;
  /** How far they rise on their way. */
  up?: number;
  atY?: number;
}

/** So many sparks that fly from one place. */
export function sparks(count: number, seed: number, burst: Burst): Layer[] {
  const { colour, sprite = 'star', from = 0, life = 12, spread = 90, size = 0.6, up = 0, atY = 0 } = burst;
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) => {
    const { x, y } = polar(((i + roll()) / count) * 360, spread * (0.45 + roll() * 0.6));
    const start = from + Math.floor(roll() * 4);
    const end = start + life;
    const full = size * (0.5 + roll() * 0.7);
    return {
      sprite,
      colour,
      atY,
      x: `${start} ${x / 10}, ${start + life / 4} ${x * 0.6}, ${end} ${x}`,
      y: `${start} ${y / 10}, ${start + life / 4} ${y * 0.5}, ${end} ${y * 0.8 - up}`,
      r: `${start} 0, ${end} ${roll() * 160 - 80}`,
      size: `${start} ${full * 0.3}, ${start + life * 0.35} ${full}, ${end} 0.05`,
      alpha: between(start, end),
    };
  });
}

interface Drift {
  colour: string;
  sprite?: Layer['sprite'];
  /** Width of the ground they rise from, and how high they get. */
  width: number;
  height: number;
  size?: number;
  atY?: number;
}

/** Things that rise one after the other for as long as a clip loops. */
export function motes(
  count: number,
  length: number,
  { colour, sprite = 'star', width, height, size = 0.45, atY = 0 }: Drift,
): Layer[] {
  return Array.from({ length: count }, (_, i) => {
    const age = (share: number) => (share + i / count) % 1;
    // Unseen at both ends of its way, where it jumps back to the ground.
    const presence = (share: number) => Math.max(0, Math.sin(age(share) * Math.PI) * 1.2 - 0.2);
    return {
      sprite,
      colour,
      atX: round((((i * 0.618) % 1) - 0.5) * width),
      atY,
      y: traced(length, share => -age(share) * height),
      size: traced(length, share => 0.01 + presence(share) * size),
    };
  });
}

/** A ring that widens and fades between two frames. */
export const shockwave = (colour: string, [from, to]: [number, number], size: number): Layer => ({
  sprite: 'ring',
  colour,
  size: `${from} ${size * 0.15}, ${from + (to - from) * 0.4} ${size * 0.75}, ${to} ${size}`,
  alpha: between(from, to),
});

/** A flash that is brightest two frames after it starts. */
export const flash = (colour: string, from: number, size: number): Layer => ({
  sprite: 'core',
  colour,
  size: `${from} ${size * 0.2}, ${from + 2} ${size}, ${from + 9} ${size * 0.5}`,
  alpha: between(from, from + 9),
});

/** The same layers further up or down. */
export const atHeight = (atY: number, ...layers: Layer[]) => layers.map(layer => ({ ...layer, atY }));
