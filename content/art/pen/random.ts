/** Repeatable chance: a number from `from` up to `to`, by default from 0 up to 1. */
export type Dice = (from?: number, to?: number) => number;

/** The same seed rolls the same numbers, so it draws the same picture. */
export function dice(seed: number): Dice {
  let state = (seed * 2654435761) >>> 0 || 1;
  return (from = 0, to = 1) => {
    state = (Math.imul(state ^ (state >>> 15), 2246822519) + 0x9e3779b9) >>> 0;
    const share = (((state ^ (state >>> 13)) >>> 0) % 100003) / 100003;
    return from + share * (to - from);
  };
}

export const oneOf = <T>(roll: Dice, choices: readonly T[]): T =>
  choices[Math.floor(roll(0, choices.length))]!;
