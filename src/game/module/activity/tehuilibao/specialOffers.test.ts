/*
 * Plays through the special offers and an investment plan in a running game, moving the server
 * clock and switching activities by command. The first test follows the window from sales to shop
 * to closing; the second lets a plan's deadline pass.
 */
import { play } from '@test/support/play';
import { expect, test } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';

const HOUR = 3_600_000;
const { TehuilibaoMainView, XsmsBuyMainView, Act45ShopBuyView, ZeroRmbView } = LocationIds.Activity;

test('the next sales wait under a veil, and the discount shop takes over when the last sale ends', async () => {
  const game = await play('rich');
  game.skipServerTime(HOUR / 2);
  await game.open(TehuilibaoMainView);
  await game.pass(500, 100);
  // Both waits are read at one moment, so the second must be the first plus exactly one day.
  const waits = game.texts().filter(text => text.endsWith('后开启'));
  // The last hour of a day has only minutes.
  expect(waits).toEqual([expect.stringMatching(/^\d\d:\d\d:\d\d后开启$/), `1天${waits[0]}`]);
  // `parseInt` stops at the colon: "23:10:05" gives 23, and skipping 23 hours leaves a wait that
  // begins with 00.
  game.skipServerTime(Number.parseInt(waits[0], 10) * HOUR);
  await game.pass(500, 100);
  await game.tap('XsmsItem#1');
  expect([game.isOpen(XsmsBuyMainView), game.tips().at(-1)]).toEqual([
    false,
    expect.stringMatching(/^00:\d\d:\d\d后开启$/),
  ]);

  // Ending the open sale must close its pack window and also take the sales tab away.
  await game.tap('XsmsItem#0');
  await game.gm('activity', 22401, 0);
  await game.pass(500, 100);
  expect([game.isOpen(XsmsBuyMainView), game.find('XsmsItem')]).toEqual([false, undefined]);
  await game.tap('ZksdItem#0');
  expect(game.isOpen(Act45ShopBuyView)).toBe(true);

  await game.gm('activity', 22501, 0);
  expect([Act45ShopBuyView, TehuilibaoMainView].map(game.isOpen)).toEqual([false, false]);
});

test('past its deadline a plan is no longer sold, and a bought one stays bought', async () => {
  const game = await play('rich');
  await game.gm('activity', 21701, 999);
  await game.gm('pay', 100802);
  await game.open(ZeroRmbView);
  expect(game.read('btnBuy')).toEqual(['投资98元']);
  game.skipServerTime(7 * 86_400_000);
  await game.pass(1000, 100);
  expect([game.read('labelTip'), game.find('btnBuy')]).toEqual([['投资已结束'], undefined]);
  // The plan paid for above still reads as bought after the deadline.
  await game.tap('荣耀投资');
  expect(game.read('labelTip')).toEqual(['已投资']);
});
