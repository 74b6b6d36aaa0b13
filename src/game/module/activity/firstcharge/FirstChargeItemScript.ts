/*
 * Shows one recharge product on a card and orders it on a tap. The parent calls show(), which
 * stores the product's id for the click handler set up in onAwake.
 */
import { ResPath } from '@/core/const/ResPath';
import { LANG } from '@/core/text/LANG';
import { Button, Digits, Image, Node, node, Script } from '@/engine';
import type { RechargeInfo } from '@/services/recharge/RechargeInfo';
import { ServiceCenter } from '@/services/ServiceCenter';

/** One product of the first charge; a tap anywhere on it places the order. */
export class FirstChargeItemScript extends Script {
  imageIcon = node(Image);
  imageMarker = node(Node);
  fontCount = node(Digits);
  btnBuy = node(Button);

  #rechargeId = 0;

  override onAwake(): void {
    // The id is read at the moment of the tap, so one handler serves whichever product was shown
    // last.
    this.onClick(this.node, () =>
      ServiceCenter.rechargeService.playerRechargeOrder(this.#rechargeId, { rechargeId: this.#rechargeId }),
    );
  }

  show(product: RechargeInfo | undefined, isFirst: boolean): void {
    this.node.visible = product !== undefined;
    // A card without a product is hidden and keeps its earlier contents.
    if (!product) return;
    this.#rechargeId = product.rechargeId;
    this.imageIcon.skin = `${ResPath.RechargeIconBase}${product.icon}.png`;
    this.imageMarker.visible = isFirst;
    this.fontCount.value = `${product.reward[0]?.n ?? 0}`;
    this.btnBuy.caption = LANG('common.yuan', product.rmb);
  }
}
