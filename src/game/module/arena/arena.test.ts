/*
 * Plays the arena through its windows, from the tap on a figure to the state it leaves behind.
 * Each test starts a game from a named player, sets rank or challenges with a `gm` command, and
 * then compares what is on the screen with the messages sent and the items owned. Together they
 * cover a won and a lost duel, a result window that fails, the purchase of a challenge, and the
 * ladder with its menu and dots.
 */
import { standIn } from '@test/support/mainScreen';
import { play } from '@test/support/play';
import { opening } from '@test/support/waiting';
import { expect, test } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { msgArena, msgFriend } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Arena, Battle, Common, MainCity } = LocationIds;
const INGOTS = { t: MaterialType.Resource, id: ResourceId.Gold };
const HONOUR = { t: MaterialType.Resource, id: 100000008 };
/**
 * The slots are named by their place in the enemy list; in these tests the player's own figure is
 * the sixth.
 */
const [FIRST, FARTHEST, OWN] = ['slots#0', 'slots#1', 'slots#5'];

test('a won duel takes the rank, shows its result and leads back to the arena', {
  timeout: 60_000,
}, async () => {
  const game = await play('rich', { mainScreen: true });
  // Rank 11 is just outside the ten who may challenge the first.
  await game.gm('arena', 11);
  await game.open(Arena.ArenaMainView, { tab: 1 });
  await game.tap(OWN);
  await game.tap(FIRST);
  // Neither the own figure nor the first sends a battle; the tap on the first is answered by the
  // tip about the top ten.
  expect([game.tips(), game.sent(msgArena.CSArenaBattle)]).toEqual([['暂未开放', '前十玩家可挑战'], []]);

  // Read before the duel, because the figures are drawn anew once the ranks have changed.
  const [place, name] = game.read(FARTHEST);
  await game.doubleTap(FARTHEST);
  await opening(game, Common.CommonArenaResultView);
  expect([game.read('rankLabel'), game.read('titleDecLabel').join('')]).toEqual([
    [`排名:${place.match(/\d+/)}`],
    expect.stringContaining(name),
  ]);
  await opening(game, Arena.ArenaMainView);
  expect([game.isOpen(MainCity.MainCityMapView), game.isOpen(Battle.CoreBattleUI)]).toEqual([true, false]);
  // The own figure now shows the place that was the opponent's, and the double tap has led to a
  // single battle request.
  expect([game.read(OWN)[0], game.sent(msgArena.CSArenaBattle).length]).toEqual([place, 1]);
});

test('a lost duel keeps the rank, pays the consolation and uses a challenge', {
  timeout: 60_000,
}, async () => {
  const game = await play('lv30', { mainScreen: true });
  // From rank 6 the first may be challenged, so this duel is really fought.
  await game.gm('arena', 6);
  await game.open(Arena.ArenaMainView);
  const [name] = game.read(`${FIRST}/labelName`);
  const left = () => ServiceCenter.timesService.getSubNumById(TimesId.AreanChallenge);
  // Taken before the duel, so that the end can compare differences and doesn't depend on what the
  // sample player owns.
  const [fame, challenges] = [game.owned(HONOUR), left()];
  await game.tap(FIRST);
  await opening(game, Common.CommonArenaResultView);
  expect([game.read('titleDecLabel').join(''), game.read('rankLabel')]).toEqual([
    `你被${name}击败了`,
    ['排名:6'],
  ]);
  await game.pass(500, 100);
  await game.doubleTap('rewardButton');
  await opening(game, Arena.ArenaMainView);
  expect([game.isOpen(MainCity.MainCityMapView), game.isOpen(Battle.CoreBattleUI)]).toEqual([true, false]);
  // The defeat pays 10 honour and uses one challenge.
  expect([game.owned(HONOUR) - fame, challenges - left(), game.errors]).toEqual([10, 1, []]);
});

test('a duel whose result fails to show pays by tips and leads back all the same', {
  timeout: 60_000,
}, async () => {
  const game = await play('lv30', { mainScreen: true });
  await game.gm('arena', 6);
  await game.open(Arena.ArenaMainView);
  // Leaves the result window without a script to show, so the way back must not depend on it.
  standIn({ [Common.CommonArenaResultView]: undefined });
  await game.tap(FIRST);
  await opening(game, Arena.ArenaMainView);
  expect([game.isOpen(MainCity.MainCityMapView), game.isOpen(Battle.CoreBattleUI)]).toEqual([true, false]);
  expect(game.tips().join()).toContain('荣誉');
});

test('without challenges a duel follows its purchase, and a refused one leaves the page working', async () => {
  const game = await play('rich');
  const most = ServiceCenter.timesService.getTimesMax(TimesId.AreanChallenge);
  const ingots = game.owned(INGOTS);
  // Uses up the whole day's number, so that the next tap has to offer a purchase.
  await game.gm('times', TimesId.AreanChallenge, most);
  await game.open(Arena.ArenaMainView);
  await game.tap(FARTHEST);
  await game.tap('取消');
  // Declining the offer sends no battle, and with no challenge left the arena has no red dot to
  // show.
  expect([game.sent(msgArena.CSArenaBattle), ServiceCenter.arenaService.checkArenaRedState()]).toEqual([
    [],
    false,
  ]);

  // The refusal stays switched on for the rest of the test, so both later requests meet it.
  game.world.switches.refuse[msgArena.CSArenaBattle.command] = ResultCode.Maintenance;
  await game.tap(FARTHEST);
  await game.tap('确定');
  // The purchase took 10 ingots, and the refused battle didn't use the challenge it bought.
  expect([game.read('labelTimes'), ingots - game.owned(INGOTS)]).toEqual([[`剩余挑战次数:1/${most}`], 10]);
  await game.tap(FARTHEST);
  // A second request shows that the refusal left the figures open to taps.
  expect(game.sent(msgArena.CSArenaBattle)).toHaveLength(2);
});

test('the ladder has a menu for the others, and a look at the achievements puts their dot out', async () => {
  const game = await play('rich');
  // At rank 2 the player's own row has index 1, and the row above it belongs to somebody else.
  await game.gm('arena', 2);
  await game.open(Arena.ArenaMainView);
  expect(game.find('dotRank')).toBeDefined();
  await game.tap('btnRank');
  await game.tap('ArenaRankRewardItem#1/imageRow');
  // A tap on the own row opens no menu.
  expect([game.read('labelMyRank'), game.find('boxMenu')]).toEqual([['我的排名:  2'], undefined]);
  await game.tap('ArenaRankRewardItem#0/imageRow');
  await game.tap('加好友');
  const [first] = ServiceCenter.arenaService.getRankInfo()!.uids;
  // The request goes to the holder of the first rank, and choosing an entry closes the menu.
  expect([game.sent(msgFriend.CSFriendApply), game.find('boxMenu')]).toEqual([
    [{ uids: [first] }],
    undefined,
  ]);

  await game.tap('排名成就');
  const isGranted = (row: number) => !!game.find(`ArenAattainmentRewardItem#${row}/imageDone`);
  expect([isGranted(0), isGranted(1), game.read('ArenAattainmentRewardItem#1')[0]]).toEqual([
    false,
    true,
    '1800名',
  ]);
  // Both dots are drawn from the same state, so the look at the tab puts out the one on the
  // arena's page as well.
  expect([game.find('dotAchievements'), game.find('dotRank')]).toEqual([undefined, undefined]);
});
