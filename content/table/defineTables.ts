import type { RawRows, TableName } from '@/config/tables';

export type { RawRows };

export type Tables = { [Name in TableName]?: RawRows[Name][] };

/** The default export of a table file. Several files may add rows to one table. */
export function defineTables(tables: Tables): Tables {
  return tables;
}
