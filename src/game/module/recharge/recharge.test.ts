/*
 * Checks buying and claiming in a simulated game: diamonds, the ingot pack, the two cards, and
 * payments that are refused or broken off. Most tests follow one path, in which a tap sends an
 * order, the world's clock moves on, and the reward panel appears and is put away. Orders and
 * claims are counted by message, since a double tap must not send a second one.
 */
import { type Play, play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { INGOT_PACK } from '@/core/const/trade/vip';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { clock, pointer } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewUtil } from '@/game/view/ViewUtil';
import { msgPlayer } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';

const { RechargeView } = LocationIds.Recharge;
const { ZeroRmbView } = LocationIds.Activity;
const { ZhizunCardMainView } = LocationIds.Zhizun;
const { RewardPanel } = LocationIds.Common;

async function playOnCredit(): Promise<Play> {
  const game = await play('lv30');
  // Lets the world credit an order by itself, so that goods arrive without a payment platform.
  game.world.settings.creditsOrders = true;
  return game;
}

/** Waits for what was bought or claimed, and puts its panel away. */
async function receive(game: Play): Promise<void> {
  // Moves the world on by two seconds before settling, so that a delivery due within that time
  // arrives.
  game.world.shiftClock(2000);
  await game.settle();
  expect(game.isOpen(RewardPanel)).toBe(true);
  // Were the panel left open, the next call would find it and pass without any new goods.
  LocationUtil.shared.removeLocationView(RewardPanel);
  await game.settle();
}

test('a double tap buys diamonds once, with their bonus; a refused order says so and brings nothing', async () => {
  const game = await playOnCredit();
  const diamonds = () => ServiceCenter.playerService.userInfo.balance;
  const before = diamonds();
  await game.open(RechargeView);
  // Row 2 sells 300 with a bonus of 45, and 45 / 300 makes the 15%.
  expect(game.read('RechargeItem#2')).toEqual(['300', '额外赠送', '45', '15%', '￥30']);
  game.world.switches.refuse[msgPlayer.CSPlayerRechargeOrder.command] = ResultCode.NotOpen;
  await game.tap('RechargeItem#2/btnPrice');
  expect(game.tips()).toHaveLength(1);

  // The refusal has to be lifted first, or the next order would fail as well.
  game.world.resetSwitches();
  await game.doubleTap('RechargeItem#2/btnPrice');
  await receive(game);
  // 300 bought and 45 given make 345; a second order from the double tap would exceed that.
  expect(diamonds() - before).toBe(345);

  pointer.tap(game.find('RechargeItem#2/btnPrice')!);
  await game.doubleTap('RechargeItem#3/btnPrice', 'RechargeItem#2/btnPrice');
  // Skips the refused order and the first paid one. The match also fixes the length, so the
  // repeated taps on rows 2 and 3 may add one order each and no more.
  expect(game.sent(msgPlayer.CSPlayerRechargeOrder).slice(2)).toMatchObject([
    { rechargeId: 2 },
    { rechargeId: 3 },
  ]);
});

test('while the platform opens its payment, further taps order nothing; one that was broken off can be ordered again', async () => {
  const game = await play('lv30');
  await game.gm('activity', 21701, 999);
  const orders = () => game.sent(msgPlayer.CSPlayerRechargeOrder).length;
  await game.open(ZeroRmbView, {});
  await game.tapHastily('btnBuy');
  // However many hasty taps there were, one order went out.
  expect(orders()).toBe(1);
  // A phone may halt the page for as long as the payment covers it.
  clock.step(2000);
  // Two seconds later the unfinished payment no longer blocks the button, and the count goes from
  // 1 to 2.
  await game.tap('btnBuy');
  expect(orders()).toBe(2);
});

test('the ingot pack is bought and claimed in its row', async () => {
  const game = await playOnCredit();
  // Leaves out the row's first text and adds the red dot's state at the end.
  const state = () => [...game.read('RechargeItem#1').slice(1), ServiceCenter.rechargeService.checkRed()];
  await game.open(RechargeView);
  expect(state()).toEqual(['每天200元宝，持续7天', '￥18', false]);
  await game.tap('RechargeItem#1');
  game.world.shiftClock(2000);
  await game.settle();
  expect(state()).toEqual(['每天200元宝，剩余7天', '点击领取', true]);
  await game.tap('RechargeItem#1');
  await receive(game);
  // The price button is hidden after the claim, so its caption drops out and two entries remain of
  // three.
  expect(state()).toEqual(['每天200元宝，剩余6天', false]);

  // Client and world must both move by two days. The row then counts 7 - 2 = 5 days, with that
  // day's claim still open.
  const twoDays = 2 * DateUtil.TimeDay;
  vi.spyOn(ServerTimeUtil, 'now').mockReturnValue(ServerTimeUtil.now() + twoDays);
  game.world.shiftClock(twoDays);
  await game.settle();
  expect(state()).toEqual(['每天200元宝，剩余5天', '点击领取', true]);
});

test("the diamonds' plus leads whoever holds the ingot pack to each day's ingots", async () => {
  const game = await play('lv30', { mainScreen: true });
  // Collects in order: before the purchase, after it, the row's button, and after the first claim.
  const seen = [await game.isLit('ImageAdd')];
  await game.gm('pay', INGOT_PACK);
  seen.push(await game.isLit('ImageAdd'));
  await game.tap('ImageAdd');
  seen.push(await game.isLit('RechargeItem#1/btnPrice'));
  await game.tap('点击领取');
  LocationUtil.shared.removeLocationView(RewardPanel);
  await game.tap('btnClose');
  seen.push(await game.isLit('ImageAdd'));
  for (let day = 1; day <= 7; day++) {
    game.skipServerTime(DateUtil.TimeDay);
    game.passInWorld(DateUtil.TimeDay);
    await game.settle();
    seen.push(await game.isLit('ImageAdd'));
  }
  // The first claim used one of the seven days, so the plus is lit on the six that follow and dark
  // on the last one passed.
  expect(seen).toEqual([false, true, true, false, ...Array(6).fill(true), false]);
});

test('no panel shows for an unknown product, a broken note, the soaring pass or a product without items', async () => {
  await play('lv30');
  const shown = vi.spyOn(CommonViewUtil, 'showRewardPanel');
  // The two broken notes differ: '{' cannot be parsed, while 'null' parses but yields no object.
  const notices: [rechargeId: number, ext: string][] = [
    [999, '{}'],
    [1, '{'],
    [1, 'null'],
    [1, '{"actId":20101}'],
    [INGOT_PACK, '{}'],
  ];
  for (const [rechargeId, ext] of notices) ServiceCenter.rechargeService.showRewardView({ rechargeId, ext });
  expect(shown).not.toHaveBeenCalled();
});

test('each card goes from its price to its claim, which is sent once', async () => {
  const game = await playOnCredit();
  // Tab, price caption and claim message of each card.
  const cards = [
    [0, '128元', msgPlayer.CSPlayerZhizunClaim],
    [1, '68元', msgPlayer.CSPlayerZhufuClaim],
  ] as const;
  for (const [tab, price, claim] of cards) {
    await game.open(ZhizunCardMainView, { tab });
    await game.tap(price);
    await receive(game);
    await game.doubleTap('领取');
    await receive(game);
    // The tap on the finished caption must not send a second claim, which the next line counts.
    await game.tap('已领取');
    expect(game.sent(claim)).toHaveLength(1);
    // Clears the windows so that the second card starts from a freshly opened one.
    ViewUtil.shared.removeAllDialog();
  }
  expect([game.sent(msgPlayer.CSPlayerRechargeOrder).length, game.errors]).toEqual([2, []]);
});
