export const sampleRate = 22_050;

/** A sound as its level at each moment, asked for once a sample from 0 seconds on. */
export interface Voice {
  seconds: number;
  at: (time: number) => number;
}

export interface SoundSource {
  path: string;
  samples: () => Float32Array;
}

/** Delays in seconds and levels of a valley's echoes; no delay is a multiple of another, so none rings. */
const echoes = [
  [0.043, 0.2],
  [0.071, 0.17],
  [0.113, 0.15],
  [0.167, 0.13],
  [0.241, 0.11],
  [0.331, 0.09],
  [0.449, 0.07],
  [0.593, 0.05],
  [0.773, 0.03],
] as const;

/** Voices are laid on a tape one over the other. On a loop, what rings past the end goes on at the start. */
export class Tape {
  private samples: Float32Array;

  constructor(
    seconds: number,
    private readonly loops = false,
  ) {
    this.samples = new Float32Array(Math.round(seconds * sampleRate));
  }

  play(voice: Voice, start = 0, level = 1): this {
    const first = Math.round(start * sampleRate);
    const count = Math.round(voice.seconds * sampleRate);
    for (let i = 0; i < count; i++) this.add(first + i, voice.at(i / sampleRate) * level * soften(i, count));
    return this;
  }

  echo(strength: number): this {
    const dry = this.samples;
    this.samples = dry.slice();
    for (const [delay, level] of echoes) {
      const shift = Math.round(delay * sampleRate);
      let dulled = 0;
      for (let i = 0; i < dry.length; i++) {
        dulled += (dry[i]! - dulled) * 0.4;
        this.add(i + shift, dulled * level * strength);
      }
    }
    return this;
  }

  /** The samples, with the loudest at a level. */
  master(peak: number): Float32Array {
    const { samples, loops } = this;
    const loudest = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
    return samples.map((sample, i) => ((sample * peak) / loudest) * (loops ? 1 : soften(i, samples.length)));
  }

  private add(index: number, level: number): void {
    const { length } = this.samples;
    if (this.loops || index < length) this.samples[index % length]! += level;
  }
}

/** A sound that starts or stops within one sample clicks. */
const soften = (index: number, count: number) => Math.min(1, index / 24, (count - 1 - index) / 600);
