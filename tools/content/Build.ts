import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { isMade, readNote, writeWhole } from '../files';
import { filesBelow } from '../gather';
import { ASSETS, CACHE, inProject, shortName } from '../project';
import { fingerprint, SourcePrints } from './fingerprint';

type Content = string | Uint8Array;

/** Where a step puts the files it makes. */
export interface Output {
  /** Writes a file under the path that the game asks for, unless it is there with this content. */
  write(path: string, content: Content): void;
  /** For what is slow to make: `make` runs only when `from` differs from what the file was last made of. */
  writeOnce(path: string, from: unknown, make: () => Promise<Content>): Promise<void>;
}

/** One kind of source file, and how it becomes files of the game and a note for the steps after it. */
export interface SourceKind<Module, Note> {
  /** The file that defines this kind; when it changes, every source of the kind is compiled again. */
  definedIn: string;
  files(): string[];
  compile(module: Module, output: Output, file: string): Note | Promise<Note>;
}

export interface Compiled<Note> {
  /** The source's name in the project. */
  file: string;
  note: Note;
}

interface Remembered<Note> {
  print: string;
  written: string[];
  note: Note;
}

/** The sources of a kind, as `SourceKind.files` wants them. */
export const sourcesIn = (folder: string, suffix: string) => () => filesBelow(inProject(folder), suffix);

/** One run of the content build. It makes only what changed, and a broken source fails alone. */
export class Build implements Output {
  readonly failures: string[] = [];
  /** Paths written or removed by this run. */
  readonly changed: string[] = [];
  /** What every file was made of. */
  readonly #prints: Record<string, string>;
  /** Every file that belongs to the game, whether written now or before. */
  readonly #wanted = new Set<string>();
  readonly #sources = new SourcePrints();

  constructor(
    private readonly target = ASSETS,
    private readonly cache = CACHE,
  ) {
    this.#prints = readNote(join(cache, 'outputs.json')) ?? {};
  }

  write(path: string, content: Content): void {
    const print = fingerprint(content);
    if (!this.#stands(path, print)) this.#store(path, print, content);
  }

  async writeOnce(path: string, from: unknown, make: () => Promise<Content>): Promise<void> {
    const print = fingerprint(from);
    if (!this.#stands(path, print)) this.#store(path, print, await make());
  }

  /** Compiles the sources of a kind that changed, and answers with the notes of all. */
  async compile<Module, Note>(kind: SourceKind<Module, Note>): Promise<Compiled<Note>[]> {
    const all = await Promise.all(kind.files().map(file => this.#compileOne(kind, file)));
    return all.filter(compiled => compiled !== undefined);
  }

  /** Runs a piece of the build; its failure is noted under `name` and stops nothing else. */
  async attempt<T>(name: string, work: () => T | Promise<T>): Promise<T | undefined> {
    try {
      return await work();
    } catch (error) {
      this.failures.push(`${name}: ${error instanceof Error ? error.message : error}`);
      return undefined;
    }
  }

  /** Removes what no source makes any more and remembers the rest for the next run. */
  finish(): void {
    const orphans = Object.keys(this.#prints).filter(path => !this.#wanted.has(path));
    // After a failure, what is unclaimed may just be what the failed piece would have made.
    for (const path of this.failures.length === 0 ? orphans : []) {
      rmSync(join(this.target, path), { force: true });
      delete this.#prints[path];
      this.changed.push(path);
    }
    writeWhole(join(this.cache, 'outputs.json'), JSON.stringify(this.#prints));
  }

  async #compileOne<Module, Note>(
    kind: SourceKind<Module, Note>,
    source: string,
  ): Promise<Compiled<Note> | undefined> {
    const file = shortName(source);
    const memory = join(this.cache, 'sources', `${file.replaceAll('/', '-')}.json`);
    const print = this.#sources.of(source, fileURLToPath(kind.definedIn));
    let known = readNote<Remembered<Note>>(memory);
    if (known?.print !== print || !known.written.every(path => isMade(join(this.target, path)))) {
      await this.attempt(file, async () => {
        const written: string[] = [];
        const note = await kind.compile(
          await import(pathToFileURL(source).href),
          this.#noting(written),
          file,
        );
        known = { print, written, note };
        writeWhole(memory, JSON.stringify(known));
      });
    }
    for (const path of known?.written ?? []) this.#wanted.add(path);
    return known && { file, note: known.note };
  }

  #noting(written: string[]): Output {
    return {
      write: (path, content) => {
        written.push(path);
        this.write(path, content);
      },
      writeOnce: (path, from, make) => {
        written.push(path);
        return this.writeOnce(path, from, make);
      },
    };
  }

  #stands(path: string, print: string): boolean {
    this.#wanted.add(path);
    return this.#prints[path] === print && isMade(join(this.target, path));
  }

  #store(path: string, print: string, content: Content): void {
    writeWhole(join(this.target, path), content);
    this.#prints[path] = print;
    this.changed.push(path);
  }
}
