import { Downloads } from './Downloads';
import { type FileKind, type KindName, kindOf } from './kinds';

export interface LoadOptions {
  /** From 0, the most urgent, to 5; 1 unless given. */
  priority?: number;
  /** A name under which several files are released together. */
  group?: string;
  /** How the file is read, where its ending does not tell. */
  kind?: KindName;
  onProgress?: (value: number) => void;
}

interface Entry {
  path: string;
  kind: FileKind;
  group: string | undefined;
  resource: unknown;
  /** How many hold it at this moment; while there is one, releasing only marks it. */
  holders: number;
  released: boolean;
  /** How many sweeps in a row have found it unused. */
  idleSweeps: number;
  /** It was asked for, and nobody has held it since. */
  isAwaited: boolean;
}

interface Job {
  path: string;
  kind: FileKind;
  priority: number;
  group: string | undefined;
  cancelled: AbortController;
  watchers: ((value: number) => void)[];
  done: Promise<unknown>;
  finish: (resource: unknown) => void;
}

/** Unused files are worth this much memory, and so many sweeps, in case they are wanted again. */
const IDLE_BYTES = 12 * 2 ** 20;
const IDLE_SWEEPS = 15;

/** What a file needs goes before other files of its priority, so that one thing after the other becomes whole. */
const FOLLOW_UP = 0.1;

/**
 * Loads files by path, once, and keeps them until they are released or swept away. A file that somebody still shows
 * (`hold`) outlives its release until it is let go. What can't be loaded is reported and answered with nothing.
 */
class Loader extends Downloads {
  /** The file that must be loaded for a path: a picture may lie in an atlas. */
  fileOf = (path: string): string => path;

  readonly #entries = new Map<string, Entry>();
  readonly #jobs = new Map<string, Job>();
  readonly #kept = new Set<string>();
  readonly #supplied = new Map<string, unknown>();

  async load<T>(path: string, options: LoadOptions = {}): Promise<T | undefined> {
    const file = this.fileOf(path);
    const entry = this.#entries.get(file);
    if (entry) {
      Object.assign(entry, { released: false, idleSweeps: 0, isAwaited: true });
      if (options.group) entry.group = options.group;
      options.onProgress?.(1);
      return entry.resource as T;
    }
    const job = this.#jobs.get(file) ?? this.#start(file, options);
    job.group = options.group ?? job.group;
    if (options.onProgress) job.watchers.push(options.onProgress);
    const resource = await job.done;
    options.onProgress?.(1);
    return resource as T | undefined;
  }

  /** Loads several files; completes when all are there or have failed. */
  async loadAll(paths: readonly string[], options: LoadOptions = {}): Promise<void> {
    let ready = 0;
    if (paths.length === 0) options.onProgress?.(1);
    await Promise.all(
      paths.map(async path => {
        await this.load(path, { ...options, onProgress: undefined });
        ready += 1;
        options.onProgress?.(ready / paths.length);
      }),
    );
  }

  /** A resource that is already there. */
  get<T>(path: string): T | undefined {
    return this.#entries.get(path)?.resource as T | undefined;
  }

  has(path: string): boolean {
    return this.#entries.has(this.fileOf(path));
  }

  /** Whether the server has said that there is no such file, rather than nothing. */
  isMissing(path: string): boolean {
    return this.missing.has(kindOf(path).file?.(path) ?? path);
  }

  /** Whether any file is on its way. */
  get busy(): boolean {
    return this.#jobs.size > 0;
  }

