/*
 * Plays the welfare activities through their windows against a game world, from taps to owned
 * items and sent messages. Each test starts its own player with `play`, moves progress by `gm`
 * commands or by passing days, and then reads labels, red dots and holdings. The helpers below
 * open a page, pass days and clear reward panels. Steps within a test build on each other, so
 * their order matters.
 */
import { DAY } from '@server/kit/calendar';
import { type Play, play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { ViewUtil } from '@/game/view/ViewUtil';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Activity, Common, Material, Zhizun } = LocationIds;
const [SIGN_IN, SEVEN_DAYS, LEVELS, GODDESS, TREE, HONOUR] = [20201, 20301, 20401, 21201, 21401, 21501];
const [COINS, INGOTS, DIAMONDS] = [ResourceId.Coin, ResourceId.Gold, ResourceId.Diamond].map(id => ({
  t: MaterialType.Resource,
  id,
}));

const activities = () => ServiceCenter.activityService;
const openPage = (game: Play, actId: number) =>
  game.open(Activity.ActivityFuliCommonListView, { actEnterId: 70105, actId });

/**
 * Moves one day at a time and settles after each, so that every change of day is handled on its
 * own and not skipped over.
 */
async function passDays(game: Play, days: number): Promise<void> {
  for (let day = 0; day < days; day++) {
    // The world's clock and the game's idea of server time have to move together, or the two sides
    // would disagree on the day.
    game.world.shiftClock(DAY);
    game.skipServerTime(DAY);
    await game.settle();
  }
}

/** A reward panel lies over the window that caused it. */
async function dismissRewards(game: Play): Promise<void> {
  // Opening the panel yields the id by which it is then removed.
  ViewUtil.shared.removeView((await game.open<number>(Common.RewardPanel))!);
  await game.settle();
}

test('missed days can be signed later, three of them open the first marker, and a day to come only explains itself', async () => {
  const game = await play('new');
  await passDays(game, 2);
  await openPage(game, SIGN_IN);
  // Signs the third day first and the two missed ones after it; the order makes no difference to
  // the count of three.
  for (const day of [2, 0, 1]) await game.tap(`DailySingInItem#${day}`);
  expect([game.read('labelDays'), activities().checkActRedState(SIGN_IN)]).toEqual([['3天'], true]);
  await game.tap('markers#0');
  // The dot goes out with the first marker claimed, so no other sign-in reward is waiting.
  expect(activities().checkActRedState(SIGN_IN)).toBe(false);
  await game.tap('DailySingInItem#3');
  // The tap on the fourth day opened the item's info and sent nothing: the three messages are
  // those of the days signed before.
  expect([
    game.isOpen(Material.MaterialSimpleInfoView),
    game.sent(msgActivity.CSActivityAct11SignClaims).length,
  ]).toEqual([true, 3]);
});

test('the blessing of a level is offered, then claimed by itself, and hidden where nothing can be bought', async () => {
  const game = await play('lv30');
  await openPage(game, LEVELS);
  await game.tap('LevelRewardItem#0/领 取');
  await dismissRewards(game);
  // Stands in for a place where recharging is closed, which must turn the offered row into a
  // finished one.
  const closed = vi.spyOn(ServiceCenter.rechargeService, 'isCloseRecharge').mockReturnValue(true);
  // The change of level makes the open list redraw, so the row is described again under the mocked
  // answer. Level 32 below does the same after the mock is lifted.
  await game.gm('level', 31);
  expect(game.find('领取祝福')).toBeUndefined();
  closed.mockRestore();
  await game.gm('level', 32);
  await game.tap('领取祝福');
  expect(game.isOpen(Zhizun.ZhizunCardMainView)).toBe(true);

  // After the payment the same caption claims the blessing instead of leading to the card.
  await game.gm('pay', 8);
  ViewUtil.shared.removeAllDialog();
  await openPage(game, LEVELS);
  // Read before the claim, so the check below measures just what the blessing adds: 300 diamonds
  // and no ingots.
  const [diamonds, ingots] = [DIAMONDS, INGOTS].map(game.owned);
  expect(activities().checkActRedState(LEVELS)).toBe(true);
  await game.tap('领取祝福');
  expect([DIAMONDS, INGOTS].map(game.owned)).toEqual([diamonds + 300, ingots]);
  expect(activities().checkActRedState(LEVELS)).toBe(false);
});

test('a claimed chapter goes to the foot of the honour road', async () => {
  const game = await play('new');
  // Progress of 28 fills the first chapter and leaves the next at 28 of 48.
  await game.gm('progress', TaskType.StoryStage, 28);
  await openPage(game, HONOUR);
  await game.tap('ActHonourItem#0/btnClaim');
  // After the claim the top row is another finished chapter and the second an unfinished one, so
  // the claimed row no longer leads.
  expect([0, 1].map(row => game.read(`ActHonourItem#${row}`).slice(0, 2))).toEqual([
    ['通关方寸山', '28/28'],
    ['通关黑风岭', '28/48'],
  ]);
});

