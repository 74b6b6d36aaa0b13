/*
 * Lists the products of one recharge type and fills the list again whenever the activity service
 * reports a refresh or a change. Those events carry the ingot pack from its price to its claim, as
 * the rows read the activity when they are updated.
 */
import { RechargeType } from '@/core/const/trade/shop';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { RechargeInfo } from '@/services/recharge/RechargeInfo';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Diamonds for money, and the ingot pack while its activity is open. */
export class RechargeView extends ViewScriptBase {
  panelList = node(CustomListScript<RechargeInfo>);

  override onEnable(): void {
    const { activityService } = ServiceCenter;
    this.listen(activityService, ActivityServiceEvents.ActivityInfoRefreshEvent, this.#fill);
    this.listen(activityService, ActivityServiceEvents.ActivityInfoChangeEvent, this.#fill);
    this.#fill();
  }

  #fill(): void {
    const { cfgService, rechargeService } = ServiceCenter;
    // Diamonds have no Act37 define and always pass; the pack passes only while its activity can
    // be found.
    const isOnSale = ({ rechargeId }: RechargeInfo) =>
      !cfgService.activityContainer.getAct37Define(rechargeId) || rechargeService.getIngotActivity();
    this.panelList.updateView(rechargeService.getRechargeInfosByType(RechargeType.Nomal).filter(isOnSale));
  }
}
