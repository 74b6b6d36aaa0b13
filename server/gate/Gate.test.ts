/*
 * Drives the login gate by calling its `answer` directly, without HTTP, in a new world for each
 * test. Requests go in as JSON text and replies come back parsed, so a success is an object and a
 * refusal a bare number to compare with a ResultCode. Many tests carry a token, ticket or stored
 * role from one step into the next, so the order of their calls matters. Where time counts, a test
 * moves it by hand.
 */
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { msgEntry } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY } from '../kit/calendar';
import { readSettings } from '../settings';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';
import { TEST_TIME } from '../testing/testTime';
import { ticketFor } from '../testing/ticketFor';
import type { World } from '../World';
import { HOME_SID } from './servers';

/** The reply, or the code of the refusal. */
async function ask(world: World, path: string, body: object, sender?: string) {
  const request = { path: `/gate/${path}`, body: JSON.stringify(body), origin: 'https://game.test', sender };
  return JSON.parse((await world.gate.answer(request)).text);
}

const signIn = (world: World, pfData: object, sender?: string) =>
  ask(world, 'queryServer', { pfData }, sender);

describe('signing in', () => {
  it('registers a new account and holds it to its password', async () => {
    const world = await openTestWorld({ features: [] });
    // Both register the same new name at once, so it is open which one wins. The loser's reply is
    // a number, on which `pordaToken` reads as undefined; that tells below which password the
    // account now has.
    const rivals = await Promise.all(
      ['one', 'two'].map(password => signIn(world, { openid: 'alice', password })),
    );
    expect(rivals.filter(reply => reply === ResultCode.NotVerified)).toHaveLength(1);
    const password = rivals[0].pordaToken ? 'one' : 'two';
    expect(await signIn(world, { openid: 'alice', password })).toHaveProperty('pordaToken');
    expect(await signIn(world, { openid: 'alice' })).toBe(ResultCode.NotVerified);
    expect(world.store.passwordHash('alice')).not.toContain(password);
  });

  it('lets nobody guess faster than once a second, pile up guesses, or keep the owner out by them', async () => {
    const world = await openTestWorld({ features: [], settings: { preparedPassword: 'set' } });
    vi.useFakeTimers();
    onTestFinished(() => void vi.useRealTimers());
    const answers: number[] = [];
    // Sent without awaiting, so that all 20 are under way before the owner signs in. The fake
    // timers stand still until then, so the owner gets in only if that needs no timer.
    for (let guess = 0; guess < 20; guess++)
      void signIn(world, { openid: 'rich', password: `${guess}` }, '192.0.2.1').then(code =>
        answers.push(code),
      );
    expect(await signIn(world, { openid: 'rich', password: 'set' }, '192.0.2.2')).toHaveProperty(
      'pordaToken',
    );
    await vi.advanceTimersByTimeAsync(3000);
    // Of 20 guesses 9 find no room, which leaves 11. Three seconds bring a verdict on 3 of these,
    // one a second, and 8 are still unanswered.
    expect(answers).toEqual([
      ...Array(9).fill(ResultCode.ServerFull),
      ...Array(3).fill(ResultCode.NotVerified),
    ]);
  });

  it('has nobody elsewhere wait for a sender who tries account after account', async () => {
    const world = await openTestWorld({ features: [] });
    let answered = 0;
    // All 20 start at once; `answered` shows how many were through by the time alice, from another
    // address, had her reply.
    const tries = Array.from({ length: 20 }, async (_, index) => {
      await signIn(world, { openid: `account${index}`, password: 'any' }, '192.0.2.1');
      answered++;
    });
    await signIn(world, { openid: 'alice', password: 'secret' }, '192.0.2.2');
    expect(answered).toBeLessThan(5);
    await Promise.all(tries);
  });

  it('takes a name with blanks around it for that name', async () => {
    const world = await openTestWorld({ features: [] });
    await TestClient.enter(world, 'alice');
    expect((await signIn(world, { openid: 'alice ', password: 'secret' })).roles).toHaveLength(1);
  });

  it('refuses data that is nested without end', async () => {
    const { gate } = await openTestWorld({ features: [] });
    // The check of depth has to refuse this before the data is turned back into text to be hashed.
    // A 400 shows a deliberate refusal, where an unexpected error would give 500.
    const body = `{"pfData":{"data":${'['.repeat(20_000)}${']'.repeat(20_000)}}}`;
    expect((await gate.answer({ path: '/gate/queryServer', body, origin: '' })).status).toBe(400);
  });

  it('gives a token that serves its own account for a week', async () => {
    let now = TEST_TIME;
    const world = await openTestWorld({ features: [], realTime: () => now });
    const { pordaToken } = await signIn(world, { openid: 'alice', password: 'secret' });
    const select = (openid: string, sid = HOME_SID) =>
      ask(world, 'selectServer', { sid, pfData: { openid, pordaToken } });
    // The address follows the request's origin: only the leading "http" becomes "ws", so "https"
    // turns into "wss".
    expect(await select('alice')).toEqual({ message: 'wss://game.test/socket' });
    expect(await signIn(world, { openid: 'alice', pordaToken })).toHaveProperty('servers');
    // Bob fails on alice's token. Server 12 is the last in the list and not yet open, so there the
    // token passes and the server is what refuses.
    expect([await select('bob'), await select('alice', '12')]).toEqual([
      ResultCode.NotVerified,
      ResultCode.Maintenance,
    ]);
    now += 7 * DAY;
    expect(await select('alice')).toBe(ResultCode.NotVerified);
  });

  it('lists the role played last first', async () => {
    const world = await openTestWorld({ features: [] });
    const ticket = ticketFor(world, 'alice');
    // An order that is sorted by sid neither way, so that only the time of play can give 2, 5, 1.
    // The clock moves on after each role to keep those times apart.
    for (const sid of ['1', '5', '2']) {
      const client = TestClient.connect(world);
      await client.shakeHands(world.settings.connectKey);
      await client.ask(msgEntry.CSCreateRole, { ...ticket, sid });
      world.shiftClock(1000);
    }
    const { roles } = await signIn(world, JSON.parse(ticket.pfData));
    expect(roles).toMatchObject([{ sid: '2' }, { sid: '5' }, { sid: '1' }]);
  });
});

