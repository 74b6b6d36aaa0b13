import type { RawRows, TableName } from '@/config/tables';

export type { RawRows };

export type Tables = { [Name in TableName]?: RawRows[Name][] };

/** The default export of a table file. Several files may add rows to one table. */
export function defineTables(tables: Tables): Tables {
  return tables;
}

/** A row that gives way where another file has one with its id. */
export const standIn = <Row extends { id: number }>(row: Row): Row => ({ ...row, isStandIn: true });
