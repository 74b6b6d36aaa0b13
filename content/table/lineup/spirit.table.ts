/*
 * Builds the spirits, their twelve grades, their passive skills, and the items that wake them
 * along with the shop offers for those items. Spirits are numbered from 1 in the order of SPIRITS,
 * and SKILLS follows the same order, while UNLOCKS starts with the second spirit. Quality is read
 * from the unlock item and then drives properties, skill strength and the bonus to experience.
 * Grades and skills meet through skillId, which both call with the same spirit and place.
 */
import { SPIRITS } from '@content/art/figure/cast';
import { Quality } from '@/core/const/items';
import { props, rounded } from '../amounts';
import { boostIcon, type SignedBoost } from '../battle/boostSigns';
import { sidePassive } from '../battle/skills';
import { defineTables } from '../defineTables';
import { JumpId, PropsId } from '../ids';
import { propsRow } from '../items';
import { marked, rules } from '../shared';
import type { Ware } from '../trade/wares';

/** The item that wakes each spirit but the first, which everybody has. Its sixth digit is the spirit's quality. */
const UNLOCKS: [item: number, shop: Ware['shop'], price: number][] = [
  [120803001, JumpId.CouponShop, 600],
  [120803002, JumpId.HonorShop, 800],
  [120804001, JumpId.DiscountShop, 1800],
  [120804002, JumpId.CouponShop, 2000],
  [120805001, JumpId.HonorShop, 5000],
  [120805002, JumpId.DiscountShop, 4800],
];

/** By grade: the experience that fills it, 0 at the top, and what one upgrade adds. */
const MAX = [40, 120, 270, 500, 1000, 1800, 3000, 4800, 7200, 10000, 14000, 0];
/**
 * Runs beside MAX, place by place, so both need the same length. The number is also the price of
 * one upgrade in sweets, which keeps the experience per sweet at 1 in every grade.
 */
const STRENG = [1, 2, 3, 5, 10, 15, 20, 30, 40, 50, 50, 50];

/** Each spirit's six skills, one for every second grade. */
const SKILLS: Record<string, SignedBoost>[] = [
  {
    如鱼得水: 'hpmax',
    锦鳞护身: 'def',
    好运连连: 'crit',
    逆流而上: 'att',
    活水长流: 'regen',
    鱼跃龙门: 'hurt',
  },
  {
    动如脱兔: 'speed',
    玉杵捣药: 'cure',
    狡兔三窟: 'dodge',
    温润如玉: 'hpmax',
    静若处子: 'ahit',
    灵药回春: 'regen',
  },
  {
    鹤唳九皋: 'att',
    松鹤延年: 'hpmax',
    闲云野步: 'dodge',
    丹心一点: 'crit',
    独立不群: 'acrit',
    排云而上: 'combo',
  },
  {
    墨甲金鳞: 'def',
    深潭潜影: 'ahit',
    泼墨成锋: 'att',
    激浪回澜: 'counter',
    吞江纳海: 'leech',
    玄水不侵: 'ahurt',
  },
  {
    月华满身: 'hpmax',
    桂影婆娑: 'dodge',
    清辉普照: 'cure',
    追星赶月: 'speed',
    蟾宫折桂: 'crit',
    月盈不亏: 'ahurt',
  },
  {
    冰翎如刃: 'att',
    凝霜入骨: 'hit',
    玄冰为甲: 'def',
    裂冰碎玉: 'pierce',
    风雪连天: 'combo',
    万里冰封: 'hurt',
  },
  {
    真龙之威: 'att',
    龙血玄黄: 'hpmax',
    画龙点睛: 'crit',
    逆鳞之怒: 'crithurt',
    金鳞不破: 'ahurt',
    飞龙在天: 'hurt',
  },
];

/**
 * Boosts that count double in the skills below.
 */
const BIG_BOOSTS: SignedBoost[] = ['def', 'cure', 'crithurt', 'hit', 'ahit', 'combo', 'counter', 'pierce'];

