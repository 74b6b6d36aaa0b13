import type { ItemDefine } from '@/config/rows/ItemDefine';
import { type ItemRecord, UserMaterial } from '../bag/UserMaterial';

/** A rolled property: the row of its kind's wash table, and a value within that row's range. */
export interface WashLine {
  id: number;
  val: number;
}

/** What the wash tables of all kinds share. With `percent`, values are in such parts of a per cent. */
export interface WashRow {
  prop: string;
  min: number;
  max: number;
  percent?: number;
}

export interface WashedRecord extends ItemRecord {
  wash?: readonly WashLine[];
  washLockIdxs?: readonly number[];
}

/** Equipment of every kind, which is smelted together. */
export const PIECES = ['pieces'] as const;
/** What the asks about one piece share: a roll that the player hasn't seen is neither kept nor rolled over. */
export const onePiece = (uid: number) => [...PIECES, uid] as const;

/** A piece of a kind that can carry wash lines: seat equipment, pet equipment, a piece of a magic treasure. */
export abstract class WashedPiece<Define extends ItemDefine = ItemDefine> extends UserMaterial<Define> {
  wash: readonly WashLine[] = [];
  /** The lines that the next wash leaves alone. The wash page changes this list in place. */
  washLockIdxs: number[] = [];
  /** The lines of a paid wash that nobody has seen yet. They are for the present ones: a new record makes them void. */
  unseenRoll: readonly WashLine[] | undefined;

  abstract washRowOf(line: WashLine): WashRow | undefined;

  override parse(record: WashedRecord): this {
    if (record.wash?.length) {
      this.wash = record.wash.map(({ id, val }) => ({ id, val }));
      this.unseenRoll = undefined;
    }
    if (record.washLockIdxs?.length) this.washLockIdxs = [...record.washLockIdxs];
    return super.parse(record);
  }
}
