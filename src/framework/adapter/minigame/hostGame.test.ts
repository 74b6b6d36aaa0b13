import { expect, test, vi } from 'vitest';
import { sockets } from '../platform/sockets';
import type { HostApi } from './HostApi';
import { hostGame } from './hostGame';

/** An object that has every method; all but the given ones do nothing. */
const withMethods = (given: object) =>
  new Proxy(given, { get: (own, name) => Reflect.get(own, name) ?? (() => {}) });

test('a mini-game hears why the server has closed its line', () => {
  const heard = vi.fn();
  const onClose = (tell: (event: object) => void) => tell({ code: 4001 });
  const api = { connectSocket: () => withMethods({ onClose }), getSystemInfoSync: () => ({}) };
  hostGame(withMethods(api) as HostApi);
  sockets.open('ws://world', { onOpen() {}, onError() {}, onMessage() {}, onClose: heard });
  expect(heard).toHaveBeenCalledWith(4001);
});
