import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { importsOf } from '../imports';

/** A short text that changes whenever one of the values does. */
export function fingerprint(...values: unknown[]): string {
  const hash = createHash('sha1');
  for (const value of values) {
    hash.update(
      typeof value === 'string' || value instanceof Uint8Array ? value : JSON.stringify(value ?? null),
    );
    hash.update('\0');
  }
  return hash.digest('hex').slice(0, 20);
}

/** Fingerprints of source files, each of which is read once. */
export class SourcePrints {
  readonly #known = new Map<string, { print: string; imports: string[] }>();

  /** Leaves out the files of one folder. */
  constructor(private readonly omitted?: string) {}

  /** Changes whenever one of the files, or anything they import, does. */
  of(...files: string[]): string {
    const reached = new Set(files);
    for (const file of reached) {
      for (const imported of this.#read(file).imports) reached.add(imported);
    }
    const counted = [...reached].filter(file => !this.omitted || !file.startsWith(this.omitted));
    return fingerprint(counted.map(file => this.#read(file).print));
  }

  #read(file: string): { print: string; imports: string[] } {
    const entry = this.#known.get(file) ?? {
      print: fingerprint(readFileSync(file)),
      imports: importsOf(file),
    };
    this.#known.set(file, entry);
    return entry;
  }
}
