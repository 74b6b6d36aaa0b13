/*
 * Publishes the mini game once, then starts it in a bare runtime with a fake platform and a local
 * world behind it. Tests steer it as a player would, by taps at pixels, and judge it by what it
 * draws, downloads and logs. Since everything happens in its own time, they wait for a condition
 * before each next step. The published package is shared by all tests, and the device folder by
 * all launches on one platform.
 */
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { runInContext } from 'node:vm';
import { localEnv } from '@server/settings';
import { startWorld } from '@server/startWorld';
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { Desk } from '@/dev/platforms/Desk';
import { FAKE_SETTINGS, fakePlatform } from '@/dev/platforms/fakePlatform';
import type { Outcome } from '@/framework/adapter/platform/runtime';
import { filesBelow } from '../gather';
import { entrySize, publishMiniGame } from './publishMiniGame';
import { BareRuntime, SCREEN } from './testing/BareRuntime';

const MOST_ENTRY_BYTES = 4 * 2 ** 20;
/** In pixels of the window: on and beside the start scene's alert, then on the create-role screen. */
const ALERT_BUTTON = [180, 380] as const;
const ALERT_PAPER = [180, 272] as const;
const CLOUD = [100, 440] as const;
const NAME_FIELD = [180, 527] as const;
const START_BUTTON = [180, 575] as const;

const folder = mkdtempSync(join(tmpdir(), 'vantreth-mini-'));
const built = join(folder, 'built');
const game = join(built, 'game');
/**
 * It starts before anything is published, because its address goes into the settings of the game.
 */
const running = await startWorld({
  port: 0,
  staticFolders: [join(built, 'resources')],
  settings: { trustsPlatforms: true },
  skipsTasks: true,
});

beforeAll(async () => {
  // Like the maker's script, it needs the MD5 function before it publishes its class.
  const script = join(folder, 'maker.js');
  // If the function named in `md5Global` were missing or gave another digest, the class would stay
  // unset and the game would have no SDK.
  writeFileSync(script, "if (digest('a').startsWith('0cc175b9')) globalThis.VekSDk = fakeVekSdk;");
  // The world's addresses are spread after the fake settings, so they win where both have a key.
  const addresses = { ...localEnv(running.world.settings, running.url), basePath: running.url };
  const env = { ...FAKE_SETTINGS, ...addresses, md5Global: 'digest' };
  await publishMiniGame(built, { platform: 'wechat', env, sdkScripts: [script] });
}, 120_000);

afterAll(async () => {
  await running.close();
  rmSync(folder, { recursive: true, force: true });
});

function launch(platform: 'wechat' | 'qqmin', more = {}) {
  const desk = new Desk({ account: platform, channel: '', onPaid() {} });
  const { wx, qq, VekSDk } = fakePlatform(platform, desk);
  // The folder depends on the platform alone, so a second launch finds what the first has kept.
  const device = join(folder, platform);
  const runtime = new BareRuntime({ name: wx ? 'wx' : 'qq', api: { ...(wx ?? qq), ...more }, game, device });
  runtime.context.fakeVekSdk = VekSDk;
  onTestFinished(() => runtime.stop());
  runtime.start();

  // `holds` is called again at each look, so a tap can be part of it: one that comes too early is
  // followed by another.
  const until = (what: string, holds: () => unknown) =>
    vi.waitFor(
      () => {
        // Throwing makes `waitFor` look again; after a minute this message is what the test fails
        // with, along with the game's own errors.
        if (!holds()) throw new Error(`Waited in vain for ${what}\n${runtime.errors.join('\n')}`);
      },
      { timeout: 60_000 },
    );
  const logged = (words: string) => until(words, () => runtime.log.some(line => line.includes(words)));
  // Gives what the first call of that name was given, or undefined as long as there was none.
  const heard = (name: string) => desk.calls.find(([called]) => called === name)?.[1];
  return { runtime, until, logged, heard };
}

/** How many of the screen's pixels are drawn, and in how many colours. */
function look({ screen }: BareRuntime) {
  const { data } = screen!.getContext('2d').getImageData(0, 0, SCREEN.width, SCREEN.height);
  // Four bytes become one number with the opacity on top: red 1, green 2, blue 3 at full opacity
  // is 0xff030201, and shifting by 24 leaves 0xff.
  const pixels = new Uint32Array(data.buffer);
  return {
    drawn: pixels.filter(pixel => pixel >>> 24 === 0xff).length / pixels.length,
    colours: new Set(pixels).size,
  };
}

test('the packages are within the limit and hold nothing of development', () => {
  expect(entrySize(built)).toBeLessThan(MOST_ENTRY_BYTES);
  const code = filesBelow(game, '.js').map(file => readFileSync(file, 'utf8'));
  expect(code.filter(text => /gate\/paid|<vekSignKey>|addressOpened/.test(text))).toHaveLength(0);
});

