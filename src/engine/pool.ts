import { isDestroyed } from './isDestroyed';
import type { Class } from './registry';

/** Names a free list: a text, or the class of what it holds. */
export type Sign = string | Class;

/** A list that has lain unused through so many sweeps is dropped at the next. */
const IDLE_SWEEPS = 2;

/** Keeps things that come and go often, in one free list for each sign. */
class Pool {
  readonly #lists = new Map<Sign, object[]>();
  readonly #resting = new WeakSet<object>();
  readonly #idleSweeps = new Map<Sign, number>();

  /** A free thing of the sign, or else a new one. */
  take<T extends object>(sign: Sign, create: () => T): T {
    return this.takeFree<T>(sign) ?? create();
  }

  takeFree<T extends object>(sign: Sign): T | undefined {
    this.#idleSweeps.delete(sign);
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
    this.#idleSweeps.delete(sign);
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

  /** Drops the lists that have fallen out of use, or every window ever opened would leave its rows behind. */
  sweep(): void {
    for (const sign of [...this.#lists.keys()]) {
      const sweeps = this.#idleSweeps.get(sign) ?? 0;
      if (sweeps >= IDLE_SWEEPS) this.clear(sign);
      else this.#idleSweeps.set(sign, sweeps + 1);
    }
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
