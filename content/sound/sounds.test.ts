/*
 * Renders every effect and tune and checks measurable traits: loudness, quiet ends, pitch, looping
 * and the reading of scores.
 */
import { describe, expect, it } from 'vitest';
import { sounds as effects } from './effects.sounds';
import { flute, zither } from './instruments';
import { sounds as music } from './music.sounds';
import { notesOf } from './score';
import { sampleRate, Tape } from './Tape';

/**
 * Root mean square, so that one loud peak does not count as a loud sound.
 */
const loudness = (samples: Float32Array) =>
  Math.sqrt(samples.reduce((sum, sample) => sum + sample ** 2, 0) / samples.length);

/** How strongly a pitch sounds in the samples. */
function strength(samples: Float32Array, pitch: number): number {
  const along = (wave: (angle: number) => number) =>
    samples.reduce((sum, sample, i) => sum + sample * wave((2 * Math.PI * pitch * i) / sampleRate), 0);
  // Combining sine and cosine makes the result independent of the phase at which the tone starts.
  return Math.hypot(along(Math.sin), along(Math.cos));
}

describe('sounds', () => {
  it.each(effects)('$path can be heard, and starts and ends without a click', ({ samples }) => {
    const heard = samples();
    expect(loudness(heard)).toBeGreaterThan(0.02);
    expect(Math.abs(heard[0]!) + Math.abs(heard.at(-1)!)).toBeLessThan(0.001);
  });

  it.each(music)('$path is gentle and has no silent second', ({ samples }) => {
    const heard = samples();
    expect(loudness(heard)).toBeLessThan(0.16);
    // The last window may be shorter than a second.
    for (let start = 0; start < heard.length; start += sampleRate) {
      expect(loudness(heard.subarray(start, start + sampleRate))).toBeGreaterThan(0.01);
    }
  });

  it('carries what rings past the end of a loop over to its start', () => {
    // The note lasts from 1.5 to 2.5 seconds, so on the two-second loop its last half second wraps
    // to the start, which is otherwise empty.
    const straight = new Tape(3).play(zither(440, 1), 1.5).master(1);
    const looped = new Tape(2, true).play(zither(440, 1), 1.5).master(1);
    expect(looped.subarray(0, 500)).toEqual(straight.subarray(2 * sampleRate, 2 * sampleRate + 500));
  });

  it.each([zither(440), flute(440, 1)])('plays in tune', voice => {
    const heard = new Tape(1).play(voice).master(1);
    // 415 and 466 Hz lie a semitone below and above 440.
    expect(strength(heard, 440)).toBeGreaterThan(10 * Math.max(strength(heard, 415), strength(heard, 466)));
  });

  it('reads held notes, rests and octaves, and refuses a bar of the wrong length', () => {
    // The rest at step 3 ends the first note at length 3.
    expect(notesOf(["1 - - 0 1' 1, - -"], 200)).toEqual([
      { pitch: 200, start: 0, length: 3 },
      { pitch: 400, start: 4, length: 1 },
      { pitch: 100, start: 5, length: 3 },
    ]);
    expect(() => notesOf(['1 2 3'], 200)).toThrow('steps');
  });
});
