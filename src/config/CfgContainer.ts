import type { CfgDefine, RowClass } from './CfgDefine';
import { CfgTable } from './CfgTable';
import type { Containers } from './Containers';

/** The tables of one area of the game, with the lookups by which the rest of the program reads them. */
export abstract class CfgContainer {
  readonly tables: CfgTable[] = [];

  constructor(protected readonly cfg: Containers) {}

  /** Declares a table; `name` is its file's name without ".json". */
  protected table<Row extends CfgDefine, const Name extends string>(
    name: Name,
    rowClass: RowClass<Row>,
  ): CfgTable<Row, Name> {
    const table = new CfgTable(name, rowClass);
    this.tables.push(table);
    return table;
  }
}
