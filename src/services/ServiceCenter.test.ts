/*
 * Runs the registered services together against a simulated server and checks how they start,
 * repeat their queries and are cleared. Each test opens its own session, where needed makes
 * session.world refuse or withhold replies, then moves time on with settle and counts the queries
 * that were sent. Tests about a turn or an end also replace ServerTimeUtil.now, because what falls
 * due depends on that clock as well as on the timers that settle drives.
 */
import { openSession, startSession } from '@test/support/services';
import { expect, test, vi } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { MaterialServiceEvents } from '@/core/events/MaterialServiceEvents';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { timers } from '@/engine';
import { ResultCode } from '@/net/ResultCode';
import { DayTurn, ServiceBase, ServiceEvents } from './ServiceBase';
import { ServiceCenter } from './ServiceCenter';
import { WestInfo } from './west/WestInfo';

const coins = () => ServiceCenter.resourceService.getUserCountById(ResourceId.Coin);

test('all services start in four waves, each after the one before is complete', async () => {
  const session = await openSession('rich');
  const startedAfter: Record<number, string[]> = {};
  // Taken before the spy goes in, as reading it from the prototype inside the mock would find the
  // mock itself and recurse without end.
  const { init } = ServiceBase.prototype;
  vi.spyOn(ServiceBase.prototype, 'init').mockImplementation(function (this: ServiceBase) {
    // A service may begin only when nothing of a higher priority is incomplete, so this list has
    // to be empty at each init.
    const higher = ServiceCenter.instance.incomplete.filter(
      name => Reflect.get(ServiceCenter, name).priority > this.priority,
    );
    expect(higher).toEqual([]);
    startedAfter[this.priority] = [...(startedAfter[this.priority] ?? []), this.name];
    init.call(this);
  });

  // With 63 services the shares run 1/63, 2/63 and so on to 63/63, and the closing call adds
  // another 1, which makes 64 values.
  expect(await session.start()).toEqual([...Array.from({ length: 63 }, (_, index) => (index + 1) / 63), 1]);
  expect(startedAfter).toMatchObject({
    10: ['zipFileService', 'materialService'],
    9: ['cfgService', 'taskService'],
    8: ['heroService', 'equipService', 'petService', 'petEquipService', 'timesService'],
  });
  expect([startedAfter[0][0], startedAfter[0].at(-1)]).toEqual(['mapService', 'sumeruTowerService']);
  // Nothing is waiting on a second start, so no wave runs and only the closing 1 is reported.
  expect(await session.start()).toEqual([1]);
  expect(session.warnings).toEqual([]);
  for (let kind = MaterialType.Award; kind <= MaterialType.Pattern; kind++) {
    expect(Reflect.get(ServiceCenter.getMaterialService(kind) ?? { materialType: 0 }, 'materialType')).toBe(
      kind,
    );
  }
});

test('a refused start query leaves its service empty, is logged, and is asked again until it is answered', async () => {
  const session = await openSession();
  session.world.switches.refuse['bag.CSBagQuery'] = ResultCode.ServerError;
  const redraw = vi.fn();
  ServiceCenter.materialService.addEventListener(MaterialServiceEvents.NotifyMaterialMultipleUpdate, redraw);
  await session.start();
  expect(session.warnings.join()).toContain('materialService starts empty');
  expect(session.sent('bag.CSBagQuery')).toHaveLength(1);

  // An opening window asks again at once instead of waiting for the timed repeat: 1 query from the
  // start and 2 from here make 3.
  for (const _window of [1, 2]) {
    const asked = ServiceCenter.instance.repeatRefusedQueries();
    await session.settle();
    await asked;
  }
  expect([coins(), session.sent('bag.CSBagQuery').length]).toEqual([0, 3]);
  // The fourth query goes out within these 2100 and is still refused, which is why coins stay at 0
  // after the switches are reset. The fifth needs more than 5100 in all but comes by 6200, so the
  // pause between repeats grows.
  await session.settle(2100);
  session.world.resetSwitches();
  await session.settle(3000);
  expect([coins(), session.sent('bag.CSBagQuery').length]).toEqual([0, 4]);
  await session.settle(1100);
  expect(coins()).toBeGreaterThan(0);
  expect(redraw).toHaveBeenCalledOnce();
  // Once a query has been answered its repeats must stop, however much time passes.
  await session.settle(100_000);
  expect(session.sent('bag.CSBagQuery')).toHaveLength(5);
});

test('a refused query that the start has not waited for is asked again too', async () => {
  const session = await openSession('rich');
  const queries = ['dailydungeon.CSDailydungeonQuery', 'wudaohui.CSWudaohuiQuery'];
  for (const query of queries) session.world.switches.refuse[query] = ResultCode.ServerError;
  await session.start();
  await session.settle(2100);
  expect(queries.map(query => session.sent(query).length)).toEqual([2, 2]);
});

