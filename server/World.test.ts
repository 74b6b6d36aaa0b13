/*
 * Drives a World from outside, through clients that speak to it without a network, and checks what
 * they receive and what is stored. Each test opens its own world, so none sees another's data.
 * Most use `purseFeature`, whose gift moves coins from a purse of 1000000 to a till: as the sum
 * must not change, work done by half shows at once.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { msgBag, msgEntry, msgPlayer, msgShop, msgTimes } from '@/generated/messages';
import { RpcResultCode } from '@/net/RequestError';
import { ResultCode } from '@/net/ResultCode';
import clientData from './feature/clientData';
import { HOME_SID } from './gate/servers';
import { DAY, HOUR } from './kit/calendar';
import { answer, feature } from './kit/feature';
import type { Role } from './kit/Role';
import { openTestWorld } from './testing/openTestWorld';
import { purse, purseFeature, till } from './testing/purse';
import { TestClient } from './testing/TestClient';
import type { World } from './World';

/**
 * Reads both amounts in a turn of its own, so it must not be called inside another one, which
 * `turn` answers with an error.
 */
function coinsOf(world: World) {
  return world.turn(turn => {
    const [role] = turn.rolesOfAccount('tester');
    return { purse: purse(role).coins, till: till(role).coins };
  });
}

