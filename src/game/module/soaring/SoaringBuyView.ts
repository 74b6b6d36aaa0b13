/*
 * Offers a season's card for money and closes once there is nothing left to sell. onEnable goes
 * from the activity's row to its recharge product, shows the rewards and the price, and binds the
 * button to an order. The listener then watches for the season's end or the card's arrival.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { Button, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../material/MaterialListScript';
import { passOf } from './pass';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Soaring.SoaringBuyView]: { actId: number };
  }
}

/** Sells a season's card. */
export class SoaringBuyView extends ViewScriptBase<{ actId: number }> {
  listMaterial = node(MaterialListScript);
  imgBtn = node(Button);

  protected override guideNodes() {
    return [this.btnClose];
  }

  override onEnable(): void {
    const { activityService, cfgService, rechargeService } = ServiceCenter;
    const { actId } = this.args;
    const row = cfgService.activityContainer.getAct8resDefine(actId)?.cfgData;
    // Without a row there is no product either, so the one test below covers both.
    const product = row && rechargeService.getRechargeInfoById(row.rechargeid);
    if (!product) {
      // Without the return, the code below would read a missing product.
      this.close();
      return;
    }
    const { rechargeId, rmb } = product;
    this.listMaterial.updateReward(row.show);
    this.imgBtn.caption = `${rmb}元`;
    // The order carries the activity too, so that the payment is tied to this season.
    this.onClick(this.imgBtn, () => rechargeService.playerRechargeOrder(rechargeId, { rechargeId, actId }));
    // Notices also come for tasks that move and for other activities; those leave the offer standing.
    this.listen(activityService, ActivityServiceEvents.ActivityInfoRefreshEvent, () => {
      // passOf is asked only while the activity is open, as the first test decides otherwise.
      if (!activityService.activityIsOpenByActId(actId) || passOf(actId).isUpgarde) this.close();
    });
  }
}
