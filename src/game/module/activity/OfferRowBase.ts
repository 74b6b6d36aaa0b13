/*
 * Draws a row that sells something and carries out the purchase. A subclass turns its data into an
 * offer through `describe`, which `updateItem` shows and `#buy` asks for again at the click, so
 * the purchase follows the state at that moment and not the one last drawn. An offer with a
 * `price` is paid in items through `checkAndPay`, and one with an `order` goes to the recharge
 * service.
 */
import type { ItemRef } from '@/core/const/items';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Button, Image, Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { checkAndPay } from '@/game/view/shortage';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import type { OrderExt } from '@/services/recharge/RechargeService';
import { ServiceCenter } from '@/services/ServiceCenter';
import { itemsIn, type Reward, ROW_SKINS } from '../kit/claims';
import { MaterialListScript } from '../material/MaterialListScript';

/**
 * The two kinds are told apart by the mere presence of the key, so an order must not carry a
 * `price`, not even an undefined one.
 */
type Deal =
  | {
      price: ItemRef;
      /** Runs once the player is seen to have the price. */
      buy(): unknown;
    }
  | { order: OrderExt & { rechargeId: number } };

/** Sold for a `price` in items, or for money by an `order`. */
export type Offer = Deal & {
  title: string;
  /** By default what its product gives. */
  reward?: Reward;
  bought: number;
  limit: number;
};

/** "限购1/2". */
export const limitText = (bought: number, limit: number) =>
  `${LANG('shop.limitdes4')}${Math.max(0, limit - bought)}/${limit}`;

/** The script of an `OfferRow`: an activity only describes its offer. */
export abstract class OfferRowBase<Data> extends ListItemBase<Data> {
  imageRow = node(Image);
  labelTitle = node(Label);
  labelLimit = node(Label);
  rewards = node(MaterialListScript);
  btnBuy = node(Button);
  imagePrice = node(Image);
  labelPrice = node(Label);
  imageDone = node(Image);

  /**
   * Runs at every drawing and every click, so it should only describe and change nothing.
   */
  protected abstract describe(data: Data): Offer;

  override onAwake(): void {
    this.onClick(this.btnBuy, this.#buy);
  }

  override updateItem(): void {
    const offer = this.describe(this.data);
    // With a limit of 3, one bought leaves 2. Four bought would give -1, so it is held at 0 and
    // the row counts as done.
    const left = Math.max(0, offer.limit - offer.bought);
    const product =
      'order' in offer ? ServiceCenter.rechargeService.getRechargeInfoById(offer.order.rechargeId) : null;
    this.imageRow.skin = ROW_SKINS[left > 0 ? 'open' : 'done'];
    this.labelTitle.text = offer.title;
    this.labelLimit.text = LANG('activity.act35taskdec1', left, offer.limit);
    this.labelLimit.color = left > 0 ? onPaper.good : onPaper.quiet;
    // The offer's own reward comes first, then the product's; with neither, the list is empty.
    this.rewards.updataMaterials(itemsIn(offer.reward ?? product?.getRewards() ?? []));
    this.btnBuy.visible = left > 0;
    this.imageDone.visible = left === 0;
    this.imagePrice.visible = 'price' in offer;
    if ('price' in offer) this.imagePrice.skin = MaterialUtil.getMaterialCfg(offer.price)?.iconPath;
    this.labelPrice.text = 'price' in offer ? offer.price.n : LANG('common.yuan', product?.rmb ?? '-');
  }

  #buy(): Promise<unknown> {
    const offer = this.describe(this.data);
    // `buy` is handed over detached from its offer, so it must not use `this`.
    if ('price' in offer) return checkAndPay(offer.price, offer.buy);
    return ServiceCenter.rechargeService.playerRechargeOrder(offer.order.rechargeId, offer.order);
  }
}