test('what grows with every feature stays out of the entry package: fonts, services and tables', () => {
  const codeIn = (name: string) =>
    filesBelow(join(game, name), '.js')
      .map(file => readFileSync(file, 'utf8'))
      .join();
  for (const word of ['isCloseRecharge', 'cfgMainEnter']) {
    // The second half shows that the word still occurs at all; after a renaming, the first half
    // alone would pass without testing anything.
    expect([codeIn('js').includes(word), codeIn('bundle').includes(word)], word).toEqual([false, true]);
  }
  expect(filesBelow(game, '.ttf')).toEqual([]);
});

test('the start scene is drawn from the entry package alone, where there is no page and no eval', async () => {
  const { runtime, until } = launch('qqmin');
  // The start scene stays for as long as the platform's login takes.
  runtime.context.qq.loadSubpackage = () => {};
  await until('the first frame', () => look(runtime).drawn > 0.99);

  // A screen filled with one colour would pass as drawn, but not as a picture.
  expect(look(runtime).colours).toBeGreaterThan(1000);
  expect([runtime.errors, runtime.downloads, runtime.loadedPackages]).toEqual([[], [], []]);
  const run = (code: string) => runInContext(code, runtime.context);
  expect(run('[typeof window, typeof document, typeof navigator, typeof fetch].join()')).toMatch(
    /^(undefined,?)+$/,
  );
  expect(() => run('new Function("")')).toThrow(/disallowed/);
});

test('a player restarts after a lost subpackage and enters the game; the next start finds its files kept', async () => {
  // This must be the folder that `launch` gives the runtime, and be filled before the start, so
  // that the game finds leftovers there.
  const userFolder = join(folder, 'wechat/user');
  mkdirSync(userFolder, { recursive: true });
  for (const name of ['cache-of-an-old-version.png', 'of-the-sdk']) writeFileSync(join(userFolder, name), '');

  const { runtime, until, heard } = launch('wechat');
  // Only the first call fails; the next one reaches the platform's own function, so the restarted
  // game can load its packages.
  vi.spyOn(runtime.context.wx, 'loadSubpackage').mockImplementationOnce(given =>
    (given as Outcome).fail?.({}),
  );
  await until('the restart', () => runtime.errors.length > 0 || runtime.tap(...ALERT_BUTTON));
  await until('a proposed name', () => heard('VekSDk.qzMsgCheck'));
  await until('the keyboard', () => runtime.keyboardIsOpen || runtime.tap(...NAME_FIELD));
  // The bare runtime has no keys to press, so the test itself sends what a keyboard would.
  runtime.emit('KeyboardConfirm', { value: '云中君' });
  runtime.tap(...START_BUTTON);
  await until('the map', () => runtime.downloads.some(url => url.includes('texture/map/')));
  expect(heard('VekSDk.createRole')).toMatchObject({ roleName: '云中君' });
  expect(runtime.loadedPackages).toEqual(['plugins', 'bundle']);
  expect(runtime.downloads).toContainEqual(expect.stringContaining('font/Game'));
  // The restart is the one entry allowed here, and the wait above relied on it.
  expect(runtime.errors).toEqual(['重启游戏']);
  // The next launch uses the same device folder, so this one ends first.
  runtime.stop();

  const next = launch('wechat');
  await next.logged('LoginGateView');
  // An address in both lists would be a file that was fetched again although it had been kept.
  const again = next.runtime.downloads.filter(url => runtime.downloads.includes(url));
  expect(again).toEqual([]);
  // The old cache file is gone, while the file that isn't the game's own stays.
  expect(readdirSync(userFolder).filter(name => /old-version|sdk/.test(name))).toEqual(['of-the-sdk']);
});

test('when its files have gone, the package gives way to the newer one that the runtime has fetched', async () => {
  const applyUpdate = vi.fn();
  // Calls back at once, as if the newer package had already arrived.
  const updates = { onUpdateReady: (run: () => void) => run(), applyUpdate };
  const { runtime, until } = launch('qqmin', { getUpdateManager: () => updates });
  // A missing file comes as a success with status 404, not as a failure, so the game has to look
  // at the status.
  runtime.context.qq.downloadFile = ({ success }: Outcome) => {
    success?.({ statusCode: 404 });
    return {};
  };
  await until('the newer package', () => applyUpdate.mock.calls.length > 0 || runtime.tap(...ALERT_BUTTON));
});

test('without a network the alert still has its pictures', async () => {
  const { runtime, until } = launch('qqmin');
  for (const call of ['request', 'downloadFile', 'loadSubpackage']) {
    // Each call fails at once, so nothing beyond the entry package can arrive.
    runtime.context.qq[call] = ({ fail }: Outcome) => void fail?.({});
  }
  // Opacity is one of the four parts, so a pixel that nobody has drawn yet isn't pale.
  const isPale = (x: number, y: number) =>
    runtime
      .screen!.getContext('2d')
      .getImageData(x, y, 1, 1)
      .data.every(part => part > 180);
  // Much of the backdrop is pale too, until the alert dims it.
  await until('the alert', () => isPale(...ALERT_PAPER) && !isPale(...CLOUD));
});
