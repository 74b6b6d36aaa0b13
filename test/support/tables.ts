import { Containers } from '@/config/Containers';
import type { RawRows, TableName } from '@/config/tables';

/** Rows that carry only the columns a test is about. */
export type SomeRows = { [Name in TableName]?: Partial<RawRows[Name]>[] };

/** Containers that hold these rows and no others. */
export function containersOf(rows: SomeRows): Containers {
  return new Containers().fill(name => rows[name as TableName] ?? []);
}
