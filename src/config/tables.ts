import type { CfgContainer } from './CfgContainer';
import type { CfgDefine } from './CfgDefine';
import type { CfgTable } from './CfgTable';
import { Containers } from './Containers';

type Members<Owner> = Owner extends unknown ? Owner[keyof Owner] : never;
type AnyTable = Extract<Members<Extract<Members<Containers>, CfgContainer>>, CfgTable<CfgDefine>>;

/** The raw row of each table, by the table's name. */
export type RawRows = {
  [Table in AnyTable as Table['name']]: ReturnType<Table['values']>[number]['cfgData'];
};

export type TableName = keyof RawRows;

/** Every table there is; each ships as "<name>.json", even an empty one. */
export const tableNames = new Containers().tables.map(table => table.name) as TableName[];
