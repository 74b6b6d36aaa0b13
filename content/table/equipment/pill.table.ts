/*
 * Turns six pill definitions and a ladder of limits into three tables: the pills, the number of
 * each that may be taken at levels 1 to 330, and the matching item rows. Pills and items both come
 * from PILLS, so their ids, names and qualities agree.
 */
import { range } from '../amounts';
import { defineTables } from '../defineTables';
import { JumpId, pillItemId } from '../ids';
import { propsRow } from '../items';

/**
 * The place in this list is the pill's id: the third is pill 3 with item 120300003. Reordering
 * would make the limits apply to other pills.
 */
const PILLS = [
  { name: '培元丹', qual: 3, hpmax: 85, att: 20, def: 10 },
  { name: '破军丹', qual: 4, hpmax: 205, att: 65, def: 30 },
  { name: '固本丹', qual: 4, hpmax: 305, att: 40, def: 20 },
  { name: '天罡丹', qual: 5, hpmax: 610, att: 190, def: 95, acrit: 50 },
  { name: '长生丹', qual: 5, hpmax: 910, att: 125, def: 65, acrit: 50 },
  { name: '混元丹', qual: 6, hpmax: 2280, att: 475, def: 240, crit: 200 },
].map((pill, index) => ({ id: index + 1, itemid: pillItemId(index + 1), ...pill }));

/** How many may be taken of each of the pills 1 to 3, of 4 and 5, and of 6. */
const LIMITS: [fromLevel: number, plain: number, fine: number, finest: number][] = [
  [1, 30, 10, 5],
  [90, 35, 10, 5],
  [110, 40, 15, 5],
  [125, 45, 15, 10],
  [140, 50, 20, 10],
  [155, 55, 20, 10],
  [170, 60, 25, 15],
  [185, 70, 25, 15],
  [200, 80, 30, 20],
  [210, 90, 35, 20],
  [220, 100, 40, 25],
  [230, 110, 45, 25],
  [240, 120, 50, 30],
  [250, 130, 55, 30],
  [260, 140, 60, 35],
  [270, 150, 65, 35],
  [280, 160, 70, 40],
  [290, 170, 75, 40],
  [300, 180, 80, 45],
  [310, 190, 90, 45],
  [320, 200, 100, 50],
];

export default defineTables({
  cfgMedicine: PILLS,
  cfgMedicineNum: range(1, 330).map(id => {
    // The last step at or below the level wins, so LIMITS must stay in rising order: level 100
    // uses the step from 90.
    const [, plain, fine, finest] = LIMITS.findLast(([from]) => from <= id)!;
    return { id, medicine: { 1: plain, 2: plain, 3: plain, 4: fine, 5: fine, 6: finest } };
  }),
  cfgItem3: PILLS.map(({ itemid, name, qual }) =>
    propsRow(itemid, name, {
      qual,
      des: '服用后永久提升属性，可服数量随等级增加。',
      from: [JumpId.Tower, JumpId.CouponShop],
    }),
  ),
});
