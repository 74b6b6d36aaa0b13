/*
 * Plays the shared dialogs and the helpers that open them in a test game: alerts, cost checks,
 * purchases of extra uses, jumps, result windows and battle screens. Each test gets a new game and
 * an empty `answers` list, into which the common `handler` writes what the player chose. Most
 * tests open something, let the game settle, tap by caption or node name, then compare answers,
 * open windows and tips. Stock and counters are mostly mocked through `own` and spies, but two
 * purchase tests go through a session on the game's world instead.
 */
import { type Game, openGame } from '@test/support/game';
import { Session } from '@test/support/services';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { BattleType, GetHeroViewType } from '@/core/const/battle/battle';
import { ClientDataKey } from '@/core/const/ClientDataKey';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { type Image, pointer } from '@/engine';
import { msgBattle } from '@/generated/messages';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { sampleItems } from '../module/material/testing/sampleItems';
import { AlertUtil } from './AlertUtil';
import { CommonViewUtil } from './CommonViewUtil';
import { LocationUtil } from './LocationUtil';

const { Gold, Coin, Diamond } = ResourceId;
const TICKET = 120000032;
const money = (id: ResourceId, n: number) => ({ t: MaterialType.Resource, id, n });
const ticket = { t: MaterialType.Props, id: TICKET, n: 1 };
const KEY = ClientDataKey.YuanBaoNotEnough;

let game: Game;
let answers: number[];
/**
 * `void` drops the new length that `push` returns. The list is looked up at call time, so the
 * handler follows the fresh array of each test.
 */
const handler = (answer: number) => void answers.push(answer);

/**
 * Replaces the player's stock for both resources and props; an id left out counts as 0. A later
 * call in the same test replaces the whole stock and does not add to it.
 */
function own(counts: Partial<Record<number, number>>): void {
  for (const kind of [MaterialType.Resource, MaterialType.Props]) {
    vi.spyOn(ServiceCenter.getMaterialService(kind)!, 'getUserCountById').mockImplementation(
      id => counts[id] ?? 0,
    );
  }
}

// The main screen stays shut, so `openIds` holds just the windows that a test opens.
beforeEach(async () => {
  game = await openGame('rich', { mainScreen: false });
  answers = [];
});

describe('alerts', () => {
  // The numbers are the values of `AlertAnswer`: 1 for OK and 0 for Cancel.
  test.for([
    ['确定', [1]],
    ['取消', [0]],
  ] as const)(
    '%s answers after the alert has closed, and a tap beside it does not',
    async ([button, expected]) => {
      // Records an answer only if no window is open at that moment. Were the handler called before
      // the alert closed, `answers` would stay empty and the last check would fail.
      const answerIfClosed = (answer: number) => LocationUtil.shared.openIds.length === 0 && handler(answer);
      AlertUtil.show('是否刷新？', { m: money(Diamond, 20), handler: answerIfClosed });
      await game.settle();
      expect([game.texts().includes('20'), (game.find('imageCost') as Image).skin]).toEqual([
        true,
        'atlas/main/tb_huobi3.png',
      ]);
      // A tap near the corner lies beside the dialog; the alert must stay open and unanswered.
      pointer.press(5, 5);
      pointer.release(5, 5);
      await game.settle();
      expect([LocationUtil.shared.openIds, answers]).toEqual([[LocationIds.Core.AlertView], []]);
      await game.tap(button);
      expect(answers).toEqual(expected);
    },
  );

  test('the tick silences a question for today only, and OK without it forgets an older day', async () => {
    const { playerService } = ServiceCenter;
    // Asks the question, taps the given targets in order and returns the date now stored under the
    // key. Without taps it shows whether the question still opens.
    const ask = async (...taps: string[]) => {
      AlertUtil.show2('是否放生？', KEY, { handler });
      await game.settle();
      for (const target of taps) await game.tap(target);
      return playerService.getClientData(KEY);
    };
    // No date has a 40 in it, so this stored day can never equal today and the question is asked.
    playerService.updateClientData(KEY, '12-40');
    // The tick counts only together with OK: cancelling leaves the old day stored, OK without the
    // tick clears it, and OK with the tick stores today.
    expect(await ask('今日不再提示', '取消')).toBe('12-40');
    expect(await ask('确定')).toBeUndefined();
    expect(await ask('今日不再提示', '确定')).toBe(ServerTimeUtil.getNowDateStr());
    // With today stored, `show2` opens nothing and calls the handler with OK itself. That is the
    // fourth answer, after one Cancel and two OKs.
    await ask();
    expect([answers, LocationUtil.shared.openIds]).toEqual([[0, 1, 1, 1], []]);
  });

  test('a question of two lines breaks between its clauses', async () => {
    CommonViewUtil.goldEnoughTips(1);
    await game.settle();
    expect(game.find('htmlDes')).toMatchObject({ text: '元宝不足，是否用钻石购买？<br/>(1钻石可兑换2元宝)' });
  });

  test('the item alert shows the stock, opens no tooltip below itself, and its close button answers nobody', async () => {
    own({ [TICKET]: 3 });
    AlertUtil.showMaterialCost('是否使用？', { showMaterial: { ...ticket, n: 0 }, handler });
    await game.settle();
    // The text sets the stock of 3 against a need of 1, although `n` is given as 0. No cost was
    // passed, so the cost box is missing.
    expect([game.texts().includes('3/1'), game.find('boxCost')]).toEqual([true, undefined]);
    // A tooltip opened by this tap would remain in `openIds` after the alert is closed and fail
    // the check below.
    await game.tap('boxIcon');
    await game.tap('btnClose');
    expect([answers, LocationUtil.shared.openIds]).toEqual([[], []]);
  });
});

