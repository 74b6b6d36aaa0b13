import type { Containers } from './Containers';
import { type Column, type Columns, type Key, type Shape, shape } from './column';

/** One row of a table, wrapped once at load and shared by every reader. */
export class CfgDefine<Data extends object = object> {
  readonly #cfg: Containers;

  constructor(
    readonly cfgData: Data,
    cfg: Containers,
  ) {
    this.#cfg = cfg;
  }

  get key(): Key {
    return (this.cfgData as { id: Key }).id;
  }

  /** Runs once the row is stored. Other tables may still be empty then. */
  handleCfgData(): void {}

  /** The containers this row belongs to, for values that other tables hold. */
  protected get cfg(): Containers {
    return this.#cfg;
  }
}

export interface RowClass<Row extends CfgDefine = CfgDefine> {
  new (cfgData: never, cfg: Containers): Row;
  readonly columns: Column<Row['cfgData']>;
}

/** A class that has the columns `C`, offers those named `Name` as getters, and else is a `Base`. */
export interface Declared<Base, C extends Columns, Name extends keyof Shape<C>> {
  new (cfgData: Shape<C>, cfg: Containers): Base & Readonly<Pick<Shape<C>, Name>>;
  readonly columns: Column<Shape<C>>;
}

/**
 * The base of a row class: its columns, declared once, and those of them that it offers under their own name.
 *
 *     class StarTowerDefine extends row({ id: num, reward: ref('cfgReward'), show: opt(text) }, 'reward') {}
 */
export function row<C extends Columns, Name extends keyof Shape<C> & string = never>(
  columns: C,
  ...accessors: Name[]
) {
  return withColumns(class extends CfgDefine {}, columns, accessors) as Declared<
    CfgDefine<Shape<C>>,
    C,
    Name
  >;
}

/** Gives a fresh class its columns and accessors. */
export function withColumns(
  rowClass: { prototype: CfgDefine },
  columns: Columns,
  accessors: string[],
): object {
  for (const name of accessors) {
    Object.defineProperty(rowClass.prototype, name, {
      get(this: CfgDefine<Record<string, unknown>>) {
        return this.cfgData[name];
      },
    });
  }
  return Object.assign(rowClass, { columns: shape(columns) });
}
