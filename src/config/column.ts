import type { ItemRef } from '@/core/const/items';

export type Key = number | string;

/** What a value in a table names, and so what must exist. */
export type Reference =
  | { to: 'row'; table: string; key: Key }
  | { to: 'item'; kind: number; id: number }
  | { to: 'file'; path: string }
  | { to: 'text'; key: string };

export type Visit = (field: string, reference: Reference) => void;

/** A column gives its type to the rows, authored and read, and tells the content check what it names. */
export interface Column<Value> {
  follow(value: Value, field: string, visit: Visit): void;
}

interface Optional {
  optional: true;
}

export type Columns = Record<string, Column<never>>;

type ValueOf<C> = C extends Column<infer Value> ? Value : never;
type Flat<T> = { [K in keyof T]: T[K] };

/** The object that a set of columns describes. */
export type Shape<C extends Columns> = Flat<
  { [K in keyof C as C[K] extends Optional ? never : K]: ValueOf<C[K]> } & {
    [K in keyof C as C[K] extends Optional ? K : never]?: ValueOf<C[K]>;
  }
>;

/** A column that names nothing. */
export function plain<Value>(): Column<Value> {
  return { follow() {} };
}

export const num = plain<number>();
export const text = plain<string>();
export const bool = plain<boolean>();

/** 0 and the empty text stand for "none" in every column that names something. */
function naming<Value extends Key>(references: (value: Value) => Reference[]): Column<Value> {
  return {
    follow(value, field, visit) {
      if (!value) return;
      for (const reference of references(value)) visit(field, reference);
    },
  };
}

/** The key of a row of another table. */
export function ref(table: `cfg${string}`): Column<number> {
  return naming(key => [{ to: 'row', table, key }]);
}

/** The id of an item of a known kind. */
export function itemOf(kind: number): Column<number> {
  return naming(id => [{ to: 'item', kind, id }]);
}

/** A value from which views build the paths of files. The paths a row class offers as getters need none. */
export function file<Value extends Key = string>(...paths: ((value: Value) => string)[]): Column<Value> {
  return naming(value => paths.map(path => ({ to: 'file', path: path(value) })));
}

export const textKey = naming<string>(key => [{ to: 'text', key }]);

export const item: Column<ItemRef> = {
  follow: ({ t, id }, field, visit) => visit(field, { to: 'item', kind: t, id }),
};

export function opt<Value>(column: Column<Value>): Column<Value> & Optional {
  return { ...column, optional: true };
}

export function list<Value>(column: Column<Value>): Column<Value[]> {
  return {
    follow(values, field, visit) {
      for (const [index, value] of values.entries()) column.follow(value, `${field}[${index}]`, visit);
    },
  };
}

/** An object used as a map from whole numbers to values. */
export function map<Value>(keys: Column<number>, values: Column<Value>): Column<Record<number, Value>> {
  return {
    follow(entries, field, visit) {
      for (const [key, value] of Object.entries(entries)) {
        keys.follow(Number(key), `${field}.${key}`, visit);
        values.follow(value, `${field}.${key}`, visit);
      }
    },
  };
}

export function shape<C extends Columns>(columns: C): Column<Shape<C>> {
  return {
    follow(object: Record<string, unknown>, field, visit) {
      for (const [name, column] of Object.entries<Column<unknown>>(columns)) {
        if (object[name] != null) column.follow(object[name], field ? `${field}.${name}` : name, visit);
      }
    },
  };
}

/** The same column under several names. */
export function each<const Name extends string, C>(names: readonly Name[], column: C): Record<Name, C> {
  return Object.fromEntries(names.map(name => [name, column])) as Record<Name, C>;
}
