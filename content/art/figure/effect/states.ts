/*
 * Builds the looping clips that show a lasting state on a fighter, keyed by state id. Each entry
 * passes its layers through lasting, which gives them one common length and turns looping on.
 * Movement comes from pulse, spin, traced and motes, which receive that same length so that their
 * cycles fit the loop. The ice state reuses ICE_SPIKES from the skills, so it stands where the
 * striking clip raised its spikes.
 */
import { polar } from '../drawing/points';
import type { Clip, Layer } from './clip';
import { motes, pulse, spin, traced } from './motions';
import { SKILL_SPRITES as drawn } from './skillSprites';
import { ICE_SPIKES } from './skills';

const LENGTH = 40;
const lasting = (...layers: Layer[]): Clip => ({ length: LENGTH, loop: true, layers });

/**
 * Takes the starting angle first and the share of the loop later, so three starts can be mapped to
 * three paths. Share 1 lands a full turn on from share 0, which closes the loop without a jump.
 * The radius of 40 nearly matches the ring in 2002, whose 78 times 0.5 is 39.
 */
const orbit = (start: number) => (share: number) => polar(start + share * 360, 40);

/** What stays on a fighter for as long as a buff does. */
export const STATE_CLIPS = {
  2001: lasting({
    sprite: 'bubble',
    colour: '#ffc84a',
    atY: -84,
    sx: pulse(LENGTH, 0.95, 1),
    sy: pulse(LENGTH, 1.25, 1.2),
    alpha: pulse(LENGTH, 70, 100),
  }),
  2002: lasting(
    { sprite: 'ring', colour: '#ffc04a', atY: -176, sx: 0.5, sy: 0.16, alpha: '0 70' },
    ...[0, 120, 240].map(orbit).map(
      (place): Layer => ({
        sprite: 'star',
        colour: '#ffb82e',
        atY: -176,
        x: traced(LENGTH, share => place(share).x),
        y: traced(LENGTH, share => place(share).y * 0.3),
        size: 0.55,
      }),
    ),
  ),
  2003: lasting(
    ...motes(7, LENGTH, { sprite: 'flame', colour: '#ff6a2a', width: 90, height: 90, size: 0.6, atY: 6 }),
  ),
  2004: lasting(
    ...motes(6, LENGTH, { sprite: 'puff', colour: '#6fc02e', width: 80, height: 130, size: 0.7, atY: -20 }),
  ),
  2005: lasting(
    ...ICE_SPIKES.map(
      ([atX, atY, r, size]): Layer => ({
        sprite: 'shard',
        colour: '#9fdcff',
        atX,
        atY,
        r,
        size,
        alpha: pulse(LENGTH, 70, 88),
      }),
    ),
    ...motes(3, LENGTH, { colour: '#bfeaff', width: 100, height: 110 }),
  ),
  2006: lasting(
    { sprite: 'ring', colour: '#ff4a3a', flat: true, size: pulse(LENGTH, 0.7, 0.78) },
    { sprite: 'comet', colour: '#ff8a3a', flat: true, size: 0.74, r: spin(LENGTH) },
    ...motes(5, LENGTH, { colour: '#ff6a3a', width: 100, height: 150 }),
  ),
  2007: lasting(
    ...motes(5, LENGTH, { sprite: 'leaf', colour: '#5fe08a', width: 90, height: 130, size: 0.7 }),
  ),
  2008: lasting(
    ...motes(4, LENGTH, {
      sprite: drawn.drop,
      colour: '#e8202a',
      width: 60,
      height: -80,
      size: 0.8,
      atY: -90,
    }),
  ),
  2009: lasting(
    ...motes(4, LENGTH, {
      sprite: 'pointer',
      colour: '#9a5ae0',
      width: 90,
      height: -90,
      size: 0.5,
      atY: -100,
    }),
  ),
  2010: lasting({ sprite: drawn.talisman, colour: '#b45cff', atY: -96, r: pulse(LENGTH, -8, 8), size: 0.7 }),
};
