import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType, Quality, ResourceId } from '@/core/const/items';
import { coins, props, range, rewardOf, rounded } from '../amounts';
import { defineTables, type RawRows } from '../defineTables';
import { foundAt, JumpId, PropsId } from '../ids';
import { equipId, growthOf, SEAT_PARTS } from './equipParts';
import { baseValues, mightOf, WEAR_LEVELS } from './pieces';

/** The name of the pieces of each wear level. */
const SERIES: Record<number, string> = {
  0: '乾坤',
  1: '青竹',
  10: '流云',
  30: '松纹',
  50: '寒铁',
  70: '赤霄',
  90: '紫电',
  110: '玄冥',
  125: '天罡',
  140: '九曜',
  155: '太虚',
  170: '无极',
  185: '鸿蒙',
};

/** The fragments that a god piece costs in all, by wear level. */
const GOD_COSTS: Record<number, number> = {
  0: 35,
  1: 5,
  30: 10,
  50: 35,
  70: 90,
  90: 225,
  110: 445,
  125: 810,
  140: 1350,
  155: 2180,
  170: 3265,
  185: 4675,
  200: 6285,
};

/** The eight pieces of one wear level and quality. */
interface Suit {
  wearLv: number;
  qual: Quality;
}

const GOD_LEVELS = [0, ...WEAR_LEVELS.filter(level => level >= GameConst.equip_initial_level)];

const SUITS: Suit[] = [
  ...[1, ...WEAR_LEVELS].flatMap(wearLv =>
    range(Quality.White, Quality.Orange).map(qual => ({ wearLv, qual })),
  ),
  ...GOD_LEVELS.map(wearLv => ({ wearLv, qual: Quality.Red })),
];

/** The god pieces that anybody may wear are as strong as those of level 50. */
const levelOf = ({ wearLv }: Suit) => wearLv || 50;
const mightOfSuit = (suit: Suit) => 3 * mightOf(levelOf(suit), suit.qual);
const isWashable = ({ qual }: Suit) => qual >= Quality.Orange;

/** For a god piece with a level, those of the fragments from which it is made. */
function sourcesOf({ qual, wearLv }: Suit): JumpId[] {
  if (qual === Quality.Red) return wearLv ? [JumpId.MingyuBoss, JumpId.TreasureHunt] : [JumpId.HuntShop];
  if (qual === Quality.Orange) return [JumpId.WorldBoss, JumpId.MingyuBoss];
  if (qual === Quality.Purple) return [JumpId.WorldBoss, JumpId.Story];
  return qual === Quality.White ? [] : [JumpId.Story];
}

function pieces(suit: Suit): RawRows['cfgEquip'][] {
  const { wearLv, qual } = suit;
  const isGod = qual === Quality.Red;
  return SEAT_PARTS.map(({ part, noun, weights }) => ({
    id: equipId(qual, part, wearLv),
    name: `${SERIES[wearLv]}${isGod ? '神' : ''}${noun}`,
    icon: 2000 + 10 * qual + part,
    type: MaterialType.Equip,
    stype: part,
    qual,
    sort: part,
    wearLv,
    des: isGod ? '上古遗留的神装，可用红装碎片继续打造。' : '斩妖途中所得的装备，穿戴后可提升战力。',
    isGod: isGod ? 1 : 0,
    washCost: isWashable(suit) ? [props(ResourceId.Wash, 1)] : undefined,
    ...baseValues(weights, mightOfSuit(suit)),
    ...growthOf(weights),
    jump: foundAt(...sourcesOf(suit)),
  }));
}

/**
 * Flat lines keep step with the piece. A rate counts for more in power than it does in a fight until the highest
 * levels, so only god pieces roll rates, and only one line in four.
 */
function washLines(suit: Suit): RawRows['cfgEquipWash'][] {
  const might = mightOfSuit(suit);
  const rate = 1.25 * (30 + levelOf(suit));
  const flat = { hpmax: 14.4 * might, att: 3 * might, def: 1.5 * might };
  const rates = {
    cure: 1.5 * rate,
    crit: rate,
    acrit: rate,
    crithurt: 1.25 * rate,
    acrithurt: 1.25 * rate,
    hit: 1.5 * rate,
    ahit: 1.5 * rate,
  };
  const highest = suit.qual === Quality.Red ? { ...flat, ...rates } : flat;
  return Object.entries(highest).map(([prop, max], index) => ({
    id: suit.qual * 100000 + suit.wearLv * 100 + index + 1,
    ...suit,
    prop,
    min: rounded(0.4 * max, 2),
    max: rounded(max, 2),
    lots: prop in flat ? 7 : 1,
  }));
}

function smeltRewardId(suit: Suit): number {
  return suit.qual === Quality.Red ? 13011000 + levelOf(suit) : 13020000 + suit.qual * 1000 + suit.wearLv;
}

function smeltYield({ wearLv, qual }: Suit): ItemRef[] {
  if (qual === Quality.Red) return [props(PropsId.GodFragment, GOD_COSTS[wearLv])];
  const always = [
    props(PropsId.RefineStone, Math.ceil(qual * (1 + wearLv / 30))),
    coins(rounded(qual * (50 + 10 * wearLv))),
  ];
  return qual === Quality.Orange ? [...always, props(ResourceId.Wash, 2)] : always;
}

export default defineTables({
  cfgEquip: SUITS.flatMap(pieces),
  cfgEquipWash: SUITS.filter(isWashable).flatMap(washLines),
  cfgEquipGodCost: Object.entries(GOD_COSTS).map(([wearLv, n]) => ({
    id: Number(wearLv),
    cost: [props(PropsId.GodFragment, n)],
  })),
  cfgRecovery: SUITS.flatMap(suit =>
    pieces(suit).map(({ id, type }) => ({ id, type, reward: smeltRewardId(suit) })),
  ),
  cfgReward: SUITS.filter(suit => suit.wearLv > 0).map(suit =>
    rewardOf(smeltRewardId(suit), ...smeltYield(suit)),
  ),
});
