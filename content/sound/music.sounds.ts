/*
 * Renders looping background tunes from written scores. Each tune gives a melody, a chord for each
 * bar, and patterns for plucking and drums; perform turns half beats into seconds and lays all
 * parts on one looping tape, which is then echoed and scaled. Voices keep state, so a new one is
 * made for every note and stroke.
 */
import { bell, drone, drum, flute, gong, woodBlock, zither } from './instruments';
import { notesOf, pitchOf, stepsInBar } from './score';
import { type SoundSource, Tape, type Voice } from './Tape';

/** Broken chords of the five-tone scale, named by their lowest note. */
const chords = {
  1: ['1,', '5,', '1', '3'],
  2: ['2,', '6,', '2', '5'],
  3: ['3,', '6,', '3', '5'],
  5: ['5,,', '2,', '5,', '2'],
  6: ['6,,', '3,', '6,', '1'],
};

/**
 * A score in half beats; perform alone turns it into seconds.
 */
interface Tune {
  /** Pitch of degree 1 in the accompaniment; the melody lies an octave higher. */
  key: number;
  /**
   * Two steps make one beat.
   */
  beatsAMinute: number;
  /** Bars of melody, each with its chord. */
  bars: [melody: string, chord: keyof typeof chords][];
  /** Who plays the melody, in the first half and in the second. */
  leads: [Lead, Lead];
  /** Which note of the chord is plucked on each half beat; "." is none. */
  picking: string;
  /** "D" great drum, "d" soft drum, "t" wood block. */
  beat?: string;
  /**
   * Multiplies the level of every echo; 0 would leave the tape dry.
   */
  echo: number;
}

/**
 * Makes a new voice for one note; seconds is the written length, which a lead may ignore.
 */
type Lead = (pitch: number, seconds: number) => Voice;
/**
 * Rings for its full 2.4 seconds however short the note is, so neighbours overlap.
 */
const plucked: Lead = pitch => zither(pitch);
const rung: Lead = pitch => bell(pitch, 3);
/**
 * The flute adds 0.14 seconds of release, so a note runs slightly into the next.
 */
const blown: Lead = (pitch, seconds) => {
  const voice = flute(pitch, seconds * 0.94);
  // A held tone seems louder than a plucked one of the same level.
  return { ...voice, at: time => voice.at(time) * 0.55 };
};

/**
 * Any other sign, such as ".", is a rest.
 */
const strokes: Record<string, [voice: () => Voice, level: number]> = {
  D: [drum, 0.5],
  d: [drum, 0.22],
  t: [woodBlock, 0.12],
};

function perform({ key, beatsAMinute, bars, leads, picking, beat = '', echo }: Tune): Float32Array {
  // Half of 60 / beatsAMinute: at 96 a step lasts 0.3125 seconds and a bar 2.5, so the 16 bars of
  // "city" take 40.
  const step = 30 / beatsAMinute;
  const barSeconds = step * stepsInBar;
  // Looping, so the last notes ring on over the first bar.
  const tape = new Tape(bars.length * barSeconds, true);

  // All bars are read in one go, so a "-" that opens a bar can hold the note before it.
  const melody = notesOf(
    bars.map(([signs]) => signs),
    key * 2,
  );
  for (const { pitch, start, length } of melody) {
    // With 16 bars the second lead takes over at step 64; a note held across that point keeps its
    // first player.
    const lead = leads[start < (bars.length * stepsInBar) / 2 ? 0 : 1];
    // Notes on odd steps fall between beats and are played softer.
    tape.play(lead(pitch, length * step), start * step, start % 2 ? 0.8 : 1);
  }

  bars.forEach(([, name], number) => {
    const start = number * barSeconds;
    const chord = chords[name].map(sign => pitchOf(sign, key));
    // A drone is silent at both ends, so it lasts 1.2 bars to overlap the next one and hide the
    // dip.
    tape.play(drone(chord[2]!, barSeconds * 1.2), start, 0.09);
    [...picking].forEach((place, i) => {
      // Digits index the four chord notes from 0. The pattern should have eight places, as further
      // ones would spill into the next bar.
      if (place !== '.') tape.play(zither(chord[Number(place)]!), start + i * step, i ? 0.34 : 0.5);
    });
    // The strokes share the bar evenly whatever their number: the 16 signs of "fight" are half a
    // step apart.
    [...beat].forEach((sign, i) => {
      const stroke = strokes[sign];
      if (stroke) tape.play(stroke[0](), start + (i * barSeconds) / beat.length, stroke[1]);
    });
    // Marks every fourth bar, with a gong if the tune has great drums, else with a bell three
    // octaves above the chord's lowest note.
    if (number % 4 === 0) tape.play(beat.includes('D') ? gong(chord[0]!) : bell(chord[0]! * 8), start, 0.14);
  });
  // The echo goes last so that it covers all parts.
  return tape.echo(echo).master(0.6);
}

