import type { Key } from '../formats';

/** One number of an action as it changes from frame to frame. */
export class Track {
  readonly #frames: number[] = [];
  readonly #values: number[] = [];
  /** Change per frame from each key on. */
  readonly #slopes: number[] = [];
  /** The key asked for last: the next is nearly always the same one or its neighbour. */
  #key = 0;

  /** `channel` says which number of the pose it drives; `values` are those of the keys. */
  constructor(
    readonly channel: number,
    keys: readonly Key[],
    values: readonly number[],
  ) {
    let frame = 0;
    keys.forEach(({ duration = 1, tweenEasing }, index) => {
      const glides = typeof tweenEasing === 'number' && duration > 0 && index + 1 < keys.length;
      this.#frames.push(frame);
      this.#values.push(values[index]);
      this.#slopes.push(glides ? (values[index + 1] - values[index]) / duration : 0);
      frame += duration;
    });
  }

  valueAt(frame: number): number {
    const frames = this.#frames;
    let key = this.#key;
    while (key + 1 < frames.length && frames[key + 1] <= frame) key++;
    while (key > 0 && frames[key] > frame) key--;
    this.#key = key;
    return this.#values[key] + this.#slopes[key] * (frame - frames[key]);
  }
}
