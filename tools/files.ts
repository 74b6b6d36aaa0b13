import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

/** Whoever reads the file meanwhile sees the old one or the new one, never half of it. */
export function writeWhole(file: string, content: string | Uint8Array): void {
  mkdirSync(dirname(file), { recursive: true });
  const draft = `${file}.${process.pid}.draft`;
  try {
    writeFileSync(draft, content);
    renameSync(draft, file);
  } catch (error) {
    // The disk may be full.
    rmSync(draft, { force: true });
    throw error;
  }
}

/** Whether a tool has made that file before. A power cut may have left it empty, which is as good as missing. */
export function isMade(file: string): boolean {
  return (statSync(file, { throwIfNoEntry: false })?.size ?? 0) > 0;
}

/** What a tool has noted for its next run; nothing where that can't be read. */
export function readNote<T>(file: string): T | undefined {
  try {
    return readJson(file);
  } catch {
    return undefined;
  }
}

export function readJson<T>(file: string): T | undefined {
  return existsSync(file) ? (JSON.parse(readFileSync(file, 'utf8')) as T) : undefined;
}
