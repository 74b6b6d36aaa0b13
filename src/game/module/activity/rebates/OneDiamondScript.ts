/*
 * Offers the gift whose id the activity record currently names, and compares the recharged sum
 * with what that gift requires. Drawing and buying read the same two getters, so both follow the
 * record without a copy of their own. A tap leads either to the recharge view or, once the sum
 * suffices, to the check of the cost and the purchase.
 */
import { ActType } from '@/core/const/activity/activity';
import type { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { verifyMaterialEnough } from '@/game/view/shortage';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../../material/MaterialListScript';
import { type ActivityViewArgs, ActivityViewBase } from '../ActivityViewBase';

/** One gift after the other for a single diamond, each once enough has been recharged. */
export class OneDiamondScript extends ActivityViewBase {
  labelPrice = node(Label);
  labelPaid = node(Label);
  bar = node(CustomProgressBar);
  rewards = node(MaterialListScript);
  btnBuy = node(Node);
  imageRed = node(Node);

  protected readonly actType = ActType.ActType28;

  /**
   * Undefined when the record names no gift found in the table; drawing then changes nothing and a
   * tap does nothing.
   */
  get #tier() {
    return ServiceCenter.cfgService.activityContainer.getAct28Define(this.record.act28?.act28Id)?.cfgData;
  }

  get #paid(): number {
    return this.record.act28?.rechargeNum ?? 0;
  }

  override onAwake(): void {
    this.onClick(this.btnBuy, this.#buy);
  }

  protected draw(): void {
    if (!this.#tier) return;
    const { rmb, reward } = this.#tier;
    this.labelPrice.text = LANG('common.yuan', rmb);
    this.labelPaid.text = LANG('common.yuan', this.#paid);
    this.bar.value = this.#paid / rmb;
    this.rewards.updateReward(reward);
    this.imageRed.visible = this.#paid >= rmb;
    // Grey, it still leads to the recharge.
    this.btnBuy.grey = this.#paid < rmb;
  }

  #buy(): void {
    if (!this.#tier) return;
    const { rmb, cost } = this.#tier;
    // With an rmb of 20 and 5 recharged, the tip names 15 and the recharge view opens. The cost is
    // checked only from 20 on.
    if (this.#paid < rmb) {
      Tips.shared.showTips(LANG('common.needrecharge', rmb - this.#paid));
      ActivityUtil.showRechargeView();
    } else if (verifyMaterialEnough(cost)) ServiceCenter.activityService.activityAct28Buy(this.actId);
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.OneDiamondView]: ActivityViewArgs;
  }
}
