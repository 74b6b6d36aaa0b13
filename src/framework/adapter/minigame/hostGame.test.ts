/*
 * Runs `hostGame` on a fake runtime and checks that socket closings and returns to the foreground
 * reach the game. The fakes call their listeners directly, so nothing has to be awaited.
 */
import { expect, test, vi } from 'vitest';
import { device } from '../platform/device';
import { sockets } from '../platform/sockets';
import type { HostApi } from './HostApi';
import { hostGame } from './hostGame';

/** An object that has every method; all but the given ones do nothing. */
const withMethods = (given: object) =>
  new Proxy(given, { get: (own, name) => Reflect.get(own, name) ?? (() => {}) });

test('a mini-game hears why the server has closed its line', () => {
  const heard = vi.fn();
  const onClose = (tell: (event: object) => void) => tell({ code: 4001 });
  // `getSystemInfoSync` must be given, because `hostGame` destructures its result and the proxy's
  // empty method would answer undefined.
  const api = { connectSocket: () => withMethods({ onClose }), getSystemInfoSync: () => ({}) };
  hostGame(withMethods(api) as HostApi);
  sockets.open('ws://world', { onOpen() {}, onError() {}, onMessage() {}, onClose: heard });
  expect(heard).toHaveBeenCalledWith(4001);
});

test('a mini-game that is shown again asks what time it is, as the player may have set the clock', () => {
  const shown: (() => void)[] = [];
  const onShow = (run: () => void) => shown.push(run);
  hostGame(withMethods({ onShow, getSystemInfoSync: () => ({}) }) as HostApi);
  // Spying after `hostGame` works because its `onShow` listener looks up `device.onDoubt` only
  // when it runs.
  const asked = vi.spyOn(device, 'onDoubt');
  for (const run of shown) run();
  expect(asked).toHaveBeenCalledOnce();
});
