/*
 * Shows one item's icon and count on a node. `show` keeps the item, and both enabling and changes
 * of the bag draw from that kept item, so `show` may come before or after enabling.
 */
import type { ItemRef } from '@/core/const/items';
import { NumberUtil } from '@/core/util/NumberUtil';
import { Image, Label, node, optional, Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { listenToBag } from '@/services/bag/listenToBag';
import { MaterialUtil } from '@/services/bag/MaterialUtil';

/** How many of an item the player has, kept current. A tap shows where more is found. */
export class PurseScript extends Script {
  imageIcon = node(Image);
  labelCount = node(Label);
  labelLink = optional(Label);

  #item: ItemRef | undefined;

  /** No item hides it. */
  show(item: ItemRef | undefined): void {
    this.#item = item;
    this.#draw();
  }

  override onEnable(): void {
    this.onClick(this.node, this.#showSources);
    listenToBag(this, this.#draw);
    this.#draw();
  }

  #draw(): void {
    const item = this.#item;
    // Stands before the return, so that without an item the node is hidden while the old icon and
    // count stay untouched.
    this.node.visible = item !== undefined;
    if (!item) return;
    this.imageIcon.skin = MaterialUtil.getMaterialCfg(item)?.iconPath;
    this.labelCount.text = NumberUtil.num2Str(MaterialUtil.getMeterialCount(item));
  }

  #showSources(): void {
    // Reads the item at the tap, so it follows the latest `show`.
    if (this.#item) CommonViewUtil.showPropLackPanel(this.#item, { showTip: false });
  }
}
