/*
 * Runs the player service against a test world: each test starts a session, changes the world or
 * sends requests, lets answers arrive with `settle`, then compares records, events and sent
 * messages. Several expectations are about order, such as which handler answers first or whether a
 * notice outlives an older card, so moving a `settle` or a push changes what is tested. Spies
 * stand in for views and reports that would otherwise open or be sent.
 */
import { TEST_TIME } from '@server/testing/testTime';
import { beforeAnswers } from '@test/support/localLine';
import { startSession } from '@test/support/services';
import { expect, test, vi } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { clock } from '@/engine';
import { device } from '@/framework/adapter/platform/device';
import { GameManager } from '@/game/GameManager';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '../ServiceCenter';

const QUERY = 'player.CSGhostQuery';
const { playerService } = ServiceCenter;

test('those who ask in one frame share a request; one is under way at a time; a refusal drops only its batch', async () => {
  const session = await startSession();
  const [first, second] = session.world.turn(turn => turn.robots('10').map(robot => robot.uid));
  const answers: unknown[] = [];
  // The inner question is asked while the first batch is still being answered, so it lands in a
  // new batch and goes out as a second request.
  playerService.queryPlayer(first, { nick: true }, player => {
    answers.push(player?.power);
    playerService.queryPlayer(second, { level: true }, later => answers.push(later?.uid));
  });
  // A false flag is filtered out before merging, so this caller can't cancel the nick that the
  // first one wants.
  playerService.queryPlayer(first, { power: true, nick: false }, () => answers.push('second caller'));
  playerService.queryPlayer('nobody', { nick: true }, player => answers.push(player));
  await session.settle();
  expect(answers).toEqual([expect.any(Number), 'second caller', undefined, second]);
  // The first query of the session is the one `init` sends for the own record, hence `slice(1)`.
  expect(session.sent(QUERY).slice(1)).toEqual([
    { queryDict: { [first]: { nick: true, power: true }, nobody: { nick: true } } },
    { queryDict: { [second]: { level: true } } },
  ]);

  const handler = vi.fn();
  // A refused request never calls its handlers, but it must still free the queue; otherwise the
  // next question for `second` would wait forever.
  session.world.switches.refuse[QUERY] = ResultCode.ServerError;
  playerService.queryPlayer(first, { wing: true }, handler);
  await session.settle();
  session.world.resetSwitches();
  playerService.queryPlayer(second, { wing: true }, handler);
  await session.settle();
  expect(handler.mock.calls.map(([player]) => player.uid)).toEqual([second]);
  expect(() => playerService.queryPlayer('', {}, handler)).toThrow();
});

// The columns are seconds since login, fields asked for, force, and whether the handler runs
// before any answer. The limit is 120 seconds: 100 passes and 121 doesn't. A vip of 0 counts as
// empty, and `head` has no time stamp, so both are asked for even at 0 seconds.
test('a field is believed for two minutes, unless it is empty, unstamped, or the caller insists', async () => {
  const session = await startSession();
  const { uid } = playerService.userInfo;
  const now = Date.now();
  const cases = [
    [100, { nick: true, level: true }, false, true],
    [121, { nick: true }, false, false],
    [100, { nick: true }, true, false],
    [0, { vip: true }, false, false],
    [0, { head: true }, false, false],
  ] as const;
  for (const [seconds, flags, force, atOnce] of cases) {
    const handler = vi.fn();
    // Only the freshness check sees the shifted time. The clock is restored before the answer
    // arrives, so rewritten fields are stamped with the real time and the next case starts fresh.
    const clock = vi.spyOn(Date, 'now').mockReturnValue(now + seconds * 1000);
    playerService.queryPlayer(uid, flags, handler, force);
    clock.mockRestore();
    expect(handler.mock.calls.length, JSON.stringify(flags)).toBe(Number(atOnce));
    await session.settle();
    expect(handler).toHaveBeenCalledOnce();
  }
  expect(playerService.userInfo.headId).toBe(1);
});

