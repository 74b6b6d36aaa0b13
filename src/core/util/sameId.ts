/**
 * Ids arrive as numbers from the server, and as texts from the gate and from the keys of maps: 7 and "7" are the same.
 * This is the program's one loose comparison.
 */
export function sameId(a: unknown, b: unknown): boolean {
  // biome-ignore lint/suspicious/noDoubleEquals: that is the point
  return a == b;
}
