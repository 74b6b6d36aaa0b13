/*
 * Builds the tables of the treasures: their levels, skills, wash lines and gifts. A treasure is
 * known by its place in TREASURES, counted from 1, and that number runs through its skill ids, its
 * pieces and its gifts. The skill steps and the passive skills both start from firstSkill, so the
 * two tables meet by id. The gifts register their contents in one shared Rewards object, whose
 * rows are exported beside them.
 */
import { GiftKind } from '@/config/rows/item';
import type { Boosts } from '@/config/rows/skillRules';
import { Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { props, range } from '../amounts';
import { passive } from '../battle/skills';
import { defineTables, type RawRows } from '../defineTables';
import { JumpId, PropsId } from '../ids';
import { giftRow } from '../items';
import { marked, Rewards, rules } from '../shared';
import { FABAO_GRADES, fabaoChest, fabaoPouch, fabaoSet, PLAIN_FABAO_GRADES } from './fabaoIds';
import { inProportion } from './pieces';

const VIEW = LocationIds.General.GeneralFabaoView;

/**
 * Append only: a new place would change ids here, and the piece names in gear.table.ts follow the
 * same order.
 */
export const TREASURES: [name: string, res: string, zoom: number, skill: string, boosts: Boosts][] = [
  ['紫金铃', 'fabao3', 1.2, '摄魂铃音', { hurt: 2, leech: 1.5 }],
  ['青龙刺', 'fabao1', 1.2, '青龙破甲', { pierce: 4, crit: 1.5 }],
  ['东皇钟', 'fabao2', 1.3, '东皇镇岳', { ahurt: 2, hpmax: 2 }],
];

const TOP_LEVEL = 30;
/** Up to level 11: the experience that completes a level, and what one step adds. */
const FIRST_LEVELS = [
  [25, 1],
  [60, 2],
  [150, 3],
  [300, 4],
  [500, 5],
  [840, 6],
  [1200, 8],
  [1700, 10],
  [2300, 20],
  [3000, 30],
  [3800, 40],
];

/**
 * Gives the experience of a level and what one step adds; each total is a whole multiple of its
 * step, so no step overshoots.
 */
function paceOf(level: number): number[] {
  if (level === TOP_LEVEL) return [0, 50];
  // Past the list the lookup is undefined and the formula takes over: level 12 needs 4700, level
  // 20 needs 9500 and level 21 needs 10000.
  return FIRST_LEVELS[level - 1] ?? [level <= 20 ? 600 * level - 2500 : 500 * level - 500, 50];
}

function levelRow(id: number): RawRows['cfgFabaoUpgrade'] {
  const [max, streng] = paceOf(id);
  // The properties are paid for the steps within a level, and the top level has none left, so it
  // is worth 0.
  const worth = id < TOP_LEVEL ? id : 0;
  // The spread for level 2 comes last, so its hpmax of 1801 replaces the proportional one.
  return {
    id,
    max,
    streng,
    cost: [props(PropsId.FabaoDew, streng)],
    prop: inProportion(100 * worth),
    extraProp: { ...inProportion(900 * worth), ...(id === 2 && { hpmax: 1801 }) },
    baseprop: id === 1 ? inProportion(100) : undefined,
  };
}

const firstSkill = (treasure: number) => 9003001 + 100 * treasure;

/**
 * Twelve grades with stars 0 and 2 make 24 steps a treasure, which must equal the `levels` of its
 * passive skill below. Grade 2 without stars is step 2, so for the first treasure it has id
 * 9003103; the last step ends the chain with next 0.
 */
const steps = TREASURES.flatMap((_, index) =>
  FABAO_GRADES.flatMap(grade => [0, 2].map(star => ({ grade, star }))).map(({ grade, star }, step, all) => {
    const id = firstSkill(index + 1) + step;
    const des = `四件部件均达到橙色${grade}品${star > 0 ? `${star}星` : ''}`;
    return {
      id,
      ascription: index + 1,
      next: step + 1 < all.length ? id + 1 : 0,
      qual: Quality.Orange,
      grade,
      star,
      des,
    };
  }),
);

/** The highest value of a flat line, at the first grade and at the last. */
const FLAT_LINES = { hpmax: [5850, 19510], att: [1220, 4060], def: [610, 2030] };

/** Ids begin with 1 for orange pieces and with 2 for red ones. */
function washRows(lead: number, grade: number): RawRows['cfgFabaoWash'][] {
  const flat = Object.entries(FLAT_LINES).map(([prop, [first, last]]) => {
    // Rounding to tens keeps the minimum, two fifths of it, whole: life at grade 2 comes to
    // 7091.8, so 7090 at most and 2836 at least.
    const max = 10 * Math.round((first + ((last - first) * (grade - 1)) / 11) / 10);
    return { prop, min: (max * 2) / 5, max };
  });
  const shares = ['fbhpmaxR', 'fbattR', 'fbdefR'].map(prop => ({ prop, min: 16, max: 40, percent: 10 }));
  // The order of the lines fixes their ids: orange grade 3 has 10301 to 10307.
  return [...flat, { prop: 'speed', min: 4, max: 10 }, ...shares].map((row, index) => ({
    id: lead * 10000 + grade * 100 + index + 1,
    ...row,
  }));
}

const rewards = new Rewards(VIEW);
const piecesOf = (grade: number, qual: number) =>
  range(1, 3).flatMap(treasure => fabaoSet(treasure, grade, qual));

const gifts = [
  ...PLAIN_FABAO_GRADES.map(grade =>
    giftRow(fabaoPouch(grade), `${grade}品法宝囊`, GiftKind.Chance, {
      qual: Quality.Purple,
      icon: 3410,
      des: `打开可随机获得一件${grade}品法宝部件，最高为紫色。`,
      from: [JumpId.CouponShop],
      reward: rewards.add(...range(Quality.White, Quality.Purple).flatMap(qual => piecesOf(grade, qual))),
    }),
  ),
  ...FABAO_GRADES.map(grade =>
    giftRow(fabaoChest(grade), `${grade}品法宝匣`, GiftKind.Choice, {
      qual: Quality.Orange,
      icon: 3411,
      des: `可任选一件${grade}品橙色法宝部件。`,
      from: [JumpId.CouponShop],
      reward: Object.fromEntries(
        piecesOf(grade, Quality.Orange).map((piece, index) => [index + 1, rewards.add(piece)]),
      ),
    }),
  ),
];

export default defineTables({
  cfgFabao: TREASURES.map(([name, res, zoom], index) => ({
    id: index + 1,
    name,
    res,
    zoom,
    skill: firstSkill(index + 1),
  })),
  cfgFabaoUpgrade: range(1, TOP_LEVEL).map(levelRow),
  cfgFabaoSkill: steps,
  cfgFabaoWash: [1, 2].flatMap(lead => FABAO_GRADES.flatMap(grade => washRows(lead, grade))),
  cfgSkills: TREASURES.flatMap(([, , , name, boosts], index) =>
    passive({ id: firstSkill(index + 1), name, icon: 3401 + index, levels: 24 }, boosts),
  ),
  cfgItem4: gifts,
  cfgReward: rewards.rows,
  cfgRuleTips: [
    {
      id: VIEW,
      title: '法宝',
      content: rules(
        `装备同一法宝的${marked('天、地、玄、黄')}四件部件，即可激活法宝。`,
        '激活后可用法宝灵露升级，每一滴都会增加属性。',
        `部件均为${marked('橙色及以上')}时技能生效，技能等级取决于品级最低的部件。`,
        '橙色部件可以合成升星，每升一星多一条附加属性，三星时化为红色。',
        '部件可在金券商店的法宝囊与法宝匣中获得。',
      ),
    },
  ],
});
