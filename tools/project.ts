import { join, relative, resolve } from 'node:path';

export const ROOT = resolve(import.meta.dirname, '..');

/** What the content build makes, under the paths that the game asks for. */
export const ASSETS = join(ROOT, 'build/assets');
export const CACHE = join(ROOT, 'build/cache');
/** The production build. */
export const DIST = join(ROOT, 'dist');
/** The one before it, for whoever still plays that. */
export const LAST_DIST = join(ROOT, 'build/last');

export const inProject = (path: string) => join(ROOT, path);

/** How messages name a file. */
export const shortName = (file: string) => relative(ROOT, file).replaceAll('\\', '/');

/** Where the local world keeps its accounts. */
export const DATA_FILE = resolve(ROOT, process.env.DATA_FILE || 'data/world.sqlite');
