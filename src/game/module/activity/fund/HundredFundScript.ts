/*
 * Lists the fund's days and sells the fund itself. A tap on the buy button hands the price and the
 * purchase to checkAndPay, and draw() then reads the purchase time in the record to switch between
 * the price and the bought mark.
 */
import type { Act19Define } from '@/config/rows/activityTypes';
import { GameConst } from '@/core/const/GameConst';
import { Label, Node, node } from '@/engine';
import { checkAndPay } from '@/game/view/shortage';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { readyFirst } from '../../kit/claims';
import { MaterialCostScript } from '../../material/MaterialCostScript';
import { ActivityListBase } from '../ActivityListBase';

/**
 * The constant may be one cost or a list of them; flat() makes both a list, and the first is the
 * price.
 */
const [PRICE] = [GameConst.activity_Act19_cost].flat();

/** The hundred fund: bought once, it pays on fixed days from the server's opening. */
export class HundredFundScript extends ActivityListBase<Act19Define> {
  labelDays = node(Label);
  btnBuy = node(Node);
  boxCost = node(Node);
  cost = node(MaterialCostScript);
  imageBought = node(Node);

  override onAwake(): void {
    this.onClick(this.btnBuy, () =>
      checkAndPay(PRICE, () => ServiceCenter.activityService.act19Buy(this.actId)),
    );
  }

  protected entries(): Act19Define[] {
    const { activityService, cfgService } = ServiceCenter;
    // Rows are told apart only as claimed or not, so a day that can be claimed counts as open in
    // this ordering.
    return readyFirst(cfgService.activityContainer.getAct19Defines(this.actId), row =>
      activityService.isAct19Claimed(row.cfgData.id, this.actId) ? 'done' : 'open',
    );
  }

  protected override draw(): void {
    super.draw();
    const isBought = !!this.record.act19?.buyTime;
    // Button and cost appear and vanish together, opposite to the bought mark.
    this.btnBuy.visible = this.boxCost.visible = !isBought;
    this.imageBought.visible = isBought;
    this.cost.updateMaterial(PRICE);
    this.labelDays.text = ActivityUtil.daySince(ServiceCenter.playerService.userInfo.serverOpenTime);
  }
}
