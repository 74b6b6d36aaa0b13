/*
 * Sends the server input that is random, oversized or out of place, and checks that it refuses
 * with a code or limits the effect instead of breaking. Each test opens its own world and talks to
 * it through a client, or through a bare connection where whole frames matter. Where stored data
 * could suffer, the player enters once more at the end, since a damaged role would show at login.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { GiftKind } from '@/config/rows/item';
import { msgBag, msgBase, msgEntry, msgFriend, msgGm, msgHero, msgPlayer } from '@/generated/messages';
import { writeRequest } from '@/net/frames';
import { ResultCode } from '@/net/ResultCode';
import friend from '../feature/social/friend';
import { SIDS } from '../gate/servers';
import { pick, seededRandom } from '../kit/random';
import { ODD_TEXTS } from '../testing/hostile/Trial';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';
import type { World } from '../World';
import { heroes } from './lineup/heroes';
import { LEAD_UID } from './lineup/lineup';
import { addShare } from './power';

const COMMANDS = 1500;

/** Random numbers alone would never get past the look-up of a row. */
function likelyNumbers({ tables }: World): number[][] {
  // Takes the real keys of tables that commands may look up, and adds some small and some odd
  // numbers.
  const { materialContainer, recoveryContainer, coreContainer, funcContainer } = tables;
  const keyed = [materialContainer.giftMap, recoveryContainer.mFusionMap, coreContainer.timesMap];
  const ids = [...keyed, funcContainer.funDesMap].map(table => table.keys().map(Number));
  return [...ids, [1], [1, 2, 3], [0, -1, 9999, 10_000]];
}

test('no GM command throws, or leaves a world that cannot be entered', async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'new');
  // The seed makes each run send the same commands, so a failure can be repeated.
  const random = seededRandom('commands');
  const orders = [...world.features.gmCommands.keys()];
  const words = [...likelyNumbers(world), [199, 1e9, -1e9, 9_999_999_999], ['-9999d'], ODD_TEXTS];
  for (let sent = 0; sent < COMMANDS; sent++) {
    // Sends 0, 1 and 2 words in turn. A list is picked first and a word from it second, so the
    // short lists of odd values come up as often as the long lists of ids.
    const param = Array.from({ length: sent % 3 }, () => pick<unknown>(pick(words, random), random)).join(
      ' ',
    );
    // The code itself does not matter, as a refusal is fine; what counts is that an answer comes.
    await client.codeOf(msgGm.CSGmDo, { order: pick(orders, random), param });
  }
  await TestClient.enter(world, 'new');
});

test('client data keeps any key, and is refused before it could outgrow the login reply', async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'rich');
  // JSON.parse makes `__proto__` an ordinary key of the object, where a literal would set the
  // prototype instead.
  const odd = JSON.parse('{"__proto__": "a", "constructor": "b", "entries": "c"}');
  await client.ask(msgEntry.CSPlayerClientData, { clientData: odd });
  const frameful = { clientData: { notes: 'x'.repeat(65_440) } };
  expect(await client.codeOf(msgEntry.CSPlayerClientData, frameful)).toBe(ResultCode.AtTheLimit);
  // Entering again shows that the first data was kept and that the refused data did not replace
  // it.
  expect(Object.entries((await TestClient.enter(world, 'rich')).role.clientData)).toEqual(
    Object.entries(odd),
  );
});

test('a query of players is answered up to its limit, and refused beyond', async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world);
  // Asks for every field, so that each player costs as much of the reply as possible.
  const everything = Object.fromEntries(msgBase.PlayerQuery.fields.map(field => [field.name, true]));
  // There must be more robots than the limit allows, as the last call asks for all of them.
  const uids = world.turn(turn => SIDS.flatMap(sid => turn.robots(sid).map(robot => robot.uid)));
  const ask = (count: number) =>
    client.codeOf(msgPlayer.CSGhostQuery, {
      queryDict: Object.fromEntries(uids.slice(0, count).map(uid => [uid, everything])),
    });
  expect([await ask(250), await ask(uids.length)]).toEqual([0, ResultCode.AtTheLimit]);
});

test('a role logs in with a hero whose row has gone, and with more strength than the wire holds', async () => {
  const world = await openTestWorld();
  const { uid } = (await TestClient.enter(world, 'giant')).role;
  // Creates a hero of an id without a row, which stands for one that was owned before its row
  // went.
  world.turn(turn => heroes.create(turn.role(uid)!, 999));
  // Shares stay registered for the tests that follow, so this one is tied to a single account.
  addShare({ seat: role => (role.account === 'giant' ? { att: 2 ** 40 } : undefined) });
  const client = await TestClient.enter(world, 'giant');
  const lead = (await client.ask(msgHero.CSHeroQuery)).heros.find(hero => hero.uid === LEAD_UID);
  // Both powers stop at 2147483647, the most that a signed 32-bit integer holds, though the share
  // alone adds 2 ** 40.
  expect([client.role.power, lead?.power]).toEqual([2 ** 31 - 1, 2 ** 31 - 1]);
});

test.each([
  ['leave the others their turn', 200, 200],
  ['end the line when they are a flood', 2000, 0],
])('requests that come in one message %s', async (_what, count, answered) => {
  const world = await openTestWorld({ features: [] });
  let frames = 0;
  const connection = world.connect({ send: () => frames++, close() {} });
  const frame = writeRequest({ id: 1, command: msgBag.CSBagQuery.command, body: new Uint8Array() });
  // Drops what was sent on connecting, so that only answers are counted.
  frames = 0;
  // All requests arrive as one piece of data, as if a client had sent them without waiting.
  connection.receive(Buffer.concat(Array(count).fill(frame)));
  // Right after the call at most one may have been answered; the others have to wait so that other
  // connections get their turn.
  expect(frames).toBeLessThanOrEqual(1);
  // 200 requests are all answered in time and the line stays open; of 2000 none is answered and
  // the line is closed.
  await expect.poll(() => [frames, connection.isOpen]).toEqual([answered, answered > 0]);
});

test('gifts that are not owned are refused before any is opened', async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world);
  const giftId = world.tables.materialContainer.giftMap.first({ stype: GiftKind.Chance })!.cfgData.id;
  // Counts random draws as a sign of gifts being opened: 9999 opened gifts would need far more
  // than the few allowed below.
  const draws = vi.spyOn(Math, 'random');
  // Restores Math.random even if an expectation fails.
  onTestFinished(() => draws.mockRestore());
  expect(await client.codeOf(msgBag.CSBagGift, { giftId, num: 9999 })).toBe(ResultCode.NotEnoughItems);
  expect(draws.mock.calls.length).toBeLessThan(10);
});

test('applications for friendship give way to newer ones', async () => {
  const world = await openTestWorld({ features: [friend] });
  const victim = await TestClient.enter(world);
  let last = victim;
  // Each application comes from a new account. Of 70 the newest 50 remain, with the last one at
  // the end of the list.
  for (let count = 0; count < 70; count++) {
    last = await TestClient.enter(world, `fan${count}`);
    await last.ask(msgFriend.CSFriendApply, { uids: [victim.role.uid] });
  }
  const { applys } = await victim.ask(msgFriend.CSFriendQuery);
  expect([applys.length, applys.at(-1)?.uid]).toEqual([50, last.role.uid]);
});
