/*
 * Lets seats wear equipment and lets single pieces be washed or smelted. A seat holds only the uid
 * of a piece per part, so putting on and taking off change links while the pieces themselves stay
 * in the player's store. Requests turn a uid into a piece through askedPiece, except smelting,
 * which hands the uids on. Washing takes two steps: a roll is only an offer until it is saved.
 * After each recompute of power, the worn pieces are counted again for the tasks.
 */
import { powerOf } from '@/config/rows/properties';
import { EQUIP_PARTS, EquipPart, MaterialType, Quality, ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgEquip, msgSeat } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { WASH_FUN_ID } from '@/services/forge/forgeRules';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import {
  equipRow,
  equips,
  isWorn,
  randomEquip,
  spareEquips,
  washing,
  wornPiece,
} from '../../ledger/equipment/equips';
import type { Piece } from '../../ledger/equipment/Pieces';
import { smelt } from '../../ledger/equipment/smelting';
import { withoutLocks } from '../../ledger/equipment/Washing';
import { isFunctionOpen, requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { grant } from '../../ledger/grant';
import { levelOf } from '../../ledger/level';
import { type Seat, takenSeats } from '../../ledger/lineup/lineup';
import { answerSeat, askedPart, askedSeat } from '../../ledger/lineup/seats';
import { addShare, recompute } from '../../ledger/power';
import { did, has } from '../../ledger/progress';

const SMELT_FUN_ID = 2010011;

addShare({
  // Hands over current totals and not increments, so the counts also follow when a piece is taken
  // off. Empty parts yield no entry and are not counted.
  onRecomputed(role) {
    const worn = takenSeats(role).flatMap(seat =>
      EQUIP_PARTS.flatMap(part => wornPiece(role, seat, part) ?? []),
    );
    has(role, TaskType.WornEquips, worn.length);
    has(role, TaskType.WornGodEquips, worn.filter(piece => equipRow(role, piece.id)?.cfgData.isGod).length);
  },
});

/** Wearing, washing and smelting the seats' equipment. */
export default feature({
  requests: [
    answer(msgEquip.CSEquipQuery, role => ({ equips: equips.records(role) })),

    answerSeat(msgSeat.CSSeatPutOnEquip, (role, seat, request) => {
      // Taken before the change, so that only newly worn uids count for the task: going from 5, 6
      // to 5, 9 counts one, and putting on the same piece again counts none.
      const before = Object.values(seat.equipUids);
      // Asks whether the field was sent and not whether it is truthy: a uid of 0 must be refused
      // as an unknown piece and not start the automatic choice.
      if (Object.hasOwn(request, 'equipUid')) putOn(role, seat, askedPiece(role, request.equipUid));
      else putOnBest(role, seat);
      did(
        role,
        TaskType.EquipWear,
        Object.values(seat.equipUids).filter(uid => !before.includes(uid)).length,
      );
    }),

    answerSeat(msgSeat.CSSeatTakeOffEquip, (_role, seat, { partsId }) => {
      // Removes only the link; the piece stays owned and is spare again.
      delete seat.equipUids[askedPart(partsId)];
    }),

    answer(msgEquip.CSEquipWash, (role, { equipUid, lockIdxs }) => {
      requireFunction(role, WASH_FUN_ID);
      did(role, TaskType.EquipWash);
      return { wash: washing.roll(role, askedPiece(role, equipUid), lockIdxs) };
    }),

    answer(msgEquip.CSEquipWashSave, (role, { equipUid }) => {
      const piece = askedPiece(role, equipUid);
      washing.keep(role, piece);
      return { equip: withoutLocks(equips.record(role, piece)) };
    }),

    answer(msgEquip.CSEquipDecompose, (role, { equipUids }) => {
      const isGod = (uid: number) => equipRow(role, equips.get(role, uid)?.id)?.cfgData.isGod;
      // God pieces are also broken up in their own window, whose gate is another.
      if (!equipUids.every(isGod) && !isFunctionOpen(role, SMELT_FUN_ID)) refuse(ResultCode.NotOpen);
      return { awards: smelt(role, equipUids) };
    }),
  ],

  gm: {
    perfect: {
      param: '0',
      desc: '把一个阵位所穿装备的附加属性洗到最高：阵位（0 为主角）',
      run(role, param) {
        const seat = askedSeat(role, gmNumbers(param)[0]);
        for (const piece of EQUIP_PARTS.flatMap(part => wornPiece(role, seat, part) ?? [])) {
          // Pieces without washed lines are passed over.
          for (const line of piece.wash ?? [])
            line.val = role.tables.forgetContainer.getEquipWashById(line.id)!.max;
          equips.changed(role, piece);
        }
        // The lines were written directly, so the power has to be worked out again.
        recompute(role);
        return '附加属性已全部洗满';
      },
    },
  },

  onPrepare(role, account) {
    if (account === 'new') return;
    if (account === 'lv30') grant(role, [{ t: MaterialType.Props, id: ResourceId.Wash, n: 20 }]);
    const make = (qual: Quality, part: EquipPart) =>
      equips.create(role, randomEquip(role, levelOf(role), qual, part).id);
    const best = account === 'rich' ? Quality.Red : Quality.Purple;
    for (const part of EQUIP_PARTS) {
      for (const seat of takenSeats(role)) {
        // The lead wears the account's best quality, but his necklace is at least Orange. The
        // other seats get one quality lower, which relies on the qualities being numbered in
        // rising order.
        const ofLead = part === EquipPart.Necklace ? Math.max(best, Quality.Orange) : best;
        seat.equipUids[part] = make(seat.id === 0 ? ofLead : best - 1, part).uid;
      }
      // Two spares per part stay in the bag, one of the best quality and one Green.
      make(best, part);
      make(Quality.Green, part);
    }
    recompute(role);
  },
});

/**
 * Refuses a uid the player does not own as well as a piece whose row the tables lack, so callers
 * may rely on the row being there.
 */
function askedPiece(role: Role, uid: number) {
  const piece = equips.get(role, uid);
  return piece && equipRow(role, piece.id) ? piece : refuse(ResultCode.NotFound);
}

/** The piece that the part held goes back to the bag. */
function putOn(role: Role, seat: Seat, piece: Piece): void {
  const { stype: part, wearLv } = equipRow(role, piece.id)!.cfgData;
  if (wearLv > levelOf(role)) refuse(ResultCode.LevelTooLow);
  // A piece worn on another seat is refused, as one uid must not sit in two places. Putting it on
  // again where it already sits passes and changes nothing.
  if (isWorn(role, piece.uid) && seat.equipUids[part] !== piece.uid) refuse(ResultCode.ConditionNotMet);
  seat.equipUids[part] = piece.uid;
}

function putOnBest(role: Role, seat: Seat): void {
  const power = (piece?: Piece) => powerOf(equipRow(role, piece?.id)?.cfgData ?? {});
  for (const piece of spareEquips(role)) {
    const row = equipRow(role, piece.id)?.cfgData;
    // The seat is read anew for each spare, so the bar rises with every change: with 100 worn,
    // spares of 120, 110 and 150 lead to 120 and then 150. The comparison is strict, so an equal
    // piece does not replace the worn one, and an empty part is weighed as a row without
    // properties.
    if (row && row.wearLv <= levelOf(role) && power(piece) > power(wornPiece(role, seat, row.stype)))
      seat.equipUids[row.stype] = piece.uid;
  }
}
