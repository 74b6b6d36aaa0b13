/*
 * Draws one offer and opens the buying window for it. updateItem fills in what is fixed for the
 * offer and ends in #showLeft, which alone draws the part that purchases change. The two listeners
 * call only #showLeft, so a purchase or renewed records don't redraw icon and price.
 */
import { PatternDefine } from '@/config/rows/pattern';
import type { ShopDefine } from '@/config/rows/shop';
import { onPaper } from '@/core/const/palette';
import { ShopType } from '@/core/const/trade/shop';
import { ShopEvents } from '@/core/events/trade/ShopEvents';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceEvents } from '@/services/ServiceBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

/** One offer of any shop, with its price and what is left of its limit. */
export class ShopItemScript extends ListItemBase<ShopDefine> {
  goods = node(MaterialIconSimpleScript);
  imageSlot = node(Image);
  imageDiscount = node(Image);
  imageCost = node(Image);
  labelPrice = node(Label);
  boxLimit = node(Node);
  labelLimit = node(Label);
  labelCount = node(Label);
  buyButton = node(Node);
  imageSoldOut = node(Node);

  override onEnable(): void {
    this.onClick(this.buyButton, this.#buy);
    this.listen(ServiceCenter.shopService, ShopEvents.ShopBuyEvent, this.#showLeft);
    this.listen(ServiceCenter.shopService, ServiceEvents.RecordsRenewed, this.#showLeft);
  }

  override updateItem(): void {
    const { type, cfgData, goodsDefine } = this.data;
    const { goods, cost, limitDes } = goodsDefine;
    this.goods.updataView(goods);
    // The six patterns of a suit share name and picture.
    const define = MaterialUtil.getMaterialCfg(goods);
    // Goods other than patterns have no such picture, so the slot is cleared for them.
    this.imageSlot.skin = define instanceof PatternDefine ? define.stypePath : '';
    // The number in the row picks the picture: a discount of 5 gives pic_zk5.png. Other shops show
    // none.
    this.imageDiscount.skin =
      type === ShopType.DiscountShop ? `atlas/mall/pic_zk${cfgData.discount}.png` : '';
    this.imageCost.skin = MaterialUtil.getMaterialCfg(cost)?.iconPath;
    this.labelPrice.text = cost.n;
    this.labelLimit.text = limitDes;
    this.#showLeft();
  }

  #showLeft(): void {
    const left = ServiceCenter.shopService.getLeft(this.data);
    // An offer without a limit has an infinite count: the box is hidden together with its text,
    // and the buy button stays because Infinity > 0.
    this.boxLimit.visible = Number.isFinite(left);
    this.labelCount.text = `${left}/${this.data.goodsDefine.cfgData.limit}`;
    this.labelCount.color = left > 0 ? onPaper.good : onPaper.bad;
    // With 2 left the button shows, and at 0 the sold-out picture takes its place.
    this.buyButton.visible = left > 0;
    this.imageSoldOut.visible = left === 0;
  }

  #buy(): void {
    // Nothing is bought here; the row changes when shopService reports it.
    CommonViewUtil.showShopBuyView(this.data);
  }
}