test('the tree pays what it shows times its luck, survives a refusal, and is bare after thirty shakes until the next day', async () => {
  const game = await play('rich');
  await openPage(game, TREE);
  // The refused shake must cost nothing and leave the button usable; the count of thirty below
  // also shows that it was not counted.
  game.world.switches.refuse[msgActivity.CSActivityAct23Buy.command] = ResultCode.Maintenance;
  await game.tap('btnShake');
  game.world.resetSwitches();

  const [promised, coins, ingots] = [Number(game.read('labelCoins')), game.owned(COINS), game.owned(INGOTS)];
  // Fixes the luck so that this shake pays double, which the check on the coins relies on.
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0.8);
  await game.tapHastily('btnShake');
  luck.mockRestore();
  // The first shake was free: coins rise by twice the promised sum, ingots stay, and the free
  // label is gone afterwards.
  expect([game.owned(COINS) - coins, game.owned(INGOTS), game.find('免费')]).toEqual([
    2 * promised,
    ingots,
    undefined,
  ]);
  await game.tapHastily('btnShake');
  // The second shake is the first to cost anything, 20 ingots, and a hasty tap must charge it just
  // once.
  expect(game.owned(INGOTS)).toBe(ingots - 20);

  // Two shakes are already made, so these 28 bring the total to thirty.
  for (let shake = 2; shake < 30; shake++) await game.tap('btnShake');
  expect([game.find('btnShake'), ...['labelTitle', 'labelLeft'].flatMap(game.read)]).toEqual([
    undefined,
    '今日摇钱次数已达上限',
    '今日剩余摇钱次数:0/30',
  ]);
  // A new day resets the count, and the first shake is free again.
  await passDays(game, 1);
  await game.tap(`tab${TREE}`);
  expect([game.read('labelFree'), game.read('labelLeft')]).toEqual([['免费'], ['今日剩余摇钱次数:30/30']]);
});

test('the seven days tell when each can be claimed, and end with the last', async () => {
  const game = await play('new');
  await game.open(Activity.SevenDayMainView);
  // Boxes count from 0, so this is the second day, claimable tomorrow: the idle button says so and
  // the trigger ends in 1.
  await game.tap('days#1');
  expect([game.read('btnIdle'), game.triggers.at(-1)]).toEqual([
    ['次日领取'],
    'trigger_activite_item_click1',
  ]);
  // The third day is more than one day off, so it shows the tip and neither button.
  await game.tap('days#2');
  expect([game.read('labelTips'), game.find('btnIdle'), game.find('btnClaim')]).toEqual([
    ['第3天登录可领取'],
    undefined,
    undefined,
  ]);
  // Enough days for all seven to be reached before the first is claimed.
  await passDays(game, 8);
  // No day is tapped here: after each claim the window itself moves on to the next unclaimed one.
  for (let day = 1; day <= 7; day++) {
    await game.tap('btnClaim');
    await dismissRewards(game);
  }
  // With the seventh claim the activity closes, and its window with it.
  expect([game.isOpen(Activity.SevenDayMainView), activities().activityIsOpenByActId(SEVEN_DAYS)]).toEqual([
    false,
    false,
  ]);
});

test('the goddess comes once her three tasks are claimed and the second of the seven days too', async () => {
  const game = await play('rich');
  await game.gm('progress', TaskType.SoaringTitle, 3);
  await game.gm('progress', TaskType.Summon, 30);
  await game.open(Activity.JiuTianXuanNvView);
  for (let task = 0; task < 3; task++) {
    await game.tap('领取');
    await dismissRewards(game);
  }
  // With three of four tasks met the final button must not grant the goddess, and no red dot may
  // call for it.
  await game.tap('btnEnd');
  expect([game.read('labelProgress'), activities().checkActRedState(GODDESS)]).toEqual([
    ['任务进度：3/4'],
    false,
  ]);
  // Sends the request past the button while a task is still missing; the steps below still expect
  // the prize to be waiting.
  activities().endClaimsAct21(GODDESS);
  await passDays(game, 1);
  // The new day makes the second of the seven days claimable, which lights the dot here as well.
  expect(activities().checkActRedState(GODDESS)).toBe(true);

  // This task's button leads to the seven days, where the second box is then claimed.
  await game.tap('tasks#1/btnReady');
  await game.tap('days#1');
  await game.tap('btnClaim');
  ViewUtil.shared.removeAllDialog();
  await game.open(Activity.JiuTianXuanNvView);
  const goddess = { t: MaterialType.Hero, id: 1250290 };
  // Counted just before the claim, so that the double tap must add exactly one hero and close the
  // window.
  const had = game.owned(goddess);
  await game.doubleTap('btnEnd');
  expect([game.owned(goddess) - had, game.isOpen(Activity.JiuTianXuanNvView)]).toEqual([1, false]);
});
