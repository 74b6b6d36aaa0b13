/*
 * Keeps the count of a purchase and the labels that depend on it in step. A press on a step button
 * goes through the subclass's stepped to setCount, which stores the count and redraws the total;
 * the buy button checks the price of that count and then calls the subclass's order. A successful
 * purchase comes back as a shop event, which closes the popup.
 */
import type { ItemRef } from '@/core/const/items';
import { ShopEvents } from '@/core/events/trade/ShopEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { checkAndPay } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

/** What the two buying popups share: the item, a count with four steps, the total and the purchase. */
export abstract class BuyPopupBase<Args extends object> extends ViewScriptBase<Args> {
  materialNode = node(MaterialIconSimpleScript);
  userNumLabel = node(Label);
  closeImage = node(Node);
  subTenImage = node(Node);
  subOneImage = node(Node);
  addOneImage = node(Node);
  addTenImage = node(Node);
  buyNumLabel = node(Label);
  costMaterialIcon = node(Image);
  costNumLabel = node(Label);
  buyButton = node(Node);

  #count = 1;

  /** What one unit costs. */
  protected abstract get unitPrice(): ItemRef;

  /** The count that a press on a step leaves. */
  protected abstract stepped(count: number, step: number): number;

  /** Sends the purchase. */
  protected abstract order(count: number): void;

  override onAwake(): void {
    this.onClick(this.closeImage, this.close);
    this.onClick(this.subTenImage, this.#step, -10);
    this.onClick(this.subOneImage, this.#step, -1);
    this.onClick(this.addOneImage, this.#step, 1);
    this.onClick(this.addTenImage, this.#step, 10);
    this.onClick(this.buyButton, this.buy);
    this.listen(ServiceCenter.shopService, ShopEvents.ShopBuyEvent, this.onBought);
  }

  protected showItem(item: ItemRef, withGearName = false): void {
    this.materialNode.updataView(item, withGearName);
    this.userNumLabel.text = `${LANG('common.wzyy')}:  ${MaterialUtil.getMeterialCount(item)}`;
  }

  /**
   * Redraws count, icon and total together: a unit price of 30 and a count of 4 show 120. It sets
   * no limits itself, so the caller must pass a count within range.
   */
  protected setCount(count: number): void {
    this.#count = count;
    this.buyNumLabel.text = count;
    this.costMaterialIcon.skin = MaterialUtil.getMaterialCfg(this.unitPrice)?.iconPath;
    this.costNumLabel.text = this.unitPrice.n * count;
  }

  protected get canPay(): boolean {
    return MaterialUtil.getMeterialCount(this.unitPrice) >= this.#price.n;
  }

  /**
   * The count is fixed before the payment check, so the callback orders the amount that was priced
   * even if the count changes in between.
   */
  protected buy(): void {
    const count = this.#count;
    void checkAndPay(this.#price, () => this.order(count));
  }

  /** After a purchase in any shop, from whatever window. */
  protected onBought(): void {
    this.close();
  }

  get #price(): ItemRef {
    // A copy, so that the subclass's unitPrice keeps the price of one unit.
    return { ...this.unitPrice, n: this.unitPrice.n * this.#count };
  }

  #step(step: number): void {
    this.setCount(this.stepped(this.#count, step));
  }
}
