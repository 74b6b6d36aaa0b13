/*
 * Checks how a client gets into the world: handshake, login and the creation of a role. Each test
 * gets a fresh world with one small feature, which supplies a card but answers no requests.
 * Clients either go through the steps one by one or start behind the handshake with `handshaken`,
 * and the tests compare the result codes, who is still connected and what has been stored.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { msgBag, msgEntry } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { HOME_SID } from '../gate/servers';
import { HOUR } from '../kit/calendar';
import { robotsOn } from '../robots/robots';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';
import { TEST_TIME } from '../testing/testTime';
import { ticketFor } from '../testing/ticketFor';
import type { World } from '../World';

const { CSLogin, CSCreateRole, CSConnectAuth } = msgEntry;
let world: World;

/**
 * A client in the state between handshake and login, where a role can be created or entered.
 */
async function handshaken(): Promise<TestClient> {
  const client = TestClient.connect(world);
  await client.shakeHands(world.settings.connectKey);
  return client;
}

beforeEach(async () => {
  // Level 3 and power 120 turn up again in the reply to the role creation, which shows that the
  // card comes from the features.
  world = await openTestWorld({ features: [{ card: () => ({ level: 3, power: 120 }) }] });
});

describe('a connection', () => {
  it('is served only step by step: handshake, role, requests', async () => {
    const client = TestClient.connect(world);
    const ticket = ticketFor(world, 'alice');
    // A wrong code is refused without ending the connection, so the same client can still shake
    // hands properly below.
    expect(await client.codeOf(CSConnectAuth, { checkCode: '0'.repeat(32) })).toBe(
      ResultCode.HandshakeFailed,
    );
    expect(await client.codeOf(CSCreateRole, ticket)).toBe(ResultCode.HandshakeFailed);
    await client.shakeHands(world.settings.connectKey);
    expect(await client.codeOf(msgBag.CSBagQuery)).toBe(ResultCode.NotLoggedIn);
    expect(await client.codeOf(CSLogin, ticket)).toBe(ResultCode.NoRole);
    const role = await client.ask(CSCreateRole, ticket);
    expect(role).toMatchObject({ nick: 'alice', level: 3, power: 120, ts: TEST_TIME, offset: -8 * HOUR });
    // The code has changed from NotLoggedIn to UnknownCommand: the request now gets as far as the
    // search for a feature.
    expect(await client.codeOf(msgBag.CSBagQuery), 'let in, to find no feature').toBe(
      ResultCode.UnknownCommand,
    );
    expect(await client.codeOf(CSLogin, ticket)).toBe(ResultCode.AlreadyLoggedIn);
  });

  it('is ended by a newer login of its role, but not by a refused one', async () => {
    const older = await TestClient.enter(world, 'alice');
    // A genuine token, but issued to another account; joined with alice's openid it must not open
    // her role.
    const { pordaToken } = JSON.parse(ticketFor(world, 'mallory').pfData);
    const forged = { sid: HOME_SID, pfData: JSON.stringify({ openid: 'alice', pordaToken }) };
    expect(await (await handshaken()).codeOf(CSLogin, forged)).toBe(ResultCode.NotVerified);
    expect(older.isOpen).toBe(true);

    const newer = await TestClient.enter(world, 'alice');
    // The new connection plays the same role, and the old one has left no entry behind.
    expect([older.isOpen, newer.role.uid, world.online.size]).toEqual([false, older.role.uid, 1]);
  });
});

describe('role creation', () => {
  // Each row replaces fields of an otherwise good ticket. Six Chinese characters pass and seven
  // don't. The escaped characters look like ordinary ones but have code points of their own, so
  // they could disguise a forbidden word. Names are compared without regard to case, also with
  // those of the robots, but just within one server: on server 1 "alice" is still free.
  it.each([
    [{ nick: '上官云中仙子' }, 0],
    [{ nick: '' }, ResultCode.NameNotAllowed],
    [{ nick: '上官云中小仙子' }, ResultCode.NameNotAllowed],
    [{ nick: '<b>云</b>' }, ResultCode.NameCharacters],
    [{ nick: '官方客服' }, ResultCode.NameSensitive],
    [{ nick: '系統' }, ResultCode.NameSensitive],
    [{ nick: '·gm' }, ResultCode.NameSensitive],
    [{ nick: '游戏GM' }, ResultCode.NameSensitive],
    [{ nick: '官\u2f45' }, ResultCode.NameCharacters],
    [{ nick: '管\uf9e4员' }, ResultCode.NameCharacters],
    [{ nick: '\u2ed3风' }, ResultCode.NameCharacters],
    [{ nick: '阿·宝〇々7' }, 0],
    [{ nick: '····' }, ResultCode.NameNotAllowed],
    [{ nick: 'Sigma' }, 0],
    [{ nick: 'ALICE' }, ResultCode.NameTaken],
    [{ nick: robotsOn(HOME_SID)[0].nick }, ResultCode.NameTaken],
    [{ nick: 'alice', sid: '1' }, 0],
    [{ sid: '3' }, ResultCode.Maintenance],
    [{ sid: 'elsewhere' }, ResultCode.WrongServer],
    [{ leadid: 2 }, ResultCode.BadRequest],
    [{ pfData: 'null' }, ResultCode.NotVerified],
  ])('with %j answers %i', async (fields, code) => {
    // Takes the name on the home server, which the row with "ALICE" relies on.
    await TestClient.enter(world, 'alice');
    expect(await (await handshaken()).codeOf(CSCreateRole, { ...ticketFor(world, 'bob'), ...fields })).toBe(
      code,
    );
    // A refused creation must not leave a role in the store either.
    expect(world.store.rolesOfAccount('bob')).toHaveLength(code === 0 ? 1 : 0);
  });

  it('is refused for a second role and on a full server, where the old roles still get in', async () => {
    await TestClient.enter(world, 'alice');
    // Switched on after alice has her role, so that the limit meets a server with an old player.
    world.switches.serverFull = true;
    const client = await handshaken();
    // Her existing role is noticed before the full server, or she would be told the wrong reason.
    expect(await client.codeOf(CSCreateRole, ticketFor(world, 'alice'))).toBe(ResultCode.RoleExists);
    expect(await client.codeOf(CSCreateRole, ticketFor(world, 'bob'))).toBe(ResultCode.ServerFull);
    expect(await client.codeOf(CSLogin, ticketFor(world, 'alice'))).toBe(0);
  });
});
