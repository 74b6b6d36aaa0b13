/** Numbers from 0 up to 1 that are the same for the same seed, on any machine. */
export function seededRandom(seed: string): () => number {
  let state = 0;
  for (const character of seed) state = Math.imul(state, 31) + character.codePointAt(0)!;
  return () => {
    state = (state + 0x9e37_79b9) | 0;
    let bits = Math.imul(state ^ (state >>> 16), 0x85eb_ca6b);
    bits = Math.imul(bits ^ (bits >>> 13), 0xc2b2_ae35);
    return ((bits ^ (bits >>> 16)) >>> 0) / 2 ** 32;
  };
}

/** One of the choices; undefined only when there are none. */
export function pick<T>(choices: ArrayLike<T>, random: () => number = Math.random): T {
  return choices[Math.floor(random() * choices.length)];
}

/** One of the choices, each as likely as it has lots. */
export function pickByLots<T>(choices: readonly T[], lotsOf: (choice: T) => number): T {
  let lot = Math.random() * choices.reduce((sum, choice) => sum + lotsOf(choice), 0);
  return choices.find(choice => {
    lot -= lotsOf(choice);
    return lot < 0;
  })!;
}

/** A whole number from the lower of the two to the higher, both included. */
export function between(a: number, b: number): number {
  return Math.min(a, b) + Math.floor(Math.random() * (Math.abs(a - b) + 1));
}
