/*
 * Plays through the paid offers as a player would: each test starts a game, sets the scene with
 * commands, taps by node name or caption, and then checks the texts, the tips or the messages
 * sent. The messages matter most where taps come quickly, since a purchase or claim sent twice
 * shows up there.
 */
import { play } from '@test/support/play';
import { expect, test } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { pointer } from '@/engine';
import { msgActivity } from '@/generated/messages';

const { FirstChargeView, OneDiamondView, ActivityCommonListView, KaifuXGMainView, Act35TaskMainView } =
  LocationIds.Activity;
const RECHARGE = 70124;

test('a later day of the first charge waits, and on the fourth day the window begins with the third', async () => {
  const game = await play('new');
  await game.open(FirstChargeView);
  expect(game.find('btnClaim')).toBeUndefined();
  // A recharge alone opens only the first day, so the second still answers with a tip.
  await game.gm('progress', TaskType.Recharge, 6);
  await game.tap('第2天');
  await game.tap('btnClaim');
  expect([game.read('labelClaim'), game.tips().at(-1), game.find('products')]).toEqual([
    ['第2天登录可领取'],
    '未达到领取条件',
    undefined,
  ]);

  await game.tap('btnClose');
  // Three days in milliseconds, which takes a new player from the first day to the fourth.
  game.skipServerTime(3 * 86_400_000);
  await game.open(FirstChargeView);
  await game.tap('btnClaim');
  expect(game.sent(msgActivity.CSActivityAct7Claims)).toMatchObject([{ act7Id: 10003 }]);
});

test('short of its recharge, the one-diamond gift says how much and leads to the first charge', async () => {
  const game = await play('new');
  await game.gm('activity', 21901);
  await game.open(OneDiamondView);
  await game.tap('btnBuy');
  // Nothing has been recharged yet, so the 20 in the tip is the whole threshold, 20 - 0.
  expect([game.tips().at(-1), game.isOpen(FirstChargeView)]).toEqual(['再充值20元可以购买', true]);
});

test('who turns to another offer and back before the answer buys each once', async () => {
  const game = await play('rich');
  await game.gm('activity', 20801);
  await game.gm('give', ResourceId.Gold, 300);
  await game.open(KaifuXGMainView, { actId: 20801 });
  const [first, second] = [0, 1].map(row => `KaifuXGItem#${row}/btnBuy`);
  // Tapped without awaiting, so that the next taps can come before the first purchase is answered.
  pointer.tap(game.find(first)!);
  await game.doubleTap(second, first);
  // Three taps on two offers may send only two purchases.
  expect([game.sent(msgActivity.CSActivityAct17Buy).length, game.errors]).toEqual([2, []]);
});

test('an impatient finger buys the pack under it, not the dearer one that comes there once it is sold out', async () => {
  const game = await play('rich');
  await game.gm('activity', 22101);
  await game.open(Act35TaskMainView, { actId: 22101, tab: 1 });
  await game.tapHastily('Act35PackItem#0/btnBuy');
  // An array given to toMatchObject must also match in length, so a second purchase would fail
  // here, even of the same pack.
  expect(game.sent(msgActivity.CSActivityAct35ClaimsRecharge)).toMatchObject([{ rewardId: 10001 }]);
});

test('a claimed day of the rebate goes to the end of the list, and the last day stands apart', async () => {
  const game = await play('new');
  await game.gm('activity', 21601);
  await game.gm('progress', TaskType.Recharge, 10);
  await game.open(ActivityCommonListView, { actEnterId: RECHARGE, actId: 21601 });
  await game.tap('GreatRechargeItem#0/btnClaim');
  // With the first day claimed and sorted last, the second day heads the list. The seventh has a
  // row of its own.
  expect(['GreatRechargeItem#0', 'lastRow'].map(row => game.read(`${row}/labelTitle`)[0])).toEqual([
    '累计充值2天',
    '累计充值7天',
  ]);
});

test('of the custom gift a third choice is refused, and a choice can be changed', async () => {
  const game = await play('new');
  await game.gm('activity', 26001);
  await game.gm('progress', TaskType.Recharge, 30);
  await game.open(ActivityCommonListView, { actEnterId: RECHARGE, actId: 26001 });
  await game.tap('choices#0');
  // Cells 0 and 1 fill both places; cell 2 brings the tip and leaves the count at 2.
  for (const cell of [0, 1, 2]) await game.tap(`Activity34Item#${cell}`);
  expect([game.read('labelCount'), game.tips().at(-1)]).toEqual([['(2/2)'], '超出了选中最大值']);
  await game.tap('btnOk');

  await game.tap('choices#1');
  // Tapping a chosen cell takes it back, which leaves cell 1. Cell 5 then joins it, hence the
  // indexes 1 and 5 in the claim.
  await game.tap('Activity34Item#0');
  expect(game.read('labelCount')).toEqual(['(1/2)']);
  for (const target of ['Activity34Item#5', 'btnOk', 'btnClaim']) await game.tap(target);
  expect(game.sent(msgActivity.CSActivityAct34Claims)).toMatchObject([{ optionalIdxs: [1, 5] }]);
  expect(game.read('btnClaim')).toEqual(['已领取']);
});

test('quick taps on the claim take one custom gift, and the next is chosen anew', async () => {
  const game = await play('new');
  await game.gm('activity', 26001, 48);
  await game.gm('progress', TaskType.Recharge, 30);
  await game.gm('time', '+1d');
  // The recharge is repeated on the next day so that another gift is waiting once the first is
  // taken.
  await game.gm('progress', TaskType.Recharge, 30);
  await game.open(ActivityCommonListView, { actEnterId: RECHARGE, actId: 26001 });
  for (const target of ['choices#0', 'Activity34Item#1', 'Activity34Item#5', 'btnOk']) await game.tap(target);
  await game.tapHastily('btnClaim');
  expect(game.sent(msgActivity.CSActivityAct34Claims)).toMatchObject([{ optionalIdxs: [1, 5] }]);
  // The count back at 0 shows that the old choice is not carried over to the next gift.
  expect([game.read('labelCount'), game.errors]).toEqual([['(0/2)'], []]);
});
