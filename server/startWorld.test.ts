/*
 * Runs one world on a free port and drives it from outside, over HTTP and through socket clients.
 * The tests share that world, its database and its site folder, so the address is known only once
 * `beforeAll` is done, and switches are reset after each test. They follow players from the gate
 * to the start queries, then check which origins may use the development password, failures by
 * switch, refused start options and the serving of static files.
 */
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, beforeAll, expect, it } from 'vitest';
import { msgEntry, requestTypes } from '@/generated/messages';
import { HOME_SID } from './gate/servers';
import { Hindrance } from './kit/Hindrance';
import { DEVELOPMENT_SETTINGS } from './settings';
import { type RunningWorld, startWorld } from './startWorld';
import { TestClient } from './testing/TestClient';

/** The queries without which the game doesn't open. */
const START_QUERIES =
  `Bag Goaltask Offer Hero Equip Pet Petequip Times Fabaoequip Wingequip Mountequip Market Friend Chat
  Seat Mail Ghost Rank Wing Mount Pattern Story SceneGrab Shop Xtqj Longgong Vipboss Worldboss Mingyuboss Shenyuboss
  Fabao Shenbing Spirit Hunts Sect Escort Startower Immortal Gongcheng PlayerRecharge Viptask Zhaohuan Activity
  Dailytask Fashion Title Sectboss Juezhanlingxiao Competition Sumerutower`
    .split(/\s+/)
    .map(word => [...requestTypes.values()].find(type => type.name === `CS${word}Query`)!);

const folder = mkdtempSync(join(tmpdir(), 'world-'));
let running: RunningWorld;

async function post(path: string, body: object) {
  const response = await fetch(running.url + path, { method: 'POST', body: JSON.stringify(body) });
  // The error carries the body's text, so that a test can look for the gate's code in it.
  if (!response.ok) throw new Error(await response.text());
  return response.json();
}

beforeAll(async () => {
  mkdirSync(join(folder, 'site'));
  for (const file of [
    'secret.txt',
    'site/index.html',
    'site/version.json',
    'site/main-3fa81c02.js',
    'site/rules.txt',
  ]) {
    // Each file holds its own path, so a response's body tells which file was served.
    writeFileSync(join(folder, file), file);
  }
  // The link lies inside the served folder but leads out of it; the last test expects a 404 for
  // it.
  symlinkSync(join(folder, 'secret.txt'), join(folder, 'site/link.txt'));
  running = await startWorld({
    port: 0,
    dataFile: join(folder, 'world.db'),
    staticFolders: [join(folder, 'site')],
  });
});

// Runs after a failed test too, so switches left on don't spoil the tests that follow.
afterEach(() => running.world.resetSwitches());

afterAll(async () => {
  // The world is closed before its folder goes, as its database lies in there.
  await running.close();
  rmSync(folder, { recursive: true });
});

it('takes a hundred clients at once from the gate to the end of the start queries', async () => {
  const { connectKey } = await (await fetch(`${running.url}/env.json`)).json();
  const play = async (openid: string) => {
    const { pordaToken } = await post('/gate/queryServer', { pfData: { openid, password: `${openid}!` } });
    // The password is used once; from here on the token from the gate's answer stands for the
    // player. The gate takes this as an object, the socket's ticket as JSON text.
    const pfData = { openid, pordaToken };
    const client = await TestClient.dial(
      (await post('/gate/selectServer', { sid: HOME_SID, pfData })).message,
    );
    await client.shakeHands(connectKey);
    const ticket = { sid: HOME_SID, pfData: JSON.stringify(pfData), nick: openid };
    const { uid } = await client.ask(msgEntry.CSCreateRole, ticket);
    await Promise.all(START_QUERIES.map(type => client.ask(type, { queryDict: { [uid]: { level: true } } })));
    return uid;
  };
  const uids = await Promise.all(Array.from({ length: 100 }, (_, index) => play(`player${index}`)));
  // Both sides are sorted because the clients finish in no fixed order. Map keys are unique, so
  // two players with the same uid would fail here as well.
  expect([...running.world.online.keys()].sort()).toEqual(uids.sort());
});

