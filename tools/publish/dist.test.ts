/*
 * Tests the renewal of a published game with real folders below a temporary root. In the first two
 * tests a running world serves `dist` and `last`, and requests show which release a player gets
 * before, during and after a change. The last test runs a copy of the tools on a tiny project of
 * its own, to see when a build counts as current.
 */
import { cpSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type RunningWorld, startWorld } from '@server/startWorld';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { inProject } from '../project';
import { renewFolder } from './dist';

let root: string;
let running: RunningWorld;

beforeEach(async () => {
  root = mkdtempSync(join(tmpdir(), 'dist-'));
  // The order counts: both folders hold an `index.html`, and the one in `dist` must win.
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
    // `renewFolder` only clears the draft's path, so whoever fills it makes the folder.
    mkdirSync(folder);
    writeFileSync(join(folder, 'index.html'), release);
    await meanwhile();
    writeFileSync(join(folder, `${release}.png`), release);
  });

async function served(...files: string[]): Promise<string[]> {
  const answers = await Promise.all(files.map(file => fetch(`${running.url}/${file}`)));
  // A missing file shows as its status, so it can be compared like a text.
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
  // Nothing lay in `dist` before the first release, so there is no `last` yet, and the draft of
  // the second must be gone.
  expect([await served('index.html', 'first.png'), readdirSync(root)]).toEqual([
    ['first', 'first'],
    ['dist'],
  ]);
  await publish('third');
  expect(await served('index.html', 'third.png', 'first.png')).toEqual(['third', 'third', 'first']);
});

test('what arrives while the content is drawn is drawn too, and what comes later is left to the next build', async () => {
  const project = join(root, 'project');
  // The tools take their root from where they lie, so a copy of them works on this project and
  // leaves the real `dist` alone.
  cpSync(inProject('tools'), join(project, 'tools'), { recursive: true });
  for (const file of ['index.html', 'package-lock.json', 'tsconfig.json', 'vite.config.ts'])
    cpSync(inProject(file), join(project, file));
  for (const folder of ['content', 'src/generated']) mkdirSync(join(project, folder), { recursive: true });
  const text = join(project, 'content/shop.text.ts');
  const { isDistCurrent, renewDist }: typeof import('./dist') = await import(
    join(project, 'tools/publish/dist.ts')
  );

  const drawn: string[] = [];
  const build = (whileDrawn: string, whilePublished: string) =>
    renewDist(
      async () => {
        drawn.push(readFileSync(text, 'utf8'));
        // This differs after each draw, so drawing would never end if `src/generated` counted
        // among the sources.
        writeFileSync(join(project, 'src/generated/messages.ts'), String(drawn));
        writeFileSync(text, whileDrawn);
      },
      async folder => {
        mkdirSync(folder, { recursive: true });
        writeFileSync(text, whilePublished);
      },
    );
  writeFileSync(text, 'old');
  await build('pulled', 'pulled');
  // The first draw read "old" and left "pulled", which called for a second; that one changed
  // nothing, and neither did publishing.
  expect([drawn, isDistCurrent()]).toEqual([['old', 'pulled'], true]);
  // As a power cut may leave it.
  writeFileSync(join(project, 'dist/.print'), '');
  expect(isDistCurrent()).toBe(false);
  await build('pulled', 'late');
  // One more draw was enough, but "late" came during publishing, so the print no longer fits.
  expect([drawn.length, isDistCurrent()]).toEqual([3, false]);
});
