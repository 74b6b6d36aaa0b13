import { existsSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { fingerprint, SourcePrints } from '../content/fingerprint';
import { readNote, writeWhole } from '../files';
import { filesBelow } from '../gather';
import { CACHE, DIST, inProject, LAST_DIST } from '../project';

/** Tells of what the game in that folder was made. */
const PRINT_FILE = '.print';

const FOLDERS = ['content', 'src', 'tools'];
const FILES = ['index.html', 'package-lock.json', 'tsconfig.json', 'vite.config.ts'];
/** Written among the sources by the content build. */
const GENERATED = inProject('src/generated');

export const isDistCurrent = () => readNote(join(DIST, PRINT_FILE)) === printOf(sourcesPrint());

/**
 * Makes the game in dist/ anew: draws the content, again where a source has changed meanwhile, and publishes it. What is
 * saved while it is published may have come too late for it, and is left to the next build.
 */
export function renewDist(
  draw: () => Promise<void>,
  publish: (folder: string) => Promise<void>,
): Promise<void> {
  return renewFolder(DIST, LAST_DIST, async folder => {
    let sources: string;
    do {
      sources = sourcesPrint();
      await draw();
    } while (sources !== sourcesPrint());
    const print = printOf(sources);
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
  const clear = () => rmSync(draft, { recursive: true, force: true });
  clear();
  try {
    await fill(draft);
  } catch (error) {
    // The disk may be full.
    clear();
    throw error;
  }
  rmSync(last, { recursive: true, force: true });
  if (existsSync(folder)) renameSync(folder, last);
  renameSync(draft, folder);
}

function sourcesPrint(): string {
  const files = [...FILES.map(inProject), ...FOLDERS.flatMap(folder => filesBelow(inProject(folder), ''))];
  return new SourcePrints(GENERATED).of(...files);
}

/** Of the sources and of what the content build has made of them, which may have been that of another branch since. */
function printOf(sources: string): string {
  const made = [join(CACHE, 'outputs.json'), ...filesBelow(GENERATED, '')].filter(existsSync);
  return fingerprint(sources, new SourcePrints().of(...made));
}
