import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

/** The files below a folder whose names end in `suffix`, in a steady order. */
export function filesBelow(folder: string | URL, suffix: string): string[] {
  const path = typeof folder === 'string' ? folder : fileURLToPath(folder);
  if (!existsSync(path)) return [];
  return readdirSync(path, { recursive: true, encoding: 'utf8' })
    .filter(name => name.endsWith(suffix) && !name.endsWith('.test.ts'))
    .sort()
    .map(name => join(path, name))
    .filter(file => statSync(file, { throwIfNoEntry: false })?.isFile());
}

/** Imports those files: how Node code finds the features' own files without a list that all must edit. */
export function gather<Module>(folder: string | URL, suffix: string): Promise<Module[]> {
  return Promise.all(filesBelow(folder, suffix).map(file => import(pathToFileURL(file).href)));
}
