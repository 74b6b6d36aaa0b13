import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { serveFile } from '@server/http/serveFile';
import { entered } from '@test/support/login';
import type { Player } from '@test/support/Player';
import { usePlayground } from '@test/support/usePlayground';
import { ASSETS } from '@tools/project';
import type { ConsoleMessage } from 'playwright-core';
import { afterAll, expect, onTestFinished, test, vi } from 'vitest';

vi.mock(import('@server/http/serveFile'), async original => ({
  serveFile: vi.fn((await original()).serveFile),
}));

/** What the file server has. */
const folder = mkdtempSync(join(tmpdir(), 'vantreth-line-'));
for (const source of [process.env.TEST_PAGE!, ASSETS]) cpSync(source, folder, { recursive: true });
afterAll(() => rmSync(folder, { recursive: true }));

const playground = await usePlayground({ staticFolders: [folder] });

const PATIENCE = { timeout: 60_000 };

/** Lets the browser import none of these files until the game has tried in vain. */
async function failImport(player: Player, files: string, act: () => Promise<unknown>): Promise<void> {
  await player.page.route(files, route =>
    route.request().resourceType() === 'script' ? route.abort() : route.fallback(),
  );
  const isTold = (line: ConsoleMessage) => line.text().includes("Can't load");
  await Promise.all([player.page.waitForEvent('console', { predicate: isTold, timeout: 0 }), act()]);
  await player.page.unrouteAll();
}

/** Until the target is shown, also by way of the new page that the game offers where the browser needs one. */
async function reach(player: Player, target: string, goOn: () => Promise<unknown>): Promise<void> {
  const outcome = await player.until(
    `${target} is shown or a new page is offered`,
    wanted =>
      vantreth.texts().some(text => text.includes('游戏文件不完整'))
        ? 'offered'
        : vantreth.find(wanted) && 'shown',
    target,
  );
  if (outcome === 'shown') return;
  await Promise.all([player.page.waitForEvent('load', { timeout: 0 }), player.tap('btnOk')]);
  await player.settle();
  await goOn();
  await player.finds(target);
}

test('a window whose files are never answered at first comes all the same, while others come all the time', async () => {
  const player = await playground.arrive('rich');
  await player.page.evaluate(() => {
    vantreth.loader.timeout = 1000;
    setInterval(() => vantreth.loader.read('version.json'), 50);
  });
  for (const [file, times] of [
    ['view/forge/*', 5],
    ['js/*', 5],
    ['*.{png,webp}', 2],
  ] as const)
    await player.page.route(`**/${file}`, () => {}, { times });
  await player.tap('ImageDunzao');
  await player.finds('ForgeMainView');
});

test('code that got lost at first is in the cache when the browser imports it', async () => {
  const player = await playground.arrive('rich');
  await player.page.evaluate(() => Object.assign(vantreth.loader, { timeout: 1000 }));
  const serve = vi.mocked(serveFile).getMockImplementation()!;
  onTestFinished(() => void vi.mocked(serveFile).mockReset());
  let asked = 0;
  // Only the second request is answered. A route of the page's own would do without the cache.
  vi.mocked(serveFile).mockImplementation(async (folders, request, response) => {
    const isAnswered = !request.url?.includes('PropertyRowsScript-') || ++asked === 2;
    if (isAnswered) await serve(folders, request, response);
  });
  await player.tap('ImagePet');
  await player.finds('PetsMainView');
});

test('a window whose code the browser has failed to import opens all the same', async () => {
  const player = await playground.arrive('rich');
  const open = () => player.tap('ImagePet');
  await failImport(player, '**/js/PropertyRowsScript-*', open);
  await reach(player, 'PetsMainView', open);
});

test('a start whose main package the browser has failed to import goes on all the same', async () => {
  const player = await playground.seat();
  await failImport(player, '**/js/bundle-*', () => player.visit(`${playground.url}/?as=rich`));
  await reach(player, 'GameScene', () => entered(player));
});

test('a copy of code that broke off on its way does not outlive the page', async () => {
  const [name] = readdirSync(join(folder, 'js')).filter(file => file.startsWith('PropertyRowsScript-'));
  const file = join(folder, 'js', name);
  const whole = readFileSync(file);
  writeFileSync(file, whole.subarray(0, whole.length / 2));
  const player = await playground.arrive('rich');
  await Promise.all([player.page.waitForResponse(`**/${name}`), player.tap('ImagePet')]);
  writeFileSync(file, whole);
  await reach(player, 'PetsMainView', () => player.tap('ImagePet'));
});

/** Figures and squares of ground that stand in the city without their file. */
const lacking = (player: Player) =>
  player.page.evaluate(() => {
    const scene = vantreth.byName('GameMainScript')?.shared?.mapScene;
    const parts = scene?.getAllPlayers().flatMap(figure => figure.avatars) ?? [];
    return {
      figures: parts.filter(part => part.avatarInfo?.avatarRes !== part.avatarUrl).length,
      ground: [...(scene?.getSubFaceScript().tileMap.values() ?? [])].filter(tile => !tile.texture).length,
    };
  });

test('figures and ground that did not come are there once the line is; what the server lacks is left alone', async () => {
  const player = await playground.join('?as=rich');
  await player.until('the game stands', () => globalThis.addressOpened);
  let isDown = true;
  const gone: string[] = [];
  // The story's ground may still be coming.
  await player.page.route(/\/dragonbone\/|\/map\/10000\/\d+_\d+/, route => {
    const url = route.request().url();
    if (url.includes('/map/') && (gone[0] ?? url) === url) {
      gone.push(url);
      return route.fulfill({ status: 404 });
    }
    return isDown ? route.abort() : route.continue();
  });
  await player.tap('ImageMainCity');
  const givenUp = (kind: RegExp) => player.errors.filter(line => /^Can't load/.test(line) && kind.test(line));
  for (const kind of [/dragonbone/, /map/])
    await expect.poll(() => givenUp(kind).length, PATIENCE).toBeGreaterThan(2);
  isDown = false;
  await expect.poll(() => lacking(player), PATIENCE).toEqual({ figures: 0, ground: 1 });
  await player.hasLoaded();
  const asked = gone.length;
  await player.pass(30_000);
  await player.hasLoaded();
  expect(gone.length).toBe(asked);
});