describe('a request', () => {
  it('is stored, and its pushes come before its reply', async () => {
    const world = await openTestWorld({ features: [purseFeature] });
    const client = await TestClient.enter(world);
    await client.ask(msgBag.CSBagGift, { num: 5 });
    // A turn sends its pushes right after the commit, so the change is heard before the answer to
    // the request that caused it.
    expect(client.arrivals.slice(-2)).toEqual(['SCBagChange', 'bag.CSBagGift']);
    expect(coinsOf(world)).toEqual({ purse: 999_995, till: 5 });
  });

  // Each row gives the name, the fields, the expected code and the calls of the log. Asking for
  // 2000000 is more than the purse holds, an ordinary refusal that is not logged. In the second
  // row the payment itself works and only the reply fails, so the payment must be undone, and the
  // log hears of it.
  it.each([
    ['is refused', { num: 2_000_000 }, ResultCode.NotEnoughItems, 0],
    ['has a reply too long for a frame', { num: 5, selectKey: 10_000 }, ResultCode.ServerError, 1],
  ])('that %s changes and pushes nothing', async (_how, fields, code, logLines) => {
    const log = vi.fn();
    const world = await openTestWorld({ features: [purseFeature], log });
    const client = await TestClient.enter(world);
    expect(await client.codeOf(msgBag.CSBagGift, fields)).toBe(code);
    expect(client.heard('SCBagChange')).toEqual([]);
    expect(coinsOf(world)).toEqual({ purse: 1_000_000, till: 0 });
    expect(log).toHaveBeenCalledTimes(logLines);
  });

  it('runs a step left for its end once, on the final values', async () => {
    const report = (role: Role) => role.push(msgPlayer.SCPlayerChangeNotice, { power: purse(role).coins });
    const spend = answer(msgPlayer.CSPlayerReincarnated, role => {
      for (let count = 0; count < 3; count++) {
        // Asked for before the coin is taken, and with the same function each time: run on the
        // spot, it would report 1000000 first, and run for each call, it would report three times.
        role.atEnd(report);
        purse(role).coins -= 1;
      }
    });
    const client = await TestClient.enter(await openTestWorld({ features: [{ requests: [spend] }] }));
    await client.ask(msgPlayer.CSPlayerReincarnated);
    // An array must match in length too, so this allows one push only, with 1000000 - 3.
    expect(client.heard('SCPlayerChangeNotice')).toMatchObject([{ power: 999_997 }]);
  });

  it('that no feature knows is an error, not an empty success', async () => {
    const client = await TestClient.enter(await openTestWorld({ features: [] }));
    expect(await client.codeOf(msgShop.CSHonorShopBuy, { goodsId: 1, num: 1 })).toBe(
      ResultCode.UnknownCommand,
    );
  });

  it('is neither lost nor half done when the process is killed', async () => {
    const folder = mkdtempSync(join(tmpdir(), 'world-'));
    onTestFinished(() => rmSync(folder, { recursive: true }));
    const dataFile = join(folder, 'world.db');
    const script = join(import.meta.dirname, 'testing/payUntilKilled.ts');
    // A process of its own, since the kill must not take the tests with it. The tsx import lets
    // node run the TypeScript file; stdout is piped to be counted.
    const payer = spawn(process.execPath, ['--import', 'tsx', script, dataFile], {
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    let replies = 0;
    // One chunk can carry several dots, so its length is added and not 1.
    payer.stdout.on('data', dots => {
      replies += dots.length;
    });
    // 'close' comes after the output has ended, unlike 'exit', so every dot is counted by now. A
    // null code with a signal means that the process was killed and did not finish.
    expect(await once(payer, 'close')).toEqual([null, 'SIGKILL']);

    const coins = coinsOf(await openTestWorld({ dataFile, features: [purseFeature] }));
    // Each reply stands for one coin paid: after 40 replies the file must hold 999960 and 40.
    expect(coins).toEqual({ purse: 1_000_000 - replies, till: replies });
  });
});

describe('a role', () => {
  it('meets each hook in its time, and each daily reset once', async () => {
    const story: string[] = [];
    const witness = feature({
      onCreate: () => story.push('create'),
      onLogin: () => story.push('login'),
      onLogout: () => story.push('logout'),
      onNewDay: (_role, days) => story.push(`${days} days`),
    });
    const world = await openTestWorld({ features: [witness] });
    const client = await TestClient.enter(world);
    // From noon to just before five o'clock.
    world.shiftClock(17 * HOUR - 1);
    // Midnight has passed, yet no new day was met: the day turns at five. `splice` also empties
    // the story, so the next check sees only what follows.
    expect(story.splice(0)).toEqual(['create', 'login']);
    // The first step reaches five o'clock and brings the reset. Going back an hour and reaching
    // five again must not bring a second.
    for (const shift of [1, -HOUR, HOUR]) world.shiftClock(shift);
    client.close();
    // Nobody is online, and `tick` visits only roles that are, so these days wait for the next
    // login and then arrive as one call, ahead of the login hook.
    world.shiftClock(3 * DAY);
    await TestClient.enter(world);
    expect(story).toEqual(['1 days', 'logout', '3 days', 'login']);
  });

  it('finds its own client data again, and nobody else does', async () => {
    const world = await openTestWorld({ features: [clientData] });
    const first = await TestClient.enter(world, 'first');
    await first.ask(msgEntry.CSPlayerClientData, { clientData: { guide: '12' } });
    expect((await TestClient.enter(world, 'first')).role.clientData).toEqual({ guide: '12' });
    expect((await TestClient.enter(world, 'second')).role.clientData).toEqual({});
  });

  it('of a robot has the same card in every world, with looks that the tables know', async () => {
    const cardsOf = (world: World) => world.turn(turn => turn.robots(HOME_SID).map(robot => robot.card));
    const world = await openTestWorld({ features: [] });
    const cards = cardsOf(world);
    // Neither world has a data file, so equal cards cannot come from storage.
    expect(cardsOf(await openTestWorld({ features: [] }))).toEqual(cards);
    const dressed = cards.filter(card => card.armourSkin);
    // Without this the loop below would pass even if no robot wore anything.
    expect(dressed.length).toBeGreaterThan(20);
    for (const { armourSkin, leadid } of dressed) {
      expect(world.tables.userContainer.getUserClothesDefine(armourSkin)?.cfgData.lead).toBe(leadid);
    }
  });
});

describe('the switches', () => {
  it('refuse, swallow and hang up on the commands they name', async () => {
    const world = await openTestWorld({ features: [purseFeature] });
    const client = await TestClient.enter(world);
    world.switches.refuse['bag.CSBagQuery'] = 77;
    world.switches.unanswered.push('bag.CSBagGift');
    world.switches.loseLineOn.push('times.CSTimesQuery');
    // All three are sent before any is awaited: the swallowed one gets no answer and settles only
    // when the third cuts the line.
    const codes = [msgBag.CSBagQuery, msgBag.CSBagGift, msgTimes.CSTimesQuery].map(type =>
      client.codeOf<object>(type, { num: 1 }),
    );
    expect(await Promise.all(codes)).toEqual([77, RpcResultCode.Lost, RpcResultCode.Lost]);
    // The swallowed gift was not carried out either, and the client that was cut off no longer
    // counts as online.
    expect([coinsOf(world).till, world.online.size]).toEqual([0, 0]);
  });

  it('hold frames back without changing their order', async () => {
    const world = await openTestWorld({ features: [purseFeature] });
    const client = await TestClient.enter(world);
    Object.assign(world.switches, { delay: 20, jitter: 30 });
    const replies = Array.from({ length: 20 }, () => client.ask(msgBag.CSBagGift, { num: 1 }));
    // Even the first frames are held back, so nothing has arrived right after asking.
    expect(client.heard('SCBagChange')).toEqual([]);
    await Promise.all(replies);
    // Twenty requests bring 40 frames, still in pairs of push and reply, although the jitter could
    // let a later frame overtake an earlier one.
    expect(client.arrivals.slice(-40)).toEqual(replies.flatMap(() => ['SCBagChange', 'bag.CSBagGift']));
  });
});