describe('cost check', () => {
  test('only the first missing item leads anywhere', () => {
    // Opening is replaced by a stub that yields no window, so the calls themselves can be
    // compared.
    const opened = vi.spyOn(LocationUtil.shared, 'showLocationView').mockResolvedValue(undefined);
    const cost = [money(Coin, 500), ticket];
    // Owning exactly the price is enough: 500 coins for 500.
    own({ [Coin]: 500, [TICKET]: 1 });
    expect(CommonViewUtil.verifyMaterialEnough(cost)).toBe(true);
    // The ticket is now left out and so counts as 0. With `false` as second argument the check
    // only answers and shows neither window nor tip.
    own({ [Coin]: 500 });
    expect(CommonViewUtil.verifyMaterialEnough(cost, false)).toBe(false);
    expect([opened.mock.calls, game.tips()]).toEqual([[], []]);

    // The same check with its default now leads to the window for the ticket, the one missing
    // item; the coins suffice and are not mentioned.
    CommonViewUtil.verifyMaterialEnough(cost);
    expect(opened.mock.calls).toEqual([[LocationIds.Common.PropLackView, { material: ticket, num: 1 }]]);
    expect(game.tips()).toEqual([expect.stringMatching(/^.+不足$/)]);
  });

  test.for([
    [true, LocationIds.Activity.ActivityFuliCommonListView],
    [false, LocationIds.Common.PropLackView],
  ] as const)('short of coins, with the money tree open %s, window %i follows', async ([isOpen, viewId]) => {
    const cost = [money(Coin, 500), ticket];
    // One coin short, and the ticket is missing too. Only the coins, which come first in the cost,
    // may open a window and give a tip.
    own({ [Coin]: 499 });
    vi.spyOn(ServiceCenter.functionOpenService, 'isOpen').mockReturnValue(isOpen);
    expect(CommonViewUtil.verifyMaterialEnough(cost)).toBe(false);
    await game.settle();
    expect([LocationUtil.shared.openIds, game.tips()]).toEqual([[viewId], ['金币不足']]);
  });

  // One diamond buys 2 gold, so 30 missing gold costs 15 diamonds. With 15 the purchase goes
  // through and the handler hears OK; 10 cover only 20 gold, so the recharge question follows and
  // the handler hears nothing.
  test.for([
    { diamonds: 15, expected: [1], next: undefined },
    { diamonds: 10, expected: [], next: '钻石不足是否前往充值?' },
  ])('30 gold short with $diamonds diamonds', async ({ diamonds, expected, next }) => {
    own({ [Gold]: 70, [Diamond]: diamonds });
    // The check answers false at once even where diamonds can fill the gap; the handler tells
    // later that the gap is closed.
    expect(CommonViewUtil.verifyMaterialEnough(money(Gold, 100), true, { handler })).toBe(false);
    await game.settle();
    await game.tap('确定');
    expect(answers).toEqual(expected);
    expect(game.texts().find(text => text.includes('充值'))).toBe(next);
    expect(game.tips()).toEqual(next ? ['元宝不足'] : []);
  });
});

