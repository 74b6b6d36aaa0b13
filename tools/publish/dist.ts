import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { SourcePrints } from '../content/fingerprint';
import { readJson, writeWhole } from '../files';
import { filesBelow } from '../gather';
import { CACHE, DIST, inProject } from '../project';

/** Of what the game in dist/ was made. It goes with the folder when that is made anew. */
const PRINT_FILE = join(DIST, '.print');

const FOLDERS = ['content', 'src', 'tools'];
const FILES = ['index.html', 'package-lock.json', 'tsconfig.json', 'vite.config.ts'];

export const isDistCurrent = () => readJson(PRINT_FILE) === currentPrint();

export const markDistCurrent = () => writeWhole(PRINT_FILE, JSON.stringify(currentPrint()));

function currentPrint(): string {
  const sources = [...FILES.map(inProject), ...FOLDERS.flatMap(folder => filesBelow(inProject(folder), ''))];
  // The content may have been built for another branch since.
  const made = [join(CACHE, 'outputs.json')].filter(existsSync);
  return new SourcePrints().of(...sources, ...made);
}
