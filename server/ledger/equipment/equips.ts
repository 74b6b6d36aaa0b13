/*
 * Keeps a role's equipment as single pieces, washes it, and decides whether a drop becomes a piece
 * or is smelted. The store asks the washing rules for a new piece's lines, and those rules look up
 * quality and wear level in the piece's row. Seats hold only uids, so what is worn or spare is
 * worked out from the lineup on each call. Loading the module also registers the seat's share of
 * power and this kind's smelting.
 */
import type { EquipDefine } from '@/config/rows/equip';
import { GameConst } from '@/core/const/GameConst';
import { EQUIP_PARTS, type EquipPart, type ItemRef, MaterialType, Quality } from '@/core/const/items';
import { msgEquip } from '@/generated/messages';
import { pieceGains } from '@/services/equip/pieceGains';
import type { Role } from '../../kit/Role';
import { pick } from '../../kit/random';
import { grant } from '../grant';
import { lineup, type Seat } from '../lineup/lineup';
import { addSeatShare } from '../power';
import { type Piece, Pieces } from './Pieces';
import { addSmeltable, smeltYield } from './smelting';
import { type Washed, Washing } from './Washing';

const WASH_LINES: Record<number, number> = { [Quality.Orange]: 3, [Quality.Red]: 5 };

export const washing = new Washing({
  rows(role, id) {
    const { qual, wearLv } = equipRow(role, id)!.cfgData;
    return role.tables.forgetContainer.equipWashMap.where({ qual, wearLv }).map(row => row.cfgData);
  },
  // A quality that `WASH_LINES` leaves out gives 0, and `born` then sets no `wash`. When an Orange
  // piece turns Red, `grow` keeps its 3 lines and adds 2.
  lines: (role, id) => WASH_LINES[equipRow(role, id)!.cfgData.qual] ?? 0,
  cost: (role, id) => equipRow(role, id)?.washCost,
  surcharges: GameConst.equip_wash_cost,
});

export const equips = new Pieces<Washed>('equips', {
  kind: MaterialType.Equip,
  fresh: (role, id) => washing.born(role, id),
  push: (role, records) => role.push(msgEquip.SCEquipChange, { equips: records }),
});

/** None for no piece, or one that was given before its row left the table. */
export function equipRow(role: Role, id: number | undefined): EquipDefine | undefined {
  return role.tables.materialContainer.getEquipInfoById(id);
}

export function wornPiece(role: Role, seat: Seat, part: EquipPart): Piece<Washed> | undefined {
  return equips.get(role, seat.equipUids[part]);
}

/** Also by a seat whose hero has left. */
export function isWorn(role: Role, uid: number): boolean {
  return lineup(role).some(seat => Object.values(seat.equipUids).includes(uid));
}

export function spareEquips(role: Role): Piece<Washed>[] {
  return equips.all(role).filter(piece => !isWorn(role, piece.uid));
}

/** A piece of that quality for the highest wear level within `level`; of any part, unless one is named. */
export function randomEquip(role: Role, level: number, qual: Quality, part = pick(EQUIP_PARTS)): ItemRef {
  const rows = role.tables.materialContainer.equipMap.where({ qual, stype: part }).map(row => row.cfgData);
  // Counts on rows in rising order of wear level: of 10, 20 and 30, level 25 finds 20. A level
  // below them all gets the first row.
  const { id } = rows.findLast(row => row.wearLv <= level) ?? rows[0];
  return { t: MaterialType.Equip, id, n: 1 };
}

/** As `grant`, for what drops by itself: equipment that finds no room in the bag is smelted on the spot. */
export function grantOrSmelt(
  role: Role,
  items: readonly ItemRef[],
): { awards: ItemRef[]; smelted: ItemRef[] } {
  // Never below 0, as a negative end in `slice` counts from the back and would grant pieces
  // without room.
  const room = Math.max(0, GameConst.equip_pack_max - spareEquips(role).length);
  const score = ({ id }: ItemRef) => equipRow(role, id)?.cfgData.wear ?? 0;
  // Stacks are split and sorted by falling `wear`, so the lowest are smelted: with room for 2, a
  // lone item of `n` 3 gives two pieces and smelts one.
  const pieces = items
    .filter(item => item.t === MaterialType.Equip)
    .flatMap(item => Array.from({ length: item.n }, () => ({ ...item, n: 1 })))
    .sort((a, b) => score(b) - score(a));
  const others = items.filter(item => item.t !== MaterialType.Equip);
  const yields = pieces.slice(room).flatMap(({ id }) => smeltYield(role, id));
  return { awards: grant(role, [...others, ...pieces.slice(0, room)]), smelted: grant(role, yields) };
}

addSeatShare((role, seat) =>
  EQUIP_PARTS.flatMap(part => wornPiece(role, seat, part) ?? []).flatMap(({ id, wash }) =>
    pieceGains(role.tables.forgetContainer, equipRow(role, id), wash),
  ),
);

addSmeltable(equips, isWorn);