test('what belongs to the day is asked again at its turn, however long the page has slept, until it comes', async () => {
  const session = await startSession();
  const queries = () => session.sent('shop.CSShopQuery').length;
  const renewed = vi.fn();
  ServiceCenter.shopService.addEventListener(ServiceEvents.RecordsRenewed, renewed);
  // Fixed before the clock is replaced, so that each wait counts from the same turn: wait(1) is
  // just before it, wait(-2000) is 2000 past it.
  const turn = ServerTimeUtil.getNextServerTime(DayTurn.Reset);
  const wait = (left: number) => vi.spyOn(ServerTimeUtil, 'now').mockImplementation(() => turn - left);
  wait(1);
  await session.settle(1100);
  expect(queries()).toBe(1);
  // The device's clock may be ahead of the server's.
  wait(-2000);
  await session.settle(1100);
  expect(queries()).toBe(1);
  // 3000 past the turn is late enough where 2000 was not. The refused repeat counts as a query but
  // must not announce renewed records; the answered one after it does.
  wait(-3000);
  session.world.switches.refuse['shop.CSShopQuery'] = ResultCode.ServerError;
  await session.settle(1100);
  expect([queries(), renewed.mock.calls.length]).toEqual([2, 0]);
  session.world.resetSwitches();
  await session.settle(2100);
  expect([queries(), renewed.mock.calls.length]).toEqual([3, 1]);
});

test('what names its own end is asked again then, until an answer comes that is about the time after it', async () => {
  const session = await openSession('rich');
  // Its daily turns are an hour from where the client looks for them.
  ServiceCenter.playerService.userInfo.offset += DateUtil.TimeHour;
  await session.start();
  const { westService } = ServiceCenter;
  const queries = () => session.sent('xtqj.CSXtqjQuery').length;
  const renewed = vi.fn();
  westService.addEventListener(ServiceEvents.RecordsRenewed, renewed);
  const { endTime } = westService.westInfo;
  // Before the end there is just the start's query. After it a second goes out, but the world's
  // clock has not moved, so the reply still tells of the ended time and no renewal is announced.
  for (const late of [-1, 3000]) {
    vi.spyOn(ServerTimeUtil, 'now').mockReturnValue(endTime + late);
    await session.settle(1100);
    expect([queries(), renewed.mock.calls.length]).toEqual([late > 0 ? 2 : 1, 0]);
  }
  session.world.switches.refuse['xtqj.CSXtqjQuery'] = ResultCode.ServerError;
  await session.settle(2100);
  session.world.resetSwitches();
  // Now the server's time moves on too. The queries add up to 4: the start's, the stale one, the
  // refused one and the one that renews.
  session.world.shiftClock(7 * DateUtil.TimeDay);
  await session.settle(4100);
  expect([queries(), renewed.mock.calls.length, westService.westInfo.id]).toEqual([4, 1, 1]);
});

test('where the server names no end, an answer is kept as it came until the turn of the day', async () => {
  const session = await openSession('rich');
  const { westService } = ServiceCenter;
  vi.spyOn(westService, 'westInfo', 'get').mockReturnValue(new WestInfo());
  await session.start();
  await session.settle(10_000);
  const queries = () => session.sent('xtqj.CSXtqjQuery').length;
  expect(queries()).toBe(1);
  vi.spyOn(ServerTimeUtil, 'now').mockReturnValue(ServerTimeUtil.getNextServerTime(DayTurn.Reset) + 3000);
  await session.settle(1100);
  expect(queries()).toBe(2);
});

test('a service that never completes holds the later waves back, and is named', async () => {
  const session = await openSession();
  session.world.switches.unanswered.push('times.CSTimesQuery');
  // Not awaited, since the start cannot finish while a wave is held.
  void session.start();
  // Two services of priority 10, two of 9 and four of the five of 8 make 8 completions.
  await vi.waitFor(() => expect(ServiceCenter.instance.userInitedService).toBe(8));
  await session.settle(16_000);
  expect(session.warnings).toEqual([expect.stringContaining('timesService has not completed')]);
  expect(session.sent('seat.CSSeatQuery')).toEqual([]);
});

test('a clear drops records, notices, timers and late replies; the next account sees nothing of the first', async () => {
  // Counted before anything starts, so that an equal number after the clear shows that no service
  // left a timer behind.
  const idleTimers = timers.pending;
  const session = await startSession('rich');
  const { playerService, heroService, giftService, attireService } = ServiceCenter;
  const answered = vi.fn();
  playerService.queryPlayer(playerService.userInfo.uid, { wing: true }, answered);
  await session.settle();
  expect(playerService.userInfo.wing).toBeDefined();

  // The clear comes while this reply is outstanding, so answered must stay at its one call from
  // queryPlayer.
  void giftService.giftUse(130100002, 1).then(answered);
  ServiceCenter.instance.clear();
  await session.settle();
  expect(answered).toHaveBeenCalledOnce();
  expect([coins(), heroService.getUserMaterials(), attireService.getAttireInfo().armourDict]).toEqual([
    0,
    [],
    {},
  ]);
  expect(timers.pending).toBe(idleTimers);

  await session.logIn('new');
  // A service that the clear had left complete would be skipped here and make the list shorter
  // than 63 shares and the closing 1.
  expect(await session.start()).toHaveLength(64);
  expect(heroService.getUserMaterials()).toHaveLength(1);
  expect(playerService.userInfo).toMatchObject({ wing: undefined, titleId: undefined, zhizun: undefined });
});
