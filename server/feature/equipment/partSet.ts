/*
 * Runs two sets of special pieces on each seat, with the table rules left to PartSet and the owned
 * pieces kept in seat state. Most requests are built by taking, which pays for one step and then
 * activates, advances or quenches a piece. Quenching a piece can unlock sub-parts, and these have
 * a request of their own for their levels. The same state feeds the part fields, the power, the
 * fighting skills and the count of active pieces.
 */
import { EQUIP_PARTS, EquipPart } from '@/core/const/items';
import { msgSeat } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import {
  PartSet,
  SET_FUN_IDS,
  SET_PIECES_TASK,
  type SetKind,
  SetStep,
  setPieceId,
} from '@/services/partset/PartSet';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { isFunctionOpen } from '../../ledger/functions';
import { lineup, type Seat, seatState } from '../../ledger/lineup/lineup';
import { addPartFields, answerSeat, askedPart } from '../../ledger/lineup/seats';
import { pay } from '../../ledger/pay';
import { addSeatShare, addShare, recompute } from '../../ledger/power';
import { has } from '../../ledger/progress';

/**
 * The id names the piece's current row and the level is its quench level. partsDict maps a
 * sub-part's id to its own level, and is missing until a quench unlocks the first one.
 */
interface Piece {
  id: number;
  level: number;
  partsDict?: Record<number, number>;
}

const { Activate, Quench, Advance } = SetStep;
const KINDS: SetKind[] = ['lingxiao', 'leiming'];

/** What the rich account's own seat has. */
const PREPARED: [SetKind, EquipPart, grade: number, level: number][] = [
  ['lingxiao', EquipPart.Weapon, 2, 24],
  ['lingxiao', EquipPart.Armour, 1, 12],
  ['lingxiao', EquipPart.Helmet, 1, 8],
  ['lingxiao', EquipPart.Necklace, 1, 0],
  ['leiming', EquipPart.Weapon, 2, 89],
  ['leiming', EquipPart.Ring, 1, 5],
];

/** By set and part. */
const pieces = seatState(
  'partSets',
  (): Record<SetKind, Record<number, Piece | undefined>> => ({ lingxiao: {}, leiming: {} }),
);

/**
 * PartSet is given a way to look pieces up in the seat's state, so nothing has to be kept in step
 * by hand when a piece is stored there.
 */
const setOf = (role: Role, seat: Seat, kind: SetKind) =>
  new PartSet(kind, role.tables, part => pieces(role, seat)[kind][part]);

addPartFields((role, seat, part) =>
  Object.fromEntries(KINDS.map(kind => [kind, pieces(role, seat)[kind][part]])),
);
addSeatShare((role, seat) => KINDS.flatMap(kind => setOf(role, seat, kind).gains()));
addShare({
  skills: (role, seat) => KINDS.flatMap(kind => setOf(role, seat, kind).skills()),
  onRecomputed(role) {
    // Counts pieces over all seats and both sets: three of one and two of the other on a single
    // seat make five.
    const active = lineup(role).flatMap(seat =>
      KINDS.flatMap(kind => EQUIP_PARTS.filter(part => pieces(role, seat)[kind][part])),
    );
    has(role, SET_PIECES_TASK, active.length);
  },
});

/** The lingxiao and leiming sets: one step of a table for each request. */
export default feature({
  requests: [
    answerSeat(msgSeat.CSLingxiaoActivate, taking('lingxiao', Activate)),
    answerSeat(msgSeat.CSLingxiaoQuench, taking('lingxiao', Quench)),
    answerSeat(msgSeat.CSLingxiaoUpgrade, taking('lingxiao', Advance)),
    answerSeat(msgSeat.CSLeimingActivate, taking('leiming', Activate)),
    answerSeat(msgSeat.CSLeimingQuench, taking('leiming', Quench)),
    answerSeat(msgSeat.CSLeimingUpgrade, taking('leiming', Advance)),

    answerSeat(msgSeat.CSLeimingPartsQuench, (role, seat, { partsId, leimingPartsId: subPart }) => {
      const set = askedSet(role, seat, 'leiming');
      const levels = pieces(role, seat).leiming[askedPart(partsId)]?.partsDict;
      // A sub-part at level 0 is unlocked and may be raised, so the test is for undefined and not
      // for a falsy level. levels is the stored record itself, which is why the increment below is
      // enough to save the step.
      if (levels?.[subPart] === undefined) refuse(ResultCode.ConditionNotMet);
      pay(role, [set.costOf(Quench, partsId, subPart) ?? refuse(ResultCode.AtTheLimit)]);
      levels[subPart]++;
    }),
  ],

  onPrepare(role, account) {
    if (account !== 'rich') return;
    // Only the first seat of the lineup is filled. No sub-parts are set here; the next quench of a
    // piece adds those its level has reached.
    for (const [kind, part, grade, level] of PREPARED)
      pieces(role, lineup(role)[0])[kind][part] = { id: setPieceId(grade, part), level };
    recompute(role);
  },
});

/**
 * Each set opens through its own function, so one can be refused while the other is in use.
 */
function askedSet(role: Role, seat: Seat, kind: SetKind): PartSet {
  return isFunctionOpen(role, SET_FUN_IDS[kind]) ? setOf(role, seat, kind) : refuse(ResultCode.NotOpen);
}

/** An advance keeps the quench level, and doesn't wait for its cap. */
function taking(kind: SetKind, step: SetStep) {
  return (role: Role, seat: Seat, { partsId }: { partsId: number }) => {
    const set = askedSet(role, seat, kind);
    const part = askedPart(partsId);
    const piece = pieces(role, seat)[kind][part];
    // No price has two meanings: with a piece, the step has reached its end; without one, the part
    // must be activated first. The branches below go by the piece before the step, so they count
    // on costOf giving no price for a quench or advance before activation, or for a second
    // activation.
    pay(role, [set.costOf(step, part) ?? refuse(piece ? ResultCode.AtTheLimit : ResultCode.ConditionNotMet)]);
    if (!piece) pieces(role, seat)[kind][part] = { id: set.row(part).id, level: 0 };
    else if (step === Advance) piece.id = set.nextRow(part)!.id;
    else quench(set, piece);
  };
}

/**
 * The level goes up first, so a sub-part unlocks on the very quench that reaches its mark. The old
 * entries are spread last and win over the 0: a sub-part already at 3 stays at 3. Comparing with
 * >= also picks up marks that were passed earlier.
 */
function quench(set: PartSet, piece: Piece): void {
  piece.level++;
  for (const { id, activate } of set.subParts)
    if (piece.level >= activate) piece.partsDict = { [id]: 0, ...piece.partsDict };
}
