/*
 * Defines the skills of leads and partners and tells which of them a family of partners has.
 * Normal attacks, arts and passives each get ids from their position in a list, in number ranges
 * that lie apart. partnerSkills works out the same ids that the exported rows use, so the hero
 * table can refer to skills without searching for them. Reordering a list therefore changes which
 * skill an existing id means.
 */
import type { WeaponKind } from '@content/art/figure/gear/weapons';
import type { Boosts } from '@/config/rows/skillRules';
import type { SkillLook } from '../battle/skillLooks';
import { type Art, active, heal, lay, normal, passive, State, strike } from '../battle/skills';
import { defineTables } from '../defineTables';

/** The normal attacks, by weapon. The first is also that of whoever has none, like the pets. Only ever added to. */
const WEAPONS = [
  'claw',
  'cut',
  'blow',
  'arrow',
  'bolt',
  'chop',
  'stab',
  'lash',
  'blossom',
  'bite',
  'staff',
  'tune',
  'gale',
  'orb',
] as const;

/**
 * Ids follow the order of WEAPONS: claw is 1000001, cut 1000002, orb 1000014. The cast restores
 * the key names that Object.fromEntries loses.
 */
export const ATTACKS = Object.fromEntries(WEAPONS.map((look, index) => [look, 1000001 + index])) as Record<
  (typeof WEAPONS)[number],
  number
>;

/**
 * Every kind of weapon must have an entry to compile. The names do not always match: a staff in
 * hand uses the orb attack, while ATTACKS.staff is chosen by name in ARTS.
 */
export const ATTACK_OF_WEAPON: Record<WeaponKind, number> = {
  sword: ATTACKS.cut,
  saber: ATTACKS.chop,
  fan: ATTACKS.gale,
  whisk: ATTACKS.lash,
  parasol: ATTACKS.blossom,
  spear: ATTACKS.stab,
  staff: ATTACKS.orb,
  flute: ATTACKS.tune,
  bow: ATTACKS.arrow,
};

/**
 * Lies beyond the normal attacks, which can grow to 100 entries before reaching it.
 */
const LEAD_ART = 1000101;
export const LEAD_SKILLS = [ATTACKS.cut, LEAD_ART];

/** By partner. */
const ARTS: [attack: keyof typeof ATTACKS, name: string, ...art: Art][] = [
  ['staff', '开山棍', 'smash', strike('foe', 180), lay(State.DefenceDown, { percent: 20 })],
  ['orb', '清心铃', 'chime', heal('weakestFriend', 200)],
  ['cut', '沧浪剑', 'sweep', strike('frontRow', 130)],
  ['arrow', '穿云箭', 'skyArrow', strike('backRow', 125)],
  ['blossom', '落英缤纷', 'petals', strike('foes', 80), lay(State.SpeedDown, { percent: 15, chance: 50 })],
  ['lash', '五雷正法', 'thunder', strike('foe', 170), lay(State.Stun, { chance: 50 })],
  ['tune', '寒江曲', 'frost', strike('twoFoes', 140), lay(State.Frozen, { chance: 35 })],
  ['chop', '断岳斩', 'cleave', strike('foe', 260), lay(State.Bleeding, { percent: 30 })],
  ['stab', '燎原枪', 'blaze', strike('frontRow', 140), lay(State.Burning, { percent: 25 })],
  ['arrow', '松涛箭雨', 'volley', strike('foes', 95), lay(State.CritUp, { aim: 'self', percent: 20 })],
  ['orb', '枯木逢春', 'healing', heal('friends', 90), lay(State.Renewal, { percent: 20 })],
  ['tune', '离魂引', 'venom', strike('threeFoes', 110), lay(State.Poisoned, { percent: 30 })],
  ['cut', '霜天一色', 'snow', strike('foes', 110), lay(State.Frozen, { chance: 20 })],
  ['cut', '万剑朝宗', 'swordHost', strike('foes', 135, { pierce: 20 })],
  ['gale', '凌波回生', 'lotus', heal('friends', 120), lay(State.Shield, { percent: 60 })],
  [
    'stab',
    '龙啸九天',
    'dragon',
    strike('foe', 330, { blows: 3 }),
    lay(State.AttackUp, { aim: 'self', percent: 20 }),
  ],
  ['blow', '莽牛冲撞', 'quake', strike('frontRow', 105)],
  ['cut', '分水刺', 'cleave', strike('weakestFoe', 175)],
  ['bolt', '之乎者也', 'curse', strike('twoFoes', 100), lay(State.Silenced, { chance: 30 })],
  [
    'cut',
    '铁壁横刀',
    'sweep',
    strike('frontRow', 100),
    lay(State.DefenceUp, { aim: 'friends', percent: 20 }),
  ],
  ['bolt', '狐火', 'fireball', strike('twoFoes', 125), lay(State.Burning, { percent: 15 })],
  ['bolt', '悬壶济世', 'healing', heal('friends', 75)],
  ['cut', '擂鼓破阵', 'quake', strike('frontRow', 120), lay(State.AttackUp, { aim: 'friends', percent: 15 })],
  ['bolt', '星罗棋布', 'thunder', strike('threeFoes', 125), lay(State.AttackDown, { percent: 15 })],
  ['bolt', '千山暮雪', 'frost', strike('backRow', 140), lay(State.SpeedDown, { percent: 20 })],
  ['arrow', '凤舞九天', 'blaze', strike('foes', 115), lay(State.Burning, { percent: 25 })],
  ['bolt', '太虚封灵', 'thunder', strike('foes', 115), lay(State.Silenced, { chance: 30 })],
  [
    'cut',
    '黄泉引渡',
    'venom',
    strike('weakestFoe', 320, { pierce: 30 }),
    lay(State.Bleeding, { percent: 40 }),
  ],
  ['cut', '九天剑阵', 'swordRain', strike('foes', 115), lay(State.SpeedDown, { percent: 15 })],
];

