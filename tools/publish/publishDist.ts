import { join } from 'node:path';
import { SourcePrints } from '../content/fingerprint';
import { readJson, writeWhole } from '../files';
import { filesBelow } from '../gather';
import { CACHE, DIST, inProject } from '../project';

/** What `publishPage` has made the page of. It is written last, so a build that was broken off has none. */
const PRINT_FILE = join(DIST, '.print');

/** Publishes the game for the local world in dist/, unless what it is made of is still the same. */
export async function publishDist(): Promise<void> {
  const print = new SourcePrints().of(
    inProject('index.html'),
    inProject('package-lock.json'),
    inProject('tsconfig.json'),
    inProject('vite.config.ts'),
    inProject('tools/publish/publishPage.ts'),
    // The content build notes there what it has made of what.
    join(CACHE, 'outputs.json'),
    ...filesBelow(inProject('src'), ''),
  );
  if (readJson(PRINT_FILE) === print) return;
  console.log('Publishing the page, which takes longest the first time…');
  const { publishPage } = await import('./publishPage');
  await publishPage(DIST);
  writeWhole(PRINT_FILE, JSON.stringify(print));
}
