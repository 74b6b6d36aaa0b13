import type Database from 'libsql';
import { ResultCode } from '@/net/ResultCode';
import { refuse } from './refuse';

/** The driver ends the whole process over a value of any other type. */
type Value = string | number | null;

/** A prepared SQL statement, without the driver's oddities. */
export class Statement {
  constructor(private readonly prepared: Database.Statement) {}

  /** Takes values in order, or one record of named ones. */
  run(...values: Value[] | [Record<string, Value>]): { changes: number } {
    // The driver reads a text back only as far as its first NUL: the account "rich\0" would come back as "rich".
    const all = values.flatMap(value => (typeof value === 'object' && value ? Object.values(value) : value));
    if (all.some(value => typeof value === 'string' && value.includes('\0'))) refuse(ResultCode.BadRequest);
    return this.prepared.run(...values);
  }

  get(...values: (string | number)[]): unknown {
    const found = this.prepared.get(...values) as { _metadata?: object } | undefined;
    if (!found) return undefined;
    const { _metadata, ...row } = found;
    return row;
  }

  all(...values: (string | number)[]): unknown[] {
    return this.prepared.all(...values);
  }
}
