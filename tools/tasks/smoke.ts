/** Plays the game once as `npm start` serves it, on a clone in which nothing is built yet as well. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { setTimeout as sleep } from 'node:timers/promises';
import { ensureChromium } from '../chromium';
import { giveUp } from '../processes';
import { ROOT } from '../project';

const MOST_MS_TO_END = 30_000;

ensureChromium();
const folder = mkdtempSync(join(tmpdir(), 'vantreth-smoke-'));
const dataFile = join(folder, 'world.sqlite');
const game = spawn('npm', ['start'], {
  cwd: ROOT,
  env: { ...process.env, PORT: '0', DATA_FILE: dataFile },
  stdio: ['ignore', 'pipe', 'inherit'],
});
// Its output closes once nobody is left who could write there.
const end = once(game, 'close').then(() => true);
try {
  const url = await addressOfGame();
  // Its code needs what `npm start` has built.
  const { playPublished } = await import('@test/support/playPublished');
  await playPublished(url, dataFile);
} finally {
  game.kill();
  game.stdout.resume();
  const hasEnded = await Promise.race([end, sleep(MOST_MS_TO_END, false, { ref: false })]);
  rmSync(folder, { recursive: true });
  if (!hasEnded) giveUp('The game went on after `npm start` was told to end.');
}

async function addressOfGame(): Promise<string> {
  for await (const line of createInterface(game.stdout)) {
    console.log(line);
    const [, url] = /^Vantreth is at (.+)/.exec(line) ?? [];
    if (url) return url;
  }
  return giveUp('`npm start` ended before it had an address.');
}
