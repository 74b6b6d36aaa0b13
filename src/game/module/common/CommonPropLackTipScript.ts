import { type ItemRef, MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { Node, node, prefab } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GEAR_KINDS } from '../material/itemLooks';
import { PooledNodes } from '../material/PooledNodes';
import { BuyPopupBase } from './BuyPopupBase';
import { MaterialAccessScript } from './MaterialAccessScript';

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
const RECOMMENDED_WEIGHT = 10;
const SOURCE_SIGN = 'jumpIconPrefab';

/** An item is missing: it can be bought on the spot, or the popup leads to where it is found. */
export class CommonPropLackTipScript extends BuyPopupBase<PropLackArgs> {
  buySection = node(Node);
  rechargeLabel = node(Node);
  accessSection = node(Node);
  accessBox = node(Node);
  itemPrefab = prefab();

  readonly #sources = new PooledNodes(MaterialAccessScript);
  #offer: { shopId: number; price: ItemRef } | undefined;

  override onEnable(): void {
    const { material, num } = this.args;
    this.showItem(material, GEAR_KINDS.includes(material.t));
    this.userNumLabel.visible = material.t !== MaterialType.Resource;
    this.#offer = quickOfferOf(material);
    this.buySection.visible = this.#offer !== undefined;
    if (this.#offer) this.setCount(num || 1);
    else this.#showSources();
    this.accessSection.visible = this.#sources.all.length > 0;
    this.onClick(this.rechargeLabel, () =>
      LocationUtil.shared.showLocationView(LocationIds.Recharge.RechargeView),
    );
  }

  override onDisable(): void {
    for (const source of this.#sources.all) source.node.offClick(this);
    this.#sources.giveBack();
  }

  protected get unitPrice(): ItemRef {
    return this.#offer!.price;
  }

  protected stepped(count: number, step: number): number {
    return Math.max(1, count + step);
  }

  protected order(count: number): void {
    ServiceCenter.shopService.systemShopBuy(this.#offer!.shopId, count, this.args.buyCb);
  }

  #showSources(): void {
    const weights = MaterialUtil.getMaterialCfg(this.args.material)?.cfgData.jump ?? {};
    for (const [jumpId, weight] of Object.entries(weights).sort(([, a], [, b]) => b - a)) {
      const source = this.#sources.take(SOURCE_SIGN, this.itemPrefab);
      source.updateView(Number(jumpId), weight >= RECOMMENDED_WEIGHT);
      this.accessBox.addChild(source.node);
      this.onClick(source.node, CommonViewUtil.jumpToView, Number(jumpId));
    }
  }
}

function quickOfferOf({ id }: ItemRef) {
  if (!QUICK_BUY_IDS.includes(id)) return undefined;
  const shops = ServiceCenter.cfgService.shopContainer;
  const row = shops.getSystemShopInfoByMaterialId(id);
  const goods = shops.getGoodsDefine(row?.cfgData.goodsid);
  return row && goods && { shopId: row.shopId, price: goods.cost };
}
