/*
 * Plays the daily window from end to end: claiming, boxes, the ways that lead to other windows,
 * the change of day and the buying back of missed uses. A test starts a game from a named state,
 * shapes it with gm commands and clock shifts, drives it by taps and compares labels, service
 * values and open windows. listOf, rowAt and rowOf work on the tab that is shown, so the window
 * has to be open before they are called.
 */
import { timedEvent } from '@content/table/adventure/dailyTasks';
import { ingots } from '@content/table/amounts';
import { JumpId } from '@content/table/ids';
import { DAY } from '@server/kit/calendar';
import { timesLeft } from '@server/ledger/times';
import { restart } from '@test/support/game';
import { type Play, play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { type DailyTaskDefine, DailyTaskTimeDefine } from '@/config/rows/task';
import { COPY_WINDOW, CopyTab } from '@/core/const/adventure/copy';
import { DailyTaskType } from '@/core/const/adventure/dailyTask';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType, timesSpent } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { type Node, pointer } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgDailytask } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { DailyTaskItem } from './DailyTaskItem';

const { Sect } = LocationIds;
const { DailyTaskMainView, RetrieveView } = LocationIds.DailyTask;
const service = () => ServiceCenter.dailyTaskService;

/**
 * The list is reached by climbing from a drawn item, so at least one row must be on screen.
 */
const listOf = (game: Play) =>
  (game.find('DailyTaskItem')!.parent!.parent!.parent as Node).getComponent(
    CustomListScript<DailyTaskDefine>,
  )!;

/** Scrolls to a row of the shown tab. */
function rowAt(game: Play, index: number): DailyTaskItem {
  listOf(game).scrollToItem(index);
  return listOf(game).getItemByIndex(index)!.getComponent(DailyTaskItem)!;
}

/**
 * The name is sought in the list's data, not among the drawn items, so a row that is scrolled out
 * of view is found too. The index is the place after ranking, which can change with each refresh.
 */
const rowOf = (game: Play, name: string) =>
  rowAt(
    game,
    listOf(game)
      .getDataSource()
      .findIndex(({ cfgData }) => cfgData.name === name),
  );

test('claimed tasks fill the bar, its box pays once, and the dot goes out', async () => {
  const game = await play('lv30');
  await game.gm('task', 38);
  await game.gm('progress', TaskType.Summon, 2);
  await game.gm('progress', TaskType.IngotsSpent, 620);
  await game.open(DailyTaskMainView);
  expect(game.read('DailyTaskItem#0')).toEqual(expect.arrayContaining(['元宝消耗', '还需消耗：280']));
  // Each claim is tapped twice in a row. Three claims bring 30 points and leave no button to
  // claim; the red dot stays lit because the box at 30 is still unopened.
  for (let claims = 0; claims < 3; claims++) await game.doubleTap('领 取');
  expect([game.read('labelScore'), game.find('领 取'), service().DailyTaskRed()]).toEqual([
    ['30'],
    undefined,
    true,
  ]);
  const texts = listOf(game)
    .getDataSource()
    .flatMap((_, index) => vantreth.texts(rowAt(game, index).node));
  // The claimed summoning task must still be listed, and once only. Some locked row must begin
  // with a single digit, the number of tasks after which it opens.
  expect(texts.filter(text => text === '伙伴召唤')).toHaveLength(1);
  expect(texts).toContainEqual(expect.stringMatching(/^\d个任务后开启/));

  const before = game.owned(ingots(0));
  // The box is tapped twice as well: a gain of 60 ingots, not 120, shows that it paid once, and
  // with it the last reason for the dot is gone.
  await game.doubleTap('imageChest#0');
  expect([game.owned(ingots(0)) - before, service().DailyTaskRed(), game.errors]).toEqual([60, false, []]);
});