/**
 * Split in two by position: the first three can only be a partner's first passive, the last three
 * only its second. Adding an entry has no effect until the arithmetic in partnerSkills changes.
 */
const PASSIVES: [name: string, boosts: Boosts][] = [
  ['金刚不坏', { hpmax: 10 }],
  ['锋芒毕露', { att: 10 }],
  ['不动如山', { def: 15, counter: 10 }],
  ['洞若观火', { crit: 5 }],
  ['身轻如燕', { dodge: 5 }],
  ['势如破竹', { hurt: 5, combo: 10 }],
];

/**
 * Steps of 100 leave room for the levels, which are consecutive ids: family 1 has index 0 and its
 * art runs from 2000101 to 2000105.
 */
const artId = (index: number) => 2000101 + 100 * index;
const passiveId = (index: number) => 3000101 + 100 * index;
/**
 * Five levels are just enough. A partner that climbs all 11 forms has its art raised by floor((10
 * + 2) / 3) = 4, which is level 5; a longer ladder would point past the last row.
 */
const awakened = { levels: 5, awakeDes: '觉醒后解锁' };

/** The normal attack, the art and the two passive skills of a family of partners, at level 1. */
export function partnerSkills(family: number): number[] {
  // The two picks come from separate halves, so they never coincide. Family 7 gives 7 % 3 = 1 and
  // 3 + 2 % 3 = 5, the second and the sixth passive.
  const passives = [family % 3, 3 + (Math.floor(family / 3) % 3)];
  // Families count from 1 and ARTS from 0. The order is relied on: partnerForms takes the first id
  // as the normal attack and raises the rest slot by slot. A family without an entry in ARTS
  // throws here.
  return [ATTACKS[ARTS[family - 1][0]], artId(family - 1), ...passives.map(passiveId)];
}

/**
 * The lead's art goes without the awakened settings, as LEAD_SKILLS names one fixed id. The final
 * flat merges the results of builders that return several rows with those that return one.
 */
export default defineTables({
  cfgSkills: [
    ...Object.entries(ATTACKS).map(([look, id]) =>
      normal({ id, name: '普通攻击', icon: 1 }, look as SkillLook),
    ),
    active({ id: LEAD_ART, name: '御剑诀', icon: 2 }, 'swordRain', strike('foes', 100)),
    ...ARTS.map(([, name, ...art], index) =>
      active({ id: artId(index), name, icon: 101 + index, ...awakened }, ...art),
    ),
    ...PASSIVES.map(([name, boosts], index) =>
      passive({ id: passiveId(index), name, icon: 201 + index, ...awakened }, boosts),
    ),
  ].flat(),
});
