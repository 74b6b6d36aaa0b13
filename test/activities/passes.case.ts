/*
 * Plays two soaring passes and the reward for an ingot pack. `soaring` builds both passes, which
 * differ only in id and entrance.
 */
import { SoaringEntrance } from '@/core/const/activity/soaring';
import { LocationIds } from '@/core/const/LocationIds';
import { INGOT_PACK } from '@/core/const/trade/vip';
import { msgActivity } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type ActivityCase, ask, shown, tables } from './ActivityCase';

const soaring = (actId: number, entrance: SoaringEntrance): ActivityCase => ({
  actId,
  // Done before the entrance, so the reward is due on arrival and no early refusal is tried.
  prepare: game => game.gm('soaring', 100),
  async take(game) {
    await game.tap('等级奖励');
    await game.doubleTap('imgBtn');
  },
  request: ask(msgActivity.CSActivityAct8LevelClaims, { actId }),
  isLit: () => ServiceCenter.activityService.act8RewardRecieve(entrance),
});

export default [
  soaring(20101, SoaringEntrance.One),
  soaring(20103, SoaringEntrance.Two),
  {
    actId: 22301,
    enter: game => game.open(LocationIds.Recharge.RechargeView),
    async progress(game) {
      await game.gm('pay', INGOT_PACK);
    },
    // Once the pack is paid, a tap on its item sends the claim and no new order.
    take: game => game.doubleTap('RechargeItem#1'),
    request: ask(msgActivity.CSActivityAct37Claims, { actId: 22301 }),
    prize: () => shown(tables().getAct37Define(INGOT_PACK)?.cfgData.reward),
    isLit: () => ServiceCenter.rechargeService.checkRed(),
  },
] satisfies ActivityCase[];
