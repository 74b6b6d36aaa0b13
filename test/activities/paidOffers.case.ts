/*
 * Plays the activities that live on payments and diamonds. With `ordering` the purchase is the
 * reward: the tap sends an order and the GM pays it. With `rebate` and `paying` the payment comes
 * first, as progress, and what it has earned is taken by a later tap. Offers priced in diamonds
 * get them from the GM after the early request was refused.
 */
import { ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity as msg, msgPlayer } from '@/generated/messages';
import type { Play } from '../support/play';
import { type ActivityCase, ask, shown, tables } from './ActivityCase';

/** Diamonds for 30, 98 and 198 yuan. */
const [YUAN_30, YUAN_98, YUAN_198] = [2, 3, 4];

const PANEL_MS = 6000;

const wait = (game: Play) => game.pass(700, 100);

/** Pays, and waits until the panel of what was bought has gone. */
async function pay(game: Play, rechargeId: number): Promise<void> {
  await game.gm('pay', rechargeId);
  // The panel would otherwise lie over whatever the next step taps.
  await game.pass(PANEL_MS, 100);
}

const paying = (rechargeId: number) => (game: Play) => pay(game, rechargeId);

/**
 * Spread into a case, which adds its own id and prize. A dot is never expected, as an offer for
 * money doesn't call the player.
 */
const ordering = (button: string, rechargeId: number) => ({
  async take(game: Play) {
    await game.doubleTap(button);
    // `pay` isn't needed here, since no tap follows that the panel could block.
    await game.gm('pay', rechargeId);
  },
  request: ask(msgPlayer.CSPlayerRechargeOrder, { rechargeId }),
  dot: 'never' as const,
});

/**
 * The row's id is made from the activity's: 21601 gives `1-21601`, for the request and the prize
 * alike.
 */
const rebate = (actId: number, rechargeId: number): ActivityCase => ({
  actId,
  progress: paying(rechargeId),
  take: game => game.doubleTap('GreatRechargeItem#0/btnClaim'),
  request: ask(msg.CSActivityAct25Claims, { actId, act25Id: `1-${actId}` }),
  prize: () => shown(tables().getAct25Define(`1-${actId}`)?.cfgData.reward),
});

export default [
  {
    actId: 20001,
    async progress(game) {
      await game.tap('products#0');
      await pay(game, 100701);
    },
    take: game => game.doubleTap('btnClaim'),
    request: ask(msg.CSActivityAct7Claims, { actId: 20001, act7Id: 10001 }),
    // The first item shown is left out of the comparison.
    prize: () => shown(tables().getAct7Define(20001, 1)?.cfgData.reward).slice(1),
  },
  {
    actId: 20501,
    ...ordering('DailyDealItem#0/btnBuy', 101401),
    // The row lists its goods outright and not as a reward package, so `shown` has no part in it.
    prize: () => tables().getAct14Define(1001)!.cfgData.goods,
  },
  {
    actId: 20801,
    progress: game => game.gm('give', ResourceId.Diamond, 500),
    take: game => game.doubleTap('KaifuXGItem#0/btnBuy'),
    request: ask(msg.CSActivityAct17Buy, { actId: 20801, act17Id: 1001 }),
    prize: () => shown(tables().act17Map.get(1001)?.cfgData.reward),
    dot: 'never',
  },
  {
    actId: 21301,
    ...ordering('btnUpper', 102201),
    prize: () => tables().act22Map.get(21301)!.cfgData.goods,
  },
  {
    actId: 21302,
    progress: game => game.gm('give', ResourceId.Diamond, 2000),
    // Same table as 21301, but bought with diamonds: the tap alone completes it, with no order to
    // pay.
    take: game => game.doubleTap('btnLower'),
    request: ask(msg.CSActivityAct22Buy, { actId: 21302 }),
    prize: () => shown(tables().act22Map.get(21302)?.cfgData.reward),
    dot: 'never',
  },
  rebate(21601, YUAN_30),
  rebate(21602, YUAN_198),
  {
    actId: 21801,
    // Its opening has brought up the prompt.
    enter: game => game.tap('确定'),
    ...ordering('btnBuy', 102701),
    prize: () => tables().getAct27Define(21801)!.cfgData.goods,
    repeats: true,
  },
  {
    actId: 21901,
    progress: paying(YUAN_30),
    // The money was paid before, so this tap sends the activity's own request and no recharge
    // order.
    take: game => game.doubleTap('btnBuy'),
    request: ask(msg.CSActivityAct28Buy, { actId: 21901 }),
    prize: () => shown(tables().getAct28Define('21901-1')?.cfgData.reward),
  },
  {
    actId: 22001,
    progress: paying(YUAN_98),
    take: game => game.doubleTap('Activity30Item#0/btnClaim'),
    request: ask(msg.CSActivityAct30Claims, { actId: 22001, act30Id: 10001 }),
    prize: () => shown(tables().getAct30Define(10001)?.cfgData.reward),
  },
  {
    actId: 26001,
    // The free gift is taken on the way in, or it could keep the dot lit when the test expects it
    // dark.
    async enter(game) {
      await game.tap('enter40121');
      await wait(game);
      await game.tap('tab26001');
      await game.doubleTap('btnFree');
    },
    progress: game => game.gm('progress', TaskType.Recharge, 30),
    // The first tap on the button leads to the choice, the last one claims. The picked items `#0`
    // and `#2` are the `optionalIdxs` of the request.
    async take(game) {
      await game.tap('btnClaim');
      await wait(game);
      for (const target of ['Activity34Item#0', 'Activity34Item#2', 'btnOk']) await game.tap(target);
      await game.doubleTap('btnClaim');
    },
    request: ask(msg.CSActivityAct34Claims, { actId: 26001, optionalIdxs: [0, 2] }),
    // The fixed package and the two chosen ones: of the options A, B and C, it expects A and C.
    prize() {
      const { reward, optional } = tables().getAct34Defines(26001)!.cfgData;
      return [reward, optional[0], optional[2]].flatMap(shown);
    },
  },
] satisfies ActivityCase[];