/**
 * Every bar needs exactly eight signs separated by single spaces, or notesOf throws.
 */
const tunes: Record<string, Tune> = {
  city: {
    key: 293.66,
    beatsAMinute: 96,
    leads: [plucked, blown],
    picking: '01232.1.',
    echo: 1,
    bars: [
      ["3 - 3 5 6 1' 6 -", 1],
      ['5 - 3 2 3 - - -', 1],
      ['6, - 1 2 3 - 5 3', 6],
      ['2 - - 1 2 - - -', 5],
      ["3 - 3 5 6 - 1' 2'", 1],
      ['6 - 5 3 6 - - -', 6],
      ['5 - 3 5 2 - 3 2', 5],
      ['1 - - - - - 0 0', 1],
      ["6 - - 1' 6 - 5 -", 6],
      ['3 - 5 6 5 - - -', 1],
      ['2 - - 3 5 - 6 5', 2],
      ['3 - 2 1 3 - - 0', 6],
      ["5 - 6 - 1' - 6 5", 1],
      ['3 - - 2 1 - 6, -', 6],
      ['2 - 3 5 2 - 6, -', 5],
      ['1 - - - - - 0 0', 1],
    ],
  },
  field: {
    key: 261.63,
    beatsAMinute: 108,
    leads: [blown, plucked],
    picking: '0.213.21',
    beat: 'd.t..dt.',
    echo: 0.8,
    bars: [
      ['5 - - 6 5 3 2 -', 5],
      ['3 5 1 2 3 - - -', 1],
      ['2 - 2 3 6 - 5 3', 2],
      ['5 - - - - - 0 0', 5],
      ["6 - - 1' 2' - 1' 6", 6],
      ['5 6 3 2 1 - - -', 1],
      ['2 - 3 2 1 - 6, -', 2],
      ['5, - - - - - 0 0', 5],
      ["1' - 6 1' 5 - 3 5", 1],
      ["6 - 1' 6 3 - - -", 6],
      ['2 3 5 6 2 - 1 2', 2],
      ['3 - 5 3 2 - - -', 5],
      ["5 5 6 1' 3 - 2 1", 1],
      ['6, 1 2 3 6 - - -', 6],
      ['2 - 5 3 2 1 6, 1', 2],
      ['5, - - - 5 - 0 0', 5],
    ],
  },
  mystic: {
    key: 311.13,
    beatsAMinute: 60,
    leads: [rung, blown],
    picking: '0.12.3..',
    echo: 1.5,
    bars: [
      ['6 - - - 3 - 5 -', 6],
      ['2 - - 3 6, - - -', 2],
      ['1 - 2 - 3 - 5 6', 1],
      ['3 - - - - - 0 0', 6],
      ['6, - 1 - 3 - - 5', 6],
      ['6 - - 5 2 - - -', 2],
      ['3 - 2 - 5, - 1 -', 5],
      ['6, - - - - - 0 0', 6],
    ],
  },
  fight: {
    key: 293.66,
    beatsAMinute: 144,
    leads: [plucked, blown],
    picking: '00210232',
    beat: 'D..dt.d.D.d.t.dd',
    echo: 0.5,
    bars: [
      ['6, 6, 1 6, 3 3 2 3', 6],
      ['6, 6, 1 2 3 5 3 -', 6],
      ['2 2 3 2 6 6 5 3', 2],
      ['2 1 2 3 6, - 6, -', 6],
      ['6, 6, 1 6, 3 3 5 6', 6],
      ["1' 1' 6 5 3 5 3 1", 1],
      ['2 2 5 2 3 2 1 5,', 5],
      ['6, - 6, 1 2 3 5 -', 6],
      ["6 - - - 5 6 1' -", 6],
      ['5 - - 3 5 - - -', 1],
      ['2 - 3 5 6 - 5 3', 2],
      ['3 - - - - - 3 5', 3],
      ["6 - - 1' 2' - 1' 6", 6],
      ['5 - 6 5 3 - 1 -', 1],
      ['2 - 5 - 3 2 1 -', 5],
      ['6, - - - - - 0 0', 6],
    ],
  },
};

export const sounds: SoundSource[] = Object.entries(tunes).map(([name, tune]) => ({
  path: `sound/music/${name}.mp3`,
  // Rendered on demand, anew at each call.
  samples: () => perform(tune),
}));