// pause is the time between two taps, late the part of it during which the answer is held back,
// and further the number of taps that follow once nothing is left to claim.
test.each([
  { pause: 300, late: 0, further: 9 },
  { pause: 800, late: 0, further: 1 },
  { pause: 1600, late: 1500, further: 1 },
])(
  'a tap every $pause ms, answered after $late, claims all that is counted, and then leads nowhere',
  async ({ pause, late, further }) => {
    const game = await play('lv30');
    await game.gm('progress', timesSpent(TimesId.Exdungeon), 3);
    await game.open(DailyTaskMainView);
    expect(game.read('DailyTaskItem#0')).toEqual(expect.arrayContaining(['经验副本', '待领取：3次']));
    const claimable = () =>
      listOf(game)
        .getDataSource()
        .filter(({ cfgData }) => service().DailyTaskRecieve(cfgData.id));
    await game.tap('DailyTaskItem#0/btnClaim');
    // Later taps press this point of the screen instead of a named button, so they hit whatever
    // the refreshed list has put there. That is how a tap meant for a claim could land on a button
    // that leads away.
    const { x, y } = pointer.position;
    const tap = async () => {
      // For a pause of 1600 and a late of 1500, 100 ms pass before the press and 1500 after it, so
      // the presses stay 1600 ms apart.
      await game.pass(pause - late);
      await game.beforeAnswers(async () => {
        pointer.press(x, y);
        pointer.release(x, y);
        await game.pass(late);
      });
    };
    while (claimable().length > 0) await tap();
    for (let count = 0; count < further; count++) await tap();
    expect([game.isOpen(DailyTaskMainView), game.isOpen(LocationIds.DailyTask.DailyTaskTipsView)]).toEqual([
      true,
      false,
    ]);
    // After a longer rest the same spot must lead away again. In the first case the rest is 800 +
    // 300 = 1100 ms, against the 300 ms between the taps before it.
    await game.pass(800);
    await tap();
    expect(game.isOpen(DailyTaskMainView)).toBe(false);
  },
);

test('every row tells the uses that the world still grants, cards included', async () => {
  const game = await play('rich');
  await game.gm('time', '+30d');
  game.skipServerTime(30 * DAY);
  const { cfgService, playerService } = ServiceCenter;
  const counted = cfgService.dailyTaskContainer.dailyTaskMap.where({ type: DailyTaskType.Counted });
  // One use of every counted task is spent, so a row that merely showed the full allowance would
  // fail.
  for (const { cfgData } of counted) await game.gm('times', cfgData.frequency, 1);
  await game.open(DailyTaskMainView);
  const shown = counted.map(({ cfgData }) => rowOf(game, cfgData.name).labelLeft.text);
  // The expected numbers come from the world's own ledger and not from the client's services, so a
  // miscount in the client can't appear on both sides of the comparison.
  const granted = game.world.turn(turn => {
    const role = turn.role(playerService.userInfo.uid)!;
    return counted.map(({ cfgData }) => `剩余次数：${timesLeft(role, cfgData.frequency!)}`);
  });
  expect(shown).toEqual(granted);
});

test('a card that is credited while the window is open raises the uses at once', async () => {
  const game = await play('lv30');
  await game.open(DailyTaskMainView);
  const left = (name: string) => rowOf(game, name).labelLeft.text;
  expect([left('龙宫寻宝'), left('捉妖')]).toEqual(['剩余次数：1', '剩余次数：5']);
  await game.gm('pay', 7);
  await game.gm('pay', 8);
  await game.settle();
  // Both rows are read again without reopening the window: one goes from 1 use to 2, the other
  // from 5 to 10.
  expect([left('龙宫寻宝'), left('捉妖')]).toEqual(['剩余次数：2', '剩余次数：10']);
});

test('the way to each copy ends at its own tab', async () => {
  const game = await play('rich');
  const tabs: (number | undefined)[] = [];
  for (const copy of ['材料副本', '经验副本', '龙宫寻宝', '西天取经']) {
    await game.open(DailyTaskMainView);
    await game.tap(rowOf(game, copy).btnGo);
    expect(game.isOpen(DailyTaskMainView)).toBe(false);
    tabs.push(game.find('tabs')?.getComponent(TabsScript)?.index);
    // The copy window is removed before the next round; otherwise the tabs found there could be
    // those of the previous copy.
    LocationUtil.shared.removeLocationView(COPY_WINDOW);
  }
  expect(tabs).toEqual([CopyTab.Material, CopyTab.Exp, CopyTab.Treasure, CopyTab.West]);
});

test.each([
  ['宗门任务', Sect.SectTaskView],
  ['三界行镖', Sect.EscortUpgradeView],
])('the way to %s leads through the hall to its window', async (name, viewId) => {
  const game = await play('rich');
  await game.open(DailyTaskMainView);
  await game.tap(rowOf(game, name).btnGo);
  expect([DailyTaskMainView, Sect.SectMainView, viewId].map(game.isOpen)).toEqual([false, true, true]);
});

