import { type ItemRef, MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GEAR_KINDS } from '../material/itemLooks';
import { BuyPopupBase } from './BuyPopupBase';
import { ItemSourcesScript } from './ItemSourcesScript';

export interface PropLackArgs {
  material: ItemRef;
  /** How many the quick buy starts with. */
  num?: number;
  buyCb?: () => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.PropLackView]: PropLackArgs;
  }
}

/** The pet net, the summoning charm and the two charms of the treasure hunt. */
const QUICK_BUY_IDS = [120000029, 120000028, 120000036, 120000034];
const OWNED_LINE_HEIGHT = 44;

/** An item is missing: it can be bought on the spot, or the popup leads to where it is found. */
export class CommonPropLackTipScript extends BuyPopupBase<PropLackArgs> {
  boxGoods = node(Node);
  buySection = node(Node);
  rechargeLabel = node(Node);
  accessSection = node(Node);
  accessBox = node(ItemSourcesScript);

  #offer: { shopId: number; price: ItemRef } | undefined;

  override onEnable(): void {
    const { material, num } = this.args;
    this.showItem(material, GEAR_KINDS.includes(material.t));
    // The purse stands at the top of the screen.
    if (material.t === MaterialType.Resource) {
      this.userNumLabel.visible = false;
      this.boxGoods.height -= OWNED_LINE_HEIGHT;
    }
    this.#offer = quickOfferOf(material);
    this.buySection.visible = this.#offer !== undefined;
    if (this.#offer) this.setCount(num || 1);
    this.accessSection.visible = !this.#offer && this.accessBox.show(material) > 0;
    this.onClick(this.rechargeLabel, () =>
      LocationUtil.shared.showLocationView(LocationIds.Recharge.RechargeView),
    );
  }

  protected get unitPrice(): ItemRef {
    return this.#offer!.price;
  }

  protected stepped(count: number, step: number): number {
    return Math.max(1, count + step);
  }

  protected async order(count: number): Promise<void> {
    if (await ServiceCenter.shopService.systemShopBuy(this.#offer!.shopId, count)) this.args.buyCb?.();
  }
}

function quickOfferOf({ id }: ItemRef) {
  if (!QUICK_BUY_IDS.includes(id)) return undefined;
  const shops = ServiceCenter.cfgService.shopContainer;
  const row = shops.getSystemShopInfoByMaterialId(id);
  const goods = shops.getGoodsDefine(row?.cfgData.goodsid);
  return row && goods && { shopId: row.shopId, price: goods.cost };
}