/**
 * Item 120804002 becomes 120804 after the division, and its last digit gives quality 4.
 */
const qualityOf = (item: number) => Math.floor(item / 1000) % 10;

/**
 * The first spirit has no unlock item, hence the shift by one, the Green quality and the row
 * without an unlock field.
 */
const spirits = SPIRITS.map(({ id: look, name }, index) => {
  const item = index > 0 ? UNLOCKS[index - 1][0] : undefined;
  const qual = item ? qualityOf(item) : Quality.Green;
  return { id: index + 1, name, qual, icon: look, avatar: look, ...(item && { unlock: [props(item, 1)] }) };
});

/**
 * Spirit ids begin at 1 and places at 0: spirit 3 at place 2 has skill 9503021.
 */
const skillId = (spirit: number, place: number) => 9500001 + 1000 * spirit + 10 * place;
/**
 * Keeps attack at 21% and defence at 10.5% of life, whatever the size.
 */
const worth = (life: number) => ({
  hpmax: rounded(life),
  att: rounded(life * 0.21),
  def: rounded(life * 0.105),
});

const grades = spirits.flatMap(({ id, qual }) => {
  // Each quality above Green adds a quarter to growth.
  const gift = 1 + 0.25 * (qual - Quality.Green);
  return MAX.map((max, index) => {
    // Growth follows the experience of the grade, but more slowly: grade 2 needs three times as
    // much as grade 1 and grows about 1.93 times as much. The 0 that closes MAX makes growth 0 in
    // the last grade. Only grade 1 carries baseprop, and the even grades 2 to 12 bring the skills
    // at places 0 to 5.
    const growth = gift * (max / MAX[0]) ** 0.6;
    return {
      id: `${id}-${index + 1}`,
      max,
      streng: STRENG[index],
      cost: [props(PropsId.SpiritSweet, STRENG[index])],
      baseprop: index === 0 ? worth(91 * (qual - 1) ** 2) : undefined,
      prop: worth(91 * growth),
      extraProp: worth(515 * growth),
      skill: index % 2 === 1 ? skillId(id, (index - 1) / 2) : undefined,
      exp: (5 * (qual - 1) + 2 * index) / 100,
    };
  });
});

/**
 * The place comes from the order in which the names are written in SKILLS, so moving a name
 * changes its id, its grade and its strength.
 */
const skills = spirits.flatMap(({ id, qual }) =>
  Object.entries(SKILLS[id - 1]).flatMap(([name, key], place) => {
    // Strength rises by one size with every two places. The second spirit has quality 3, so its
    // regen at place 5 is 0.4 × (3 + 2) = 2.
    const size = BIG_BOOSTS.includes(key) ? 2 : key === 'regen' ? 0.4 : 1;
    return sidePassive(
      { id: skillId(id, place), name, icon: boostIcon(key) },
      { [key]: size * (qual + Math.floor(place / 2)) },
    );
  }),
);

export const wares: Ware[] = UNLOCKS.map(([item, shop, price]) => ({ item: props(item, 1), shop, price }));

export default defineTables({
  cfgSpirit: spirits,
  cfgSpiritGrade: grades,
  cfgSkills: skills,
  cfgItem3: UNLOCKS.map(([item, shop], index) => {
    // Skips the first spirit, which has no item. Each entry of UNLOCKS needs a spirit at this
    // place, or the load fails.
    const { name, qual, icon } = spirits[index + 1];
    return propsRow(item, `${name}灵契`, { qual, icon, des: `用于激活精灵「${name}」。`, from: [shop] });
  }),
  cfgRuleTips: [
    {
      id: 1028,
      title: '精灵',
      content: rules(
        `精灵激活后，${marked('无论是否出战')}，其属性都加给全体上阵角色。`,
        `出战的精灵随行在侧，战斗中${marked('只有它的技能')}生效，并为经验副本带来加成。`,
        `喂食精灵糖果可使精灵升阶，偶有暴击；每${marked('两阶')}领悟一个技能，最高12阶。`,
      ),
    },
  ],
});