test('a road that is closed for the night says when it opens, and leads nowhere until then', async () => {
  const game = await play('rich');
  await game.gm('activity', '10401 0');
  await game.open(DailyTaskMainView);
  // The row is fetched once and kept. After the activity opens, its tip must change from the
  // opening hours to the points in this same item, with no reopening or scrolling between.
  const row = rowOf(game, '三界行镖');
  expect(row.labelTips.text).toBe('每日6:00~24:00开启');
  await game.tap(row.btnGo);
  expect(game.isOpen(DailyTaskMainView)).toBe(true);
  await game.gm('activity', '10401 1');
  expect(row.labelTips.text).toBe('活跃度：2/次');
});

test('the new day reaches an open window', async () => {
  const game = await play('rich');
  await game.open(DailyTaskMainView);
  await game.tap('imageChest#0');
  const missed = service().getMissed(1);
  expect(service().boxIdClaimes).toEqual([30]);
  game.world.shiftClock(DAY);
  game.skipServerTime(DAY);
  // The clocks jump by a day while the window stays open. A little over a minute then runs, in
  // which the window has to notice the new day without a tap.
  await game.pass(61_000, 250);
  // The day's points and the opened boxes start afresh, whereas the score that pays for missed
  // uses stands at 480.
  expect([game.read('labelScore'), service().boxIdClaimes, service().score]).toEqual([['0'], [], 480]);
  expect(service().getMissed(1)).toBeGreaterThan(missed);
  expect(game.read('DailyTaskItem#0')).toEqual(expect.arrayContaining(['每日登录', '领 取']));
});

test('who was away for three days finds a fresh day, his savings, and three days to buy back', async () => {
  const game = await play('lv30');
  await game.gm('progress', TaskType.Summon, 2);
  await game.open(DailyTaskMainView);
  for (const target of ['领 取', '领 取', '领 取', 'imageChest#0']) await game.tap(target);
  await game.gm('times', TimesId.Longgong, 1);
  const savings = service().score;
  expect(service().boxIdClaimes).toEqual([30]);

  game.world.loseLines();
  // Four days on, three whole days lie between the last visit and today, hence the 3 missed uses
  // expected below. The connection is cut first, so the client doesn't live through the change of
  // day but finds it after the restart.
  game.world.shiftClock(4 * DAY);
  await restart(game);
  await game.open(DailyTaskMainView);
  expect([game.read('labelScore'), service().boxIdClaimes, service().score]).toEqual([['0'], [], savings]);
  expect([service().getMissed(6), ServiceCenter.timesService.getSubNumById(TimesId.Longgong)]).toEqual([
    3, 1,
  ]);
  expect(service().getTask(24)).toMatchObject({ completeNum: 1, claimsNum: 0 });
});

test('missed uses are chosen by slider and buttons, and come back to their counter', async () => {
  const game = await play('rich');
  await game.open(DailyTaskMainView);
  await game.tap('资源找回');
  await game.tap('DailyTaskItem#0/btnClaim');
  await game.tap('确定');
  // Nothing has been used yet, so confirming sends no message and leaves the window open to be
  // cancelled.
  expect([game.read('labelCost'), game.sent(msgDailytask.CSDailytasktimeRetrieve)]).toEqual([['0'], []]);
  await game.tap('取消');

  await game.gm('times', TimesId.Exdungeon, 3);
  const left = ServiceCenter.timesService.getSubNumById(TimesId.Exdungeon);
  await game.tap('DailyTaskItem#0/btnClaim');
  expect([game.read('labelCost'), service().RetrieveRed(1)]).toEqual([['10'], true]);
  const middleOf = (id: string) => game.find(id)!.toGlobal({ x: 28, y: 28 });
  async function chooseNone(): Promise<void> {
    const less = middleOf('btnLess');
    pointer.press(less.x, less.y);
    // With a repeat of 200 ms, holding for 700 ms makes four steps: at once and after 200, 400 and
    // 600 ms. The cost of 10 stands for two uses at 5, so this reaches zero and also presses on
    // beyond it.
    await game.pass(700, 50);
    pointer.release(less.x, less.y);
    expect(game.read('labelCost')).toEqual(['0']);
  }
  await chooseNone();

  const knob = middleOf('imgCore');
  pointer.press(knob.x, knob.y);
  pointer.move(knob.x + 20, knob.y);
  pointer.release(knob.x + 20, knob.y + 400);
  // The knob was let go 400 below the slider, so this move must no longer drag it. The cost stays
  // at 5, one use.
  pointer.move(knob.x + 300, knob.y);
  await game.pass(500, 50);
  expect(game.read('labelCost')).toEqual(['5']);
  await game.doubleTap('确定');
  // Two quick taps on the confirm button buy one use, not two: 480 - 5 = 475.
  expect([game.isOpen(RetrieveView), service().score, service().dayScore]).toEqual([false, 475, 112]);
  expect(ServiceCenter.timesService.getSubNumById(TimesId.Exdungeon)).toBe(left + 1);
  expect(game.read('DailyTaskItem#0/labelCount')).toEqual(['1']);

  await game.tap('DailyTaskItem#0/btnClaim');
  await chooseNone();
  const told = game.tips().length;
  await game.tap('确定');
  // Zero was chosen although a use could be bought, so confirming just closes the window, with no
  // new tip and no points spent.
  expect([game.isOpen(RetrieveView), game.tips().length, service().score]).toEqual([false, told, 475]);
});

