/*
 * Drives the one shared `LoadingLogic` through its stages, with basic resources and services
 * replaced by stubs that finish at once. Start, login and screen callback may come in different
 * orders, and the load halts wherever one of them is still due.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { clock } from '@/engine';
import '@/services/config/ZipFileService';
import { ServiceCenter } from '@/services/ServiceCenter';
import { loadBasicResources } from './basicResources';
import { LoadingLogic } from './LoadingLogic';
import { requestMainPackage } from './requestMainPackage';

vi.mock('./basicResources', () => ({
  loadBasicResources: vi.fn(() => [Promise.resolve(), Promise.resolve()]),
}));

const loading = LoadingLogic.getInstance();
const startServices = vi
  .spyOn(ServiceCenter.instance, 'startUpUserServices')
  .mockImplementation(onProgress => {
    // A full share is reported twice, which must not complete the load twice.
    for (const share of [0.5, 1, 1]) onProgress?.(share);
  });

/**
 * The timeout lets waiting promises go on and register their frame timers; only then can the step
 * fire them. A load waits for two such frames.
 */
async function runOn(): Promise<void> {
  for (let frame = 0; frame < 4; frame++) {
    await new Promise(resolve => setTimeout(resolve));
    clock.step();
  }
}

afterEach(() => {
  // Renews the login and the callback as well, so nothing carries over into the next test except
  // the arrival of the main package.
  loading.clear();
  vi.clearAllMocks();
  vi.unstubAllGlobals();
});

const steps = {
  start: () => loading.startLoading(error => expect.unreachable(String(error))),
  login: () => loading.onLoginComplete(),
};

test.each([
  ['start callback login start', 'the login comes last'],
  ['login start start callback', 'the loading screen comes when all is done'],
])('in the order "%s" (%s) it completes once, with a full bar', async order => {
  const done = vi.fn();
  const all: Record<string, () => void> = { ...steps, callback: () => loading.setCompleteCallBack(done) };
  expect(loading.progress).toBe(0);
  for (const step of order.split(' ')) {
    all[step]();
    await runOn();
  }
  expect([done, loadBasicResources, startServices].map(run => vi.mocked(run).mock.calls.length)).toEqual([
    1, 1, 1,
  ]);
  expect(loading.progress).toBeCloseTo(1);
});

test('what arrives after a restart starts no services', async () => {
  // This login belongs to the first run. `clear` forgets it, so the second stops after the
  // descriptions, whose weight is the 0.2 below.
  steps.login();
  steps.start();
  loading.clear();
  steps.start();
  await runOn();
  expect(startServices).not.toHaveBeenCalled();
  expect(loading.progress).toBe(0.2);
});

test.each(['https://elsewhere/a.js', '//elsewhere/a.js', 'data:,run()'])(
  'no main package comes from %s',
  mainJs => {
    const loadLib = vi.fn();
    vi.stubGlobal('loadLib', loadLib);
    vi.stubGlobal('gEnv', { mainJs });
    const logError = vi.spyOn(console, 'error').mockImplementationOnce(() => {});
    requestMainPackage();
    expect(loadLib).not.toHaveBeenCalled();
    expect(logError).toHaveBeenCalled();
  },
);

// `mainJsLoadedCall` leaves a mark that `clear` keeps, so a test placed after this one would no
// longer wait for the package.
test('a page with only the entry package waits for the main one', async () => {
  const loadLib = vi.fn();
  vi.stubGlobal('loadedEntry', true);
  vi.stubGlobal('loadLib', loadLib);
  steps.login();
  steps.start();
  // At 0.02 a frame the package's bar fills up and stays at 1, but a full bar alone doesn't end
  // the stage.
  clock.pass(5000);
  expect(loadLib).toHaveBeenCalledOnce();
  expect([loading.progress, loading.subProgress]).toEqual([0.2, 1]);
  expect(loadBasicResources).not.toHaveBeenCalled();

  loading.mainJsLoadedCall();
  await runOn();
  expect(loading.progress).toBeCloseTo(1);
});
