/*
 * Shows a pack from two sources: the activity's row gives the name, picture, text and limit, while
 * the recharge product it names gives the contents and the price. The button places a recharge
 * order for that product. Setting the parameters also puts out a pending notice for one particular
 * activity.
 */
import { bigPhoto } from '@/config/rows/paths';
import { ActId } from '@/core/const/activity/activity';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Button, Image, Label, node, RichText } from '@/engine';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../../material/MaterialListScript';
import { ActivityBaseScript, type ActivityPageArgs } from '../ActivityBaseScript';
import { limitText } from '../OfferRowBase';

/** A pack that a milestone has opened for a short while. */
export class LimitRewardScript extends ActivityBaseScript {
  imageBg = node(Image);
  labelName = node(Label);
  htmlName = node(RichText);
  rewards = node(MaterialListScript);
  labelLimit = node(Label);
  btnBuy = node(Button);

  /**
   * The row must exist for the current id, as nothing here handles a missing one.
   */
  get #row() {
    return ServiceCenter.cfgService.activityContainer.getAct27Define(this.actId)!.cfgData;
  }

  override setParam(args: ActivityPageArgs): void {
    super.setParam(args);
    const { activityService } = ServiceCenter;
    if (this.actId !== ActId.Act21801 || !activityService.actLimitTipsState) return;
    // Cleared before the event goes out, so that a listener reading the flag finds it already
    // false. Later calls then return early until it is set again.
    activityService.actLimitTipsState = false;
    activityService.dispatchEvent(ActivityServiceEvents.ActivityInfoRefreshEvent);
  }

  override onAwake(): void {
    const { recharge: rechargeId } = this.#row;
    this.onClick(this.btnBuy, () =>
      ServiceCenter.rechargeService.playerRechargeOrder(rechargeId, { rechargeId, actId: this.actId }),
    );
  }

  protected override draw(): void {
    const { name, res, des, recharge, buylimit } = this.#row;
    // An unknown product leaves the reward list empty and the price as a dash.
    const product = ServiceCenter.rechargeService.getRechargeInfoById(recharge);
    this.imageBg.skin = bigPhoto(res);
    this.labelName.text = name;
    this.htmlName.text = des;
    this.rewards.updataMaterials(MaterialUtil.mergeMaterials(product?.reward ?? [], product?.give ?? []));
    this.labelLimit.text = limitText(this.record.act27?.buyNum ?? 0, buylimit) + LANG('commmon.wzci');
    this.btnBuy.caption = LANG('common.howmuchbuy', product?.rmb ?? '-');
  }
}