test('missed uses that are counted anew on a slow line are bought back as they were counted first, and their answer leaves those of another activity', async () => {
  const game = await play('rich');
  game.world.shiftClock(DAY);
  game.skipServerTime(DAY);
  await game.pass(61_000, 250);
  await game.gm('times', TimesId.Exdungeon, 3);
  const savings = service().score;
  await game.beforeAnswers(async () => {
    // Both orders are placed before the first is answered. The second presses the minus button
    // once less and so asks for more, yet only the first may count: the score falls by 5, the
    // price of one use.
    for (const steps of [['btnLess', 'btnLess'], ['btnLess']]) {
      await game.open(RetrieveView, { id: 1 });
      for (const button of [...steps, 'btnOk']) await game.tap(button);
      LocationUtil.shared.removeLocationView(RetrieveView);
    }
    // This window belongs to another activity, whose missed uses don't shrink, so the answer to
    // the first order must leave it open.
    await game.open(RetrieveView, { id: 2 });
  });
  expect([savings - service().score, game.isOpen(RetrieveView)]).toEqual([5, true]);
});

test('an event that runs is listed first, and only its button leads away', async () => {
  const game = await play('rich');
  const { cfgService, activityService } = ServiceCenter;
  const events = [3, 4].map(acttype =>
    timedEvent({
      id: acttype,
      acttype,
      name: `盛会${acttype}`,
      way: JumpId.Shop,
      open: 1,
      des: '同乐',
      when: '正午',
    }),
  );
  vi.spyOn(cfgService.dailyTaskContainer.dailyTaskTimeMap, 'values').mockReturnValue(
    events.map(row => new DailyTaskTimeDefine(row, cfgService.cfg)),
  );
  // Only type 4 runs. It ranks 0 and type 3 ranks 1, so the second event of the table moves to the
  // top.
  vi.spyOn(activityService, 'activityIsOpenByActTypeId').mockImplementation(type => type === 4);
  await game.open(DailyTaskMainView);
  await game.tap('限时活动');
  await game.tap('DailyTaskItem#1/btnGo');
  expect(game.read('DailyTaskItem#0')).toEqual(['盛会4', '正午', '前 往']);
  // The first attempt to show the shop yields no view, and the daily window must stay. The second
  // attempt goes through, and the daily window must give way.
  vi.spyOn(LocationUtil.shared, 'showLocationView').mockResolvedValueOnce(undefined);
  for (const comes of [false, true]) {
    await game.tap('DailyTaskItem#0/btnGo');
    expect([DailyTaskMainView, LocationIds.Shop.ShopMain].map(game.isOpen)).toEqual([!comes, comes]);
  }
  vi.restoreAllMocks();
});

test('no way to grow stronger is lit while the window to which it leads is closed', async () => {
  const game = await play('new');
  await game.gm('task', 32);
  await game.open(DailyTaskMainView);
  await game.tap('我要变强');
  // The row must hide its button and name the tasks still to be done, as the gate found by
  // closedGate is shut.
  expect(rowOf(game, '神装').btnGo.visible).toBe(false);
  expect(rowOf(game, '神装').labelTips.text).toBe('26个任务后开启');
});

test('every way to grow stronger leads to a window that opens', async () => {
  const game = await play('rich');
  await game.gm('time', '+30d');
  game.skipServerTime(30 * DAY);
  for (const { guide } of ServiceCenter.cfgService.dailyTaskContainer.strongerMap.values()) {
    const [{ loc, param }] = guide;
    // The location is given as the message, so a failure inside the loop tells which way is
    // broken.
    expect(await game.open<number>(loc!, param), `${loc}`).toBeDefined();
    LocationUtil.shared.removeLocationView(loc!);
  }
  expect(game.errors).toEqual([]);
});
