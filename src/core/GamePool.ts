import { type Constructor, pool, Slice } from '@/engine';

/** The way to the engine's free lists. It remembers the signs it served, so that all can be emptied at once. */
export class GamePool {
  static readonly shared = new GamePool();

  readonly #signs = new Set<string>();

  /** A free object of the sign, or else what `create`, called on `owner`, makes. */
  getItemByCreateFun<T extends object>(sign: string, create: () => T, owner?: unknown): T {
    this.#signs.add(sign);
    return pool.take(sign, () => create.call(owner));
  }

  getItemByClass<T extends object>(sign: string, type: new () => T): T {
    return this.getItemByCreateFun(sign, () => new type());
  }

  /** A free object of the sign; nothing is created. */
  getItem<T extends object>(sign: string): T | null {
    return pool.takeFree<T>(sign) ?? null;
  }

  createByClass<T extends object>(type: new () => T): T {
    return pool.take(type, () => new type());
  }

  /** For whoever will need so many at once: makes what is missing, and gives the page its turn meanwhile and after. */
  async stock(sign: string, count: number, create: () => object): Promise<void> {
    this.#signs.add(sign);
    const missing = count - pool.free(sign).length;
    const slice = new Slice();
    for (let made = 0; made < missing; made++) {
      pool.put(sign, create());
      if (slice.isOver || made === missing - 1) await slice.next();
    }
  }

  recover(sign: string, item: object): void {
    pool.put(sign, item);
  }

  recoverByClass(item: object): void {
    pool.put(item.constructor as Constructor, item);
  }

  getPoolBySign(sign: string): readonly object[] {
    return pool.free(sign);
  }

  clearBySign(sign: string): void {
    this.#signs.delete(sign);
    pool.clear(sign);
  }

  clear(): void {
    for (const sign of this.#signs) this.clearBySign(sign);
  }
}
