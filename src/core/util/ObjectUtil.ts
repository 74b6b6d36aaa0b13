/** Copying and merging records. */
export class ObjectUtil {
  /** A deep copy through JSON, which drops functions and absent values. */
  static simpleCopy<T>(value: T): T {
    return isObject(value) ? JSON.parse(JSON.stringify(value)) : value;
  }

  /** A new record in which the fields of `b` win, unless they are absent. */
  static mergeObject<A extends object, B extends object>(a?: A, b?: B): A & B {
    const given = Object.entries(b ?? {}).filter(([, value]) => value !== undefined);
    return { ...a, ...Object.fromEntries(given) } as A & B;
  }

  /** A deep copy of the own fields as plain records and arrays; functions are shared. */
  static deepClone<T>(value: T): T {
    if (Array.isArray(value)) return value.map(cloneField) as T;
    const fields = isObject(value) ? Object.entries(value) : [];
    return Object.fromEntries(fields.map(([key, field]) => [key, cloneField(field)])) as T;
  }
}

function cloneField(field: unknown): unknown {
  return isObject(field) ? ObjectUtil.deepClone(field) : field;
}

function isObject(value: unknown): value is object {
  return typeof value === 'object' && value !== null;
}
