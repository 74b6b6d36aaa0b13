/*
 * Runs the red dots against a test session, from a change on the server to what a view is shown.
 * The tests bind views to nodes of the shared tree, cause a change, and let time pass until the
 * service's tick has worked through its queue. What the views were told is then compared as a
 * list, so a look too many fails as well as a wrong state.
 */
import { openSession, startSession } from '@test/support/services';
import { expect, test, vi } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { DateUtil } from '@/core/util/DateUtil';
import { host, Node, Script } from '@/engine';
import { ServiceCenter } from '../ServiceCenter';
import { family } from './declareRedDots';
import { RedBallChangeType } from './RedBallChangeType';
import { RedBallTree } from './RedBallTree';

/**
 * As long as the service's own tick; a shorter wait could end before the queue is worked through.
 */
const TICK_MS = 300;

function watch(id: number): boolean[] {
  const shown: boolean[] = [];
  // Bind before the change: the tick drops queued ids that have no node. A look pushes an entry
  // even if the state is the same.
  RedBallTree.shared.createCoreNode(id)!.bind({ showRedBall: on => shown.push(on) });
  return shown;
}

test('a dot follows the records that its check reads, and lights those above it', async () => {
  const session = await startSession();
  const cards = watch(210000);
  await session.gm('pay', 7);
  await session.settle(TICK_MS);
  ServiceCenter.playerService.claimZhiZun();
  await session.settle(TICK_MS);
  await session.settle(TICK_MS);
  // Three waits give two entries, as a tick with an empty queue shows nothing.
  expect(cards).toEqual([true, false]);
});

test('a reward that waits for its day is announced at midnight', async () => {
  vi.stubEnv('TZ', 'Asia/Shanghai');
  const session = await openSession('rich');
  // Moves the local clock and the server's together, so that both agree on the day.
  const moveOn = (hours: number) => {
    vi.setSystemTime(Date.now() + hours * DateUtil.TimeHour);
    session.world.shiftClock(hours * DateUtil.TimeHour);
  };
  // From Wednesday noon to an hour before the blessing's week begins.
  moveOn(83);
  await session.logIn('rich');
  await session.start();
  await ServiceCenter.playerService.claimYhzf();
  const blessing = watch(210002);
  // Queued by hand to record the state before midnight as the first entry.
  ServiceCenter.redBallService.refreshBall(210002);
  await session.settle(TICK_MS);
  // 1.01 hours are 60.6 minutes, which ends just past midnight.
  moveOn(1.01);
  await session.settle(DateUtil.TimeMinute + TICK_MS);
  expect([blessing[0], blessing.at(-1)]).toEqual([false, true]);
  vi.unstubAllEnvs();
});

test('a tree is looked at once a tick, only for its own items, and not below a closed dot', async () => {
  const session = await startSession();
  const { cfgService, redBallService } = ServiceCenter;
  const onCoins = { events: [RedBallChangeType.MaterialChanged], eventsParam: [ResourceId.Coin] };
  const rows = [
    { id: 1, children: [2] },
    { id: 2, children: [3], condition: { level: 5 }, ...onCoins },
    { id: 3, ...onCoins },
  ];
  cfgService.coreContainer.redBallMap.fill(rows, cfgService.cfg);
  const check = vi.fn(() => true);
  redBallService.registerRedBallFunc(3, check);
  // The rows must be filled in before this, since nodes are built from them.
  const root = watch(1);
  const tickAfter = async (order: string, ...words: number[]) => {
    await session.gm(order, ...words);
    await session.settle(TICK_MS);
  };

  await tickAfter('give', ResourceId.Coin);
  await tickAfter('level', 5);
  await tickAfter('give', ResourceId.Gold);
  // The first coins queue dots 2 and 3, but 2 is closed below level 5, so the check of 3 isn't
  // run. Gold isn't in `eventsParam` and queues nothing.
  expect([root, check.mock.calls.length]).toEqual([[false], 0]);
  await tickAfter('give', ResourceId.Coin);
  // Dots 2 and 3 are both queued again, yet share root 1, so the check runs once.
  expect([root, check.mock.calls.length]).toEqual([[false, true], 1]);
});

test('every view of a dot is shown; a check asks the newest window, and one that fails holds nobody up', async () => {
  const session = await startSession();
  const { redBallService } = ServiceCenter;
  class Pills extends Script {
    checkItemRed = (pill: number) => pill === 1;
  }
  const paramNode = new Node();
  paramNode.addScript(new Pills());
  const reported = vi.spyOn(host, 'reportError').mockImplementation(() => {});
  // Id 100260 gets pill 0 and 100261 gets pill 1. Where the script says no, parsing '?' throws.
  const checks = family(100260, [0, 1], (dot, pill) => dot.ask('checkItemRed', pill) || JSON.parse('?'));
  for (const [id, { func, param }] of Object.entries(checks))
    redBallService.registerRedBallFunc(Number(id), func, undefined, param);
  const window = { paramNode, showRedBall: vi.fn() };
  const dot = RedBallTree.shared.createCoreNode(100261)!;
  dot.bind(window);
  // This view of 100261 is newer than the window, but has no `paramNode`, so the check still asks
  // the window.
  const [failing, onMainScreen] = [watch(100260), watch(100261)];
  const look = async () => {
    redBallService.eventChangeByType(RedBallChangeType.BattleListChanged);
    await session.settle(TICK_MS);
  };

  await look();
  expect([failing, onMainScreen, reported.mock.calls.length]).toEqual([[false], [true], 1]);
  dot.unbind(window);
  await look();
  // With the window gone there is no script to ask: the check throws and the dot goes off.
  expect([onMainScreen, window.showRedBall.mock.calls]).toEqual([[true, false], [[true]]]);
});
