import type { ItemRef } from '@/core/const/items';
import { ResultCode } from '@/net/ResultCode';
import type { WashLine } from '@/services/equip/WashedPiece';
import type { Role } from '../../kit/Role';
import { pickByLots } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { pay } from '../pay';
import { recompute } from '../power';
import type { Piece } from './Pieces';

/** What a piece of a washable kind keeps; one of low quality has no lines. */
export interface Washed {
  wash?: WashLine[];
  washLockIdxs?: number[];
  /** The last roll, until it is kept. */
  rolled?: WashLine[];
}

export interface WashRules {
  /** The rows that a piece of this id can roll; one without `lots` has a single one. */
  rows(role: Role, id: number): { id: number; min: number; max: number; lots?: number }[];
  /** How many lines it is born with. */
  lines(role: Role, id: number): number;
  cost(role: Role, id: number): ItemRef | undefined;
  /** The stones added by the number of locks; a number that is missing is not allowed. */
  surcharges: Readonly<Record<number, number>>;
}

/** For an answer about one piece: the player may have changed its locks since the last roll. */
export const withoutLocks = <Record extends Washed>(record: Record): Record => ({
  ...record,
  washLockIdxs: [],
});

/** The washing of one kind of piece. */
export class Washing {
  constructor(private readonly rules: WashRules) {}

  /** For `fresh` of the kind's store. */
  born(role: Role, id: number): Washed {
    const length = this.rules.lines(role, id);
    return length > 0 ? { wash: Array.from({ length }, () => this.#line(role, id)) } : {};
  }

  /** Gives a piece that has risen the lines that it lacks; a roll for its former self is void. */
  grow(role: Role, piece: Piece<Washed>): void {
    piece.wash = this.born(role, piece.id).wash?.map((line, index) => piece.wash?.[index] ?? line);
    piece.rolled = undefined;
  }

  /** Takes the price and returns the new lines; the piece remembers only the locks. */
  roll(role: Role, piece: Piece<Washed>, lockIdxs: readonly number[]): WashLine[] {
    const { wash = [] } = piece;
    const cost = this.rules.cost(role, piece.id);
    if (!cost || wash.length === 0) refuse(ResultCode.ConditionNotMet);
    const locks = [...new Set(lockIdxs)];
    const surcharge = this.rules.surcharges[locks.length] ?? refuse(ResultCode.BadRequest);
    if (locks.length >= wash.length || locks.some(index => !wash[index])) refuse(ResultCode.BadRequest);
    pay(role, [{ ...cost, n: cost.n + surcharge }]);
    const lines = wash.map((line, index) => (locks.includes(index) ? line : this.#line(role, piece.id)));
    Object.assign(piece, { washLockIdxs: locks, rolled: lines });
    return lines;
  }

  keep(role: Role, piece: Piece<Washed>): void {
    piece.wash = piece.rolled ?? refuse(ResultCode.ConditionNotMet);
    piece.rolled = undefined;
    recompute(role);
  }

  /** High values are the rarer, but the highest comes often enough to be worth hoping for. */
  #line(role: Role, pieceId: number): WashLine {
    const { id, min, max } = pickByLots(this.rules.rows(role, pieceId), row => row.lots ?? 1);
    const place = Math.min(1, 1.03 * Math.random() ** 1.4);
    return { id, val: Math.round(min + place * (max - min)) };
  }
}
