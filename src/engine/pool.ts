import { isDestroyed } from './isDestroyed';
import type { Class } from './registry';

/** Names a free list: a text, or the class of what it holds. */
export type Sign = string | Class;

/** Keeps things that come and go often, in one free list for each sign. */
class Pool {
  readonly #lists = new Map<Sign, object[]>();
  readonly #resting = new WeakSet<object>();

  /** A free thing of the sign, or else a new one. */
  take<T extends object>(sign: Sign, create: () => T): T {
    return this.takeFree<T>(sign) ?? create();
  }

  takeFree<T extends object>(sign: Sign): T | undefined {
    const list = this.#lists.get(sign);
    for (let item = list?.pop(); item; item = list?.pop()) {
      this.#resting.delete(item);
      if (!isDestroyed(item)) return item as T;
    }
    return undefined;
  }

  /** What rests in the pool already, or is destroyed, does not enter. */
  put(sign: Sign, item: object): void {
    if (this.#resting.has(item) || isDestroyed(item)) return;
    this.#resting.add(item);
    const list = this.#lists.get(sign);
    if (list) list.push(item);
    else this.#lists.set(sign, [item]);
  }

  free<T extends object>(sign: Sign): readonly T[] {
    return (this.#lists.get(sign) ?? []) as T[];
  }

  /** How many objects rest under each sign. */
  get sizes(): Map<Sign, number> {
    return new Map([...this.#lists].map(([sign, list]) => [sign, list.length]));
  }

  /** Drops a free list. Its nodes are destroyed, or they would hold their pictures for ever. */
  clear(sign: Sign): void {
    const items = this.free(sign);
    this.#lists.delete(sign);
    for (const item of items) {
      this.#resting.delete(item);
      if ('destroy' in item && typeof item.destroy === 'function') item.destroy();
    }
  }
}

export const pool = new Pool();
