/** Takes from today's browser or mini-game runtime what the oldest that play the game lack. It goes there as text. */
export function growOld(): void {
  const ofArrays = ['findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with'];
  const young: [owner: object, names: string[]][] = [
    [Array.prototype, ofArrays],
    [Object.getPrototypeOf(Int8Array.prototype), ofArrays],
    [globalThis, ['TransformStream', 'structuredClone', 'reportError']],
    [globalThis.AbortSignal ?? {}, ['timeout', 'any']],
  ];
  for (const [owner, names] of young) {
    for (const name of names) Reflect.deleteProperty(owner, name);
  }
}