it.each([
  ['its own page', (host: string) => ({ origin: `http://${host}` }), 200],
  ['a page of another site', () => ({ origin: 'https://other.test' }), 400],
  ['a sandboxed page', () => ({ origin: 'null' }), 400],
  ['a site whose name leads here', () => ({ host: 'other.test', origin: 'http://other.test' }), 400],
])('answers the development password from %s as it deserves', async (_who, headersFor, status) => {
  // The table is built before the world runs, so its rows are functions that get the host, with
  // its port, only now.
  const headers = headersFor(new URL(running.url).host);
  const pfData = { openid: 'new', password: DEVELOPMENT_SETTINGS.preparedPassword };
  const asking = request(`${running.url}/gate/queryServer`, { method: 'POST', headers });
  // `end` returns the request itself, and the response can't arrive before `once` listens, since
  // it comes in a later turn of the event loop.
  const [response] = await once(asking.end(JSON.stringify({ pfData })), 'response');
  // `resume` discards the unread body, so that the connection isn't held up by it.
  expect(response.resume().statusCode).toBe(status);
});

it('fails on the web as the switches say, and comes back', async () => {
  const { switches } = running.world;
  Object.assign(switches, { gateDown: true, socketClosed: true });
  // "fetch failed" is what `fetch` says when no HTTP response comes at all, so the gate must drop
  // the connection here, not answer with an error status.
  await expect(post('/client/launch', {})).rejects.toThrow('fetch failed');
  await expect(TestClient.dial(`${running.url}/socket`)).rejects.toThrow();
  Object.assign(switches, { gateDown: false, gateCode: 151 });
  await expect(post('/gate/queryServer', {})).rejects.toThrow('151');
  // `gateCode` is still 151 here: it fails the server query but not the launch.
  expect(await post('/client/launch', {})).toMatchObject({ centerUrl: `${running.url}/` });
});

it.each([
  ['a port that is taken', () => ({ port: Number(new URL(running.url).port) }), /^Port \d+ is taken/],
  ['a port that is no number', () => ({ port: Number('abc') }), /^PORT must be/],
  ['a port beyond the last', () => ({ port: 65_536 }), /^PORT must be/],
  ["another machine's address", () => ({ port: 0, settings: { host: '192.0.2.1' } }), /^"192.0.2.1" is no/],
])('says in one sentence what is wrong with %s', async (_what, options, words) => {
  // One start serves both checks: a rejected promise can be awaited again and gives the same
  // error.
  const failure = startWorld(options());
  await expect(failure).rejects.toThrow(words);
  await expect(failure).rejects.toBeInstanceOf(Hindrance);
});

it.each([
  ['/', 'site/index.html', 'no-store'],
  ['/version.json?1', 'site/version.json', 'no-store'],
  ['/main-3fa81c02.js', 'site/main-3fa81c02.js', 'public, max-age=31536000, immutable'],
  ['/rules.txt', 'site/rules.txt', 'no-cache'],
])('serves %s', async (path, text, cacheRule) => {
  // The second row's path has a query, which must not hinder finding the file.
  const response = await fetch(running.url + path);
  expect([await response.text(), response.headers.get('Cache-Control')]).toEqual([text, cacheRule]);
});

it.each(['gzip', 'identity'])(
  'tells the length of what it sends as %s, and no more where that is enough',
  async coding => {
    const ask = async (method: string, tag = '') => {
      const headers = { 'accept-encoding': coding, 'if-none-match': tag };
      // Node's `request` leaves the body as it was sent, whereas `fetch` would unpack gzip, and
      // the length would no longer be that of the bytes on the wire.
      const [answer] = await once(request(`${running.url}/rules.txt`, { method, headers }).end(), 'response');
      const { length } = Buffer.concat(await answer.toArray());
      return {
        status: answer.statusCode,
        length,
        told: Number(answer.headers['content-length']),
        tag: answer.headers.etag,
      };
    };
    const whole = await ask('GET');
    // A missing Content-Length would become NaN and fail here.
    expect(whole.told).toBe(whole.length);
    // HEAD must tell the same status, length and tag as GET, yet send no bytes.
    expect(await ask('HEAD')).toEqual({ ...whole, length: 0 });
    expect(await ask('GET', whole.tag)).toMatchObject({ status: 304, length: 0, tag: whole.tag });
  },
);

// `%2f` and `%5c` are an encoded slash and backslash, which `fetch` sends on without resolving the
// dots before them. `%00` is a NUL character, and `%zz` can't be decoded at all. Each must end as
// a plain 404.
it.each(['/..%2fsecret.txt', '/link.txt', '/..%5csecret.txt', '/%00', '/%zz', '/missing.png'])(
  'has no %s',
  async path => {
    expect((await fetch(running.url + path)).status).toBe(404);
  },
);
