import { host } from '../host';
import { MissingFile } from '../host/refusal';
import { type Request, Requests } from './Requests';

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

/** Fetches files, a few at a time and the urgent ones first. */
export class Downloads extends Requests {
  maxLoads = 10;
  /** Put in front of every path that is asked for from now on. */
  baseUrl = '';
  /** Path to shipped file name; a path without an entry is loaded as it is. */
  versions: Record<string, string> = {};
  /** Files that come with a mini-game's package: no base address is put in front of them. */
  packaged: string[] = [];

  /** Hears when code has come that the browser won't run before it has a new page. */
  onDeadEnd?: () => void;

  /** Paths for which the server, when last asked, had no file. */
  protected readonly missing = new Set<string>();

  readonly #waiting: Download[] = [];
  /** Files of code that are on their way or in the browser's cache. */
  readonly #codeFiles = new Map<string, Promise<boolean>>();
  #active = 0;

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

  /**
   * Imports code; none when it can't be had. Its files are fetched first, and the import finds them in the browser's
   * cache: most browsers never ask again for a module that has failed to come once.
   */
  async loadCode<Content>(name: string, code: LateCode<Content>): Promise<Content | undefined> {
    const run = () => this.insist(name, () => code.import(), this.mostLostImports);
    if (!(await this.#fetchCode(code.files))) return undefined;
    const content = await run();
    if (content) return content;
    // The cache had a broken copy, or none. A browser that does ask again needs no more than a whole one.
    if (!(await this.#fetchCode(code.files, 'reload'))) return undefined;
    const second = await run();
    if (!second) this.onDeadEnd?.();
    return second;
  }

  #startNext(): void {
    if (this.#active < this.maxLoads && this.#waiting.length > 0) void this.#run(this.#waiting.shift()!);
  }

  async #run({ path, address, cancelled, finish }: Download): Promise<void> {
    this.#active += 1;
    const bytes = await this.insist(address, this.#request(path, address), this.mostLost, cancelled);
    this.#active -= 1;
    this.#startNext();
    finish(bytes);
  }

  /** Tells whether all has come. Code is light, and a window needs it in a dozen files, so none waits its turn. */
  async #fetchCode(files: readonly string[], cache?: RequestCache): Promise<boolean> {
    const came = await Promise.all(files.map(file => this.#fetchCodeFile(file, cache)));
    if (came.every(Boolean)) return true;
    // By the next time, the cache may have dropped those that came.
    for (const file of files) this.#codeFiles.delete(file);
    return false;
  }

  #fetchCodeFile(file: string, cache?: RequestCache): Promise<boolean> {
    const known = cache ? undefined : this.#codeFiles.get(file);
    if (known) return known;
    const coming = this.insist(file, this.#request(file, file, cache)).then(Boolean);
    this.#codeFiles.set(file, coming);
    return coming;
  }

  #request(path: string, address: string, cache?: RequestCache): Request<ArrayBuffer> {
    return async (signal, hear, lost) => {
      this.missing.delete(path);
      try {
        // Unless it passes the cache by, the browser has it wait for one that got lost, also one of the page's head.
        return await host.read(address, signal, hear, lost > 0 ? 'reload' : cache);
      } catch (error) {
        if (error instanceof MissingFile) this.missing.add(path);
        throw error;
      }
    };
  }
}