it("shows every sign of a client's report in the log", async () => {
  const log = vi.fn();
  const world = await openTestWorld({ features: [], log });
  await ask(world, 'clientLog', { log: '云\n\u009b2J\u202e"' });
  // JSON itself escapes the line break and the quote; the control sign and the direction mark are
  // escaped by the gate, while the Chinese sign stays readable.
  expect(log).toHaveBeenCalledWith('client:', String.raw`"云\n\u009b2J\u202e\""`);
});

describe("a platform's word", () => {
  const login = { ctype: 1, data: 'code of alice' };

  it('opens no account and pays no order, unless the world is set up for development', async () => {
    const world = await openTestWorld({ features: [] });
    expect(await signIn(world, login)).toBe(ResultCode.NotVerified);
    expect(await signIn(world, { ...login, password: 'any' })).toBe(ResultCode.NotVerified);
    expect(await ask(world, 'paid', { ext: '' })).toBe(ResultCode.NotVerified);
  });

  it("never leads to the form's accounts, nor a password to a platform's", async () => {
    const world = await openTestWorld({ features: [], settings: { trustsPlatforms: true } });
    const { VEKData, pordaToken } = await signIn(world, login);
    const select = (pfData: object) => ask(world, 'selectServer', { sid: HOME_SID, pfData });
    expect(await select({ ...login, pordaToken })).toHaveProperty('message');
    // The account is a digest of `data`, so other data means another account, which this token
    // does not fit.
    expect(await select({ data: 'code of bob', pordaToken })).toBe(ResultCode.NotVerified);
    expect(await signIn(world, { openid: VEKData.openid, password: 'new' })).toBe(ResultCode.NotVerified);
    // A given openid outweighs `data`: this counts as the form's sign-in to "rich", and it has no
    // password.
    expect(await signIn(world, { ...login, openid: 'rich' })).toBe(ResultCode.NotVerified);
    expect((await signIn(world, { data: 'rich' })).roles).toEqual([]);
  });
});

describe('a prepared account', () => {
  it('opens with the set password only, and is filled once', async () => {
    const filled: string[] = [];
    const world = await openTestWorld({
      settings: { preparedPassword: 'set' },
      features: [{ onPrepare: (role, account) => filled.push(`${account} ${role.isGm}`) }],
    });
    expect(await signIn(world, { openid: 'rich', password: 'guess' })).toBe(ResultCode.NotVerified);
    await signIn(world, { openid: 'rich', password: 'set' });
    expect((await signIn(world, { openid: 'rich', password: 'set' })).roles).toMatchObject([
      { sid: HOME_SID },
    ]);
    // The wrong password was refused before the role was made, and the third sign-in found it
    // there, so `onPrepare` ran once.
    expect(filled).toEqual(['rich true']);
  });

  it.each([{ PREPARED_PASSWORD: 'other' }, { HOST: '0.0.0.0' }])('loses its tokens with %o', async env => {
    const world = await openTestWorld({ features: [], settings: readSettings({}) });
    const ticket = JSON.parse(ticketFor(world, 'rich').pfData);
    expect(await signIn(world, ticket)).toHaveProperty('servers');
    // Changed in place, so the same world and its stored accounts go on under the new settings.
    Object.assign(world.settings, readSettings(env));
    expect(await signIn(world, ticket)).toBe(ResultCode.NotVerified);
  });

  it('has no password out of the box once other machines can reach the world', async () => {
    const world = await openTestWorld({ features: [], settings: readSettings({ HOST: '0.0.0.0' }) });
    const password = readSettings({}).preparedPassword;
    expect(await signIn(world, { openid: 'rich', password })).toBe(ResultCode.NotVerified);
  });
});
