import type { RawRows } from '../defineTables';

type Look = Partial<RawRows['cfgSkills']>;

/** A third way, to a point before the whole camp, is not used: that point lies almost on the middle fighter. */
enum Move {
  Stay,
  ToTarget,
}

const [SWING, CAST] = [1, 2];

/** The clip in which power gathers at a caster. */
enum Aura {
  Gold = 1011,
  Water = 1013,
  Fire = 1014,
  Wood = 1015,
  Dark = 1016,
}

/** A clip, the frame at which it lands, and its sound. */
type Effect = [clip: number, lands: number, sound: string];

const msOf = (frames: number) => Math.round((frames * 1000) / 30);

/** The clip starts at a frame of the actor's action, and the hit comes as it lands. */
const from = (frame: number, [clip, lands, sound]: Effect, isHeardLanding = true): Look => ({
  skillEffects: [clip],
  hitEffectDelay: msOf(frame),
  hitDelay: msOf(frame + lands),
  hitSoundRes: { res: sound, delay: msOf(isHeardLanding ? frame + lands : frame) },
});

/** Every figure's blow falls at this frame. */
const BLOW = 7;

/** The actor runs up to its target and strikes. */
const close = (...effect: Effect): Look => ({
  move: Move.ToTarget,
  skillAction: SWING,
  startSoundRes: { res: 'swing', delay: 0 },
  ...from(BLOW - effect[1], effect),
});

/** The actor stays, and lets something fly at a frame of its action. */
const shot = (frame: number, sound: string, ...effect: Effect): Look => ({
  move: Move.Stay,
  skillAction: SWING,
  startSoundRes: { res: sound, delay: msOf(frame) },
  ...from(frame, effect),
});

/** The actor gathers itself, and lets the power go at the height of its gesture. */
const cast = (aura: Aura, ...effect: Effect): Look => ({
  move: Move.Stay,
  skillAction: CAST,
  startSkillEffects: [aura],
  startSoundRes: { res: 'gather', delay: 0 },
  ...from(13, effect, effect[1] < 6),
});

const roaring = (look: Look): Look => ({ ...look, startSoundRes: { res: 'roar', delay: 0 } });

/** How skills look and sound: the normal attacks by weapon, then the great skills. */
export const SKILL_LOOKS = {
  cut: close(1002, 3, 'slash'),
  chop: close(1101, 2, 'chop'),
  stab: close(1102, 2, 'stab'),
  lash: close(1106, 3, 'lash'),
  blossom: close(1107, 1, 'petals'),
  blow: close(1009, 1, 'blow'),
  claw: close(1108, 2, 'claw'),
  bite: close(1109, 3, 'bite'),
  staff: { ...close(1009, 1, 'blow'), ...from(10, [1009, 1, 'blow']) },
  arrow: shot(11, 'bowstring', 1103, 5, 'arrow'),
  tune: shot(8, 'tune', 1104, 7, 'orb'),
  gale: shot(7, 'wind', 1105, 6, 'lash'),
  orb: shot(11, 'swing', 1110, 7, 'orb'),
  bolt: shot(7, 'fire', 1003, 8, 'blow'),

  cleave: { ...cast(Aura.Fire, 1207, 5, 'sunder'), move: Move.ToTarget },
  smash: { ...cast(Aura.Gold, 1201, 5, 'quake'), move: Move.ToTarget },
  claws: roaring(close(1111, 2, 'claw')),
  dragon: cast(Aura.Water, 1212, 9, 'dragon'),
  sweep: cast(Aura.Water, 1204, 8, 'water'),
  quake: roaring(cast(Aura.Gold, 1202, 5, 'quake')),
  blaze: cast(Aura.Fire, 1208, 5, 'blaze'),
  petals: cast(Aura.Fire, 1206, 8, 'petals'),
  fireball: cast(Aura.Fire, 1003, 8, 'fire'),
  thunder: cast(Aura.Dark, 1004, 3, 'thunder'),
  swordRain: cast(Aura.Water, 1006, 7, 'swords'),
  swordHost: { ...cast(Aura.Gold, 1210, 15, 'host'), groupEffect: 1 },
  frost: cast(Aura.Water, 1007, 4, 'ice'),
  snow: cast(Aura.Water, 1209, 8, 'snow'),
  venom: cast(Aura.Dark, 1008, 4, 'poison'),
  web: cast(Aura.Wood, 1214, 5, 'lash'),
  curse: cast(Aura.Dark, 1213, 11, 'wail'),
  volley: { ...cast(Aura.Wood, 1010, 5, 'arrows'), skillAction: SWING },
  skyArrow: { ...cast(Aura.Water, 1205, 6, 'whistle'), skillAction: SWING },
  healing: cast(Aura.Wood, 1005, 8, 'heal'),
  chime: cast(Aura.Gold, 1203, 10, 'chime'),
  lotus: cast(Aura.Water, 1211, 10, 'shield'),
  blessing: cast(Aura.Gold, 1012, 8, 'shield'),
} satisfies Record<string, Look>;

export type SkillLook = keyof typeof SKILL_LOOKS;