test('notices change what they carry and announce it; only a higher level is reported', async () => {
  const session = await startSession('lv30');
  const report = vi.spyOn(GameManager.getInstance(), 'updateGameStatus').mockImplementation(() => {});
  const show = vi.spyOn(LocationUtil.shared, 'showLocationView').mockResolvedValue(undefined);
  const changes: unknown[] = [];
  playerService.addEventListener(PlayerServiceEvent.PropertyChange, ({ data }) =>
    changes.push([data.key, data.preData, data.curData]),
  );
  const { power } = playerService.userInfo;
  await session.push('SCPlayerChangeNotice', { level: 29 });
  // Zero is a real value here: the notice is tested for owning the field, not for a truthy one.
  await session.push('SCPlayerChangeNotice', { power: 0 });
  expect(report).not.toHaveBeenCalled();
  await session.push('SCPlayerChangeNotice', { level: 31 });
  expect(report).toHaveBeenCalledOnce();
  await session.gm('vip', 0);
  await session.gm('vip', 1);
  expect(changes).toEqual([
    ['level', 30, 29],
    ['power', power, 0],
    ['level', 29, 31],
    ['vip', 1, 0],
    ['vip', 0, 1],
  ]);
  // One call in all, although level and vip change several times above.
  expect(show.mock.calls).toEqual([[90001, { funcOpenIds: [11] }]]);
});

test('a notice behind a card is the newer of the two', async () => {
  const session = await startSession('lv30');
  const { userInfo } = playerService;
  // Forced, because the level was stamped at login and would be answered from the record without a
  // request.
  playerService.queryPlayer(userInfo.uid, { level: true }, () => {}, true);
  // Lets the deferred sender run, so the query is on its way before the notice is pushed. Its card
  // still says 30; were it kept after the notice, it would overwrite 31.
  clock.step(0);
  await session.push('SCPlayerChangeNotice', { level: 31 });
  await session.settle();
  expect(userInfo.level).toBe(31);
});

test("after the device may have slept, the game's clock follows the server's again", async () => {
  const session = await startSession();
  const slept = 3_600_000;
  session.world.shiftClock(slept);
  // Read after the world moved but before the game asked again, so it still lacks the hour slept.
  const late = ServerTimeUtil.now();
  device.onDoubt();
  await session.settle();
  expect(ServerTimeUtil.now() - late).toBeGreaterThanOrEqual(slept);
  // It may fall asleep again while an answer is on its way.
  await beforeAnswers(async () => {
    // The first answer tells a time from before the second sleep. The second question must have
    // the last word, which makes two hours in all.
    device.onDoubt();
    session.world.shiftClock(slept);
    device.onDoubt();
  });
  await session.settle();
  expect(ServerTimeUtil.now() - late).toBeGreaterThanOrEqual(2 * slept);
});

test('client data is sent whole and comes back at the next login', async () => {
  const session = await startSession();
  playerService.updateClientData('a', '1');
  playerService.updateClientData('b', '2');
  playerService.updateClientData('a');
  await session.settle();
  // Empties the local copy, so whatever is read below came back with the login.
  playerService.userInfo.clientData = {};
  await session.logIn('new');
  // `toString` exists on every plain object; it must read as undefined because only the map's own
  // keys count.
  expect(['a', 'b', 'toString'].map(key => playerService.getClientData(key))).toEqual([
    undefined,
    '2',
    undefined,
  ]);
});

