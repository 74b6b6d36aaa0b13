/*
 * Holds the presets for how skills move, animate and sound. `close`, `cast` and `shot` fill in the
 * usual timings, and a skill overrides single fields through `more`, which is spread last. That
 * spread is shallow, so a sound given there replaces the whole sound object, delay included.
 */
import type { RawRows } from './defineTables';

type Look = Partial<RawRows['cfgSkills']>;

/**
 * The values count from 0 in this order and go into the looks as numbers, so a new move belongs at
 * the end.
 */
enum Move {
  Stay,
  ToTarget,
  ToMiddle,
}

const [SWING, CAST] = [1, 2];
const GATHERING = 1011;

/** The actor runs up to its target and strikes. */
const close = (clip: number, sound: string, more: Look = {}): Look => ({
  move: Move.ToTarget,
  skillAction: SWING,
  hitDelay: 400,
  hitEffectDelay: 330,
  skillEffects: [clip],
  startSoundRes: { res: 'swing', delay: 150 },
  hitSoundRes: { res: sound, delay: 360 },
  ...more,
});

/** The actor gathers itself where it stands; the clip needs `flight` milliseconds to land. */
const cast = (clip: number, sound: string, flight: number, more: Look = {}): Look => ({
  move: Move.Stay,
  skillAction: CAST,
  startSkillEffects: [GATHERING],
  hitDelay: 550 + flight,
  hitEffectDelay: 550,
  skillEffects: [clip],
  hitSoundRes: { res: sound, delay: 550 },
  ...more,
});

/**
 * A `close` that stays in place. It keeps the swing and the sounds, but the effect starts at 250
 * and the hit follows at 520, which leaves the clip 270 milliseconds to fly.
 */
const shot = (clip: number, sound: string): Look => ({
  ...close(clip, sound),
  move: Move.Stay,
  hitEffectDelay: 250,
  hitDelay: 520,
});

/**
 * Passed as `more` to `close`: the actor still runs up, but gathers itself first and hits at 650
 * instead of 400. It leaves out the hit sound, so its users set a later one themselves; otherwise
 * the sound would come at 360, before the effect.
 */
const mighty: Look = {
  skillAction: CAST,
  startSkillEffects: [GATHERING],
  hitDelay: 650,
  hitEffectDelay: 580,
};

/** How skills look and sound. */
export const SKILL_LOOKS = {
  cut: close(1002, 'slash'),
  blow: close(1009, 'blow'),
  arrow: shot(1010, 'wind'),
  bolt: shot(1003, 'fire'),

  cleave: close(1002, 'slash', { ...mighty, hitSoundRes: { res: 'slash', delay: 560 } }),
  smash: close(1009, 'blow', { ...mighty, hitSoundRes: { res: 'thunder', delay: 600 } }),
  claws: close(1002, 'slash', { startSoundRes: { res: 'roar', delay: 0 } }),
  sweep: cast(1002, 'water', 70, { move: Move.ToMiddle }),
  quake: cast(1009, 'thunder', 70, { move: Move.ToMiddle, startSoundRes: { res: 'roar', delay: 0 } }),
  blaze: cast(1003, 'fire', 300, { move: Move.ToMiddle }),
  fireball: cast(1003, 'fire', 300),
  thunder: cast(1004, 'thunder', 100),
  swordRain: cast(1006, 'slash', 300),
  frost: cast(1007, 'ice', 150),
  venom: cast(1008, 'water', 150),
  curse: cast(1008, 'wind', 150),
  volley: cast(1010, 'wind', 270),
  healing: cast(1005, 'heal', 200),
  blessing: cast(1012, 'shield', 200),
} satisfies Record<string, Look>;

/**
 * `satisfies` checks the looks without widening their keys, so this is the union of the exact
 * names and a misspelt look fails to compile.
 */
export type SkillLook = keyof typeof SKILL_LOOKS;
