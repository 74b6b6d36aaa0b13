/*
 * Plays the pass through its windows in a simulated game: claims, the card, the seasons and the
 * stage fights. Each test begins its own game with play, sets the scene by gm commands, and then
 * taps like a player. It is judged by the texts and windows on the screen, by the messages sent
 * and by the record of the season.
 */
import { type Play, play } from '@test/support/play';
import { opening } from '@test/support/waiting';
import { expect, test } from 'vitest';
import { ROAD_INDEX, SoaringEntrance } from '@/core/const/activity/soaring';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgActivity } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { passOf } from './pass';

const { Battle, Call, Common, MainCity, Package, Soaring } = LocationIds;
const [actId, SIBLING, SECOND, CARD] = [20101, 20102, 20103, 100401];

const activities = () => ServiceCenter.activityService;
const header = (game: Play) => ['labelLevel#0', 'labelExp'].flatMap(game.read);
/**
 * Reads the top three rows, so the order of the list is checked along with the texts.
 */
const titles = (game: Play) => [0, 1, 2].flatMap(row => game.read(`SoaringTaskItem#${row}/labelTitle`));

test('deeds elsewhere fill the tasks, their points the levels, and only the first claim offers the card', async () => {
  const game = await play('new');
  await game.gm('progress', TaskType.Summon, 12);
  // The 12 summons leave something to claim in type 1 and nothing in type 2.
  expect([1, 2].map(type => activities().act8TaskRecieveType(type, SoaringEntrance.One))).toEqual([
    true,
    false,
  ]);
  // Opened with 20102, yet the level rewards claimed below are found in the record of 20101.
  await game.open(Soaring.SoaringMainView, { actId: SIBLING, index: 1 });
  await game.doubleTap('SoaringTaskItem#0/btnClaim');
  expect(game.isOpen(Soaring.SoaringBuyView)).toBe(true);
  await game.tap('btnClose');
  expect([header(game), titles(game)]).toEqual([
    ['飞升等级：1/60', '20/100'],
    ['召唤伙伴10次', '召唤伙伴20次', '召唤伙伴30次'],
  ]);
  // The record holds a claimed task by now, so this claim must not bring the offer again.
  await game.tap('SoaringTaskItem#0/btnClaim');
  expect([game.isOpen(Soaring.SoaringBuyView), activities().act8RewardRecieve(SoaringEntrance.One)]).toEqual([
    false,
    true,
  ]);

  await game.tap('等级奖励');
  await game.tap('imgBtn');
  // One tap fetches both levels; upgradeIds stays empty because no card has been paid.
  expect([passOf(actId).gotIds, passOf(actId).upgradeIds, game.isOpen(Common.RewardPanel)]).toEqual([
    [10001, 10002],
    [],
    true,
  ]);
  // Another deed changes the record while the page is open, and must not send the level claim a
  // second time.
  await game.gm('progress', TaskType.Summon, 1);
  expect(game.sent(msgActivity.CSActivityAct8LevelClaims)).toHaveLength(1);
});

test('an impatient finger claims all that is reached, and is not led away by the task that moves up then', async () => {
  const game = await play('new');
  // 31 is past the goals of 10, 20 and 30 but short of 45, so the task of 45 is the one left on
  // top.
  await game.gm('progress', TaskType.Summon, 31);
  await game.open(Soaring.SoaringMainView, { actId: SIBLING, index: 1 });
  await game.tap('SoaringTaskItem#0/btnClaim');
  // The first claim has brought the offer of the card, which must go before the rows can be
  // tapped.
  await game.tap('btnClose');
  // When the last reward is taken, an unfinished task moves under the finger. That the pass is
  // still open shows that no tap has set off its jump.
  await game.tapHastily('SoaringTaskItem#0/btnClaim');
  expect([titles(game)[0], game.isOpen(Soaring.SoaringMainView)]).toEqual(['召唤伙伴45次', true]);
});

test('the card outlasts other notices until it is paid, and then pays its points and the levels behind', async () => {
  const game = await play('new');
  await game.open(Soaring.SoaringMainView, { actId });
  await game.tap('imgActivate');
  await game.tap('68元');
  // The record changes while the offer is open; that alone must not close it.
  await game.gm('progress', TaskType.Summon, 1);
  expect(game.isOpen(Soaring.SoaringBuyView)).toBe(true);
  await game.gm('pay', CARD);
  // The payment lifts the record to level 10 and brings ten rewards of each kind without a further
  // tap.
  const { level, gotIds, upgradeIds } = passOf(actId);
  expect([game.isOpen(Soaring.SoaringBuyView), level, gotIds.length, upgradeIds.length]).toEqual([
    false,
    10,
    10,
    10,
  ]);
  // The button that led to the offer goes once the card is owned.
  expect([ServiceCenter.playerService.userInfo.label, game.find('imgActivate')]).toEqual([
    100100002,
    undefined,
  ]);
});

