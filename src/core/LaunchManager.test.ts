/*
 * Checks which source of settings wins, and what a restart keeps or asks again. Each test opens a
 * page with a given "env.json" and launch reply, runs the launch against a mocked `http.send`,
 * then reads the managers' getters.
 */
import { afterEach, expect, test, vi } from 'vitest';

/** The settings live as long as the page, so each test gets a page of its own. */
async function openPage(envJson: object, reply: object | Error = {}) {
  // `LaunchManager` takes its `EnvManager` when the module loads, so both must be imported anew,
  // after the reset.
  vi.resetModules();
  const { http } = await import('@/framework/adapter/platform/http');
  const { EnvManager } = await import('./EnvManager');
  const { LaunchManager } = await import('./LaunchManager');
  const send = vi.spyOn(http, 'send').mockImplementation(async () => {
    if (reply instanceof Error) throw reply;
    // The reply is turned to text at each request, so a test can change the object before a
    // restart.
    return { status: 200, text: JSON.stringify(reply) };
  });
  const env = EnvManager.getInstance();
  const start = async () => {
    env.parseJson(envJson);
    await LaunchManager.instance.launch();
    return LaunchManager.instance;
  };
  const launch = await start();
  const restart = () => {
    // Drops only the `LaunchManager`; the settings in `EnvManager` outlive it.
    launch.clearAll();
    return start();
  };
  return { env, launch, restart, request: send.mock.calls[0][0] };
}

afterEach(() => vi.unstubAllGlobals());

test('the page wins over env.json unless its value is empty, and env.json over the launch reply', async () => {
  vi.stubGlobal('gEnv', { platform: 'quick', mockSdk: false });
  const { env, launch } = await openPage(
    { platform: 'wechat', mockSdk: true, blockChat: false, debug: true },
    { blockChat: true, centerUrl: 'https://gate.test', basePath: 'https://files.test' },
  );
  // The page's `mockSdk: false` falls through to "env.json", while `debug` is read from the page
  // alone.
  expect(env).toMatchObject({ mockSdk: true, blockChat: false, debug: false });
  // `basePath` stays undefined because "quick" is no mini-game platform.
  expect(launch).toMatchObject({ platform: 'quick', centerUrl: 'https://gate.test/', basePath: undefined });
});

test.each([
  ['dev', 2, 'goods'],
  ['product', 0, undefined],
])('with env "%s" the pretended device is %i', async (env, device, testItemID) => {
  const { launch, request } = await openPage({ env, device: 'IOS', testItemID: 'goods' });
  // Without a `launchUrl` the folder is "/", which gives a path on the page's own origin.
  expect(request.url).toBe('/client/launch');
  expect(JSON.parse(request.body!)).toEqual({ platform: 'release', version: '1.0.0.1', device });
  expect(launch.testItemID).toBe(testItemID);
});

// "env.json" decides before the reply, but the last row stays closed: without an answer
// `launchParams` is unset.
test.each([
  [{ rechargeable: false }, { rechargeable: true }, false],
  [{ rechargeable: true }, { rechargeable: false }, true],
  [{}, { rechargeable: true }, true],
  [{}, {}, false],
  [{ rechargeable: true }, new TypeError('offline'), false],
])('with %o in env.json and the launch reply %o, paying is open: %s', async (envJson, reply, isOpen) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { launch } = await openPage(envJson, reply);
  expect(launch.rechargeable).toBe(isOpen);
});

test.each([
  [{}, true],
  [{ rechargeable: false }, false],
])(
  'a restart hears that paying has been opened, unless env.json says %o, and keeps to its gate',
  async (envJson, isOpen) => {
    const reply = { rechargeable: false, centerUrl: 'https://gate.test/' };
    const { restart } = await openPage(envJson, reply);
    // `rechargeable` is read from the newest reply, whereas `centerUrl` was stored at the first
    // launch and stored keys aren't overwritten.
    Object.assign(reply, { rechargeable: true, centerUrl: 'https://other.test/' });
    expect(await restart()).toMatchObject({ rechargeable: isOpen, centerUrl: 'https://gate.test/' });
  },
);

test('the start goes on when the launch service is out of reach', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { launch } = await openPage({ centerUrl: 'https://gate.test/' }, new TypeError('offline'));
  // The error is caught and logged, so `launch` still completes and the gate comes from
  // "env.json".
  expect(launch).toMatchObject({
    launchParams: undefined,
    rechargeable: false,
    centerUrl: 'https://gate.test/',
  });
});
