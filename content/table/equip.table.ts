/*
 * Generates the equipment and jewel rows from small tables of weights, names and values. Each
 * pairing of wear level and quality goes through `pieces`, which makes one row for each of the
 * eight parts, while the jewels come from a value list for each base property. Ids are computed
 * from part, quality and level, so the order of `PARTS` and of `BASE_KEYS` is part of the data.
 */
import { BASE_KEYS } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType, Quality, ResourceId } from '@/core/const/items';
import { props, range } from './amounts';
import { defineTables, type RawRows } from './defineTables';
import { foundAt, JumpId, jewelId } from './ids';
import { baseValues, mightOf, perLevel, WEAR_LEVELS, type Weights } from './pieces';

/** In the order of `EquipPart`. */
const PARTS: [name: string, weights: Weights][] = [
  ['冠', { hpmax: 60, def: 9 }],
  ['剑', { att: 24, def: 4 }],
  ['坠', { hpmax: 45, att: 14 }],
  ['护腕', { att: 16, def: 10 }],
  ['戒', { hpmax: 30, att: 19 }],
  ['靴', { hpmax: 54, def: 11 }],
  ['腰带', { hpmax: 72, def: 5 }],
  ['甲', { hpmax: 48, def: 13 }],
];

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
  200: '混沌',
};

/**
 * Level 0 stands for pieces that anybody may wear. Every level listed here needs a name in
 * `SERIES`, or the piece's name would begin with "undefined".
 */
const GOD_LEVELS = [0, ...WEAR_LEVELS.filter(level => level >= GameConst.equip_initial_level), 200];
/** The god pieces that anybody may wear are as strong as those of this level. */
const UNBOUND_GOD_LEVEL = 50;

/**
 * The id packs its parts into decimal places: quality 4, part 2, level 50 gives 140402050, with
 * icon 2042. Levels must stay below 1000 and parts below 10 to keep ids and icons distinct.
 */
function pieces(wearLv: number, qual: number): RawRows['cfgEquip'][] {
  const isGod = qual === Quality.Red;
  return PARTS.map(([name, weights], index) => {
    const part = index + 1;
    return {
      id: 140000000 + qual * 100000 + part * 1000 + wearLv,
      name: `${SERIES[wearLv]}${isGod ? '神' : ''}${name}`,
      icon: 2000 + 10 * qual + part,
      type: MaterialType.Equip,
      stype: part,
      qual,
      sort: part,
      wearLv,
      des: isGod ? '上古遗留的神装，可用红装碎片继续打造。' : '斩妖途中所得的装备，穿戴后可提升战力。',
      isGod: isGod ? 1 : 0,
      washCost: [props(ResourceId.Wash, qual)],
      ...baseValues(weights, mightOf(wearLv || UNBOUND_GOD_LEVEL, qual)),
      ...perLevel('Grow', weights, 0.2),
      ...perLevel('Refine', weights, 0.3),
      ...perLevel('Forge', weights, 0.5),
      jump: isGod ? foundAt(JumpId.MingyuBoss, JumpId.TreasureHunt) : foundAt(JumpId.WorldBoss, JumpId.Story),
    };
  });
}

/**
 * Position is level minus one, and the length of a list decides its top level.
 */
const JEWEL_VALUES = {
  hpmax: [240, 479, 958, 1916, 3833, 7665, 15331, 30661, 61322, 122645],
  att: [50, 100, 200, 399, 798, 1597, 3194, 6388, 12776, 25551],
  def: [25, 50, 100, 200, 399, 798, 1597, 3194, 6388, 12776],
};
const JEWEL_NAMES = { hpmax: '生命', att: '攻击', def: '防御' };
/**
 * Affects the description alone.
 */
const LAST_CRIT_LEVEL = 7;

/**
 * The key's position becomes `stype`, so reordering `BASE_KEYS` would renumber the jewels.
 */
const jewels = BASE_KEYS.flatMap((key, index) =>
  JEWEL_VALUES[key].map((value, step, values): RawRows['cfgJewel'] => {
    // Two levels share a tier: level 7 is step 6, so tier 3, quality 5 and, for `stype` 1, icon
    // 10113.
    const [stype, level, tier] = [index + 1, step + 1, Math.floor(step / 2)];
    // `next` is this plus one, which relies on `jewelId` giving consecutive ids to consecutive
    // levels.
    const id = jewelId(stype, level);
    const isTop = level === values.length;
    const crit = level <= LAST_CRIT_LEVEL ? '升级时有几率暴击。' : '';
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
      jump: foundAt(JumpId.SystemShop, JumpId.CouponShop, JumpId.DiscountShop),
    };
  }),
);

export default defineTables({
  cfgEquip: [
    ...[1, ...WEAR_LEVELS].flatMap(level =>
      range(Quality.White, Quality.Orange).flatMap(qual => pieces(level, qual)),
    ),
    ...GOD_LEVELS.flatMap(level => pieces(level, Quality.Red)),
  ],
  cfgJewel: jewels,
});
