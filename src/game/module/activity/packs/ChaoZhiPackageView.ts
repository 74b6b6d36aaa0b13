/*
 * Sells two packs side by side, one by recharge order and one for materials. Both come from the
 * same config row, and the activity record tells which is already bought. draw() greys a bought
 * pack's button, and the two tap handlers check the record again before they send anything.
 */
import { ActType } from '@/core/const/activity/activity';
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Button, Image, Label, Node, node } from '@/engine';
import { verifyMaterialEnough } from '@/game/view/shortage';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../../material/MaterialListScript';
import { type ActivityViewArgs, ActivityViewBase } from '../ActivityViewBase';

/** A day's two packs: the upper for money, the lower for diamonds. */
export class ChaoZhiPackageView extends ActivityViewBase {
  labelUpper = node(Label);
  rewardsUpper = node(MaterialListScript);
  btnUpper = node(Button);
  labelLower = node(Label);
  rewardsLower = node(MaterialListScript);
  btnLower = node(Button);
  boxPrice = node(Node);
  imagePrice = node(Image);
  labelPrice = node(Label);

  protected readonly actType = ActType.ActType22;

  get #row() {
    // The first row alone is used, and an activity without rows throws here.
    return ServiceCenter.cfgService.activityContainer.getAct22Defines(this.actId)[0].cfgData;
  }

  override onAwake(): void {
    this.onClick(this.btnUpper, this.#order);
    this.onClick(this.btnLower, this.#buy);
  }

  protected draw(): void {
    const { name1, name2, recharge, reward, cost } = this.#row;
    // Until the record has its act22 part, both packs count as not bought.
    const { isRecharge = false, isBuy = false } = this.record.act22 ?? {};
    const product = ServiceCenter.rechargeService.getRechargeInfoById(recharge);
    this.labelUpper.text = name1;
    this.rewardsUpper.updataMaterials(product?.reward ?? []);
    // If the product isn't found, the price reads as a dash and the rewards above are empty.
    this.btnUpper.caption = isRecharge ? LANG('common.bought') : LANG('common.yuan', product?.rmb ?? '-');
    this.btnUpper.grey = isRecharge;
    this.labelLower.text = name2;
    this.rewardsLower.updateReward(reward);
    // The caption stays empty while the pack is for sale, because the price box stands in its
    // place.
    this.btnLower.caption = isBuy ? LANG('common.bought') : '';
    this.btnLower.grey = isBuy;
    this.boxPrice.visible = !isBuy;
    // Icon and amount show the first cost only, while #buy checks the whole list.
    this.imagePrice.skin = MaterialUtil.getMaterialCfg(cost[0])?.iconPath;
    this.labelPrice.text = cost[0].n;
  }

  #order(): void {
    const { recharge: rechargeId } = this.#row;
    // Grey is only a look here, so the record is what stops a second order.
    if (!this.record.act22?.isRecharge)
      ServiceCenter.rechargeService.playerRechargeOrder(rechargeId, { rechargeId });
  }

  #buy(): void {
    // The purchase is sent only if the pack isn't bought yet and the materials suffice, in that
    // order, so a bought pack never reaches the shortage check.
    if (!this.record.act22?.isBuy && verifyMaterialEnough(this.#row.cost))
      ServiceCenter.activityService.buyAct22(this.actId);
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.ChaoZhiPackageView]: ActivityViewArgs;
  }
}
