/** Semitones of the five degrees, by their numbers in cipher notation. */
const degrees: Record<string, number> = { 1: 0, 2: 2, 3: 4, 5: 7, 6: 9 };

/** Pitch of a degree over a key note; each ' lifts it an octave, each , lowers it one. */
export function pitchOf(sign: string, key: number): number {
  const semitones = degrees[sign[0]!];
  if (semitones === undefined) throw new Error(`"${sign}" is not in the five-tone scale`);
  const count = (mark: string) => sign.split(mark).length - 1;
  return key * 2 ** (semitones / 12 + count("'") - count(','));
}

export interface Note {
  pitch: number;
  /** Start and length in half beats. */
  start: number;
  length: number;
}

export const stepsInBar = 8;

/** Reads bars of eight half beats each: a degree starts a note, "-" holds it, "0" is silence. */
export function notesOf(bars: readonly string[], key: number): Note[] {
  const notes: Note[] = [];
  bars.forEach((bar, number) => {
    const signs = bar.split(' ');
    if (signs.length !== stepsInBar) throw new Error(`The bar "${bar}" has not ${stepsInBar} steps`);
    signs.forEach((sign, step) => {
      if (sign === '-') notes.at(-1)!.length++;
      else if (sign !== '0')
        notes.push({ pitch: pitchOf(sign, key), start: number * stepsInBar + step, length: 1 });
    });
  });
  return notes;
}
