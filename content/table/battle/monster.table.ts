/*
 * Turns each line of `KINDS` into four hero rows, one for each quality from 2 to 5, and one active
 * skill. The hero rows take their base values from a build and scale them by quality, and they
 * point to the skill through `artId`. Hero ids and skill ids both come from the monster's place in
 * `KINDS`, which is why that order must stay as it is.
 */
import { HeroKind } from '@/config/rows/hero';
import { MaterialType } from '@/core/const/items';
import { range, rounded } from '../amounts';
import { defineTables, type RawRows } from '../defineTables';
import { heroId } from '../lineup/heroIds';
import { ATTACKS } from '../lineup/heroSkills.table';
import { type Art, active, heal, lay, State, strike } from './skills';

/** How a monster's strength is laid out. */
const BUILDS = {
  even: { hpmax: 480, att: 100, def: 50, speed: 96 },
  tough: { hpmax: 560, att: 70, def: 55, speed: 84 },
  fierce: { hpmax: 420, att: 125, def: 45, speed: 104 },
};

/**
 * The first four places are read by position and everything after them is handed to `active` as it
 * stands, so the look must come first and the deeds after it, in the order in which they are told.
 */
type Kind = [
  look: number,
  build: keyof typeof BUILDS,
  attack: keyof typeof ATTACKS,
  skill: string,
  ...art: Art,
];

/** Only ever added to: a monster's place here is its family. */
const KINDS = {
  山魈: [4001, 'even', 'blow', '蛮力横扫', 'quake', strike('frontRow', 110)],
  石灵: [
    4002,
    'tough',
    'blow',
    '磐石护体',
    'blessing',
    lay(State.DefenceUp, { aim: 'friends', percent: 40 }),
  ],
  提灯鬼: [
    4003,
    'fierce',
    'bolt',
    '鬼火',
    'fireball',
    strike('foe', 120),
    lay(State.Burning, { percent: 20 }),
  ],
  碧毒蛛: [4004, 'even', 'bite', '毒丝', 'web', strike('twoFoes', 80), lay(State.Poisoned, { percent: 20 })],
  青鳞蛇妖: [4005, 'fierce', 'bite', '噬骨', 'claws', strike('weakestFoe', 150)],
  赤炎鬼王: [
    4006,
    'even',
    'blow',
    '焚山怒',
    'blaze',
    strike('foes', 90),
    lay(State.AttackUp, { aim: 'self', percent: 15 }),
  ],
  熔岩巨灵: [
    4007,
    'tough',
    'blow',
    '地裂山崩',
    'quake',
    strike('foes', 100),
    lay(State.Stun, { chance: 15 }),
  ],
  业火判官: [
    4008,
    'fierce',
    'bolt',
    '业火判',
    'blaze',
    strike('threeFoes', 90),
    lay(State.Silenced, { chance: 30 }),
  ],
  盘丝蛛后: [
    4009,
    'even',
    'bite',
    '天罗毒网',
    'web',
    strike('foes', 70),
    lay(State.SpeedDown, { percent: 20 }),
  ],
  幽冥蛇皇: [
    4010,
    'fierce',
    'bite',
    '幽冥寒息',
    'frost',
    strike('backRow', 120),
    lay(State.Frozen, { chance: 25 }),
  ],
  九天玄女: [2029, 'even', 'cut', '九天神雷', 'thunder', strike('foes', 100)],
  山贼: [3011, 'even', 'chop', '拦路一刀', 'cleave', strike('foe', 150)],
  天兵: [3006, 'tough', 'stab', '天威', 'thunder', strike('foe', 140), lay(State.Stun, { chance: 20 })],
  野狐精: [20001, 'fierce', 'claw', '妖狐火', 'fireball', strike('foe', 140)],
  泼猴: [20002, 'fierce', 'claw', '撒泼', 'claws', strike('foe', 150, { blows: 3 })],
  苍狼: [20003, 'fierce', 'bite', '撕咬', 'claws', strike('foe', 120), lay(State.Bleeding, { percent: 20 })],
  熊罴怪: [
    4011,
    'tough',
    'blow',
    '熊抱',
    'smash',
    strike('foe', 160),
    lay(State.DefenceDown, { percent: 20 }),
  ],
  老鼋: [20005, 'tough', 'blow', '吐纳', 'healing', heal('weakestFriend', 180)],
  白额虎王: [
    20006,
    'fierce',
    'claw',
    '虎啸山林',
    'quake',
    strike('frontRow', 130),
    lay(State.AttackDown, { percent: 15 }),
  ],
  毕方: [20007, 'fierce', 'bolt', '燎天', 'blaze', strike('foes', 70), lay(State.Burning, { percent: 15 })],
  九尾妖后: [
    20008,
    'even',
    'orb',
    '惑心',
    'curse',
    strike('threeFoes', 100),
    lay(State.AttackDown, { percent: 20 }),
  ],
  墨麒麟: [
    20009,
    'tough',
    'blow',
    '踏浪',
    'sweep',
    strike('foes', 100),
    lay(State.Shield, { aim: 'self', percent: 80 }),
  ],
  孽龙: [20010, 'even', 'orb', '翻江倒海', 'dragon', strike('threeFoes', 130)],
} satisfies Record<string, Kind>;

