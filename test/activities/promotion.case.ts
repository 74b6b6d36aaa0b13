import { vi } from 'vitest';
import { GameManager } from '@/game/GameManager';
import { SdkBase } from '@/game/sdk/SdkBase';
import { msgActivity as msg } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type ActivityCase, type Ask, ask, shown } from './ActivityCase';

/** A platform that offers all three, and on which the player goes through with each. */
class ObligingSdk extends SdkBase {
  override shareMsg = () => this.shareSuccess();
  override addToDesktop = () => this.doAddToDesktopSuccess();
  override subscribe = () => this.doSubscribeSuccess();
}

/** Their dots are lit from the start, so the favour is done on the way in. */
const favour = (actId: number, caption: string, request: Ask, reward: number): ActivityCase => ({
  actId,
  async enter(game) {
    vi.spyOn(GameManager.getInstance(), 'currentSDK', 'get').mockReturnValue(new ObligingSdk());
    ServiceCenter.activityService.actEnterByActId(actId);
    await game.pass(700, 100);
    await game.tap(caption);
  },
  take: game => game.doubleTap('领取奖励'),
  request,
  prize: () => shown(reward),
});

export default [
  favour(24001, '立即邀请', ask(msg.CSActivityAct32Claims, { actId: 24001 }), 32210001),
  favour(24002, '立即添加', ask(msg.CSActivityActPromotionClaims, { ID: 24002 }), 32210003),
  favour(24003, '立即订阅', ask(msg.CSActivityActPromotionClaims, { ID: 24003 }), 32210004),
];
