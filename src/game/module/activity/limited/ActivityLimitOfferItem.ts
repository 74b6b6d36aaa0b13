/*
 * Turns a row into an offer: a pack or a ware of the exchange, chosen by the row's class. After
 * the base class has drawn the offer, updateItem puts its own wording on the limit and its own
 * picture on the done mark.
 */
import { Act41Define, type LimitedDefine } from '@/config/rows/activityTypes';
import { LANG } from '@/core/text/LANG';
import { nameOf } from '@/game/view/shortage';
import { ServiceCenter } from '@/services/ServiceCenter';
import { itemsIn } from '../../kit/claims';
import { type Offer, OfferRowBase } from '../OfferRowBase';

function pack({
  id,
  actid,
  name = '',
  num = 0,
  cost,
  recharge = 0,
  reward,
}: LimitedDefine['cfgData']): Offer {
  const { activityService } = ServiceCenter;
  // A pack never bought has no entry in buyDict and counts as 0.
  const bought = activityService.getActivityDataByActId(actid)?.act40?.buyDict[id] ?? 0;
  // A row with a cost is bought directly for that price. One without becomes a recharge order,
  // with the pack's id in other to tell which pack was paid for.
  const deal = cost
    ? { price: cost, buy: () => activityService.activityAct40Buy(actid, id) }
    : { order: { rechargeId: recharge, actId: actid, other: id } };
  return { title: name, reward, bought, limit: num, ...deal };
}

function ware({ id, actid, limit = 0, cost, reward }: LimitedDefine['cfgData']): Offer {
  const { activityService } = ServiceCenter;
  return {
    title: nameOf(itemsIn(reward)[0]),
    reward,
    bought: activityService.getActivityDataByActId(actid)?.act41?.buyDict[id] ?? 0,
    limit,
    price: cost!,
    buy: () => activityService.activityAct41Buy(actid, id),
  };
}

/** A limited pack, for ingots or for money, or a ware of the exchange. */
export class ActivityLimitOfferItem extends OfferRowBase<LimitedDefine> {
  get #isExchange(): boolean {
    return this.data instanceof Act41Define;
  }

  protected describe({ cfgData }: LimitedDefine): Offer {
    return this.#isExchange ? ware(cfgData) : pack(cfgData);
  }

  override updateItem(): void {
    super.updateItem();
    const { bought, limit } = this.describe(this.data);
    // Remaining over limit: 3 bought of 5 reads 2/5. Math.max holds it at 0 should more be bought
    // than the limit now allows.
    const left = `${Math.max(0, limit - bought)}/${limit}`;
    this.labelLimit.text = LANG(this.#isExchange ? 'activity.actlimitdec3' : 'activity.actlimitdec2', left);
    this.imageDone.skin = this.#isExchange ? 'atlas/common1/pic_yidui.png' : 'atlas/common1/pic_yigou2.png';
  }
}
