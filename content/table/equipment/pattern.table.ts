/*
 * Builds the patterns, their second properties, strengthening, suits and gifts. A pattern is one
 * suit, slot and star, and stars drive nearly everything: values, quality, prices and source.
 * Strengthening rows are made together with the reward for decomposing at that level, so that the
 * essence spent and the essence returned come from one price function. Suit skills are made
 * beforehand, since the suit rows look them up by suit and tier. Wares for the shop are exported
 * apart from the tables.
 */
import { GiftKind } from '@/config/rows/item';
import type { Boosts } from '@/config/rows/skillRules';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { NO_PATTERN_CHOSEN, SUIT_TIERS } from '@/services/pattern/patternRules';
import { coins, gift, props, range, rewardOf } from '../amounts';
import { passive } from '../battle/skills';
import { defineTables, type RawRows } from '../defineTables';
import { foundAt, JumpId, PropsId } from '../ids';
import { giftRow } from '../items';
import { Rewards } from '../shared';
import type { Ware } from '../trade/wares';
import {
  PATTERN_BOX,
  PATTERN_SLOTS,
  PATTERN_SUITS,
  patternChest,
  patternIcon,
  patternId,
  patternsOfStar,
} from './patternIds';

const STARS = range(1, 5);
/** These are chosen from a chest; plainer ones come from a box by chance. */
const FINE_STARS = [4, 5];
const TOP = GameConst.zhanwen_max_level;

/** In the order of `PATTERN_SUITS`: its name, its skill, and what that does at ten stars. */
const SUITS: [name: string, skill: string, boosts: Boosts][] = [
  ['破军', '破军之势', { att: 5 }],
  ['七杀', '七杀之锋', { crit: 4, crithurt: 8 }],
  ['玄武', '玄武之甲', { def: 8, ahurt: 2 }],
  ['天府', '天府之泽', { hpmax: 4, regen: 0.5 }],
  ['贪狼', '贪狼之噬', { leech: 5 }],
  ['天机', '天机之变', { speed: 3, dodge: 2 }],
];

/**
 * This list and SPEEDS are read by star - 1, so both need an entry for every star.
 */
const RATIOS = [0.01, 0.01, 0.02, 0.02, 0.03];
const SPEEDS = [1, 1, 1, 2, 2];

/**
 * Nine rows a star, numbered by their order: star 4 has 4001 to 4009, with a flat value of 320 in
 * the last five. Both the table and each pattern's pool call this, so the ids agree.
 */
function secondProperties(star: number): RawRows['cfgPatternSeconepro'][] {
  const [ratio, speed, flat] = [RATIOS[star - 1], SPEEDS[star - 1], 80 * star];
  return [
    { hpmaxR: ratio, hpRGrow: ratio },
    { attR: ratio, attRGrow: ratio },
    { defR: ratio, defRGrow: ratio },
    { speed, speedGrow: speed },
    ...['cure', 'crithurt', 'acrithurt', 'hit', 'ahit'].map(key => ({ [key]: flat, [`${key}Grow`]: flat })),
  ].map((values, index) => ({ id: star * 1000 + index + 1, ...values }));
}

/**
 * SUITS is read by the index of PATTERN_SUITS, so the two lists must keep the same order. The main
 * value grows in line with the stars, and each level adds a fifth of it.
 */
const patterns = PATTERN_SUITS.flatMap((suit, suitIndex) =>
  PATTERN_SLOTS.flatMap(([sign, key, growth, value], slotIndex) =>
    STARS.map((star): RawRows['cfgPattern'] => ({
      id: patternId(suit, slotIndex + 1, star),
      name: `${SUITS[suitIndex][0]}${sign}纹`,
      type: MaterialType.Pattern,
      icon: patternIcon(suitIndex, slotIndex),
      qual: star + 1,
      stype: slotIndex + 1,
      star,
      suit,
      des: `${star}星战纹。同套战纹合计10星、20星时激活「${SUITS[suitIndex][1]}」。`,
      jump: foundAt(
        JumpId.SumeruTower,
        FINE_STARS.includes(star) ? JumpId.DiscountShop : JumpId.DragonPalace,
      ),
      [key]: value * star,
      [growth]: (value * star) / 5,
      secondPro: [star < 4 ? 0 : 1, 2],
      secondProPool: secondProperties(star).map(({ id }) => id),
    })),
  ),
);

