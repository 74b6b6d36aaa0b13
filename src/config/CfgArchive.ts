import { type Unzipped, unzipSync } from 'fflate';

/** A ZIP archive of JSON files. It stays packed: entries are inflated when they are asked for. */
export class CfgArchive {
  /** Throws when the bytes are no archive. */
  constructor(private readonly bytes: Uint8Array) {
    unzipSync(bytes, { filter: () => false });
  }

  /** The parsed entries, position for position; null for one that is missing, damaged or no JSON. */
  read(names: readonly string[]): unknown[] {
    const entries = this.#inflate(new Set(names));
    const decoder = new TextDecoder();
    return names.map(name => parse(name, decoder.decode(entries[name])));
  }

  #inflate(wanted: Set<string>): Unzipped {
    try {
      return unzipSync(this.bytes, { filter: entry => wanted.has(entry.name) });
    } catch (error) {
      console.error(error);
      return {};
    }
  }
}

function parse(name: string, text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    console.error(`json error:${name}`);
    console.log(text);
    return null;
  }
}
