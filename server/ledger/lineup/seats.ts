import { GameConst } from '@/core/const/GameConst';
import type { msgSeat } from '@/generated/messages';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import { ResultCode } from '@/net/ResultCode';
import type { Answer } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { recompute } from '../power';
import { type Seat, takenSeats } from './lineup';

type SeatFields = (role: Role, seat: Seat) => Fields<msgSeat.Seat>;
type PartFields = (role: Role, seat: Seat, part: number) => Fields<msgSeat.Parts>;

const PARTS: readonly number[] = GameConst.equip_streng_order;
const seatFields: SeatFields[] = [];
const partFields: PartFields[] = [];

/** Adds a feature's fields to the record of every seat. */
export function addSeatFields(fields: SeatFields): void {
  seatFields.push(fields);
}

/** Adds a feature's fields to each of the eight parts. */
export function addPartFields(fields: PartFields): void {
  partFields.push(fields);
}

/** A seat as it travels: whole, with what every feature keeps on it. */
export function seatRecord(role: Role, seat: Seat): Fields<msgSeat.Seat> {
  const partRecord = (part: number) =>
    Object.assign({ equipUid: seat.equipUids[part] }, ...partFields.map(fields => fields(role, seat, part)));
  const partsDict = Object.fromEntries(PARTS.map(part => [part, partRecord(part)]));
  const own = { id: seat.id, heroUid: seat.heroUid, partsDict };
  return Object.assign(own, ...seatFields.map(fields => fields(role, seat)));
}

/** A seat that a client has named; refuses one that holds no hero. */
export function askedSeat(role: Role, seatId: number): Seat {
  return takenSeats(role).find(seat => seat.id === seatId) ?? refuse(ResultCode.NotFound);
}

/** A part that a client has named. */
export function askedPart(partsId: number): number {
  return PARTS.includes(partsId) ? partsId : refuse(ResultCode.BadRequest);
}

/** Answers a request that changes one seat: the power follows, and the reply is that seat. */
export function answerSeat<Request extends { seatId: number }, Reply extends { seat?: msgSeat.Seat }>(
  type: RequestType<Request, Reply>,
  change: (role: Role, seat: Seat, request: Request) => void,
): Answer {
  return {
    type,
    handle(role, request: Request) {
      const seat = askedSeat(role, request.seatId);
      change(role, seat, request);
      recompute(role);
      return { seat: seatRecord(role, seat) };
    },
  };
}