  /** How often files are held, all together: what a closed window must not leave behind. */
  get holds(): number {
    return [...this.#entries.values()].reduce((sum, entry) => sum + entry.holders, 0);
  }

  get paths(): string[] {
    return [...this.#entries.keys()];
  }

  /** Gives the content of a JSON file beforehand, so that it is not fetched when it is asked for. */
  supply(file: string, content: unknown): void {
    this.#supplied.set(file, content);
  }

  /** Puts a file into a group, whether it is there or still on its way. */
  setGroup(path: string, group: string): void {
    const file = this.fileOf(path);
    const entry = this.#entries.get(file) ?? this.#jobs.get(file);
    if (entry) entry.group = group;
  }

  /** Keeps a loaded file from being dropped until `letGo`. */
  hold(path: string): void {
    const entry = this.#entries.get(this.fileOf(path));
    if (entry) entry.holders += 1;
  }

  letGo(path: string): void {
    const entry = this.#entries.get(this.fileOf(path));
    if (!entry) return;
    Object.assign(entry, { holders: entry.holders - 1, idleSweeps: 0, isAwaited: false });
    if (entry.holders <= 0 && entry.released) this.#drop(entry);
  }

  release(path: string): void {
    const entry = this.#entries.get(this.fileOf(path));
    if (!entry) return;
    entry.released = true;
    if (entry.holders <= 0) this.#drop(entry);
  }

  releaseGroup(group: string): void {
    for (const entry of [...this.#entries.values()]) {
      if (entry.group === group) this.release(entry.path);
    }
  }

  /** Drops the pictures, skeletons and sounds that nobody holds. */
  releaseUnused(): void {
    for (const entry of [...this.#entries.values()]) {
      if (entry.kind.close && entry.holders <= 0) this.release(entry.path);
    }
  }

  /** Spares a file from sweeps: it must be at hand at any moment. */
  keep(path: string): void {
    this.#kept.add(this.fileOf(path));
  }

  /** Due every second: drops the pictures, skeletons and windows that nobody has shown for the longest. */
  sweep(): void {
    const idle = [...this.#entries.values()]
      .filter(({ path, kind, holders }) => holders <= 0 && kind.perishes?.(path) && !this.#kept.has(path))
      // What has come for a window that is still on its way has no holder yet.
      .filter(({ isAwaited }) => !(isAwaited && this.busy))
      .sort((a, b) => a.idleSweeps - b.idleSweeps);
    let bytes = 0;
    for (const entry of idle) {
      bytes += this.weightOf(entry.path);
      const sweeps = entry.idleSweeps++;
      const isBurden = bytes > IDLE_BYTES && (sweeps > 0 || !entry.isAwaited);
      if (sweeps >= IDLE_SWEEPS || isBurden) this.release(entry.path);
    }
  }

  /** The bytes of pixels that a loaded file keeps in memory. */
  weightOf(file: string): number {
    const entry = this.#entries.get(file);
    return entry?.kind.weight?.(entry.resource) ?? 0;
  }

  /** Those who wait for the file get nothing. */
  cancel(path: string): void {
    const job = this.#jobs.get(path);
    if (!job) return;
    job.cancelled.abort();
    this.#jobs.delete(path);
    job.finish(undefined);
  }

  #start(path: string, { priority = 1, group, kind }: LoadOptions): Job {
    let finish: (resource: unknown) => void = () => {};
    const done = new Promise<unknown>(resolve => {
      finish = resolve;
    });
    const cancelled = new AbortController();
    const job: Job = {
      path,
      kind: kindOf(path, kind),
      priority,
      group,
      cancelled,
      watchers: [],
      done,
      finish,
    };
    this.#jobs.set(path, job);
    void this.#run(job);
    return job;
  }

  async #run(job: Job): Promise<void> {
    const { path, kind, cancelled } = job;
    const bytes = await this.#bytesOf(job);
    const resource = bytes && !cancelled.signal.aborted ? await this.#open(job, bytes) : undefined;
    if (cancelled.signal.aborted) {
      if (resource !== undefined) kind.close?.(resource);
      return;
    }
    this.#jobs.delete(path);
    if (resource !== undefined) {
      this.#entries.set(path, {
        path,
        kind,
        group: job.group,
        resource,
        holders: 0,
        released: false,
        idleSweeps: 0,
        isAwaited: true,
      });
    }
    job.finish(resource);
  }

  async #bytesOf({ path, kind, priority, cancelled }: Job): Promise<ArrayBuffer | undefined> {
    const file = kind.file?.(path) ?? path;
    if (!this.#supplied.has(file)) return this.read(file, priority, cancelled.signal);
    return new TextEncoder().encode(JSON.stringify(this.#supplied.get(file))).buffer;
  }

  async #open(job: Job, bytes: ArrayBuffer, failed = 0): Promise<unknown> {
    const { path, kind, group, priority, watchers } = job;
    // The whole is reported only when the file can be had.
    const onProgress = (value: number) => {
      if (value < 1) for (const watcher of watchers) watcher(value);
    };
    try {
      return await kind.open(bytes, path, { group, priority: priority - FOLLOW_UP, onProgress });
    } catch (error) {
      // Firefox takes a text that broke off for whole, and notices only when it is asked for it again.
      const anew = error instanceof SyntaxError && failed < this.retries && (await this.#bytesOf(job));
      if (anew) return this.#open(job, anew, failed + 1);
      console.error(`Can't read ${path}:`, error);
      return undefined;
    }
  }

  #drop(entry: Entry): void {
    this.#entries.delete(entry.path);
    entry.kind.close?.(entry.resource);
  }
}

export const loader = new Loader();

/** Loads a pack of many descriptions, by their file names, which are then read from it. Tells whether it came. */
export async function loadDescriptionPack(path: string, options: LoadOptions = {}): Promise<boolean> {
  const pack = await loader.load<Record<string, unknown>>(path, { ...options, kind: 'json' });
  for (const [file, content] of Object.entries(pack ?? {})) loader.supply(file, content);
  return pack !== undefined;
}
