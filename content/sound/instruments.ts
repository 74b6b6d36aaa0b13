import { dice } from '@content/art/pen/random';
import { sampleRate, type Voice } from './Tape';

const turn = 2 * Math.PI;

/** Pitch as a multiple of the tone's, level, and how fast it dies. */
type Overtone = readonly [multiple: number, level: number, decay: number];

function struck(pitch: number, seconds: number, overtones: readonly Overtone[]): Voice {
  const heard = overtones.filter(([multiple]) => pitch * multiple < sampleRate * 0.4);
  // Each overtone is a point that circles and sinks: far cheaper than a sine and a power for every sample.
  const swings = heard.map(([multiple, level, decay]) => {
    const angle = (turn * pitch * multiple) / sampleRate;
    const keep = Math.exp(-decay / sampleRate);
    return { x: level, y: 0, cos: Math.cos(angle) * keep, sin: Math.sin(angle) * keep };
  });
  const at = () => {
    let sum = 0;
    for (const swing of swings) {
      const { x, y, cos, sin } = swing;
      swing.x = x * cos - y * sin;
      swing.y = x * sin + y * cos;
      sum += y;
    }
    return sum;
  };
  return { seconds, at };
}

/** A string plucked near its end, as on the zither: high overtones die first. */
export const zither = (pitch: number, seconds = 2.4) =>
  struck(
    pitch,
    seconds,
    [1, 2, 3, 4, 5, 6, 7, 8].map(n => [
      n * (1 + n * n * 0.0001),
      Math.sin(n * 0.42) / n ** 1.25,
      3.6 / seconds + n * 0.9,
    ]),
  );

export const bell = (pitch: number, seconds = 2.5) =>
  struck(pitch, seconds, [
    [1, 0.6, 4.5 / seconds],
    [2, 0.16, 7 / seconds],
    [2.76, 0.14, 11 / seconds],
    [5.4, 0.05, 20 / seconds],
  ]);

export const gong = (pitch: number) =>
  struck(
    pitch,
    3,
    [1, 1.51, 2.02, 2.47, 3.1, 4.2, 5.3].map((multiple, i) => [multiple, 0.4 / (i + 1), 1.5 + i * 0.4]),
  );

export const woodBlock = (pitch = 820) =>
  struck(pitch, 0.14, [
    [1, 0.7, 42],
    [2.3, 0.25, 70],
  ]);

/** A bamboo flute: soft onset, a little breath, and a vibrato that grows on long notes. */
export function flute(pitch: number, held: number): Voice {
  const release = 0.14;
  const breath = rush({ seconds: held + release, from: pitch * 2, to: pitch * 2, peak: 0.1 });
  let phase = 0;
  const at = (time: number) => {
    const vibrato = 0.005 * Math.min(1, time / 0.7) * Math.sin(turn * 5.2 * time);
    phase += (turn * pitch * (1 + vibrato - 0.02 * Math.exp(-time * 30))) / sampleRate;
    const swell =
      Math.min(1, time / 0.07, (held + release - time) / (release * 1.6)) * (1 - (0.25 * time) / held);
    return (
      swell *
      (0.5 * Math.sin(phase) +
        0.12 * Math.sin(2 * phase) +
        0.06 * Math.sin(3 * phase) +
        0.06 * breath.at(time))
    );
  };
  return { seconds: held + release, at };
}

/** A quiet held tone that swells and ebbs, as of a mouth organ far off. */
export const drone = (pitch: number, seconds: number): Voice => ({
  seconds,
  at: time =>
    Math.sin((Math.PI * time) / seconds) *
    (0.4 * Math.sin(turn * pitch * time) + 0.12 * Math.sin(turn * (2 * pitch + 0.6) * time)),
});

/** A tone that slides from one pitch to another as it dies: drums, thuds, drops. */
export function glide(from: number, to: number, seconds: number): Voice {
  let phase = 0;
  const at = (time: number) => {
    phase += (turn * (to + (from - to) * Math.exp((-time * 9) / seconds))) / sampleRate;
    // The overtone is what a phone's speaker gives of a low drum.
    return (Math.sin(phase) + 0.3 * Math.sin(2.3 * phase)) * Math.exp((-time * 5.5) / seconds);
  };
  return { seconds, at };
}

export const drum = () => glide(190, 88, 0.45);

export interface Rush {
  seconds: number;
  /** The pitch around which it sounds, at its start and at its end. */
  from: number;
  to: number;
  /** When it is loudest, as a share of its length. */
  peak?: number;
  /** Flickers in a second. */
  flutter?: number;
}

/** Noise through a moving band: wind, blades, fire and water. */
export function rush({ seconds, from, to, peak = 0.3, flutter = 0 }: Rush): Voice {
  const roll = dice(Math.round(from + to));
  let [low, band] = [0, 0];
  const at = (time: number) => {
    const share = time / seconds;
    const tuning = 2 * Math.sin((Math.PI * from * (to / from) ** share) / sampleRate);
    low += tuning * band;
    band += tuning * (roll(-1, 1) - low - 0.6 * band);
    const swell = share < peak ? share / peak : (1 - share) / (1 - peak);
    const flicker = flutter ? 0.7 + 0.3 * Math.sin(turn * flutter * time) : 1;
    return (band / Math.sqrt(tuning)) * swell ** 2 * flicker;
  };
  return { seconds, at };
}