test('the second edition counts by itself, shows whole days and the top level, and goes with its season', async () => {
  const game = await play('new');
  await game.open(Soaring.SoaringMainViewTwo, { actId: SECOND });
  // The season is not running until the activity command below, so the window answers with a tip.
  expect(game.tips()).toEqual(['活动未开启']);
  await game.gm('progress', TaskType.Summon, 1);
  await game.gm('activity', SECOND, 45 * 24 + 3);
  // More points than the levels take, so the header has to stop at 60/60 and show no numbers for
  // the next level.
  await game.gm('soaring', 20_000);
  await game.open(Soaring.SoaringMainViewTwo, { actId: SECOND });
  expect(header(game)).toEqual(['飞升等级：60/60', '已满级']);
  // The season was given 45 days and 3 hours; a moment later the hours may already read 02.
  expect(game.read('labelTime')[0]).toMatch(/^45天0[23]:\d\d:\d\d$/);
  await game.tap('挑战任务');
  // The tab of the road belongs to the first edition alone.
  expect(game.find('破碎虚空')).toBeUndefined();
  await game.tap('SoaringTaskItem#0/btnGo');
  // The jump has arrived, and the pass has closed behind it.
  expect([game.isOpen(Call.CallMainView), game.isOpen(Soaring.SoaringMainViewTwo)]).toEqual([true, false]);
  await game.open(Soaring.SoaringMainViewTwo, { actId: SECOND });
  // Zero hours end the season while its window is open.
  await game.gm('activity', SECOND, 0);
  expect(game.isOpen(Soaring.SoaringMainViewTwo)).toBe(false);
});

test('only the present stage is fought, and the road opens again in the city; at its end nothing is', async () => {
  const game = await play('rich', { mainScreen: true });
  await game.gm('soaring', 0, 1);
  const { exp } = passOf(actId);
  await game.open(Soaring.SoaringMainView, { actId, index: ROAD_INDEX });
  await game.pass(100);
  expect(passOf(actId).redBall).toBe(false);
  // The points count from 0, so this is the third stage, still ahead of the player. Its card
  // opens, but the battle button sends nothing.
  await game.tap('roadPoints#2');
  await game.tap('btnBattle');
  expect([game.read('labelTitle'), game.sent(msgActivity.CSActivityAct8Battle)]).toEqual([['第3关'], []]);
  await game.tap('btnClose');
  await game.tap('imgBattleBtn');
  // The stage and the points checked below show that the double tap has fought just once.
  await game.doubleTap('btnBattle');
  await game.pass(1000, 100);
  expect([game.isOpen(Battle.CoreBattleUI), game.isOpen(Soaring.SoaringMainView)]).toEqual([true, false]);
  // At most 60 rounds, so a fight that does not end fails the test instead of hanging it.
  for (let waits = 0; waits < 60 && !game.isOpen(Soaring.SoaringMainView); waits++)
    await game.pass(1000, 100);
  expect([game.isOpen(MainCity.MainCityMapView), passOf(actId).stageId, passOf(actId).exp]).toEqual([
    true,
    10003,
    exp + 80,
  ]);
  expect(game.find('imgBattleBtn')).toBeDefined();

  // With the whole road behind him the player finds the passed mark where the battle button was.
  await game.gm('soaring', 0, 30);
  expect([game.find('imgBattleBtn'), game.find('imgPassed')]).toEqual([undefined, expect.anything()]);
});

test('a newcomer wins a stage before the city is open, and comes back without a word about it', async () => {
  const game = await play('new', { inStory: true });
  await game.gm('task', 20);
  await game.gm('soaring', 0, 1);
  await game.open(Soaring.SoaringMainView, { actId, index: ROAD_INDEX });
  await game.tap('imgBattleBtn');
  await game.tap('btnBattle');
  // No city is awaited between the fight and the pass, since a newcomer has none yet.
  await opening(game, Battle.CoreBattleUI);
  await opening(game, Soaring.SoaringMainView);
  expect([passOf(actId).stageId, game.tips()]).toEqual([10002, []]);
});

test('a lost stage leads back to the road, where it waits still, once the player has closed his bag', async () => {
  const game = await play('new', { mainScreen: true });
  await game.gm('soaring', 0, 29);
  await game.open(Soaring.SoaringMainView, { actId, index: ROAD_INDEX });
  await game.tap('imgBattleBtn');
  await game.tap('btnBattle');
  await opening(game, Common.CommonBattleFailView);
  // Opened on the way back from the lost fight, the bag has to hold the road off.
  await game.open(Package.PackageMainView);
  await opening(game, MainCity.MainCityMapView);
  // Leaves time for the pass to open, so that the check below means something.
  await game.pass(1000, 100);
  expect(game.isOpen(Soaring.SoaringMainView)).toBe(false);
  // Closing the bag is what lets the road come back.
  LocationUtil.shared.removeLocationView(Package.PackageMainView);
  await opening(game, Soaring.SoaringMainView);
  expect([passOf(actId).stageId, game.find('imgBattleBtn')]).toEqual([10030, expect.anything()]);
});
