import { sameId } from './sameId';
import { TypeUtil } from './TypeUtil';

export enum SortOrder {
  /** Ascending. */
  UPPER = 1,
  /** Descending. */
  LOWER = 2,
}

type Maybe<T> = T | null | undefined;
type Test<T> = (element: T) => unknown;

/** Searching, changing and sorting arrays. Searches by field compare with `sameId`, searches by value strictly. */
export class ArrayUtil {
  /** The first element whose field is the value; without a key the elements themselves are compared. */
  static searchValue<T>(array: readonly T[], key: Maybe<keyof NonNullable<T>>, value: unknown): T | null {
    const matches = (element: T) => element != null && sameId(key == null ? element : element[key], value);
    return array.find(matches) ?? null;
  }

  /** All elements whose field is the value. */
  static getArrBySort<T>(array: readonly T[], key: keyof T, value: unknown): T[] {
    return array.filter(element => sameId(element[key], value));
  }

  static containsValue<T>(array: Maybe<readonly T[]>, value: T): boolean {
    return array?.some(element => element === value) ?? false;
  }

  static containsValueByFunc<T>(array: readonly T[], test: Test<T>): boolean {
    return array.some(element => test(element));
  }

  static getValueByFunc<T>(array: readonly T[], test: Test<T>): T[] {
    return array.filter(element => test(element));
  }

  static isArrayEmpty(array: Maybe<readonly unknown[]>): boolean {
    return !array?.length;
  }

  static areEqual(a: readonly unknown[], b: readonly unknown[]): boolean {
    return a.length === b.length && a.every((element, index) => sameId(element, b[index]));
  }

  static copy<T>(array: readonly T[]): T[] {
    return [...array];
  }

  /** A count that covers the array's length copies all of it, wherever `start` is. */
  static copySome<T>(array: readonly T[], start: number, count: number): T[] {
    if (count >= array.length) return [...array];
    if (count <= 0) return [];
    const from = Math.max(start, 0);
    return array.slice(from, from + count);
  }

  static createUniqueCopy<T>(array: readonly T[]): T[] {
    return [...new Set(array)];
  }

  /** A new array of `first` and the further lists or single values. */
  static mergeAry<T>(first: Maybe<readonly T[]>, ...more: (T | ArrayLike<T>)[]): T[] {
    const rest = more.flatMap(part => (TypeUtil.isArray(part) ? Array.from(part) : [part]) as T[]);
    return [...(first ?? []), ...rest];
  }

  static getSequence(start: number, step: number, count: number): number[] {
    return Array.from({ length: count }, (_, index) => start + index * step);
  }

  static insert<T>(array: T[], value: T, index: number): void {
    array.splice(index, 0, value);
  }

  static replace<T>(array: T[], value: T, index: number): boolean {
    if (!hasIndex(array, index)) return false;
    array[index] = value;
    return true;
  }

  static exchange(array: unknown[], i: number, j: number): void {
    [array[i], array[j]] = [array[j], array[i]];
  }

  /** Like `exchange`, but leaves the array alone when an index lies outside it. */
  static swicthArrItem<T>(array: T[], i: number, j: number): T[] {
    if (hasIndex(array, i) && hasIndex(array, j)) ArrayUtil.exchange(array, i, j);
    return array;
  }

  /** Removes the first occurrence. */
  static removeValue<T>(array: T[], value: T): boolean {
    const index = array.indexOf(value);
    if (index >= 0) array.splice(index, 1);
    return index >= 0;
  }

  static removeValueAt<T>(array: T[], index: number): T | null {
    return hasIndex(array, index) ? array.splice(index, 1)[0] : null;
  }

  static removeValues<T>(array: T[], values: readonly T[]): boolean {
    const unwanted = new Set(values);
    return ArrayUtil.removeValuesByFun(array, element => unwanted.has(element)).length > 0;
  }

  /** Returns what was removed, in its former order. */
  static removeValuesByFun<T>(array: T[], test: Test<T>): T[] {
    const removed: T[] = [];
    let kept = 0;
    for (const element of array) {
      if (test(element)) removed.push(element);
      else array[kept++] = element;
    }
    array.length = kept;
    return removed;
  }

  /** Empties the array itself, so that every holder sees it empty. */
  static clear(array: unknown[]): void {
    array.length = 0;
  }

  static removeAllValue(array: unknown[]): void {
    ArrayUtil.clear(array);
  }

  /** Sorts in place by several numeric fields; a missing order is descending. Equal rows keep their order. */
  static MoreKeysSorter<T>(array: T[], keys: readonly (keyof T)[], orders: readonly SortOrder[]): T[] {
    return array.sort((x, y) => {
      const index = keys.findIndex(key => !sameId(x[key], y[key]));
      if (index < 0) return 0;
      const difference = Number(x[keys[index]]) - Number(y[keys[index]]);
      return orders[index] === SortOrder.UPPER ? difference : -difference;
    });
  }

  /** Sorts in place by one numeric field. */
  static sortMap<T>(array: T[], key: keyof T, ascending = true): T[] {
    return ArrayUtil.MoreKeysSorter(array, [key], [ascending ? SortOrder.UPPER : SortOrder.LOWER]);
  }

  static sortNumberArray(array: number[], ascending = true): number[] {
    return array.sort((a, b) => (ascending ? a - b : b - a));
  }

  static shuffle<T>(array: T[], copyFirst = false): T[] {
    return (copyFirst ? [...array] : array).sort(() => (Math.random() < 0.5 ? -1 : 1));
  }

  static randomOneInArray<T>(array: readonly T[]): T | undefined {
    return array[Math.floor(Math.random() * array.length)];
  }

  /** `count` random numbers below `range`; null when there aren't that many whole ones. */
  static getRandomArr(count: number, range: number, repeats = false, whole = true): number[] | null {
    if (whole && range < count) return null;
    // An empty range has one value only, which would be drawn for ever.
    if (range === 0 && count > 1 && !repeats) return null;
    const drawn: number[] = [];
    while (drawn.length < count) {
      const value = whole ? Math.floor(Math.random() * range) : Math.random() * range;
      if (repeats || !drawn.includes(value)) drawn.push(value);
    }
    return drawn;
  }
}

function hasIndex(array: readonly unknown[], index: number): boolean {
  return index >= 0 && index < array.length;
}
