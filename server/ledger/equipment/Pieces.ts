import type { MaterialType } from '@/core/const/items';
import { ResultCode } from '@/net/ResultCode';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { gathered } from '../gathered';
import { defineItemKind } from '../itemKinds';

/** More of one kind would not fit into the frame of its query. */
const MOST_PIECES = 600;

export type Piece<Own = object> = { id: number; uid: number } & Own;

/** A piece as it travels: `n` is 1 while it is owned and 0 when it has gone. */
export type PieceRecord<Own = object> = Piece<Own> & { t: MaterialType; n: number };

export interface PieceOptions<Own> {
  kind: MaterialType;
  /** What a new piece has besides its two ids. */
  fresh(role: Role, id: number): Own;
  /** The code that refuses the role so many in all, if any does. */
  hindrance?(role: Role, count: number): number | undefined;
  /** Tells the client of the pieces that changed in a turn. */
  push(role: Role, records: PieceRecord<Own>[]): void;
}

const lastUid = roleState('pieceUid', () => ({ uid: 0 }));

/** The store of an item kind that is owned piece by piece. Making one lets `grant` give that kind. */
export class Pieces<Own extends object = object> {
  readonly #owned: (role: Role) => Record<number, Piece<Own>>;
  readonly #changes: (role: Role) => Map<number, Piece<Own>>;

  constructor(
    name: string,
    private readonly options: PieceOptions<Own>,
  ) {
    this.#owned = roleState(name, () => ({}));
    this.#changes = gathered(
      () => new Map(),
      (role, pieces) =>
        options.push(
          role,
          [...pieces.values()].map(piece => this.record(role, piece)),
        ),
    );
    const hindrance = (role: Role, n: number) => {
      const count = this.all(role).length + n;
      return options.hindrance?.(role, count) ?? (count > MOST_PIECES ? ResultCode.BagFull : undefined);
    };
    defineItemKind(options.kind, {
      hindrance,
      count: (role, id) => this.all(role).filter(piece => piece.id === id).length,
      add: (role, id, n) => {
        const code = hindrance(role, n);
        if (code) refuse(code);
        for (let made = 0; made < n; made++) this.create(role, id);
      },
    });
  }

  all(role: Role): Piece<Own>[] {
    return Object.values(this.#owned(role));
  }

  get(role: Role, uid: number | undefined): Piece<Own> | undefined {
    return uid === undefined ? undefined : this.#owned(role)[uid];
  }

  records(role: Role): PieceRecord<Own>[] {
    return this.all(role).map(piece => this.record(role, piece));
  }

  create(role: Role, id: number, uid = ++lastUid(role).uid): Piece<Own> {
    const piece = { id, uid, ...this.options.fresh(role, id) };
    this.#owned(role)[uid] = piece;
    this.changed(role, piece);
    return piece;
  }

  /** For a piece that only the reply tells of, so that the client never takes it for a spare one. */
  createUnannounced(role: Role, id: number): Piece<Own> {
    if (this.all(role).length >= MOST_PIECES) refuse(ResultCode.AtTheLimit);
    const piece = this.create(role, id);
    this.#changes(role).delete(piece.uid);
    return piece;
  }

  remove(role: Role, piece: Piece<Own>): void {
    delete this.#owned(role)[piece.uid];
    this.changed(role, piece);
  }

  /** Has the client told of a piece that was changed in place. */
  changed(role: Role, piece: Piece<Own>): void {
    this.#changes(role).set(piece.uid, piece);
  }

  record(role: Role, piece: Piece<Own>): PieceRecord<Own> {
    return { ...piece, t: this.options.kind, n: this.get(role, piece.uid) ? 1 : 0 };
  }
}
