/*
 * Makes the tables for pet equipment: growth and price of strengthening, the ranges that washing
 * can roll, and boxes from which an orange piece is chosen. Parts are numbered from 1 in the order
 * of PET_PARTS, in the strengthening rows as well as the boxes. Building the boxes registers their
 * contents in the shared rewards object, and this happens before the export reads its rows.
 */
import { GiftKind } from '@/config/rows/item';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType, Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { coins, range } from '../amounts';
import { defineTables } from '../defineTables';
import { PET_PARTS } from '../equipment/gear.table';
import { perLevel, WEAR_LEVELS } from '../equipment/pieces';
import { foundAt, JumpId } from '../ids';
import { Rewards } from '../shared';
import { petPiece, petPieceBox } from './petIds';

const TOP = GameConst.pet_equip_streng_max;

/**
 * Nearly linear at first, then steep. Level 0 costs 150 coins; halfway to TOP the power term has
 * reached only about 11% of its final 487,533. Rounding before the multiplication keeps each price
 * a multiple of ten.
 */
const strengthenCost = (level: number) => 10 * Math.round(15 * (level + 1) + 487_533 * (level / TOP) ** 3.15);

/** The highest value of each line on the weakest orange piece. */
const WASH_TOPS = Object.entries({
  hpmax: 19_220,
  att: 4000,
  def: 2000,
  cure: 1500,
  crit: 1500,
  acrit: 1500,
  crithurt: 1500,
  acrithurt: 1500,
  hit: 2000,
  ahit: 2000,
});
/**
 * The lowest roll as a share of the highest: attack on the first orange piece rolls between 1600
 * and 4000.
 */
const WASH_FLOOR = 0.4;
/** Groups are numbered from 1 to this in each quality's hundred. */
const LAST_GROUP = 32;

/** The best red piece rolls five times what the first orange one does. */
function washGroup(qual: Quality, wearLv: number) {
  // Runs from 0 at the first wear level to 1 at the last, so WEAR_LEVELS needs at least two
  // entries. It spreads the levels over groups 101 to 132 for orange and 201 to 232 for red. More
  // than LAST_GROUP levels would make two share a group and so repeat row ids. The last red level
  // has a might of 4 × 1.25 = 5, so its attack rolls from 8000 to 20000.
  const way = WEAR_LEVELS.indexOf(wearLv) / (WEAR_LEVELS.length - 1);
  const isRed = qual === Quality.Red;
  const group = (isRed ? 201 : 101) + Math.round(way * (LAST_GROUP - 1));
  const might = (1 + 3 * way) * (isRed ? 1.25 : 1);
  return WASH_TOPS.map(([prop, top], index) => ({
    id: 1000 * group + index + 1,
    qual,
    wearLv,
    prop,
    min: Math.round(WASH_FLOOR * top * might),
    max: Math.round(top * might),
  }));
}

const rewards = new Rewards(LocationIds.Pet.PetEquipJinJieSelectView);

/**
 * Each wear level is registered as a reward of its own, and the box maps choices, counted from 1,
 * to those rewards.
 */
const boxes = PET_PARTS.map(([name], index) => ({
  id: petPieceBox(index + 1),
  name: `${name}宝匣`,
  qual: Quality.Orange,
  des: `可任选一件橙色${name}，等级自定。`,
  icon: 3301 + index,
  type: MaterialType.Gift,
  stype: GiftKind.Choice,
  sort: 40 + index,
  max: 9999,
  reward: Object.fromEntries(
    WEAR_LEVELS.map((level, key) => [key + 1, rewards.add(petPiece(Quality.Orange, index + 1, level))]),
  ),
  jump: foundAt(JumpId.HonorShop, JumpId.Soaring),
}));

export default defineTables({
  cfgPetEquipStreng: PET_PARTS.map(([name, weights], index) => ({
    id: index + 1,
    name,
    ...perLevel('Grow', weights, 1),
  })),
  cfgPetEuqipStrengCost: range(0, TOP).map(id => ({ id, cost: [coins(strengthenCost(id))] })),
  cfgPetEquipWash: [Quality.Orange, Quality.Red].flatMap(qual =>
    WEAR_LEVELS.flatMap(wearLv => washGroup(qual, wearLv)),
  ),
  cfgItem4: boxes,
  cfgReward: rewards.rows,
});
