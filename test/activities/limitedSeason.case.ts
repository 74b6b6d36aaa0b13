/*
 * Plays seven activities of the season: claims, a fight and three shops. Except for the fight,
 * each names the row of one common reward table that it takes, and `prizeOf` reads what that row
 * pays. The shops' dots never light, so their cases say so.
 */
import { expect } from 'vitest';
import { huntDraw } from '@/core/const/activity/draws';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity as msg, msgPlayer } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { opening } from '../support/waiting';
import { type ActivityCase, ask, shown, tables } from './ActivityCase';

const [LANTERN, KNOT, SMALLEST_PACK] = [100000016, 100000017, 101111];
/**
 * Reads the tables only when the test calls it, because the list is built before a game has
 * started.
 */
const prizeOf = (actId: number, id: number) => () => shown(tables().getActLimitDefine(actId, id)?.reward);

export default [
  {
    actId: 30001,
    take: game => game.doubleTap('btnClaim'),
    request: ask(msg.CSActivityAct38Claims, { actId: 30001, act38Id: 3000101 }),
    prize: prizeOf(30001, 3000101),
  },
  {
    actId: 30002,
    async prepare(game) {
      // Uses up two fights, one after the other, so that the one in `take` is the last and the
      // label then reads 0.
      for (const _ of ['first', 'second']) {
        ServiceCenter.activityService.activityAct39Battle(30002);
        await game.settle();
      }
    },
    async take(game) {
      // The amount won isn't fixed here, so the case has no `prize` and checks only that the
      // tokens have grown.
      const tokens = () => game.owned({ t: MaterialType.Resource, id: LANTERN });
      const before = tokens();
      await game.doubleTap('btnFight');
      await opening(game, LocationIds.Common.CommonBattleResultView);
      await opening(game, LocationIds.Activity.ActivityCommonListView);
      expect([tokens() > before, game.read('labelTimes')]).toEqual([true, ['剩余次数:0次']]);
    },
    request: ask(msg.CSActivityAct39Battle, { actId: 30002 }),
  },
  {
    actId: 30003,
    progress: game => game.gm('give', ResourceId.Gold, 1500),
    take: game => game.doubleTap('ActivityLimitOfferItem#0/btnBuy'),
    request: ask(msg.CSActivityAct40Buy, { actId: 30003, act40Id: 3000301 }),
    prize: prizeOf(30003, 3000301),
    repeats: true,
    dot: 'never',
  },
  {
    actId: 30103,
    // The tap only sends the order; the goods come once the GM has paid it.
    async take(game) {
      await game.doubleTap('ActivityLimitOfferItem#1/btnBuy');
      await game.gm('pay', SMALLEST_PACK);
    },
    request: ask(msgPlayer.CSPlayerRechargeOrder, { rechargeId: SMALLEST_PACK }),
    prize: prizeOf(30103, 3010302),
    repeats: true,
    dot: 'never',
  },
  {
    actId: 30104,
    progress: game => game.gm('give', KNOT, 4000),
    // Indexes count from 0: `#2` is the third offer, row 3010403.
    take: game => game.doubleTap('ActivityLimitOfferItem#2/btnBuy'),
    request: ask(msg.CSActivityAct41Buy, { actId: 30104, act41Id: 3010403 }),
    prize: prizeOf(30104, 3010403),
    dot: 'never',
  },
  {
    actId: 30005,
    progress: game => game.gm('progress', TaskType.Recharge, 6),
    take: game => game.doubleTap('ActivityLimitItem#0/btnClaim'),
    request: ask(msg.CSActivityAct42Claims, { actId: 30005, act42Id: 3000501 }),
    prize: prizeOf(30005, 3000501),
  },
  {
    actId: 30006,
    // Draws of another hunt count for nothing.
    prepare: game => game.gm('progress', huntDraw(3), 5),
    // As many draws as before, but of hunt 2: five of hunt 3 have just been refused, and these
    // five must be enough.
    progress: game => game.gm('progress', huntDraw(2), 5),
    take: game => game.doubleTap('ActivityLimitItem#0/btnClaim'),
    request: ask(msg.CSActivityAct43Claims, { actId: 30006, act43NumId: 3000601 }),
    prize: prizeOf(30006, 3000601),
  },
] satisfies ActivityCase[];
