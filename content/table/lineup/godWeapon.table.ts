/*
 * Turns a short list of weapons into their level, skill and item rows, and into the shop wares
 * that feed them. Each weapon gets an id from its position, and the ids of its fodder, books and
 * skills are computed from that id. The skills are first flattened into one list of places, which
 * the skill, book and ware rows all share, so that they refer to the same ids. The exported wares
 * are plain data for a shop table to use.
 */
import { props, range, rounded } from '../amounts';
import { boostIcon, type SignedBoost } from '../battle/boostSigns';
import { sidePassive } from '../battle/skills';
import { defineTables } from '../defineTables';
import { JumpId } from '../ids';
import { propsRow } from '../items';
import type { Ware } from '../trade/wares';

/**
 * Rows run from level 0 to this level inclusive, and the last one asks for 0 experience because
 * nothing follows it.
 */
const TOP_LEVEL = 330;
/** The experience of the three grades of fodder. */
const FODDER = { 下品: 20, 中品: 200, 上品: 1000 };
/** The books that each level of a skill takes. */
const BOOKS = [1, 1, 2, 2, 3];
const BOOK_ICONS = 9600;

interface Weapon {
  name: string;
  res: string;
  icon: number;
  /**
   * The second half of the item name; the grade word from FODDER is put before it.
   */
  fodder: string;
  /** What unseals it; every level takes a tenth of that more. */
  exp: number;
  /** What its first level gives. */
  gives: Record<string, number>;
  /** Each with the percentage of its first level. */
  skills: Record<string, [key: SignedBoost, percent: number]>;
  /**
   * Sells both the middle grade of fodder and the skill books of this weapon.
   */
  bookShop: Ware['shop'];
}

/**
 * Order matters: the position gives the id on which every derived item and skill id rests, so add
 * new weapons at the end. The order of the keys in skills likewise fixes each skill's place.
 */
const WEAPONS: Weapon[] = [
  {
    name: '镇海戟',
    res: 'shenbing3',
    icon: 56,
    fodder: '戟魂',
    exp: 200,
    gives: { hpmax: 120 },
    skills: {
      海纳百川: ['hpmax', 2],
      潮生不息: ['regen', 0.5],
      定海安澜: ['ahit', 4],
      怒涛反卷: ['counter', 3],
    },
    bookShop: JumpId.CouponShop,
  },
  {
    name: '太虚剑',
    res: 'shenbing1',
    icon: 55,
    fodder: '剑魄',
    exp: 500,
    gives: { att: 70 },
    skills: { 剑气纵横: ['att', 2], 剑心通明: ['crit', 2], 一剑破法: ['pierce', 3], 剑影分光: ['combo', 3] },
    bookShop: JumpId.HonorShop,
  },
  {
    name: '开天斧',
    res: 'shenbing2',
    icon: 57,
    fodder: '斧灵',
    exp: 800,
    gives: { hpmax: 160, def: 50 },
    skills: {
      顶天立地: ['def', 4],
      混沌护体: ['ahurt', 2],
      力劈华岳: ['crithurt', 5],
      开天辟地: ['hurt', 2],
    },
    bookShop: JumpId.DiscountShop,
  },
];

const weapons = WEAPONS.map((weapon, index) => ({ ...weapon, id: index + 1 }));
/**
 * Grade counts from 0, so weapon 1 with the middle grade is 120401002. Books start 100 higher,
 * clear of the three grades.
 */
export const fodderId = (weapon: number, grade: number) => 120400001 + 1000 * weapon + grade;

/**
 * Skill ids step by 10 to leave room for the five levels: the first skill of weapon 1 takes
 * 9601001 to 9601005, the second starts at 9601011.
 */
const places = weapons.flatMap(weapon =>
  Object.entries(weapon.skills).map(([name, [key, percent]], index) => ({
    weapon,
    place: index + 1,
    name,
    key,
    percent,
    skill: 9600001 + 1000 * weapon.id + 10 * index,
    book: 120400101 + 1000 * weapon.id + index,
  })),
);

/**
 * Only grade 1 of the fodder is sold, which matches the sources listed in its item row. A skill
 * takes 1 + 1 + 2 + 2 + 3 = 9 books in all, against a weekly figure of 1.
 */
export const wares: Ware[] = [
  ...weapons.map(({ id, bookShop }) => ({
    item: props(fodderId(id, 1), 1),
    shop: bookShop,
    price: 50,
    weekly: 14,
  })),
  ...places.map(({ weapon, book }) => ({
    item: props(book, 1),
    shop: weapon.bookShop,
    price: 500,
    weekly: 1,
  })),
];

/**
 * Experience grows in a straight line, properties faster. For the first weapon, level 10 asks for
 * 200 + 20 * 10 = 400 and gives 120 * 10 * 1.09 = 1308 life before rounding. Level 1 gives exactly
 * the listed value, since 0.99 + 0.01 is 1.
 */
export default defineTables({
  cfgShenbing: weapons.map(({ id, name, res, icon }) => ({
    id,
    name,
    res,
    icon,
    zoom: 1.3,
    cost: Object.fromEntries(Object.values(FODDER).map((exp, grade) => [fodderId(id, grade), exp])),
  })),
  cfgShenbingUpgrade: weapons.flatMap(({ id, exp, gives }) =>
    range(0, TOP_LEVEL).map(level => ({
      id: `${id}-${level}`,
      exp: level < TOP_LEVEL ? exp + (exp / 10) * level : 0,
      ...Object.fromEntries(
        Object.entries(gives).map(([key, first]) => [key, rounded(first * level * (0.99 + level / 100), 5)]),
      ),
    })),
  ),
  cfgShenbingSkills: places.flatMap(({ weapon, place, skill, book }) =>
    BOOKS.map((n, index) => ({
      id: `${weapon.id}-${place}-${index + 1}`,
      skill: skill + index,
      unlock: 10 * (index + 1),
      cost: [props(book, n)],
    })),
  ),
  cfgSkills: places.flatMap(({ skill, name, key, percent }) =>
    sidePassive(
      { id: skill, name, icon: boostIcon(key), levels: BOOKS.length, growth: 0.5 },
      { [key]: percent },
    ),
  ),
  cfgItem3: [
    ...weapons.flatMap(({ id, name, fodder, icon, bookShop }) =>
      Object.entries(FODDER).map(([word, exp], grade) =>
        propsRow(fodderId(id, grade), word + fodder, {
          qual: 3 + grade,
          icon,
          des: `古战场遗留的兵气，可为神兵「${name}」增加${exp}点经验。`,
          from: grade === 1 ? [JumpId.DragonPalace, bookShop] : [JumpId.DragonPalace],
        }),
      ),
    ),
    ...places.map(({ weapon, name, book }) =>
      propsRow(book, `${name}诀`, {
        qual: 5,
        icon: BOOK_ICONS + weapon.id,
        des: `用于解锁或提升神兵「${weapon.name}」的技能「${name}」。`,
        from: [weapon.bookShop],
      }),
    ),
  ],
});