test('the cards: a claim sets the record before its events; the blessing raises counters and reopens on Sunday', async () => {
  const session = await startSession();
  const { timesService } = ServiceCenter;
  const rewards = vi.spyOn(CommonViewUtil, 'showRewardPanel').mockResolvedValue();
  await session.gm('times', TimesId.GrabFree, 6);
  const left = () =>
    [TimesId.GrabFree, TimesId.Exdungeon, TimesId.Hunts, 9999].map(id => timesService.getSubNumById(id));
  const runs = left()[1];
  // `runs` is read instead of fixed, so only its rise by one matters below. The unknown id 9999
  // counts as 0.
  expect(left()).toEqual([0, runs, 10, 0]);
  await session.gm('pay', 8);
  expect(left()).toEqual([4, runs + 1, 10, 0]);

  const heard: unknown[] = [];
  playerService.addEventListener(PlayerServiceEvent.ClaimedZhufu, () =>
    heard.push(playerService.userInfo.zhufu?.claimedTime),
  );
  playerService.addEventListener(PlayerServiceEvent.PropertyChange, ({ data }) => heard.push(data.key));
  playerService.claimYhzf();
  await session.settle();
  // The first entry is the claim time as the ClaimedZhufu listener saw it, which proves that the
  // record was written before either event.
  expect(heard).toEqual([TEST_TIME, 'zhufu']);
  expect(rewards).toHaveBeenCalledTimes(2);

  const wednesday = Date.parse('2030-01-02T12:00+08:00');
  playerService.userInfo.zhufu = { claimedTime: wednesday };
  const openAfter = (days: number) => {
    vi.spyOn(ServerTimeUtil, 'now').mockReturnValue(wednesday + days * 86_400_000);
    return playerService.isForeverCanRecieve();
  };
  // Day 3 is Saturday, still the same week. Day 4 is Sunday, whose weekday is lower than
  // Wednesday's. Day 7 is Wednesday again, where only the distance of seven days decides.
  expect([0, 3, 4, 7].map(openAfter)).toEqual([false, false, true, true]);
});

test('the red checks turn at their thresholds', async () => {
  const session = await startSession('lv30');
  const { userContainer, materialContainer } = ServiceCenter.cfgService;
  // The notice states the amount held, not a gain, so each call replaces the former count.
  const hold = (id: number, n: number, t = 2) => session.push('SCBagChange', { items: [{ t, id, n }] });
  const turnsAt = async (check: () => boolean, id: number, n: number, t?: number) => {
    await hold(id, n - 1, t);
    const before = check();
    await hold(id, n, t);
    // The source text of the check is the failure message, since it tells which of the three calls
    // failed.
    expect([before, check()], `${check}`).toEqual([false, true]);
  };
  const { maxlv, cost } = userContainer.getUserRebornInfo(0)!.cfgData;
  await session.gm('level', maxlv);
  const needed = userContainer.getUserLvInfo(maxlv)!.cfgData.exp;
  // With the level and the materials in place, experience is the only condition left to turn the
  // check.
  for (const { id, n } of cost!) await session.gm('give', id, n);
  await turnsAt(() => playerService.checkZhuanShengRed(), ResourceId.Exp, needed);
  await turnsAt(() => playerService.checkExpRefineRed(), ResourceId.Exp, needed + 500_000);

  const hero = ServiceCenter.heroService.getUserHeroByUid(ServiceCenter.battleListService.getHeroUid(1))!;
  hero.level = 1;
  // One more than the table's cost, because this check wants strictly more than is needed, unlike
  // the two above.
  await turnsAt(
    () => playerService.checkUpgradeViewRed(1),
    ResourceId.HeroExp,
    materialContainer.getHeroExp(1)!.cfgData.exp + 1,
  );
  expect(playerService.checkUpgradeViewRed(2)).toBe(false);
});

test('a look that was taken off is gone once it is asked for again; those not asked for stay', async () => {
  const session = await startSession('rich');
  const user = playerService.userInfo;
  playerService.queryPlayer(user.uid, { mount: true, wing: true, title: true }, () => {});
  await session.settle();
  for (const look of ['mount', 'wing', 'title']) await session.gm(look, 0);
  playerService.queryPlayer(user.uid, { mount: true, title: true }, () => {});
  await session.settle();
  expect([user.mount, user.titleId]).toEqual([undefined, undefined]);
  // The wing was taken off too, but the second query didn't name it, so the old one stays in the
  // record.
  expect(user.wing?.skinShow).toBeGreaterThan(0);
});
