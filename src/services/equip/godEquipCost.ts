import type { ForgeContainer } from '@/config/containers/ForgeContainer';
import type { EquipDefine } from '@/config/rows/equip';
import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';

export const GOD_FUN_ID = 2000022;

export function isGodPiece({ cfgData: { isGod = 0, wearLv } }: EquipDefine): boolean {
  return isGod > 0 || wearLv === 0;
}

/** What it costs to make a god piece, or to lift the `current` one to it. */
export function godPrice(
  forge: ForgeContainer,
  { cfgData: { wearLv } }: EquipDefine,
  current?: EquipDefine,
): ItemRef {
  const [fragments] = forge.getEquipGodCostById(wearLv)!.cost!;
  return { ...fragments, n: godEquipCost(forge, current?.cfgData.wearLv ?? -1, wearLv) };
}

/** The fragments that lift a god piece from one wear level to another; from -1, those that make one. */
export function godEquipCost(forge: ForgeContainer, fromWearLv: number, toWearLv: number): number {
  const inAll = (wearLv: number) => forge.getEquipGodCostById(wearLv)?.cost?.[0].n ?? 0;
  const lowest = GameConst.equip_initial_level;
  const countsAsPaid = toWearLv > lowest && (fromWearLv === 0 || fromWearLv >= lowest);
  return inAll(toWearLv) - (countsAsPaid ? inAll(fromWearLv) : 0);
}
