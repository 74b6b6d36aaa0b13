import { existsSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { SourcePrints } from '../content/fingerprint';
import { readJson, writeWhole } from '../files';
import { filesBelow } from '../gather';
import { CACHE, DIST, inProject, LAST_DIST } from '../project';

/** Tells of what the game in that folder was made. */
const PRINT_FILE = '.print';

const FOLDERS = ['content', 'src', 'tools'];
const FILES = ['index.html', 'package-lock.json', 'tsconfig.json', 'vite.config.ts'];

export const isDistCurrent = () => readJson(join(DIST, PRINT_FILE)) === currentPrint();

/** Makes the game in dist/ anew, of the content as it is built. */
export function renewDist(publish: (folder: string) => Promise<void>): Promise<void> {
  // What is saved while it is published may have come too late for it.
  const print = currentPrint();
  return renewFolder(DIST, LAST_DIST, async folder => {
    await publish(folder);
    writeWhole(join(folder, PRINT_FILE), JSON.stringify(print));
  });
}

/**
 * Fills a folder anew. The old one keeps its place until the new one is whole, and then lies at `last`: a server that
 * looks there too has every file of both at any time.
 */
export async function renewFolder(
  folder: string,
  last: string,
  fill: (draft: string) => Promise<void>,
): Promise<void> {
  const draft = `${last}.draft`;
  rmSync(draft, { recursive: true, force: true });
  await fill(draft);
  rmSync(last, { recursive: true, force: true });
  if (existsSync(folder)) renameSync(folder, last);
  renameSync(draft, folder);
}

function currentPrint(): string {
  const sources = [...FILES.map(inProject), ...FOLDERS.flatMap(folder => filesBelow(inProject(folder), ''))];
  // The content may have been built for another branch since.
  const made = [join(CACHE, 'outputs.json')].filter(existsSync);
  return new SourcePrints().of(...sources, ...made);
}
