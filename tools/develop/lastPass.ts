import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fingerprint } from '../content/fingerprint';
import { readJson, writeWhole } from '../files';
import { allFilesBelow } from '../gather';
import { CACHE, ROOT, shortName } from '../project';

const MEMORY = join(CACHE, 'last-pass.json');
/** What is installed, made or played here, as opposed to written. */
const NOT_SOURCES = ['.git', 'node_modules', 'build', 'dist', 'data'];

/** Changes with any file of the project, and with Node itself. */
export function projectFingerprint(): string {
  const files = readdirSync(ROOT, { withFileTypes: true })
    .filter(({ name }) => !NOT_SOURCES.includes(name))
    .flatMap(entry => {
      const path = join(ROOT, entry.name);
      return entry.isDirectory() ? allFilesBelow(path) : [path];
    });
  return fingerprint(process.version, ...files.flatMap(file => [shortName(file), readFileSync(file)]));
}

/** When all checks last passed on exactly these files. */
export function passedAt(print: string): string | undefined {
  const last = readJson<{ print: string; time: string }>(MEMORY);
  return last?.print === print ? last.time : undefined;
}

export function rememberPass(print: string): void {
  writeWhole(MEMORY, JSON.stringify({ print, time: new Date().toLocaleString() }));
}
