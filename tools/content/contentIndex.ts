/*
 * Names the file in the cache where a build leaves its index, and reads it back for later tools.
 */
import { join } from 'node:path';
import { readNote } from '../files';
import { CACHE } from '../project';
import type { Description } from './steps/descriptions';
import type { PictureIndex } from './steps/pictures';
import type { SkeletonFamily } from './steps/skeletons';
import type { Tables } from './steps/tables';
import type { Texts } from './steps/texts';

/** What the last build made and from which source: the content check reads it. */
export interface ContentIndex {
  descriptions: Description[];
  pictures: PictureIndex;
  skeletons: SkeletonFamily[];
  tables: Tables;
  texts: Texts;
}

/**
 * `buildContent` writes this after `finish`, once the files it describes are in place.
 */
export const INDEX_FILE = join(CACHE, 'index.json');

export function readContentIndex(): ContentIndex {
  // Where there is no index this throws, so callers need no check of their own.
  const index = readNote<ContentIndex>(INDEX_FILE);
  if (!index) throw new Error('The content is not built yet: run `npm run content`.');
  return index;
}
