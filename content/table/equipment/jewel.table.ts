/*
 * Builds the jewels of each base property and the holes that take them. A jewel's kind is the
 * place of its property in BASE_KEYS, counted from 1, and the hole lists refer to jewels by that
 * same number. Levels are chained by `next`, each made from three jewels of the level below.
 */
import { BASE_KEYS } from '@/config/rows/properties';
import { MaterialType } from '@/core/const/items';
import { defineTables, type RawRows } from '../defineTables';
import { foundAt, JumpId, jewelId } from '../ids';

/** The level that each shop sells; higher ones are composed from it. */
const SOLD_FROM: [shop: JumpId, level: number][] = [
  [JumpId.SystemShop, 1],
  [JumpId.CouponShop, 3],
  [JumpId.DiscountShop, 4],
];

/**
 * One value a level, each about double the one before. The length of a list sets the top level of
 * its kind.
 */
const JEWEL_VALUES = {
  hpmax: [240, 479, 958, 1916, 3833, 7665, 15331, 30661, 61322, 122645],
  att: [50, 100, 200, 399, 798, 1597, 3194, 6388, 12776, 25551],
  def: [25, 50, 100, 200, 399, 798, 1597, 3194, 6388, 12776],
};
const JEWEL_NAMES = { hpmax: '生命', att: '攻击', def: '防御' };
const LAST_CRIT_LEVEL = 7;

const jewels = BASE_KEYS.flatMap((key, index) =>
  JEWEL_VALUES[key].map((value, step, values): RawRows['cfgJewel'] => {
    // Two levels share a tier, which sets icon and quality: levels 1 and 2 have quality 2, level 7
    // has tier 3 and quality 5, level 10 has quality 6.
    const [stype, level, tier] = [index + 1, step + 1, Math.floor(step / 2)];
    const id = jewelId(stype, level);
    const isTop = level === values.length;
    const crit = level <= LAST_CRIT_LEVEL ? '升级时有几率暴击。' : '';
    // Using id + 1 for `next` requires jewelId to number the levels of a kind without gaps.
    return {
      id,
      name: `${level}级${JEWEL_NAMES[key]}宝石`,
      next: isTop ? undefined : id + 1,
      icon: 10100 + 10 * stype + tier,
      type: MaterialType.Jewel,
      qual: 2 + tier,
      level,
      stype,
      [key]: value,
      des: isTop ? '' : `3颗${level}级宝石可合成1颗${level + 1}级宝石。${crit}`,
      jump: foundAt(...SOLD_FROM.flatMap(([shop, lowest]) => (level >= lowest ? shop : []))),
    };
  }),
);

/** The kinds of jewel that the three holes take, by `EquipPart`. */
const HOLES = [
  [1, 1, 3],
  [2, 2, 2],
  [2, 1, 2],
  [3, 3, 1],
  [2, 1, 2],
  [3, 2, 3],
  [1, 1, 3],
  [3, 3, 1],
];

/** The same by `PetEquipPart`. */
const PET_HOLES = [
  [1, 3, 1],
  [1, 3, 3],
  [2, 2, 2],
  [2, 1, 3],
];

/**
 * The place in the list is the part's id. The first hole has no condition, while the second
 * carries vip 10 and the third reborn 2 for every part.
 */
const holeRows = (parts: number[][]) =>
  parts.map(([first, second, third], index) => ({
    id: index + 1,
    jewel: [{ type: first }, { type: second, vip: 10 }, { type: third, reborn: 2 }],
  }));

export default defineTables({
  cfgJewel: jewels,
  cfgEquipJewel: holeRows(HOLES),
  cfgPetEquipJewel: holeRows(PET_HOLES),
});
