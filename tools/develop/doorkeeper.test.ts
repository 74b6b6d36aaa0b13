/*
 * Sends real HTTP requests through a doorkeeper and checks which of them reach the server behind
 * it. That server answers 200 to plain requests and 101 to upgrades, so a 403 or a cut line can
 * only come from the door.
 */
import { once } from 'node:events';
import { createServer, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, expect, test } from 'vitest';
import { doorkeeper } from './doorkeeper';

/**
 * It never listens on a port of its own: the door hands it requests and sockets by emitting the
 * events on it.
 */
const house = createServer((_, response) => response.end());
house.on('upgrade', (_, socket) =>
  socket.end('HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\n\r\n'),
);
const door = doorkeeper(house);
await once(door.listen(0, '127.0.0.1'), 'listening');
afterAll(() => door.close());
const { port } = door.address() as AddressInfo;
const host = `127.0.0.1:${port}`;

/** The status of the answer; none where the line is cut. */
async function ask(path: string, headers: Record<string, string>): Promise<number | undefined> {
  // Without a shared agent each case gets a fresh connection. A case's own Host header replaces
  // the default one, as it is spread last.
  const asking = request({ port, path, agent: false, headers: { Host: host, ...headers } }).end();
  return new Promise(answer => {
    asking.on('response', response => answer(response.resume().statusCode));
    // destroy() returns the socket, which is truthy, so the status code is what gets answered.
    asking.on('upgrade', (response, socket) => answer(socket.destroy() && response.statusCode));
    asking.on('error', () => answer(undefined));
  });
}

const SOCKET = { Connection: 'Upgrade', Upgrade: 'websocket' };

// A refused upgrade has no status to compare: the door destroys the socket, the request fails with
// an error, and ask() gives undefined.
test.each([
  ['an address opened by hand', { 'Sec-Fetch-Site': 'none' }, 200],
  ['a program', {}, 200],
  ['by the other name of this machine', { Host: `localhost:${port}` }, 200],
  ['its own page', { 'Sec-Fetch-Site': 'same-origin', Origin: `http://${host}` }, 200],
  ['the socket of its own page', { ...SOCKET, Origin: `http://${host}` }, 101],
  ['another site', { 'Sec-Fetch-Site': 'cross-site' }, 403],
  ['another port', { 'Sec-Fetch-Site': 'same-site' }, 403],
  ['another port, from an older browser', { Origin: 'http://127.0.0.1:3000' }, 403],
  ['a sandboxed page', { Origin: 'null' }, 403],
  ['a site whose name leads here', { Host: `other.test:${port}`, 'Sec-Fetch-Site': 'same-origin' }, 403],
  ['a browser that fetches ahead', { 'Sec-Fetch-Site': 'none', 'Sec-Purpose': 'prefetch;prerender' }, 403],
  ["another site's socket", { ...SOCKET, Origin: 'http://other.test' }, undefined],
] as [string, Record<string, string>, number | undefined][])(
  '%s is answered as it deserves',
  async (_who, headers, status) => {
    expect(await ask('/?as=rich&open=1', headers)).toBe(status);
  },
);

test('what is no path reaches nobody who would read it', async () => {
  // The target doesn't begin with a slash, so it is refused before its headers count; with the
  // same empty headers an ordinary path gets 200.
  expect(await ask('http://[/x', {})).toBe(403);
});
