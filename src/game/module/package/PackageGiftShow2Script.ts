/*
 * Lists the rewards of a choice gift and opens one gift for the reward picked. The list works with
 * positions while the gift service wants the reward's key, so a pick is translated and kept until
 * the button sends it.
 */
import type { ItemDefine } from '@/config/rows/ItemDefine';
import { Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PackageItemShowView } from './PackageItemShowView';

/** Opens one gift, for the reward that the player picks. */
export class PackageGiftShow2Script extends PackageItemShowView {
  choices = node(CustomListScript<number>);
  btnOk = node(Node);

  #selectKey: number | undefined;

  protected override describe(define: ItemDefine): void {
    super.describe(define);
    const { reward } = ServiceCenter.giftService.getMaterialById(this.item.id)!.cfgData;
    const { choices } = this;
    choices.setParam(Object.values(reward));
    // Centres a short row: 300 of content in a width of 500 starts at 100. A row that is too wide
    // starts at 0.
    choices.containerBox.x = Math.max(0, (choices.node.width - choices.containerBox.width) / 2);
    choices.setSelectHandler(index => {
      // Object.keys and Object.values share one order, so the position in the list finds the key
      // of the same reward.
      this.#selectKey = Number(Object.keys(reward)[index]);
      this.btnOk.greyedOut = false;
    });
    this.btnOk.greyedOut = true;
    this.onClick(this.btnOk, this.#open);
  }

  #open(): Promise<void> {
    return this.closeAfter(ServiceCenter.giftService.giftUse(this.item.id, 1, this.#selectKey));
  }
}
