/** The rules of the pets' equipment, for the windows and for the world alike. */
import type { Containers } from '@/config/Containers';
import type { PetEquipDefine } from '@/config/rows/pet';
import { BASE_KEYS, GROW_KEYS, type Properties, roundedUp } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';
import type { Step } from '../equip/press';

type Row = PetEquipDefine['cfgData'];

/** One entry of an advance's cost: a kind of piece, or what a piece must match. */
export interface AdvanceCondition {
  id?: number;
  level?: number;
  qual?: number;
  star?: number;
}

/** What an entry leaves at 0 is not asked for, so a piece with stars may stand in for one without. */
export function fitsAdvance(row: Row, wanted: AdvanceCondition): boolean {
  const fits = (want: number | undefined, has: number) => !want || want === has;
  if (wanted.id) return row.id === wanted.id;
  return fits(wanted.level, row.wearLv) && fits(wanted.qual, row.qual) && fits(wanted.star, row.star);
}

/** What so many strengthen levels add, by the growth of a piece or of a bare part. */
export function strengthened(row: Pick<Row, (typeof GROW_KEYS)[number]>, level: number): Properties {
  const growths = BASE_KEYS.map((key, index) => [key, row[GROW_KEYS[index]] ?? 0] as const);
  return Object.fromEntries(
    growths.filter(([, growth]) => growth > 0).map(([key, growth]) => [key, roundedUp(level * growth)]),
  );
}

/** What it takes to leave a strengthen level; none at the top. */
export function strengthenCost(
  tables: Pick<Containers, 'materialContainer'>,
  level = 0,
): ItemRef | undefined {
  if (level >= GameConst.pet_equip_streng_max) return undefined;
  return tables.materialContainer.getPetEquipStrengCostDefine(level)?.cost;
}

/** The steps of one press: a level for each part below the player's, the lowest first. */
export function stepsOf(
  tables: Pick<Containers, 'materialContainer'>,
  parts: readonly { part: number; level: number }[],
  playerLevel: number,
): Step[] {
  return parts
    .filter(({ level }) => level < playerLevel)
    .sort((a, b) => a.level - b.level)
    .flatMap(({ part, level }) => {
      const cost = strengthenCost(tables, level);
      return cost ? { part, cost } : [];
    });
}