export type MonsterName = keyof typeof KINDS;

/**
 * String keys such as these keep the order in which they are written, so a place here is as stable
 * as `KINDS` itself. Inserting a name in the middle would give every later monster another hero id
 * and another skill id.
 */
const NAMES = Object.keys(KINDS) as MonsterName[];
const QUALITIES = range(2, 5);
const MONSTER_ICON = 3;

/** The hero row of a monster, in a quality from 2 to 5. */
export function monsterId(name: MonsterName, qual = 2): number {
  // Families count from 1, so the first monster, at index 0, is family 1.
  return heroId(HeroKind.Monster, NAMES.indexOf(name) + 1, { qual, star: 0 });
}

/** The number of its figure and of its head pictures. */
export const lookOf = (name: MonsterName) => KINDS[name][0];

/**
 * Takes no quality: the four forms of a monster share one skill row. The second monster, 石灵, has
 * 1000202.
 */
export const artId = (name: MonsterName) => 1000201 + NAMES.indexOf(name);

function formsOf(name: MonsterName): RawRows['cfgHero'][] {
  const [look, build, attack] = KINDS[name];
  return QUALITIES.map(qual => {
    const { hpmax, att, def, speed } = BUILDS[build];
    // A quarter more with each quality above 2, kept to three leading digits and then made whole.
    // A life of 480 becomes 600 at quality 3 and 750 at quality 4; an attack of 100 ends at 195 at
    // quality 5.
    const might = (value: number) => rounded(value * 1.25 ** (qual - 2));
    // Speed grows by a flat 4 for each quality instead of by a quarter, and the remainder of the
    // look number adds 0 to 6, so that monsters of one build differ. 山魈 has 96 + 0 + 4 = 100 at
    // quality 2 and 112 at quality 5. What a level adds starts from a tenth of the base value.
    return {
      id: monsterId(name, qual),
      name,
      des: '盘踞一方，拦住了过往修士的去路。',
      type: MaterialType.Hero,
      stype: HeroKind.Monster,
      qual,
      star: 0,
      sort: qual,
      icon: look,
      avatarId: look,
      scale: 1,
      shift: { x: 96, y: 56 },
      skills: [ATTACKS[attack], artId(name)],
      hpmax: might(hpmax),
      att: might(att),
      def: might(def),
      speed: speed + 4 * (qual - 2) + (look % 7),
      hpGrow: might(hpmax / 10),
      attGrow: might(att / 10),
      defGrow: might(def / 10),
    };
  });
}

export default defineTables({
  cfgHero: NAMES.flatMap(formsOf),
  cfgSkills: NAMES.flatMap(monster => {
    // Declared as `Kind` so that the rest after the name has the type `Art`, whichever length the
    // monster's own line has. No `levels` are given, so `active` returns a single row whose id is
    // exactly `artId`.
    const [, , , name, ...art]: Kind = KINDS[monster];
    return active({ id: artId(monster), name, icon: MONSTER_ICON }, ...art);
  }),
});
