import { host } from '../host';

interface Download {
  address: string;
  priority: number;
  cancelled: AbortSignal | undefined;
  finish(bytes: ArrayBuffer | undefined): void;
}

/** Fetches files, a few at a time and the urgent ones first. What fails in every attempt is logged. */
export class Downloads {
  maxLoads = 10;
  retries = 3;
  retryDelay = 300;
  /** Milliseconds for one attempt. */
  timeout = 30_000;
  /** Put in front of every path that is asked for from now on. */
  baseUrl = '';
  /** Path to shipped file name; a path without an entry is loaded as it is. */
  versions: Record<string, string> = {};
  /** Files that come with a mini-game's package: no base address is put in front of them. */
  packaged: string[] = [];

  readonly #waiting: Download[] = [];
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
      this.#waiting.splice(place, 0, { address: this.address(path), priority, cancelled, finish });
      this.#startNext();
    });
  }

  #startNext(): void {
    while (this.#active < this.maxLoads && this.#waiting.length > 0) void this.#run(this.#waiting.shift()!);
  }

  async #run(download: Download): Promise<void> {
    this.#active += 1;
    const bytes = await this.#persist(download);
    this.#active -= 1;
    this.#startNext();
    download.finish(bytes);
  }

  async #persist({ address, cancelled }: Download): Promise<ArrayBuffer | undefined> {
    for (let attempt = 0; !cancelled?.aborted; attempt += 1) {
      try {
        return await this.#attempt(address, cancelled);
      } catch (error) {
        if (cancelled?.aborted) break;
        if (attempt >= this.retries) {
          console.error(`Can't load ${address}:`, error);
          break;
        }
        await new Promise(resolve => setTimeout(resolve, this.retryDelay));
      }
    }
    return undefined;
  }

  async #attempt(address: string, cancelled: AbortSignal | undefined): Promise<ArrayBuffer> {
    const request = new AbortController();
    const abort = () => request.abort();
    const timer = setTimeout(abort, this.timeout);
    cancelled?.addEventListener('abort', abort);
    try {
      return await host.read(address, request.signal);
    } finally {
      clearTimeout(timer);
    }
  }
}
