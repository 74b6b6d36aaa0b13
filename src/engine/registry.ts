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
  readonly #folders = new Map<string, () => Promise<void>>();

  register(key: string, type: Constructor): void {
    this.#classes.set(key, type);
  }

  get(key: string): Constructor | undefined {
    return this.#classes.get(key);
  }

  /** Says how the code of a folder is fetched and its classes are registered. */
  registerFolder(folder: string, load: () => Promise<void>): void {
    this.#folders.set(folder, load);
  }

  /** Fetches the code of those classes that aren't here yet; fails when it doesn't come. */
  async load(keys: readonly string[]): Promise<void> {
    const missing = keys.filter(key => !this.#classes.has(key));
    const folders = new Set(missing.map(key => key.slice(0, key.lastIndexOf('/'))));
    await Promise.all([...folders].map(folder => this.#folders.get(folder)?.()));
  }
}

export const registry = new Registry();
