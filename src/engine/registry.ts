// biome-ignore lint/suspicious/noExplicitAny: classes of every constructor shape are registered
export type Class<T = object> = abstract new (...args: any[]) => T;
// biome-ignore lint/suspicious/noExplicitAny: as above, but one can create an instance
export type Constructor<T = object> = new (...args: any[]) => T;

/**
 * Classes that descriptions, tables and lower rooms name by text: path keys ("game/module/GameMainScript")
 * and a few plain names ("GameManager") of classes that lower rooms must reach without importing them.
 */
class Registry {
  readonly #classes = new Map<string, Constructor>();

  register(key: string, type: Constructor): void {
    this.#classes.set(key, type);
  }

  get(key: string): Constructor | undefined {
    return this.#classes.get(key);
  }

  get keys(): string[] {
    return [...this.#classes.keys()];
  }
}

export const registry = new Registry();
