import { host } from '../host';
import { MissingFile } from '../host/refusal';

interface Download {
  path: string;
  address: string;
  priority: number;
  cancelled: AbortSignal | undefined;
  finish(bytes: ArrayBuffer | undefined): void;
}

/** Code that comes when it is wanted. */
export interface LateCode<Content = unknown> {
  /** To be fetched before the import, from beside the page. A development page and a mini-game name none. */
  files: readonly string[];
  import(): Promise<Content>;
}

type Attempt<T> = (signal: AbortSignal) => Promise<T>;

/** Fetches files, a few at a time and the urgent ones first. What fails in every attempt is logged. */
export class Downloads {
  maxLoads = 10;
  retries = 3;
  retryDelay = 300;
  /** An attempt ends after so many milliseconds in which no file has moved, however long it takes. */
  timeout = 30_000;
  /** Put in front of every path that is asked for from now on. */
  baseUrl = '';
  /** Path to shipped file name; a path without an entry is loaded as it is. */
  versions: Record<string, string> = {};
  /** Files that come with a mini-game's package: no base address is put in front of them. */
  packaged: string[] = [];

  /** Hears when something was given up. */
  onFailure?: () => void;

  /** Paths for which the server, when last asked, had no file. */
  protected readonly missing = new Set<string>();

  readonly #waiting: Download[] = [];
  /** Files of code that are on their way or in the browser's cache. */
  readonly #codeFiles = new Map<string, Promise<boolean>>();
  #active = 0;
  /** Pieces of files that have come so far. */
  #pieces = 0;

  /** The address a path is fetched from. */
  address(path: string): string {
    const file = this.versions[path] ?? path;
    const isWhole = /^[a-z]+:/.test(path) || this.packaged.includes(path);
    return isWhole ? file : this.baseUrl + file;
  }

  /** The bytes of a file, which are not kept. */
  read(path: string, priority = 1, cancelled?: AbortSignal): Promise<ArrayBuffer | undefined> {
    return new Promise(finish => {
      const place = this.#waiting.findLastIndex(other => other.priority <= priority) + 1;
      this.#waiting.splice(place, 0, { path, address: this.address(path), priority, cancelled, finish });
      // A window asks for dozens of files at once, and a request takes its time to begin: each has a turn of its own.
      void host.pause().then(() => this.#startNext());
    });
  }

  /** Tries to fetch something, with the retries and the time limit of a file; none when all attempts fail. */
  async insist<T>(what: string, work: Attempt<T>, cancelled?: AbortSignal): Promise<T | undefined> {
    for (let attempt = 0; !cancelled?.aborted; attempt += 1) {
      try {
        return await this.#attempt(work, cancelled);
      } catch (error) {
        if (cancelled?.aborted) break;
        if (attempt >= this.retries) {
          console.error(`Can't load ${what}:`, error);
          this.onFailure?.();
          break;
        }
        await new Promise(resolve => setTimeout(resolve, this.retryDelay));
      }
    }
    return undefined;
  }

  /**
   * Imports code; none when it can't be had. Its files are fetched first, and the import finds them in the browser's
   * cache: most browsers never ask again for a module that has failed to come once.
   */
  async loadCode<Content>(name: string, code: LateCode<Content>): Promise<Content | undefined> {
    const came = await Promise.all(code.files.map(file => this.#fetchCode(file)));
    if (came.every(Boolean)) return this.insist(name, () => code.import());
    // By the next time, the cache may have dropped those that came.
    for (const file of code.files) this.#codeFiles.delete(file);
    return undefined;
  }

  #startNext(): void {
    if (this.#active < this.maxLoads && this.#waiting.length > 0) void this.#run(this.#waiting.shift()!);
  }

  async #run({ path, address, cancelled, finish }: Download): Promise<void> {
    this.#active += 1;
    const bytes = await this.insist(address, signal => this.#fetch(path, address, signal), cancelled);
    this.#active -= 1;
    this.#startNext();
    finish(bytes);
  }

  /** Tells whether the file has come. Code is light, and a window needs it in a dozen files, so none waits its turn. */
  #fetchCode(file: string): Promise<boolean> {
    const known = this.#codeFiles.get(file);
    if (known) return known;
    const coming = this.insist(file, signal => this.#fetch(file, file, signal)).then(Boolean);
    this.#codeFiles.set(file, coming);
    void coming.then(came => came || this.#codeFiles.delete(file));
    return coming;
  }

  async #fetch(path: string, address: string, signal: AbortSignal): Promise<ArrayBuffer> {
    this.missing.delete(path);
    try {
      return await host.read(address, signal, () => {
        this.#pieces += 1;
      });
    } catch (error) {
      if (error instanceof MissingFile) this.missing.add(path);
      throw error;
    }
  }

  async #attempt<T>(work: Attempt<T>, cancelled: AbortSignal | undefined): Promise<T> {
    const request = new AbortController();
    const abort = () => request.abort();
    // Not all work heeds the signal: an import of code can't.
    const aborted = new Promise<never>((_, reject) => {
      request.signal.addEventListener('abort', () => reject(new Error('no answer in time')));
    });
    // A browser has files wait for one another, so on a slow line each piece speaks for all.
    let heard = this.#pieces;
    const watch = setInterval(() => {
      if (heard === this.#pieces) abort();
      heard = this.#pieces;
    }, this.timeout);
    cancelled?.addEventListener('abort', abort);
    try {
      return await Promise.race([work(request.signal), aborted]);
    } finally {
      clearInterval(watch);
    }
  }
}
