/*
 * Makes the tables for equipment worn by mounts and wings: growth of the parts, strengthening
 * costs, the tiers of the set skill, and the boxes and pouches that hold pieces. Both rides go
 * through the same helpers and share one cost list. The gifts add to the common rewards while the
 * exported object is being built, so cfgReward stays after cfgItem4.
 */
import { GiftKind } from '@/config/rows/item';
import { MaterialType, Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { RIDE_PARTS, type RideKind, ridePieceId } from '@/services/mount/RideRules';
import { coins, gift, range } from '../amounts';
import { defineTables } from '../defineTables';
import { perLevel, type Weights } from '../equipment/pieces';
import { JumpId } from '../ids';
import { giftRow } from '../items';
import { Rewards } from '../shared';
import { MOUNT_PARTS, PIECE_FORMS, PIECE_GRADES, rideBox, ridePouch, WING_PARTS } from './rides';

const TIERS = 20;
const TOP_LEVEL = 200;

/**
 * A linear part plus a cubic one that dominates late: id 0 costs 290, id 199 costs 58000 + 9464110
 * = 9522110. Rounding before the factor 10 keeps the costs multiples of ten.
 */
const strengthenCosts = range(0, TOP_LEVEL - 1).map(id => ({
  id,
  cost: [coins(290 * (id + 1) + 10 * Math.round(946411 * (id / (TOP_LEVEL - 1)) ** 3))],
}));

const partRows = (parts: [name: string, weights: Weights][]) =>
  parts.map(([name, weights], index) => ({ id: index + 1, name, ...perLevel('Grow', weights, 1) }));

/** Two for each grade from 3 on: with one star, then with three. */
function tiers(owner: string, name: string, icon: number) {
  // pro is the fraction behind the percentage in des: tier 5 has 0.025 and reads 2.5%. The last
  // tier has nextid 0, as none follows.
  return range(1, TIERS).map(id => {
    // Tiers 1 and 2 both give grade 3, with one star and three; tier 20 gives 2 + 10 = 12 with
    // three.
    const [level, star] = [2 + Math.ceil(id / 2), id % 2 ? 1 : 3];
    return {
      id,
      name,
      icon,
      pro: id / 200,
      nextid: id < TIERS ? id + 1 : 0,
      qual: Quality.Orange,
      level,
      star,
      des: `${owner}装备的全部属性提升${id / 2}%。`,
      des2: `四件装备均达到${level}阶橙色${star}星`,
    };
  });
}

const rewards = new Rewards(LocationIds.General.GeneralMountEquipView);

function gifts(ride: RideKind, t: MaterialType, owner: string, icon: number) {
  const from = [JumpId.MaterialCopy];
  // Weight is expressed by repetition: a form with 3 lots is listed three times for each part.
  const lotsOf = (grade: number) =>
    PIECE_FORMS.flatMap(({ form, lots }) =>
      RIDE_PARTS.flatMap(part =>
        Array(lots).fill({ t, id: ridePieceId(ride, { ...form, part, grade }), n: 1 }),
      ),
    );
  // Holds a map from grade to the reward of one pouch, so the choice is of a grade, not of a
  // piece.
  const box = giftRow(rideBox(ride), `${owner}装备匣`, GiftKind.Choice, {
    qual: Quality.Orange,
    icon,
    des: `可任选一阶的${owner}装备囊。${owner}达到相应阶数，方可穿戴囊中的装备。`,
    from,
    reward: Object.fromEntries(PIECE_GRADES.map(grade => [grade, rewards.add(gift(ridePouch(ride, grade)))])),
  });
  // Unlike the box, a pouch has a single reward that lists all forms and parts of its grade.
  const pouches = PIECE_GRADES.map(grade =>
    giftRow(ridePouch(ride, grade), `${grade}阶${owner}囊`, GiftKind.Chance, {
      qual: Quality.Purple,
      icon: icon + 1,
      des: `打开可随机获得一件${grade}阶${owner}装备，最高为红色三星。`,
      from: [JumpId.TeamDungeon, ...from],
      reward: rewards.add(...lotsOf(grade)),
    }),
  );
  return [box, ...pouches];
}

/** The parts of the mount and the wings, the skill that a fine set of pieces wakes, and the gifts that hold pieces. */
export default defineTables({
  cfgMountEquipStreng: partRows(MOUNT_PARTS),
  cfgWingEquipStreng: partRows(WING_PARTS),
  cfgMountEquipStrengCost: strengthenCosts,
  cfgWingEquipStrengCost: strengthenCosts,
  cfgMountEquipSkill: tiers('坐骑', '宝鞍神骏', 407),
  cfgWingEquipSkill: tiers('翅膀', '灵羽共鸣', 417),
  cfgItem4: [
    ...gifts('mount', MaterialType.MountEquip, '坐骑', 3110),
    ...gifts('wing', MaterialType.WingEquip, '翅膀', 3210),
  ],
  cfgReward: rewards.rows,
});
