import { sameId } from './sameId';

type Dict<T> = Record<string, T> | Record<number, T>;

/** Records used as maps. They are walked whole-number keys first, rising, then the others as they were set. */
export class DictUtil {
  static getMemberCount(map: object): number {
    return Object.keys(map).length;
  }

  static toKeyArray(map: object): string[] {
    return Object.keys(map);
  }

  static toValueArray<T>(map: Dict<T>): T[] {
    return Object.values(map);
  }

  static containsValue(map: object, value: unknown): boolean {
    return keysOf(map, value).length > 0;
  }

  /** The first key that holds the value. */
  static getValueKey(map: object, value: unknown): string | null {
    return keysOf(map, value)[0] ?? null;
  }

  /** Deletes every key that holds the value. */
  static removeValue(map: object, value: unknown): boolean {
    const keys = keysOf(map, value);
    for (const key of keys) Reflect.deleteProperty(map, key);
    return keys.length > 0;
  }
}

function keysOf(map: object, value: unknown): string[] {
  return Object.keys(map).filter(key => sameId(Reflect.get(map, key), value));
}
