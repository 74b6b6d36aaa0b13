/** The growth formulas that need nothing but tables, so that the world grants just what the client previews. */
import type { Containers } from '@/config/Containers';
import type { EquipDefine } from '@/config/rows/equip';
import { BASE_KEYS, type BaseKey, type Properties, roundedUp } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';

type BaseValues = Record<BaseKey, number>;

/** A table of grades from 1 up, like the mount's or the wings'. */
export type Grades = (
  level: number,
) => { cfgData: { max: number; prop: BaseValues; extraProp: BaseValues; baseprop?: BaseValues } } | undefined;

/** The sum of some columns over the grades from 1 to `level`. */
export function gradeSum(
  grades: Grades,
  level: number,
  key: BaseKey,
  columns: readonly ('prop' | 'extraProp' | 'baseprop')[],
): number {
  let sum = 0;
  for (let grade = 1; grade <= level; grade++)
    for (const column of columns) sum += grades(grade)?.cfgData[column]?.[key] ?? 0;
  return sum;
}

/** What a grade gives: all of the grades left behind, and of its own the part that the experience has earned. */
export function gradeProperties(grades: Grades, level: number, exp: number): BaseValues {
  const row = grades(level)?.cfgData;
  const value = (key: BaseKey) => {
    const behind =
      level > 1 ? gradeSum(grades, level - 1, key, ['prop', 'extraProp', 'baseprop']) : row?.baseprop?.[key];
    return roundedUp((behind ?? 0) + (row?.max ? (exp / row.max) * row.extraProp[key] : 0));
  };
  return { hpmax: value('hpmax'), att: value('att'), def: value('def') };
}

/** What a seat's part has done to the piece on it. */
export interface PartGrowth {
  equipStre?: number;
  equipRefine?: number;
  equipForge?: number;
  jewelDict?: Readonly<Record<number, number>>;
}

/** A worn piece with its part's levels and jewels and its own wash lines; not rounded. */
export function wornProperties(
  { materialContainer, forgetContainer }: Pick<Containers, 'materialContainer' | 'forgetContainer'>,
  piece: EquipDefine,
  part: PartGrowth,
  wash: readonly { id: number; val: number }[],
): Properties {
  const jewels = Object.values(part.jewelDict ?? {}).map(id => materialContainer.getJewelInfoById(id));
  const grown = (perLevel: number | undefined, level = 0) => (perLevel ?? 0) * Math.max(level, 0);
  const sums: Record<string, number> = {};
  for (const [index, key] of BASE_KEYS.entries()) {
    sums[key] =
      (piece.cfgData[key] ?? 0) +
      grown(piece.baseGrowValues[index], part.equipStre) +
      grown(piece.baseRefineValues[index], part.equipRefine) +
      grown(piece.baseForgeValues[index], part.equipForge) +
      jewels.reduce((sum, jewel) => sum + (jewel?.cfgData[key] ?? 0), 0);
  }
  for (const { id, val } of wash) {
    const key = forgetContainer.getEquipWashById(id)?.cfgData.prop;
    if (key) sums[key] = (sums[key] ?? 0) + val;
  }
  return sums;
}

/** Who aims at a god piece. */
export interface GodBuyer {
  tables: Pick<Containers, 'materialContainer' | 'forgetContainer'>;
  level: number;
  countOf(item: ItemRef): number;
}

/** By rising wear level. */
export function godPiecesOf({ materialContainer }: GodBuyer['tables'], part: number): EquipDefine[] {
  const pieces = materialContainer.getEquipGodList().filter(piece => piece.part() === part);
  return pieces.sort((a, b) => a.cfgData.wearLv - b.cfgData.wearLv);
}

/** The piece that a god piece is upgraded to; what the present one cost is counted as paid. */
export function godUpgradeTarget(buyer: GodBuyer, current: EquipDefine, part: number): number | undefined {
  const { wear, wearLv } = current.cfgData;
  return godTarget(buyer, part, { wear, wearLv, paid: fullPriceOf(buyer, wearLv)?.n ?? 0 });
}

/** The god piece that replaces an ordinary one, or fills an empty part. */
export function godActivationTarget(buyer: GodBuyer, part: number, worn?: EquipDefine): number | undefined {
  return godTarget(buyer, part, {
    wear: worn?.cfgData.wear ?? 0,
    wearLv: GameConst.equip_initial_level,
    paid: 0,
  });
}

/** The best that can be worn and paid; else the next better one, so that a window can show what comes. */
function godTarget(buyer: GodBuyer, part: number, from: { wear: number; wearLv: number; paid: number }) {
  const better = godPiecesOf(buyer.tables, part)
    .map(piece => piece.cfgData)
    .filter(({ wear, wearLv }) => wear > from.wear && wearLv >= from.wearLv);
  let best = { id: better.at(0)?.id, price: 0 };
  for (const { id, wearLv } of better) {
    const price = fullPriceOf(buyer, wearLv);
    if (!price || wearLv > buyer.level || buyer.countOf(price) < price.n - from.paid || best.price > price.n)
      break;
    best = { id, price: price.n };
  }
  return best.id;
}

function fullPriceOf({ tables }: GodBuyer, wearLv: number): ItemRef | undefined {
  return tables.forgetContainer.getEquipGodCostById(wearLv)?.cost?.[0];
}
