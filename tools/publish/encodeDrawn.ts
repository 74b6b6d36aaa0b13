/** Runs beside the content build, and encodes each picture as soon as it is drawn; `toWebp` then remembers it. */
import { readFileSync, statSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { filesBelow } from '../gather';
import { ASSETS } from '../project';
import { pathInGame } from './resources';
import { toWebp } from './webp';

const LOOK_MS = 500;

const begun = Date.now();
const seen = new Set<string>();
const isNew = (file: string) => !seen.has(file) && statSync(file).mtimeMs >= begun;

while (true) {
  const drawn = ['.png', '.jpg'].flatMap(ending => filesBelow(ASSETS, ending)).filter(isNew);
  await Promise.all(drawn.map(file => seen.add(file) && toWebp(pathInGame(file), readFileSync(file))));
  await sleep(LOOK_MS);
}
