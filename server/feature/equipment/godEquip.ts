/*
 * Makes a god piece directly onto a seat, or turns a worn one into the next piece of its chain.
 * Both requests check the piece and its target first, then go through payFor, and only then change
 * the equipment. Power is recomputed before the answer is built.
 */
import type { EquipDefine } from '@/config/rows/equip';
import { GameConst } from '@/core/const/GameConst';
import { msgEquip, msgSeat } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { GOD_FUN_ID, godPrice, isGodPiece } from '@/services/equip/godEquipCost';
import { linesOfMade } from '@/services/equip/pieceGains';
import { godUpgradeTarget } from '@/services/hero/formulas';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { equipRow, equips, isWorn, wornPiece } from '../../ledger/equipment/equips';
import { withoutLocks } from '../../ledger/equipment/Washing';
import { requireFunction } from '../../ledger/functions';
import { levelOf } from '../../ledger/level';
import { askedSeat, seatRecord } from '../../ledger/lineup/seats';
import { countOf, pay } from '../../ledger/pay';
import { recompute } from '../../ledger/power';

/** Making god pieces on a seat, and lifting them along their chain. */
export default feature({
  requests: [
    answer(msgSeat.CSSeatEquipCompose, (role, { seatId, equipId }) => {
      const seat = askedSeat(role, seatId);
      const target = equipRow(role, equipId) ?? refuse(ResultCode.NotFound);
      const { isGod, wearLv, stype: part } = target.cfgData;
      if (!isGod || wearLv < GameConst.equip_initial_level) refuse(ResultCode.BadRequest);
      const worn = equipRow(role, wornPiece(role, seat, part)?.id);
      // An ordinary piece may be replaced by a made one, but a god piece already in this place
      // blocks the making. It can only go on by the upgrade below.
      if (worn && isGodPiece(worn)) refuse(ResultCode.ConditionNotMet);
      // Paying comes before creating, so a refusal over function, level or price leaves no new
      // piece behind.
      payFor(role, target);
      const made = equips.createUnannounced(role, equipId);
      made.wash = linesOfMade(role.tables.forgetContainer, target);
      // The seat refers to its equipment by uid, so writing the new one displaces the former piece
      // without deleting it here.
      seat.equipUids[part] = made.uid;
      recompute(role);
      return { seat: seatRecord(role, seat), equip: equips.record(role, made) };
    }),

    // The piece keeps its uid and its wash lines.
    answer(msgEquip.CSEquipUpgrade, (role, { equipUid }) => {
      const piece = equips.get(role, equipUid) ?? refuse(ResultCode.NotFound);
      const current = equipRow(role, piece.id);
      if (!current || !isGodPiece(current) || !isWorn(role, equipUid)) refuse(ResultCode.ConditionNotMet);
      // The target depends on what the role can afford as well as on its level. Binding the role
      // leaves countOf to be called with the item alone.
      const buyer = { tables: role.tables, level: levelOf(role), countOf: countOf.bind(null, role) };
      const target =
        equipRow(role, godUpgradeTarget(buyer, current, current.part())) ?? refuse(ResultCode.AtTheLimit);
      payFor(role, target, current);
      piece.id = target.cfgData.id;
      recompute(role);
      return { equip: withoutLocks(equips.record(role, piece)) };
    }),
  ],
});

/**
 * Without a current piece the price is that of making the target; with one, godPrice takes the
 * piece being lifted into account. The function and the target's wearing level are checked before
 * anything is taken.
 */
function payFor(role: Role, target: EquipDefine, current?: EquipDefine): void {
  requireFunction(role, GOD_FUN_ID);
  if (target.cfgData.wearLv > levelOf(role)) refuse(ResultCode.LevelTooLow);
  pay(role, [godPrice(role.tables.forgetContainer, target, current)]);
}