/** From the first step's price to the last one's, in round figures. */
function priceAt(level: number, first: number, last: number, unit: number): number {
  // Level 0 gives `first` and level TOP - 1, the last step, gives `last`. The power of 1.3 holds
  // the early prices down, and the result is a multiple of `unit`.
  return unit * Math.round((first + (last - first) * (level / (TOP - 1)) ** 1.3) / unit);
}

/**
 * The price of leaving a level: from 25 to 525 essence at one star, from 115 to 2625 at five.
 */
const essenceAt = (star: number, level: number) => priceAt(level, 2.5 + 22.5 * star, 525 * star, 5);

/** A decomposed pattern gives essence by its stars, and all that went into it. */
const steps = STARS.flatMap(star =>
  range(0, TOP).map(level => {
    // Adds up the steps from level 0 to the one below this. At level 0 the range has to be empty,
    // as nothing has been spent yet.
    const spent = range(1, level).reduce((sum, step) => sum + essenceAt(star, step - 1), 0);
    // One star gives 20 essence at level 0 and 45 at level 1, where the first step's 25 come back;
    // coins are not returned. The id holds star and level, so star 2 at level 7 is 13102007.
    const award = rewardOf(
      13100000 + 1000 * star + level,
      props(PropsId.PatternEssence, 10 * 2 ** star + spent),
    );
    const cost = [
      props(PropsId.PatternEssence, essenceAt(star, level)),
      coins(priceAt(level, 1250 * star, 32000 * star, 50)),
    ];
    // The top level has no further step and no cost, but can still be decomposed.
    return { award, row: { id: `${star}-${level}`, cost: level < TOP ? cost : undefined, return: award.id } };
  }),
);

/**
 * Two levels a skill, one for each suit tier: SUIT_TIERS must not be longer, or the lookup of a
 * tier's skill below would fail.
 */
const suitSkills = SUITS.map(([, name, boosts], index) =>
  passive({ id: 9010001 + 10 * index, name, icon: 3501 + index, levels: 2, growth: 1.5 }, boosts),
);

const rewards = new Rewards(LocationIds.General.PatternMainView);

/**
 * Chests are sold only for the stars in FINE_STARS, which are also the ones given a chest in the
 * tables.
 */
export const wares: Ware[] = [
  { item: props(PropsId.PatternEssence, 500), shop: JumpId.DiscountShop, price: 120, weekly: 5 },
  { item: gift(patternChest(4)), shop: JumpId.DiscountShop, price: 600, weekly: 2 },
  { item: gift(patternChest(5)), shop: JumpId.DiscountShop, price: 2400, weekly: 1 },
];

/**
 * The gifts in cfgItem4 add to `rewards` while this object is being built, so cfgReward, which
 * reads its rows, must come after them. The awards for decomposing carry their own ids and are
 * joined in directly.
 */
export default defineTables({
  cfgPattern: patterns,
  cfgPatternSeconepro: STARS.flatMap(secondProperties),
  cfgPatternStreng: steps.map(({ row }) => row),
  cfgPatternSuit: PATTERN_SUITS.flatMap((suitId, index) =>
    SUIT_TIERS.map((star, tier) => ({
      id: `${suitId}-${star}`,
      suitId,
      star,
      skill: suitSkills[index][tier].id,
    })),
  ),
  cfgSkills: suitSkills.flat(),
  cfgItem4: [
    giftRow(PATTERN_BOX, '战纹宝匣', GiftKind.Chance, {
      qual: 4,
      icon: 3500,
      des: '打开可随机获得一枚1至3星的战纹。',
      from: [JumpId.SumeruTower, JumpId.DragonPalace],
      reward: rewards.add(...range(1, 3).flatMap(patternsOfStar)),
    }),
    ...FINE_STARS.map(star =>
      giftRow(patternChest(star), `${star}星战纹匣`, GiftKind.Choice, {
        qual: star + 1,
        icon: 3510,
        des: `可任选一枚${star}星战纹。`,
        from: [JumpId.StarTower, JumpId.DiscountShop],
        reward: Object.fromEntries(
          patternsOfStar(star).map((pattern, index) => [index + 1, rewards.add(pattern)]),
        ),
      }),
    ),
  ],
  cfgErrorCode: [{ key: 'PATTERN_NONE_CHOSEN', code: NO_PATTERN_CHOSEN, desc: '请选择需要分解的战纹' }],
  cfgReward: [...steps.map(({ award }) => award), ...rewards.rows],
});