describe('buying a use', () => {
  const { AreanChallenge: ARENA, Worldboss: BOSS } = TimesId;
  const rich = { [Gold]: 1000 };
  // Fields left out take the defaults of the test below: one use spent, four purchases left,
  // nothing owned. With 5 diamonds and no gold two confirmations are needed, first for the 10 gold
  // and then for the exchange. Declining the first answers 0, while declining the exchange answers
  // nobody.
  const cases = [
    { name: 'none is spent', id: ARENA, spent: 0, says: '竞技场次数已满' },
    { name: 'no purchase is left', id: ARENA, purchases: 0, says: '已达购买上限' },
    {
      name: 'for gold',
      id: ARENA,
      owns: rich,
      says: '是否消耗10元宝,增加一次竞技场次数?',
      taps: ['确定'],
      expected: [1],
    },
    { name: 'declined', id: ARENA, owns: rich, taps: ['取消'], expected: [0] },
    { name: 'for diamonds', id: ARENA, owns: { [Diamond]: 5 }, taps: ['确定', '确定'], expected: [1] },
    { name: 'diamonds declined', id: ARENA, owns: { [Diamond]: 5 }, taps: ['确定', '取消'] },
    {
      name: 'with a ticket',
      id: BOSS,
      purchases: 0,
      owns: { [TICKET]: 1 },
      says: '是否使用',
      taps: ['确定'],
      expected: [1],
    },
    {
      name: 'buying the ticket',
      id: BOSS,
      owns: rich,
      says: '80元宝购买并使用?(今日可购买4次)',
      taps: ['确定'],
      expected: [1],
    },
    { name: 'no ticket is left to buy', id: BOSS, purchases: 0, says: '已达购买上限' },
  ];

  test.for(cases)(
    '$name',
    async ({ id, spent = 1, purchases = 4, owns = {}, says = '', taps = [], expected = [] }) => {
      const { timesService } = ServiceCenter;
      own(owns);
      // `spent` is taken off the daily maximum, so 0 means that all uses are still there and
      // nothing needs buying.
      vi.spyOn(timesService, 'getSubNumById').mockReturnValue(timesService.getTimesMax(id) - spent);
      vi.spyOn(timesService, 'getBuySubNumById').mockReturnValue(purchases);
      // The purchase is stubbed to succeed, so neither gold nor uses change here; only the call is
      // checked.
      const buy = vi.spyOn(timesService, 'timesBuy').mockImplementation(async () => ({}) as never);
      CommonViewUtil.showBuyTimesView(id, '竞技场', { handler });
      await game.settle();
      // Line breaks are removed because a message may wrap inside the expected words. An empty
      // `says` matches anything.
      expect(game.texts().join().replaceAll('\n', '')).toContain(says);
      for (const target of taps) await game.tap(target);
      expect([answers, LocationUtil.shared.openIds]).toEqual([expected, []]);
      // A purchase of one use is expected only where the answer is OK; both 0 and a missing answer
      // mean that none was made. Further arguments of the call are not compared.
      expect(buy.mock.calls.map(call => call.slice(0, 2))).toEqual(expected[0] ? [[id, 1]] : []);
    },
  );

  test('the last purchase of the day is paid and gives a use back; after it none is offered', async () => {
    const { timesService } = ServiceCenter;
    const session = new Session(game.world);
    // Reads the gold owned and the arena uses left, so that the state before and after can be
    // compared.
    const state = () => [MaterialUtil.getMeterialCount(money(Gold, 0)), timesService.getSubNumById(ARENA)];
    await session.gm('times', ARENA, 2);
    // Brings the purchase counter to one below its maximum, which leaves exactly one purchase for
    // the day.
    await session.gm('times', TimesId.ArenaBuy, timesService.getTimesMax(TimesId.ArenaBuy) - 1);
    const [gold, uses] = state();
    CommonViewUtil.showBuyTimesView(ARENA, '竞技场', { handler });
    await game.settle();
    await game.tap('确定');
    // The counter is now full, so this second try gives only the tip. In all, 10 gold are gone,
    // one use is back and there is one answer.
    CommonViewUtil.showBuyTimesView(ARENA, '竞技场', { handler });
    await game.settle();
    expect([state(), answers, game.tips()]).toEqual([[gold - 10, uses + 1], [1], ['已达购买上限']]);
    expect(LocationUtil.shared.openIds).toEqual([]);
  });

  test('of two tries at once where nothing is asked, one is paid and both are answered', async () => {
    const session = new Session(game.world);
    await session.gm('times', TimesId.JuezhanlingxiaoCityRelive, 3);
    // Both calls are made before the game settles, so the second comes while the first is still
    // under way. One message may be sent, yet each caller must hear OK.
    for (let tap = 0; tap < 2; tap++)
      CommonViewUtil.showBuyTimesView(TimesId.JuezhanlingxiaoCityRelive, '复活', { handler });
    await game.settle();
    expect([session.sent('times.CSTimesBuy').length, answers]).toEqual([1, [1, 1]]);
  });
});

