import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type RunningWorld, startWorld } from '@server/startWorld';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { renewFolder } from './dist';

let root: string;
let running: RunningWorld;

beforeEach(async () => {
  root = mkdtempSync(join(tmpdir(), 'dist-'));
  const staticFolders = [join(root, 'dist'), join(root, 'last')];
  running = await startWorld({ port: 0, features: [], staticFolders });
  await publish('first');
});
afterEach(async () => {
  await running.close();
  rmSync(root, { recursive: true });
});

/** Makes a release of an index and a picture of its own. `meanwhile` comes when half of it is written. */
const publish = (release: string, meanwhile: () => unknown = () => {}) =>
  renewFolder(join(root, 'dist'), join(root, 'last'), async folder => {
    mkdirSync(folder);
    writeFileSync(join(folder, 'index.html'), release);
    await meanwhile();
    writeFileSync(join(folder, `${release}.png`), release);
  });

async function served(...files: string[]): Promise<string[]> {
  const answers = await Promise.all(files.map(file => fetch(`${running.url}/${file}`)));
  return Promise.all(answers.map(answer => (answer.ok ? answer.text() : String(answer.status))));
}

test('whoever plays one release keeps its files while the next one is made, and after it', async () => {
  await publish('second', async () => {
    expect(await served('index.html', 'first.png')).toEqual(['first', 'first']);
  });
  expect(await served('index.html', 'second.png', 'first.png')).toEqual(['second', 'second', 'first']);
});

test('a release that is broken off leaves the one before as it was, and nothing to the one after', async () => {
  const breakOff = () => Promise.reject(new Error('broken off'));
  await expect(publish('second', breakOff)).rejects.toThrow('broken off');
  expect(await served('index.html', 'first.png')).toEqual(['first', 'first']);
  await publish('third');
  expect(await served('index.html', 'third.png', 'first.png')).toEqual(['third', 'third', 'first']);
});
