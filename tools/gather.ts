import { existsSync, readdirSync, statSync } from 'node:fs';
import { basename, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

/** Every file below a folder, in a steady order. */
export function allFilesBelow(folder: string | URL): string[] {
  const path = typeof folder === 'string' ? folder : fileURLToPath(folder);
  if (!existsSync(path)) return [];
  return readdirSync(path, { recursive: true, encoding: 'utf8' })
    .sort()
    .map(name => join(path, name))
    .filter(file => statSync(file, { throwIfNoEntry: false })?.isFile());
}

/** The files below a folder whose names end in `suffix`, but no tests. */
export function filesBelow(folder: string | URL, suffix: string): string[] {
  return allFilesBelow(folder).filter(file => file.endsWith(suffix) && !file.endsWith('.test.ts'));
}

/** For files whose order matters: it is that of their names, so that moving one to another folder changes nothing. */
export function inNameOrder(files: string[]): string[] {
  const compare = (a: string, b: string) => Number(a > b) - Number(a < b);
  return files.toSorted((a, b) => compare(basename(a), basename(b)));
}

/** Imports the files below a folder: how Node code finds the features' own files without a list that all must edit. */
export function gather<Module>(folder: string | URL, suffix: string): Promise<Module[]> {
  return Promise.all(inNameOrder(filesBelow(folder, suffix)).map(file => import(pathToFileURL(file).href)));
}
