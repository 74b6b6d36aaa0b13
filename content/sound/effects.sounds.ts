/*
 * Synthesises the short effects from recipes instead of recordings. Each recipe makes a new tape,
 * lays voices on it at chosen seconds and levels, and may finish with an echo; the exported list
 * pairs each recipe with its path and scales the result to its peak. Echo has to come after the
 * voices it should repeat, because it works on what the tape holds at that moment. Voices carry
 * running state such as phase or filter memory, so recipes call an instrument anew for each play
 * and never share one voice between two.
 */
import { bell, drum, flute, glide, gong, rush, woodBlock, zither } from './instruments';
import { pitchOf } from './score';
import { type SoundSource, Tape, type Voice } from './Tape';

/** The key of the city's and the battle's tunes, so that effects never jar with them. */
const key = 587.33;

/** Degrees one after the other, `gap` seconds apart. */
function run(tape: Tape, signs: string, gap: number, instrument: (pitch: number) => Voice): Tape {
  // Notes overlap when they ring longer than the gap. In "tune" the signs 5 6 2' with a gap of
  // 0.09 start at 0, 0.09 and 0.18 seconds, at about 880, 988 and 1319 Hz. Rests and holds are not
  // understood here: "0" or "-" makes pitchOf throw. The tape does not loop, so whatever rings
  // past its end is cut; a longer run needs a longer tape.
  for (const [i, sign] of signs.split(' ').entries()) tape.play(instrument(pitchOf(sign, key)), i * gap);
  // The same tape comes back, so further voices can be chained. Their start times count from the
  // start of the tape, not from the end of the run: in "win" the gong at 0.48 falls on the seventh
  // note, 6 * 0.08.
  return tape;
}

/** One voice three times, `gap` seconds apart. */
function thrice(tape: Tape, gap: number, voice: (step: number) => Voice): Tape {
  // The voice is built inside the loop, so each strike has fresh state and can differ by its step:
  // "quake" starts its glides at 170, 145 and 120 Hz, at 0, 0.11 and 0.22 seconds.
  for (const step of [0, 1, 2]) tape.play(voice(step), step * gap);
  // As with run, later voices chained on this tape are timed from its start.
  return tape;
}

/**
 * The length also sets how fast a bell dies: its ground tone decays at 4.5 / 0.7, about 6.4 a
 * second, against 1.8 for the default 2.5 seconds. It has therefore sunk to about 1% when it is
 * cut.
 */
const shortBell = (pitch: number) => bell(pitch, 0.7);
/**
 * Loudest at 0.55 * 0.22, about 0.12 seconds, which is where "slash" places its crack and bell.
 * Changing the length or the peak means moving those too. It is a function because the filter
 * inside a rush remembers its last sample.
 */
const blade = () => rush({ seconds: 0.22, from: 900, to: 3000, peak: 0.55 });
/**
 * The peak comes after 0.03 * 0.14, about 4 milliseconds, so the noise bursts out at once and then
 * falls in pitch as it fades.
 */
const crack = () => rush({ seconds: 0.14, from: 2400, to: 700, peak: 0.03 });

