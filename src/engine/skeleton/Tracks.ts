import type { Key } from '../formats';

/** One number of a pose as it changes from frame to frame; `values` are those of the keys. */
export interface Track {
  channel: number;
  keys: readonly Key[];
  values: readonly number[];
}

/** A key is its frame, its value, and the change per frame from there on. */
const KEY_SIZE = 3;

/** The tracks of one action. They lie in one block of memory, since every figure reads all of them in every frame. */
export class Tracks {
  /** The number of the pose that each drives. */
  readonly channels: readonly number[];
  /** Track after track, each between two frames that are never reached. */
  readonly #keys: Float64Array;
  /** The key of each that was asked for last: the next is nearly always the same one or its neighbour. */
  readonly #cursors: Int32Array;

  constructor(tracks: readonly Track[]) {
    const block: number[] = [];
    this.channels = tracks.map(({ channel }) => channel);
    this.#cursors = Int32Array.from(tracks, ({ keys, values }) => {
      block.push(-Number.MAX_VALUE, values[0], 0);
      const first = block.length;
      let frame = 0;
      keys.forEach(({ duration = 1, tweenEasing }, index) => {
        const glides = typeof tweenEasing === 'number' && duration > 0 && index + 1 < keys.length;
        block.push(frame, values[index], glides ? (values[index + 1] - values[index]) / duration : 0);
        frame += duration;
      });
      block.push(Number.POSITIVE_INFINITY, 0, 0);
      return first;
    });
    this.#keys = Float64Array.from(block);
  }

  /** Writes their values at a frame into the pose. */
  write(pose: Float64Array, frame: number): void {
    const { channels } = this;
    const keys = this.#keys;
    const cursors = this.#cursors;
    for (let track = 0; track < channels.length; track++) {
      let key = cursors[track];
      while (keys[key + KEY_SIZE] <= frame) key += KEY_SIZE;
      while (keys[key] > frame) key -= KEY_SIZE;
      cursors[track] = key;
      pose[channels[track]] = keys[key + 1] + keys[key + 2] * (frame - keys[key]);
    }
  }
}
