/*
 * Plays four offers that are bought with money, gold or diamonds. In the first two the purchase is
 * the reward; in the last two it is the progress, and the first reward of what was bought is
 * claimed afterwards.
 */
import { ResourceId } from '@/core/const/items';
import { msgActivity, msgPlayer } from '@/generated/messages';
import { type ActivityCase, ask, shown, tables } from './ActivityCase';

const [SMALLEST_PACK, LEVEL_GOOD, FIRST_GLORY_DAY] = [104401, 2250107, 100201];

export default [
  {
    actId: 22401,
    async take(game) {
      await game.tap('XsmsItem#0');
      await game.pass(700, 100);
      await game.doubleTap('XcMsPacMainItem#0/btnBuy');
      await game.gm('pay', SMALLEST_PACK);
    },
    request: ask(msgPlayer.CSPlayerRechargeOrder, { rechargeId: SMALLEST_PACK }),
    prize: () => shown(tables().getAct44Defines(22401)[0].cfgData.reward),
  },
  {
    actId: 22501,
    // Gold is there from the start, so the early request can fail only for want of level 50.
    prepare: game => game.gm('give', ResourceId.Gold, 5000),
    progress: game => game.gm('level', 50),
    async take(game) {
      await game.tap('tab22501');
      await game.tap('ZksdItem#6');
      await game.pass(700, 100);
      // Asks for ten more, yet the request must say 2: the number stops at what may be bought.
      await game.tap('+10');
      await game.doubleTap('buyButton');
    },
    request: ask(msgActivity.CSActivityAct45Buy, { actId: 22501, act45Id: LEVEL_GOOD, num: 2 }),
    // Two pieces are bought, so goods with `n` 5 count as 10.
    prize: () => [tables().getAct45Define(LEVEL_GOOD)!.goods].map(item => ({ ...item, n: 2 * item.n })),
    dot: 'never',
  },
  {
    actId: 21701,
    as: 'lv30',
    prepare: game => game.gm('level', 60),
    // The tap opens the order and the GM pays it; only then is the first day due.
    async progress(game) {
      await game.tap('荣耀投资');
      await game.tap('btnBuy');
      await game.gm('pay', 100802);
    },
    // The request carries the row's id as a string, while the table is asked with the number.
    take: game => game.doubleTap('ZeroItem#0/btnClaim'),
    request: ask(msgActivity.CSActivityAct26Claims, { actId: 21701, act26Id: String(FIRST_GLORY_DAY) }),
    prize: () => shown(tables().getAct26Define(FIRST_GLORY_DAY)?.cfgData.reward),
  },
  {
    actId: 21001,
    prepare: game => game.gm('give', ResourceId.Diamond, 880),
    // Buying the fund with the 880 diamonds is the progress, not the reward.
    progress: game => game.doubleTap('btnBuy'),
    take: game => game.doubleTap('HundredFundItem#0/btnClaim'),
    request: ask(msgActivity.CSActivityAct19Claims, { actId: 21001, act19Id: 1001 }),
    prize: () => shown(tables().act19Map.get(1001)?.cfgData.reward),
  },
] satisfies ActivityCase[];