/** What each effect is made of, and how loud it is at most. */
const effects: Record<string, [level: number, record: () => Tape]> = {
  hit: [0.35, () => new Tape(0.4).play(woodBlock(740)).play(bell(key * 2, 0.35), 0.03, 0.3)],
  anvil: [
    0.3,
    () =>
      new Tape(0.5)
        .play(crack(), 0, 0.5)
        .play(bell(key * 3, 0.45))
        .play(woodBlock(440), 0, 0.5),
  ],
  win: [
    0.6,
    () =>
      run(new Tape(2.4), "5, 1 2 3 5 6 1'", 0.08, zither)
        .play(drum(), 0, 0.4)
        .play(flute(key * 2, 0.8), 0.5, 0.6)
        .play(gong(key / 4), 0.48, 0.5)
        .echo(1),
  ],
  lost: [
    0.5,
    () =>
      run(new Tape(2.6), '3 2 1 6, 3,', 0.24, zither)
        .play(flute(pitchOf('6,', key), 0.9), 0.72, 0.5)
        .play(gong(pitchOf('6,,,', key)), 0.96, 0.4)
        .echo(1),
  ],
  zywin: [
    0.6,
    () =>
      run(new Tape(2.2), "1 3 5 1' 2' 3' 5'", 0.07, bell)
        .play(zither(key / 2), 0.42)
        .echo(1.2),
  ],
  zylost: [
    0.45,
    () =>
      run(new Tape(1.5), '5 3 6,', 0.18, pitch => flute(pitch, 0.2))
        .play(woodBlock(420), 0.6, 0.6)
        .echo(1),
  ],
  swing: [0.4, () => new Tape(0.3).play(blade())],
  blow: [0.6, () => new Tape(0.3).play(glide(280, 110, 0.2)).play(crack(), 0, 0.9)],
  slash: [0.55, () => new Tape(0.6).play(blade()).play(crack(), 0.12).play(bell(2350, 0.4), 0.12, 0.3)],
  fire: [
    0.55,
    () =>
      new Tape(0.9)
        .play(rush({ seconds: 0.85, from: 260, to: 1100, flutter: 23 }))
        .play(glide(200, 70, 0.5), 0.2, 0.5),
  ],
  thunder: [
    0.65,
    () =>
      new Tape(1.3)
        .play(crack())
        .play(crack(), 0.07)
        .play(rush({ seconds: 1.2, from: 520, to: 110, peak: 0.06, flutter: 13 }), 0.05)
        .echo(1),
  ],
  water: [
    0.5,
    () =>
      run(new Tape(0.9), "3 1' 5 2' 6", 0.1, pitch => glide(pitch * 0.5, pitch, 0.14)).play(
        rush({ seconds: 0.85, from: 1800, to: 600, flutter: 9 }),
        0,
        1.6,
      ),
  ],
  ice: [0.45, () => run(new Tape(0.9), "6'' 3'' 5'' 1'' 2''", 0.045, shortBell).play(crack(), 0, 0.8)],
  wind: [
    0.45,
    () =>
      new Tape(1)
        .play(rush({ seconds: 0.7, from: 400, to: 1700, peak: 0.6 }))
        .play(rush({ seconds: 0.6, from: 1500, to: 500 }), 0.35),
  ],
  heal: [0.45, () => run(new Tape(1.3), "1 3 5 1'", 0.1, shortBell).echo(1.4)],
  shield: [
    0.5,
    () =>
      new Tape(1.2)
        .play(bell(key / 2, 1.1))
        .play(bell(key * 0.75, 1.1), 0.04, 0.7)
        .play(rush({ seconds: 0.3, from: 500, to: 1600 }), 0, 0.4),
  ],
  chop: [
    0.6,
    () =>
      new Tape(0.5)
        .play(crack())
        .play(glide(220, 70, 0.35), 0, 0.8)
        .play(bell(1170, 0.4), 0, 0.35),
  ],
  stab: [
    0.5,
    () =>
      thrice(new Tape(0.4), 0.045, step =>
        rush({ seconds: 0.09, from: 3200 - step * 500, to: 1200, peak: 0.1 }),
      ).play(glide(420, 180, 0.15), 0, 0.4),
  ],
  bowstring: [
    0.45,
    () =>
      new Tape(0.45).play(zither(key / 3, 0.3)).play(rush({ seconds: 0.2, from: 3200, to: 1500 }), 0.02, 0.6),
  ],
  arrow: [0.45, () => new Tape(0.25).play(woodBlock(330)).play(crack(), 0, 0.5)],
  arrows: [
    0.5,
    () =>
      thrice(new Tape(0.5), 0.07, step => woodBlock(300 + step * 50)).play(
        rush({ seconds: 0.35, from: 3000, to: 1200, flutter: 26 }),
        0,
        0.7,
      ),
  ],
  whistle: [
    0.5,
    () =>
      new Tape(0.7)
        .play(glide(2600, 1100, 0.6), 0, 0.3)
        .play(blade())
        .play(glide(260, 90, 0.3), 0.11, 0.8),
  ],
  tune: [0.4, () => run(new Tape(0.7), "5 6 2'", 0.09, pitch => flute(pitch, 0.12)).echo(1)],
  lash: [
    0.45,
    () =>
      new Tape(0.3)
        .play(rush({ seconds: 0.07, from: 1500, to: 3400, peak: 0.9 }))
        .play(rush({ seconds: 0.08, from: 1800, to: 3400, peak: 0.9 }), 0.1)
        .play(woodBlock(1500), 0.06, 0.5),
  ],
  petals: [
    0.4,
    () =>
      run(new Tape(0.9), "2' 1' 6 5 3", 0.04, pitch => zither(pitch, 0.6)).play(
        rush({ seconds: 0.5, from: 2400, to: 1400, flutter: 17 }),
        0,
        0.4,
      ),
  ],
  claw: [
    0.5,
    () =>
      new Tape(0.3)
        .play(rush({ seconds: 0.24, from: 2800, to: 800, peak: 0.1, flutter: 70 }))
        .play(glide(240, 120, 0.15), 0, 0.4),
  ],
  bite: [0.55, () => new Tape(0.3).play(woodBlock(520)).play(woodBlock(310), 0.04).play(crack(), 0.04, 0.7)],
  orb: [0.45, () => new Tape(0.5).play(glide(300, 900, 0.2), 0, 0.6).play(bell(key * 1.5, 0.4), 0.03)],
  gather: [
    0.35,
    () =>
      new Tape(0.7)
        .play(rush({ seconds: 0.32, from: 300, to: 2200, peak: 0.85 }))
        .play(bell(key * 2, 0.4), 0.24, 0.5),
  ],
  quake: [
    0.7,
    () =>
      thrice(new Tape(1), 0.11, step => glide(170 - step * 25, 55, 0.5)).play(
        rush({ seconds: 0.9, from: 700, to: 140, peak: 0.04, flutter: 19 }),
      ),
  ],
  sunder: [
    0.7,
    () =>
      new Tape(1.2)
        .play(crack())
        .play(glide(200, 50, 0.7))
        .play(gong(key / 3), 0, 0.7)
        .echo(0.8),
  ],
  swords: [
    0.55,
    () =>
      run(new Tape(1), "1'' 5' 2'' 6' 3'' 5'", 0.04, pitch => bell(pitch, 0.35))
        .play(blade(), 0, 1.5)
        .play(drum(), 0.16),
  ],
  host: [
    0.7,
    () =>
      run(new Tape(1.6), "3'' 2'' 1'' 6' 5' 3' 2'", 0.03, pitch => bell(pitch, 0.3))
        .play(drum(), 0.2, 1.4)
        .play(gong(key / 2), 0.2, 1.4)
        .echo(1),
  ],
  chime: [0.45, () => thrice(new Tape(1.3), 0.13, () => bell(key * 3, 0.8)).echo(1.2)],
  blaze: [
    0.6,
    () =>
      new Tape(1)
        .play(rush({ seconds: 0.95, from: 1400, to: 240, peak: 0.1, flutter: 31 }))
        .play(drum(), 0, 0.6),
  ],
  snow: [
    0.45,
    () =>
      run(new Tape(1.1), "5'' 2'' 6' 3'", 0.08, shortBell)
        .play(rush({ seconds: 0.9, from: 3200, to: 1800 }), 0, 0.5)
        .echo(1),
  ],
  poison: [
    0.45,
    () =>
      run(new Tape(0.8), '1, 3, 6,, 2, 5,, 1,', 0.09, pitch => glide(pitch * 0.6, pitch * 1.3, 0.12)).play(
        rush({ seconds: 0.7, from: 3000, to: 2400 }),
        0,
        0.3,
      ),
  ],
  wail: [
    0.45,
    () =>
      new Tape(1.1)
        .play(flute(key * 0.75, 0.6))
        .play(flute(key * 0.79, 0.6), 0.08)
        .play(glide(900, 300, 0.9), 0, 0.3)
        .echo(1.4),
  ],
  dragon: [
    0.7,
    () =>
      new Tape(1.3)
        .play(rush({ seconds: 1.1, from: 900, to: 200, peak: 0.15, flutter: 46 }))
        .play(glide(420, 130, 1.1), 0, 0.5)
        .play(drum(), 0.17)
        .echo(1),
  ],
  roar: [
    0.6,
    () =>
      new Tape(1)
        .play(rush({ seconds: 0.95, from: 420, to: 170, peak: 0.2, flutter: 34 }))
        .play(glide(170, 95, 0.9), 0.08, 0.35),
  ],
};

/**
 * The key of each recipe becomes the file name, so renaming one changes the path under which the
 * sound is found. Nothing is computed while this list is built.
 */
export const sounds: SoundSource[] = Object.entries(effects).map(([name, [level, record]]) => ({
  path: `sound/sound/${name}.mp3`,
  // Each call records on a new tape, so repeated calls do not pile up. Master divides by the
  // loudest sample, which makes the levels inside a recipe only relative: the 1.6 in "water" sets
  // the balance of its noise, not the final loudness. A recipe must leave some sound on the tape,
  // as a silent one would divide zero by zero.
  samples: () => record().master(level),
}));
