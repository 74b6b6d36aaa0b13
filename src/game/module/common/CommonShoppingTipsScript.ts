import type { GoodsDefine, ShopDefine } from '@/config/rows/shop';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { ShopType } from '@/core/const/trade/shop';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BuyPopupBase } from './BuyPopupBase';

export interface ShopBuyArgs {
  /** The offer: a row of any shop's table. */
  shopData: ShopDefine;
  buyNum?: number;
  buyCb?: () => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.ShopBuyView]: ShopBuyArgs;
  }
}

/** Their limits don't bind this popup; the server refuses what goes beyond them. */
const UNCAPPED = [ShopType.Act15Shop, ShopType.LingxiaoShop];

const LEADS_ON = 1000;

/** Buys one offer of any shop, as often as its limit allows. */
export class CommonShoppingTipsScript extends BuyPopupBase<ShopBuyArgs> {
  cancelButton = node(Node);

  #goods!: GoodsDefine;

  protected override prepare({ shopData }: ShopBuyArgs): boolean {
    const goods = ServiceCenter.cfgService.shopContainer.getGoodsDefine(shopData.cfgData.goodsid);
    if (goods) this.#goods = goods;
    return goods !== undefined;
  }

  override onEnable(): void {
    this.onClick(this.cancelButton, this.close);
    this.showItem(this.#goods.goods);
    this.setCount(this.args.buyNum || 1);
  }

  /** One node leads out of an offer that the player can't pay for. */
  override getGuideNode(index?: number): Node {
    return index === LEADS_ON && !this.canPay ? this.cancelButton : this.buyButton;
  }

  protected get unitPrice(): ItemRef {
    return this.#goods.cost;
  }

  protected stepped(count: number, step: number): number {
    if (step > 0) return Math.min(count + step, this.#left);
    return count + step > 0 ? count + step : count;
  }

  protected override buy(): void {
    if (this.#left > 0) super.buy();
    else Tips.shared.showTips(LANG('common.buyTimesDec'));
  }

  protected order(count: number): void {
    const { shopId, type } = this.args.shopData;
    ServiceCenter.shopService.shopBuy(shopId, count, type);
  }

  protected override onBought(): void {
    this.args.buyCb?.();
    super.onBought();
  }

  /** How many more the shop sells to this player. */
  get #left(): number {
    const { shopData } = this.args;
    return UNCAPPED.includes(shopData.type) ? Infinity : ServiceCenter.shopService.getLeft(shopData);
  }
}
