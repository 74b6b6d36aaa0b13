/*
 * Manages one treasure per seat with its level and exp, and the pieces worn in its slots. Requests
 * that change a seat's treasure run through answerTreasure, which checks the gate, finds the seat,
 * applies the change, recomputes power and replies with the new record. Requests on a single piece
 * go through askedPiece, and those that need an unworn one through askedSpare. Washing is rolled
 * first and counts once saved.
 */
import { Quality } from '@/core/const/items';
import { msgFabao } from '@/generated/messages';
import type { RequestType } from '@/net/codec/MessageType';
import { ResultCode } from '@/net/ResultCode';
import { FABAO_FUN_ID, FABAO_SLOTS, treasureOf } from '@/services/fabao/fabaoRules';
import { type Answer, answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { fabaoEquips, fabaoOf, isWorn, pieceRow, setPieces, washing } from '../../ledger/equipment/fabaos';
import { withoutLocks } from '../../ledger/equipment/Washing';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { levelOf } from '../../ledger/level';
import { lineup, type Seat, takenSeats } from '../../ledger/lineup/lineup';
import { askedSeat } from '../../ledger/lineup/seats';
import { pay } from '../../ledger/pay';
import { recompute } from '../../ledger/power';

/** The magic treasures of the seats, and the composing and washing of their pieces. */
export default feature({
  requests: [
    answer(msgFabao.CSFabaoQuery, role => ({ fabaos: lineup(role).map(seat => recordOf(role, seat)) })),
    answer(msgFabao.CSFabaoequipQuery, role => ({ fabaoequips: fabaoEquips.records(role) })),

    answerTreasure(msgFabao.CSFabaoPuton, (role, seat, { fabaoequipUid }) => {
      const { stype, wearLv } = pieceRow(role, askedSpare(role, fabaoequipUid).id)!.cfgData;
      if (wearLv > levelOf(role)) refuse(ResultCode.LevelTooLow);
      // The slot comes from the piece's own type and not from the request. A piece already there
      // is only unlinked and becomes spare.
      fabaoOf(role, seat).putonDict[stype] = fabaoequipUid;
    }),

    answerTreasure(msgFabao.CSFabaoTakeoff, (role, seat, { fabaoequipStype }) => {
      delete fabaoOf(role, seat).putonDict[fabaoequipStype];
    }),

    answerTreasure(msgFabao.CSFabaoActivate, (role, seat) => {
      const fabaoId = treasureOf(setPieces(role, seat));
      // Refused when the worn pieces awaken no treasure, or when the seat has one already: a later
      // change of pieces cannot awaken another.
      if (!fabaoId || fabaoOf(role, seat).fabaoId) refuse(ResultCode.ConditionNotMet);
      Object.assign(fabaoOf(role, seat), { fabaoId, level: 1 });
    }),

    answerTreasure(msgFabao.CSFabaoUpgrade, (role, seat) => {
      const fabao = fabaoOf(role, seat);
      const row =
        role.tables.materialContainer.getFabaoUpgradeDefine(fabao.level) ??
        refuse(ResultCode.ConditionNotMet);
      const { max, streng, cost } = row.cfgData;
      // A max of 0 marks the last level; checked before paying, so nothing is spent there.
      if (max === 0) refuse(ResultCode.AtTheLimit);
      pay(role, cost);
      fabao.exp += streng;
      // Exp beyond the limit is dropped: with max 100, exp 95 and a gain of 10 the level rises by
      // one and exp starts at 0, not 5.
      if (fabao.exp >= max) Object.assign(fabao, { level: fabao.level + 1, exp: 0 });
    }),

    answer(msgFabao.CSFabaoequipMix, (role, { fabaoequipUid, fabaoequipUids }) => {
      // This piece may be worn, unlike the ones used up for it.
      const piece = askedPiece(role, fabaoequipUid);
      const { mixId, mixCost = [] } = pieceRow(role, piece.id)!.cfgData;
      // Spreads the cost into one entry per piece: two of A and one of B become A, A, B. The uids
      // are matched by index, so the client has to send them in this order.
      const wanted = mixCost.flatMap(entry => Array.from({ length: entry.num }, () => entry));
      if (!mixId) refuse(ResultCode.AtTheLimit);
      if (fabaoequipUids.length !== wanted.length || fabaoequipUids.includes(piece.uid))
        refuse(ResultCode.BadRequest);
      for (const [index, uid] of fabaoequipUids.entries()) {
        // Each piece is removed as soon as it has passed, so a uid named twice is no longer found
        // the second time.
        const fodder = askedSpare(role, uid);
        if (!pieceRow(role, fodder.id)!.meets(wanted[index])) refuse(ResultCode.ConditionNotMet);
        fabaoEquips.remove(role, fodder);
      }
      // Only the id changes; the uid stays, so a seat that wears the piece keeps it. That is why
      // power is recomputed below even though no seat was touched.
      piece.id = mixId;
      washing.grow(role, piece);
      recompute(role);
      return { fabaoequip: withoutLocks(fabaoEquips.record(role, piece)) };
    }),

    answer(msgFabao.CSFabaoequipWash, (role, { fabaoequipUid, lockIdxs }) => ({
      wash: washing.roll(role, askedPiece(role, fabaoequipUid), lockIdxs),
    })),

    answer(msgFabao.CSFabaoequipWashSave, (role, { fabaoequipUid }) => {
      const piece = askedPiece(role, fabaoequipUid);
      washing.keep(role, piece);
      return { fabaoequip: withoutLocks(fabaoEquips.record(role, piece)) };
    }),
  ],

  gm: {
    fabao: {
      param: '30',
      desc: '激活主角的法宝并设定等级（重新登录后显示）',
      run(role, param) {
        const [level] = gmNumbers(param);
        const fabao = fabaoOf(role, takenSeats(role)[0]);
        if (!role.tables.materialContainer.getFabaoUpgradeDefine(level)) refuse(ResultCode.NotFound);
        // Keeps a treasure that is already active and falls back to 1 only when there is none. The
        // level was checked against the upgrade table above.
        Object.assign(fabao, { fabaoId: fabao.fabaoId ?? 1, level, exp: 0 });
        recompute(role);
        return `法宝已是${level}级`;
      },
    },
  },

  onPrepare(role, account) {
    if (account !== 'rich') return;
    const make = (ascription: number, stype: number, qual: Quality, star = 0) => {
      // Takes the first row that fits, so the tables must hold one for each combination asked
      // below.
      const row = role.tables.materialContainer.fabaoEquipMap.first({
        ascription,
        stype,
        qual,
        star,
        grade: 2,
      })!;
      return fabaoEquips.create(role, row.cfgData.id).uid;
    };
    // Object.assign returns the seat's own treasure object, so the slots filled in the loop land
    // in the role's state.
    const lead = Object.assign(fabaoOf(role, takenSeats(role)[0]), { fabaoId: 3, level: 6, exp: 300 });
    const partner = Object.assign(fabaoOf(role, takenSeats(role)[1]), { fabaoId: 1, level: 2 });
    for (const slot of FABAO_SLOTS) {
      partner.putonDict[slot] = make(1, slot, Quality.Blue);
      // Slots 1, 2 and 3 get Orange pieces with 0, 1 and 2 stars; the remaining slots get Red ones
      // with 3.
      lead.putonDict[slot] =
        slot < 4 ? make(3, slot, Quality.Orange, slot - 1) : make(3, slot, Quality.Red, 3);
      // These two stay unworn, as spares for composing and changing.
      make(3, slot, Quality.Orange);
      make(2, slot, Quality.Purple);
    }
    recompute(role);
  },
});

const recordOf = (role: Role, seat: Seat) => ({ seatId: seat.id, ...fabaoOf(role, seat) });

/** Answers a request that changes the treasure of one seat. */
function answerTreasure<Request extends { seatId: number }, Reply extends { fabao: msgFabao.Fabao }>(
  type: RequestType<Request, Reply>,
  change: (role: Role, seat: Seat, request: Request) => void,
): Answer {
  return {
    type,
    handle(role, request: Request) {
      requireFunction(role, FABAO_FUN_ID);
      const seat = askedSeat(role, request.seatId);
      // A refusal inside the change leaves this handler at once, so neither the recompute nor the
      // reply happens.
      change(role, seat, request);
      recompute(role);
      return { fabao: recordOf(role, seat) };
    },
  };
}

/**
 * Checks the gate itself, because the requests on single pieces do not pass through
 * answerTreasure. A piece without a row in the tables is refused like an unknown one.
 */
function askedPiece(role: Role, uid: number) {
  requireFunction(role, FABAO_FUN_ID);
  const piece = fabaoEquips.get(role, uid);
  return piece && pieceRow(role, piece.id) ? piece : refuse(ResultCode.NotFound);
}

/**
 * Being worn is tested first, so a worn piece answers ConditionNotMet; a uid that is neither worn
 * nor owned falls through to NotFound.
 */
function askedSpare(role: Role, uid: number) {
  return isWorn(role, uid) ? refuse(ResultCode.ConditionNotMet) : askedPiece(role, uid);
}