test('a jump closes all dialogs once it has arrived, and none where its function is locked or its window not coming', async () => {
  const worldBoss = 4;
  const { AlertView } = LocationIds.Core;
  // Tries the jump and tells whether the alert is still open afterwards: true means that the
  // dialog was left alone.
  const leavesDialog = async () => {
    void CommonViewUtil.jumpToView(worldBoss);
    await game.settle();
    return LocationUtil.shared.isLoctionOpen(AlertView);
  };
  await game.open(AlertView, { des: '' });
  // A locked function must stop the jump before it closes anything.
  const isOpen = vi.spyOn(ServiceCenter.functionOpenService, 'isOpen').mockReturnValue(false);
  expect(await leavesDialog()).toBe(true);
  isOpen.mockReturnValue(true);
  // The stub holds for one call only. The first jump therefore gets no window and keeps the
  // dialog, and the second really arrives and closes it, so the order of the two matters.
  vi.spyOn(LocationUtil.shared, 'showLocationView').mockResolvedValueOnce(undefined);
  expect([await leavesDialog(), await leavesDialog()]).toEqual([true, false]);
});

// With panel id 0 or the main city map a battle may start without a word; on the treasure map it
// is refused with a tip.
test.for([
  [0, true],
  [LocationIds.MainCity.MainCityMapView, true],
  [LocationIds.Treasure.TreasureMapUIView, false],
] as const)('a battle may start from map screen %i: %s', ([panel, may]) => {
  vi.spyOn(LocationUtil.shared, 'getMainPanelLocId').mockReturnValue(panel);
  expect([CommonViewUtil.isCanEnterBattle(), game.tips()]).toEqual([may, may ? [] : ['正在副本中']]);
});

