import { cpSync, mkdtempSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { entered } from '@test/support/login';
import { usePlayground } from '@test/support/usePlayground';
import { filesBelow } from '@tools/gather';
import { ASSETS } from '@tools/project';
import { afterAll, expect, test } from 'vitest';

/** What the file server has: the test page, in which a release can take the place of another. */
const folder = mkdtempSync(join(tmpdir(), 'vantreth-files-'));
for (const source of [process.env.TEST_PAGE!, ASSETS]) cpSync(source, folder, { recursive: true });
afterAll(() => rmSync(folder, { recursive: true }));

const playground = await usePlayground({ staticFolders: [folder] });

/** Gives all views other names, as a release does with whatever has changed. */
function publishNewViews(): void {
  const views = filesBelow(join(folder, 'view/'), '').map(file => relative(folder, file));
  renameSync(join(folder, 'view'), join(folder, 'view-2'));
  rmSync(join(folder, 'version.json'));
  const versions = Object.fromEntries(views.map(path => [path, path.replace('view', 'view-2')]));
  writeFileSync(join(folder, 'version.json'), JSON.stringify(versions));
}

test.each([
  ['that is out of reach', '**/*', 'ImageHead', 'UserInfoView'],
  ['whose code does not come', '**/js/*', 'ImageDunzao', 'ForgeMainView'],
  ['that lacks code which it shares with others', '**/js/PropertyRowsScript-*', 'ImagePet', 'PetsMainView'],
])(
  'a window %s says so each time, and opens once the file server is back',
  async (_, files, button, view) => {
    const player = await playground.arrive('rich');
    await player.page.route(files, route => route.abort());
    for (const _ of [1, 2, 3]) {
      await player.tap(button);
      await player.sees('界面加载失败');
      await player.pass(5000);
      await player.misses('界面加载失败，请稍后再试');
    }
    await player.page.unrouteAll();
    await player.tap(button);
    await player.finds(view);
  },
);

test('the code of a window is sent once, and all of it before it is imported', async () => {
  const player = await playground.arrive('rich');
  await player.page.evaluate(() => performance.clearResourceTimings());
  await player.tap('ImageDunzao');
  await player.finds('ForgeMainView');
  const sent = await player.page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(file => file.name.includes('/js/') && file.transferSize > 0)
      .map(file => `${file.initiatorType} ${file.name}`),
  );
  expect(sent.length).toBeGreaterThan(1);
  expect(sent.filter(file => !file.startsWith('fetch '))).toEqual([]);
  expect(sent).toEqual([...new Set(sent)]);
});

test('where a release has taken the files away, the game says so and goes over to the new one', async () => {
  const player = await playground.arrive('rich');
  publishNewViews();
  await player.tap('ImageHead');
  await player.sees('游戏已更新');
  expect((await player.texts()).join()).not.toContain('界面加载失败');
  await Promise.all([player.page.waitForEvent('load', { timeout: 0 }), player.tap('btnOk')]);
  await player.settle();
  await player.until('the game stands again', () => globalThis.addressOpened);
  await player.tap('ImageHead');
  await player.finds('UserInfoView');
});

test('a release that takes only pictures away while the player logs in lets nobody into the old game', async () => {
  const player = await playground.seat();
  await player.page.route('**/atlas/xinshou*', route => route.fulfill({ status: 404 }));
  let asked = 0;
  await player.page.route('**/version.json*', route =>
    asked++ ? route.fulfill({ json: { 'js/index.js': 'newer.js' } }) : route.continue(),
  );
  const loaded = player.page.waitForEvent('console', {
    predicate: line => line.text().includes('打开游戏场景进度: 1'),
    timeout: 0,
  });
  await player.visit(`${playground.url}/?as=rich`);
  await loaded;
  await player.sees('游戏已更新');
  await Promise.all([player.page.waitForEvent('load', { timeout: 0 }), player.tap('btnOk')]);
});

test.each([
  ['js/index-*', '游戏加载失败，点击重试'],
  ['version.json*', '资源加载失败：version.json，点击重试'],
])('without %s the bare page says so, and a tap tries again', async (file, words) => {
  const player = await playground.seat();
  await player.page.route(`**/${file}`, route => route.abort());
  await player.page.goto(`${playground.url}/?as=rich`);
  const failure = player.page.getByRole('button', { name: words });
  await failure.waitFor({ timeout: 0 });
  await player.page.unrouteAll();
  await failure.click();
  await player.settle();
  await entered(player);
  expect(await failure.isVisible()).toBe(false);
});

test.each([
  ['lost', 'js/index-*'],
  // Some browsers take an answer that broke off for whole.
  ['had half of', 'js/index-*', { contentType: 'text/javascript', body: 'const half = {' }],
  ['lost', 'js/WebGLRenderer-*'],
])(
  'a first page that has %s %s twice begins anew by itself, and so does a later one',
  async (_, file, answer?) => {
    const { page } = await playground.seat();
    const lose = () =>
      page.route(`**/${file}`, route => (answer ? route.fulfill(answer) : route.abort()), { times: 2 });
    const hasEntered = () =>
      page.waitForFunction(() => globalThis.vantreth?.find('GameScene'), undefined, { timeout: 0 });
    await lose();
    await page.goto(`${playground.url}/?as=rich`, { waitUntil: 'commit' });
    await hasEntered();

    await page.evaluate(() => history.replaceState("a platform's own", ''));
    await lose();
    await page.reload({ waitUntil: 'commit' });
    await hasEntered();
    expect(await page.evaluate(() => history.state)).toBe("a platform's own");
  },
);

test.each(['js/index-*', 'version.json*'])(
  'where %s does not answer, the logo says so until it does',
  async file => {
    const player = await playground.seat();
    let answer = () => {};
    const late = new Promise<void>(resolve => (answer = resolve));
    await player.page.route(`**/${file}`, route => late.then(() => route.continue()));
    await player.page.goto(playground.url, { waitUntil: 'commit' });
    const offer = player.page.getByRole('button', { name: '加载较慢' });
    await offer.waitFor({ timeout: 0 });
    answer();
    await player.settle();
    await player.finds('LoginView');
    expect(await offer.count()).toBe(0);
  },
);

test('fonts and a launch service that never answer keep nobody from the account form', async () => {
  const player = await playground.seat();
  await player.page.route('**/font/*', () => {});
  await player.page.route('**/client/launch', () => {});
  await player.visit(playground.url);
  await player.finds('LoginView');
});
