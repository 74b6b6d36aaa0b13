import type { ForgeContainer } from '@/config/containers/ForgeContainer';
import { GameConst } from '@/core/const/GameConst';

/** The fragments that lift a god piece from one wear level to another; from -1, those that make one. */
export function godEquipCost(forge: ForgeContainer, fromWearLv: number, toWearLv: number): number {
  const inAll = (wearLv: number) => forge.getEquipGodCostById(wearLv)?.cost?.[0].n ?? 0;
  const lowest = GameConst.equip_initial_level;
  const countsAsPaid = toWearLv > lowest && (fromWearLv === 0 || fromWearLv >= lowest);
  return inAll(toWearLv) - (countsAsPaid ? inAll(fromWearLv) : 0);
}
