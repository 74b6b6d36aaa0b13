/*
 * Reads an animation track, which is a bare number or a list of "frame value" pairs, and either
 * writes it out again with changed values or turns it into a function of the frame. Both ways
 * start from the same parsed keys.
 */
import type { Track } from './Action';

/** Keys of a track or of any "frame value, frame value" text. */
const keysOf = (track: Track): [frame: number, value: number][] =>
  String(track)
    .split(',')
    .map(key => {
      const [frame, value] = key.trim().split(/\s+/).map(Number);
      // A part with one number has no frame: 15 becomes the key [0, 15], which curveOf treats as a
      // constant.
      return value === undefined ? [0, frame!] : [frame!, value];
    });

/** The same track with other values. */
export const revalue = (track: Track, change: (value: number) => number): string =>
  keysOf(track)
    .map(([frame, value]) => `${frame} ${change(value)}`)
    .join(', ');

/** A function of the frame that runs smoothly through all keys. */
export function curveOf(track: Track, length: number, loop = false): (frame: number) => number {
  const keys = keysOf(track);
  if (keys.length === 1) return () => keys[0]![1];
  const last = keys.length - 1;
  const neighbour = (i: number): [number, number] | undefined => {
    if (keys[i]) return keys[i];
    if (!loop) return undefined;
    // A loop's last key stands for its first, so both are skipped here: keys at 0, 24 and 48 with
    // length 48 put the neighbour before the first at 24 - 48 = -24.
    return i < 0 ? [keys[last - 1]![0] - length, keys[last - 1]![1]] : [keys[1]![0] + length, keys[1]![1]];
  };
  const slopes = keys.map((here, i) => {
    const [before, after] = [neighbour(i - 1), neighbour(i + 1)];
    if (!before || !after) return 0;
    const arriving = (here[1] - before[1]) / (here[0] - before[0]);
    const leaving = (after[1] - here[1]) / (after[0] - here[0]);
    // Harmonic mean: slopes 1 and 3 give 1.5. A turn or a flat side gives 0, which stops overshoot
    // at the key and avoids dividing by zero.
    return arriving * leaving <= 0 ? 0 : (2 * arriving * leaving) / (arriving + leaving);
  });
  return frame => {
    // Frames outside the keys hold the end values, so the search below finds a segment.
    if (frame <= keys[0]![0]) return keys[0]![1];
    if (frame >= keys[last]![0]) return keys[last]![1];
    const i = keys.findIndex((key, at) => frame >= key[0] && frame < keys[at + 1]![0]);
    const [[start, from], [end, to]] = [keys[i]!, keys[i + 1]!];
    const span = end - start;
    const t = (frame - start) / span;
    const [square, cube] = [t * t, t * t * t];
    return (
      from * (2 * cube - 3 * square + 1) +
      slopes[i]! * span * (cube - 2 * square + t) +
      to * (3 * square - 2 * cube) +
      slopes[i + 1]! * span * (cube - square)
    );
  };
}