describe('openers', () => {
  const { Common } = LocationIds;
  const { partner, fox, stones } = sampleItems;
  const { HuoBanHuode, ChongWuHuode } = GetHeroViewType;
  const THUNDER = 2000603;
  const Util = CommonViewUtil;

  // Each row gives the window that must open, a text it must show and the call that opens it.
  test.for<[number, string, () => void]>([
    [Common.CommonBattleFailView, '确定(7)', () => Util.showBattleFailView(undefined, 7)],
    [Common.CommonPassSucResultView, '通关', () => Util.showPassSucResultView('通关')],
    [Common.CommonPassFailResultView, '次数用完', () => Util.showPassFailResultView('次数用完')],
    [Common.CommonGetHeroFailView, '宠物宝宝逃走啦', () => Util.showCommonGetHeroFailView()],
    [Common.CommonGetHeroView, '夜无霜', () => Util.showCommonGetHeroView(HuoBanHuode, partner.id)],
    [
      Common.CommonGetHeroView,
      '九尾天狐',
      () => Util.showCommonGetPetView(ChongWuHuode, 0, { petCid: fox.id }),
    ],
    [Common.CommonAwardPreview, '洗炼石', () => Util.showAwardPreview('掉落', [stones])],
    [Common.CommonRuleTipsView, '西天取经', () => Util.showRuleTipsView(1006)],
    [Common.CommonPropertyShowView, '4321', () => Util.showPropertyShowView({ att: 4321 })],
    [Common.CommonSkillLookUpView, '类型 主动', () => Util.showCommonSkillSimpleView(THUNDER)],
    [Common.CommonSkillLookUp2View, '坐骑99阶激活', () => Util.showCommonSkillSimple2View(THUNDER, 99, 1)],
    [Common.CommonHeroSkillLookUpView, '五雷正法', () => Util.showHeroSkillView(partner.id, THUNDER)],
    [Common.CommonKillInfoTipsView, '你被玩家甲击杀了', () => Util.showKillInfoTips(true, '甲')],
    [Common.CommonPlayerInfoView, '加为好友', () => Util.showPlayerInfoView('9010000')],
    [Common.RewardPanel, '领取奖励(9s)', () => Util.showRewardPanel({ materials: stones, showTime: 9 })],
  ])('%i shows %s', async ([id, words, open]) => {
    open();
    await game.settle();
    // Lets opening effects run on. The rows with a countdown still expect their first number, 7 or
    // 9, so this wait must stay shorter than one step of it.
    await game.pass(400);
    expect(LocationUtil.shared.openIds).toEqual([id]);
    // `texts()` is a list, so the words must equal one whole text and not just a part of it.
    expect(game.texts()).toContain(words);
  });

  test('a gain that comes while the panel still shows another is told by tips, and its opener goes on', async () => {
    const goOn = vi.fn();
    // Both calls come before the game settles. The first keeps the panel, while the second turns
    // into a tip and its promise still resolves, so a caller waiting on it is not held up.
    Util.showRewardPanel({ materials: stones });
    Util.showRewardPanel({ materials: sampleItems.net }).then(goOn);
    await game.settle();
    expect([game.texts().includes('洗炼石'), game.tips()]).toEqual([true, ['天罗地网  x1']]);
    expect(goOn).toHaveBeenCalledOnce();
  });
});

describe('showing a battle', () => {
  const { CoreBattleUI, CoreBattleMapUIView } = LocationIds.Battle;
  const locations = LocationUtil.shared;
  const start = { battle: msgBattle.Battle.create(), map: 22001, battleFrom: BattleType.YeZhan };

  // Either condition is enough alone: the city being open, or `forceMap` while it is not.
  test.for([
    { inCity: true, forceMap: false },
    { inCity: false, forceMap: true },
  ])('takes a map of its own: %j', async ({ inCity, forceMap }) => {
    const { battle, ...rest } = start;
    const endHandler = vi.fn();
    // No window comes from the stub, so the end is told straight away instead of after a battle.
    const switched = vi.spyOn(locations, 'switchMapUI').mockResolvedValue(undefined);
    vi.spyOn(locations, 'isLoctionOpen').mockReturnValue(inCity);
    await CommonViewUtil.showBattleMapUIView({ ...start, forceMap, endHandler });
    // `battle` is passed on as `battleInfo`, `forceMap` is not passed on, and the end handler is
    // wrapped in another function. The `true` given to the caller's handler says that the map was
    // switched.
    const args = { ...rest, battleInfo: battle, endHandler: expect.any(Function) };
    expect([switched.mock.calls, endHandler.mock.calls]).toEqual([[[CoreBattleMapUIView, args]], [[true]]]);
  });

  test('elsewhere it replaces the battle on the screen and its result, and is closed before its end is told', async () => {
    // Closings, openings and the final call go into one list, so their order relative to each
    // other is checked as well.
    const order: unknown[] = [];
    vi.spyOn(locations, 'removeLocationView').mockImplementation(id => order.push(`close ${id}`));
    vi.spyOn(locations, 'switchBattleUI').mockImplementation(async id => {
      order.push(`open ${id}`);
      return undefined;
    });
    // The old battle and both result windows are closed before the new battle opens. As the stub
    // gives no window, the battle screen is closed again at once, and only then does the handler
    // get `false`, for no switch of map.
    await CommonViewUtil.showBattleMapUIView({ ...start, endHandler: switched => order.push(switched) });
    expect(order).toEqual([
      `close ${CoreBattleUI}`,
      `close ${LocationIds.Common.CommonBattleResultView}`,
      `close ${LocationIds.Common.CommonBattleFailView}`,
      `open ${CoreBattleUI}`,
      `close ${CoreBattleUI}`,
      false,
    ]);
  });
});
