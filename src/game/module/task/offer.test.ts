/*
 * Tests bounties from the draw to the claim, mostly by tapping through the board and the dispatch
 * window against a simulated server. Chance is fixed while bounties are drawn, so that the parties
 * can be filled, and the server's clock is moved on to finish them. Direct requests check what the
 * server itself refuses, and the last test checks the party rules without a game.
 */
import { ingots } from '@content/table/amounts';
import { DAY, HOUR } from '@server/kit/calendar';
import { play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { pointer } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { msgHero, msgOffer } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { HeroCode } from '@/services/hero/HeroCode';
import { RedBallTree } from '@/services/redball/RedBallTree';
import { ServiceCenter } from '@/services/ServiceCenter';
import { humblestParty, meetsNeeds } from '@/services/task/offerRules';

const { OfferTaskView, OfferDispatchView } = LocationIds.Task;
const tasks = () => ServiceCenter.taskService.getOfferTasks();
/**
 * Turns a request into its result code: 0 when it succeeds, the code of the rejection otherwise,
 * so that refusals can be compared as values.
 */
const refusal = (asked: Promise<unknown>) =>
  asked.then(
    () => 0,
    ({ rs }) => rs,
  );
const start = (heroUids: number[]) =>
  refusal(NetManager.asyncRequest(msgOffer.CSOfferStart, { taskIdx: 1, heroUids }));

test('a party is busy until its bounty is claimed, over a redraw and a reset', async () => {
  const game = await play('rich');
  const { heroService, taskService } = ServiceCenter;
  // The middle of the lots is a bounty that asks for no stars.
  const lots = vi.spyOn(Math, 'random').mockReturnValue(0.5);
  // Moving on a day draws the bounties while chance is fixed; the real source is put back straight
  // after, so nothing later depends on it.
  await game.gm('time', '+1d');
  lots.mockRestore();
  await game.open(OfferTaskView);
  await game.tap('OfferTaskItem#0/btnDispatch');
  await game.tap('OfferTaskHeroItem#0');
  expect(game.find('OfferTaskHeroItem#0/imageSelect')).toBeDefined();
  const { x, y } = pointer.position;
  // After this pause a second press at the same spot counts as a click of its own and takes the
  // choice back.
  await game.pass(450);
  pointer.press(x, y);
  pointer.release(x, y);
  await game.settle();
  expect(game.find('OfferTaskHeroItem#0/imageSelect')).toBeUndefined();
  await game.tap('一键上阵');
  await game.doubleTap('btnDispatch');
  const away = taskService.getTaskOnlineHeroUids();
  // The double tap sends one party: three heroes are away, the window has closed and no error was
  // raised.
  expect([away.length, game.isOpen(OfferDispatchView), game.errors]).toEqual([3, false, []]);
  const list = game.find('list')!.getComponent(CustomListScript)!;
  // The bounty under way is sorted behind the waiting ones, so its grey claim button is found at
  // the end of the list.
  list.scrollToItem(tasks().length - 1);
  expect(game.find('btnClaim')!.grey).toBe(true);
  list.scrollToItem(0);

  const free = heroService.getUserHerosOffLine().find(uid => !away.includes(uid))!;
  const unseated = away.filter(uid => heroService.getUserHerosOffLine().includes(uid));
  // The four refusals, in order: heroes who are already away, one hero named three times, a claim
  // before the time is up, and taking apart heroes who are away.
  expect([
    await start(away),
    await start([free, free, free]),
    await refusal(NetManager.asyncRequest(msgOffer.CSOfferClaim, { taskIdx: 0 })),
    await refusal(NetManager.asyncRequest(msgHero.CSHeroDecompose, { heroUids: unseated })),
  ]).toEqual([
    HeroCode.HERO_AWAY,
    ResultCode.ConditionNotMet,
    ResultCode.ConditionNotMet,
    HeroCode.HERO_AWAY,
  ]);

  const before = game.owned(ingots(0));
  await game.tap('刷 新');
  await game.tap('btnOk');
  // The redraw costs 50 and leaves the bounty under way in its place with the same heroes.
  expect([before - game.owned(ingots(0)), tasks()[0].heroUids]).toEqual([50, away]);

  game.skipServerTime(2 * DAY);
  await game.gm('time', '+1d');
  // The finished bounty is still among the seven after the reset; claiming it leaves six and frees
  // its heroes.
  expect(tasks()).toHaveLength(7);
  await game.doubleTap('OfferTaskItem#0/btnClaim');
  expect([tasks().length, taskService.getTaskOnlineHeroUids()]).toEqual([6, []]);
});

test('of two finished bounties claimed in a row each pays, and one tapped twice pays once', async () => {
  const game = await play('rich');
  const lots = vi.spyOn(Math, 'random').mockReturnValue(0.5);
  await game.gm('time', '+1d');
  lots.mockRestore();
  await game.open(OfferTaskView);
  // A bounty sent out sinks below the waiting ones, so each round finds another one to dispatch.
  for (let party = 0; party < 3; party++) {
    await game.tap('派 遣');
    await game.tap('一键上阵');
    await game.tap('btnDispatch');
  }
  game.skipServerTime(2 * DAY);
  await game.gm('time', '+1d');
  // The buttons are looked up before the first tap, so the taps fall on the first row twice and
  // then on the second, with no redraw in between.
  const rows = [0, 0, 1].map(row => game.find(`OfferTaskItem#${row}/btnClaim`)!);
  for (const button of rows) pointer.tap(button);
  await game.settle();
  const away = ServiceCenter.taskService.getTaskOnlineHeroUids();
  // Both claims carry index 0, because the second bounty has moved to the front once the first is
  // gone. The repeated tap sends nothing, and only the third party remains away.
  expect([game.sent(msgOffer.CSOfferClaim), away.length]).toEqual([[{ taskIdx: 0 }, { taskIdx: 0 }], 3]);

  // The finger that claims the last goes on to the 派遣 of a bounty that has moved up.
  await game.tap('OfferTaskItem#0/btnClaim');
  const { x, y } = pointer.position;
  expect(game.read('OfferTaskItem#0')).toContain('派 遣');
  // The pauses follow each other: a press after half a second is still ignored, and one 400 ms
  // later opens the window.
  for (const [pause, isHeard] of [
    [500, false],
    [400, true],
  ] as const) {
    await game.pass(pause);
    pointer.press(x, y);
    pointer.release(x, y);
    await game.settle();
    expect(game.isOpen(OfferDispatchView)).toBe(isHeard);
  }
});

test('the dot is lit for a waiting bounty, and when a party comes back', async () => {
  const game = await play('rich');
  const dot = RedBallTree.shared.createCoreNode(700301)!;
  const isLit = [];
  // With no end time the bounties wait and the dot is lit; with an end an hour ahead they are all
  // under way and it is dark.
  for (const endTime of [undefined, ServerTimeUtil.now() + HOUR]) {
    await game.session.push('SCOfferChange', { tasks: tasks().map(task => ({ ...task, endTime })) });
    await game.pass(600, 100);
    isLit.push(dot.active);
  }
  game.skipServerTime(HOUR);
  // Only the server's clock was moved, so a little over a minute is played through for the dot to
  // notice the finished bounties.
  await game.pass(61_000, 250);
  expect([...isLit, dot.active]).toEqual([true, false, true]);
});

test('the first bounties come with level 50, and no more that day', async () => {
  const game = await play('lv30');
  // Level 49 brings none and level 50 four; going on to 80 the same day adds no more.
  for (const [level, count] of [
    [49, 0],
    [50, 4],
    [80, 4],
  ]) {
    await game.gm('level', level);
    expect([tasks().length, ServiceCenter.taskService.checkOfferTaskRed()]).toEqual([count, count > 0]);
  }
});

test('a party is refused for too low a quality, too few stars or a copy, and the humblest is proposed', () => {
  // Unless told otherwise a hero is a copy of nobody but itself, as its own uid stands for its
  // kind.
  const envoy = (uid: number, qual: number, star = 0, same = uid) => ({ uid, qual, star, same });
  const needs = { hero: [5, 5, 2], star: 1 };
  const [plain, starred, low] = [envoy(1, 5), envoy(2, 5, 1), envoy(3, 2)];
  const seconds = [starred, envoy(4, 4, 1), envoy(5, 5), envoy(6, 5, 1, plain.same)];
  // Only the first second hero fits. The others fail by quality 4 where 5 is needed, by leaving
  // the party without a star, and by being a copy of the plain hero. The party is given in another
  // order than the needs, which does not matter.
  expect(seconds.map(second => meetsNeeds([low, second, plain], needs))).toEqual([true, false, false, false]);
  // The hero with three stars is passed over, since one star is enough; two heroes cannot fill
  // three places, so then there is no proposal.
  expect(humblestParty([envoy(7, 5, 3), starred, plain, low], needs)).toEqual([starred, plain, low]);
  expect(humblestParty([plain, starred], needs)).toBeUndefined();
});
