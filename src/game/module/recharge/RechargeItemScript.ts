/*
 * Paints one row of the recharge list and handles the press on it. A product with a row among the
 * Act37 defines is the ingot pack, and any other is a sale of diamonds. For the pack, the
 * activity's purchase time and claim flag decide whether the row offers a price, a claim or a
 * finished state. The row keeps no state of its own and reads the services each time it is updated
 * or pressed.
 */
import type { Act37Define } from '@/config/rows/activityTypes';
import { ResPath } from '@/core/const/ResPath';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Button, Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import type { RechargeInfo } from '@/services/recharge/RechargeInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { itemsIn, ROW_SKINS } from '../kit/claims';

/** One product: diamonds with their bonus, or the ingot pack, which is claimed here once it is bought. */
export class RechargeItemScript extends ListItemBase<RechargeInfo> {
  imageBg = node(Image);
  imageIcon = node(Image);
  labelJewelNum = node(Label);
  imageDiamond = node(Image);
  imageGive = node(Node);
  fontClipMoney = node(Label);
  labelPercentage = node(Label);
  labelDec = node(Label);
  btnPrice = node(Button);
  imageRed = node(Node);
  imageReceived = node(Node);

  override onAwake(): void {
    // The click belongs to the whole background, and btnPrice has no handler of its own.
    this.onClick(this.imageBg, this.#press);
  }

  override updateItem(): void {
    const pack = this.#pack;
    // Everything the two painters may change is reset first, because the same row can be updated
    // again in another state.
    this.imageBg.skin = ROW_SKINS.open;
    this.imageIcon.skin = `${ResPath.RechargeIconBase}${this.data.icon}.png`;
    this.btnPrice.caption = `￥${this.data.rmb}`;
    this.btnPrice.visible = true;
    this.labelDec.visible = !!pack;
    for (const part of [this.imageRed, this.imageReceived, this.imageDiamond, this.imageGive])
      part.visible = false;
    if (pack) this.#showPack(pack);
    else this.#showDiamonds();
  }

  get #pack(): Act37Define | undefined {
    return ServiceCenter.cfgService.activityContainer.getAct37Define(this.data.rechargeId);
  }

  #showDiamonds(): void {
    const {
      reward: [reward],
      give: [give],
      name,
    } = this.data;
    // A product without a reward shows its name instead, and neither diamond nor bonus.
    this.labelJewelNum.text = reward?.n ?? name;
    if (!reward) return;
    this.imageDiamond.skin = MaterialUtil.getMaterialCfg(reward)?.iconPath;
    this.imageDiamond.visible = true;
    if (!give) return;
    this.imageGive.visible = true;
    this.fontClipMoney.text = give.n;
    // Rounded up to a whole percent: 45 on top of 300 gives 15%, and 1 on top of 300 would give
    // 1%.
    this.labelPercentage.text = `${Math.ceil((100 * give.n) / reward.n)}%`;
  }

  #showPack({ cfgData: { reward, days } }: Act37Define): void {
    const [{ n }] = itemsIn(reward);
    const { rechargeTime, isClaims = false } = ServiceCenter.rechargeService.getIngotActivity()?.act37 ?? {};
    this.labelJewelNum.text = LANG('recharge.golddec');
    this.labelDec.text = LANG('recharge.goldreceivedec1', n);
    // Not bought yet: the price and the text for the whole term stay.
    if (!rechargeTime) return;
    // Today's claim counts as a day used. With 7 days, the day of purchase shows 7 before the
    // claim and 6 after it; two days later, before the claim, it is 7 - 2 - 0 = 5.
    const daysLeft = days - ServerTimeUtil.getSubDay(ServerTimeUtil.now(), rechargeTime) - Number(isClaims);
    this.labelDec.text = LANG('recharge.goldreceivedec2', n, Math.max(0, daysLeft));
    this.imageBg.skin = ROW_SKINS[isClaims ? 'done' : 'ready'];
    this.imageReceived.visible = isClaims;
    this.btnPrice.caption = LANG('act34.canrecieve');
    this.btnPrice.visible = this.imageRed.visible = !isClaims;
  }

  #press(): void {
    const { activityService, rechargeService } = ServiceCenter;
    const { rechargeId } = this.data;
    // Asking for #pack first keeps the diamond rows out: without it, they would claim ingots
    // instead of ordering once the pack is bought.
    const activity = this.#pack && rechargeService.getIngotActivity();
    if (activity?.act37?.rechargeTime) activityService.activityAct37Claims(activity.actId);
    else rechargeService.playerRechargeOrder(rechargeId, { rechargeId });
  }
}
