/** Texts that outlast the page. Where the browser forbids storage, nothing is kept and nothing fails. */
export const storage = {
  get(key: string): string | undefined {
    try {
      return localStorage.getItem(key) ?? undefined;
    } catch {
      return undefined;
    }
  },

  set(key: string, value: string): void {
    try {
      localStorage.setItem(key, value);
    } catch (error) {
      console.warn(`could not store "${key}"`, error);
    }
  },
};
