import type { CfgDefine, RowClass } from './CfgDefine';
import type { Containers } from './Containers';
import type { Key } from './column';

/**
 * The rows of one table by key. They iterate in key order: whole numbers rising, then all other keys as they
 * were first stored. 5 and "5" are one key.
 */
export class CfgTable<Row extends CfgDefine = CfgDefine, Name extends string = string> {
  readonly #byKey = new Map<Key, Row>();
  #sorted: Row[] | undefined;
  readonly #derivations: { derive(rows: Row[]): void }[] = [];

  constructor(
    readonly name: Name,
    readonly rowClass: RowClass<Row>,
  ) {}

  get size(): number {
    return this.#byKey.size;
  }

  get(key: Key | undefined): Row | undefined {
    return key === undefined ? undefined : this.#byKey.get(normal(key));
  }

  has(key: Key): boolean {
    return this.#byKey.has(normal(key));
  }

  keys(): Key[] {
    return this.#inKeyOrder.map(row => row.key);
  }

  values(): Row[] {
    return [...this.#inKeyOrder];
  }

  /** The rows whose columns equal all the given values. */
  where(columns: Partial<Row['cfgData']>): Row[] {
    return this.#inKeyOrder.filter(matching(columns));
  }

  first(columns: Partial<Row['cfgData']>): Row | undefined {
    return this.#inKeyOrder.find(matching(columns));
  }

  /** A lookup of something built at load from the rows in file order, replaced ones included. */
  derived<Result>(build: (rows: Row[]) => Result): () => Result {
    let result = build([]);
    this.#derivations.push({
      derive(rows) {
        result = build([...rows]);
      },
    });
    return () => result;
  }

  fill(rawRows: readonly object[], cfg: Containers): void {
    const rows = rawRows.map(raw => {
      const row = new this.rowClass(raw as never, cfg);
      this.#byKey.set(normal(row.key), row);
      row.handleCfgData();
      return row;
    });
    this.#sorted = undefined;
    for (const derivation of this.#derivations) derivation.derive(rows);
  }

  /** Sorted at the first walk: most tables are only ever read by key. */
  get #inKeyOrder(): Row[] {
    this.#sorted ??= [...this.#byKey].sort(([a], [b]) => placeOf(a) - placeOf(b)).map(([, row]) => row);
    return this.#sorted;
  }
}

const WHOLE_NUMBER = /^(0|[1-9]\d*)$/;

function normal(key: Key): Key {
  return typeof key === 'string' && WHOLE_NUMBER.test(key) ? Number(key) : key;
}

/** All keys that are no whole numbers share the last place, so that a stable sort leaves them as they came. */
function placeOf(key: Key): number {
  return typeof key === 'number' && Number.isInteger(key) && key >= 0 ? key : Number.MAX_SAFE_INTEGER;
}

function matching(columns: object): (row: CfgDefine) => boolean {
  const wanted = Object.entries(columns);
  return row => wanted.every(([name, value]) => Reflect.get(row.cfgData, name) === value);
}

export function byKey<Row extends CfgDefine>(
  table: CfgTable<Row>,
): (key: Key | undefined) => Row | undefined {
  return key => table.get(key);
}

/** A lookup of a new list of all rows, in key order. */
export function allOf<Row extends CfgDefine>(table: CfgTable<Row>): () => Row[] {
  return () => table.values();
}

/** A lookup of the table's own list of the rows in file order; readers never change it. */
export function listOf<Row extends CfgDefine>(
  table: CfgTable<Row>,
  taken: (row: Row['cfgData']) => boolean = () => true,
): () => Row[] {
  return table.derived(rows => rows.filter(row => taken(row.cfgData)));
}

/** As `listOf`, but of the rows' ids. */
export function idsOf<Row extends CfgDefine<{ id: number }>>(
  table: CfgTable<Row>,
  taken: (row: Row['cfgData']) => boolean = () => true,
): () => number[] {
  return table.derived(rows => rows.filter(row => taken(row.cfgData)).map(row => row.cfgData.id));
}
