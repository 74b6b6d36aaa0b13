/*
 * Draws one item of a mail and lays a mark over it once it is claimed. The list comes in through
 * `updateItem`, which unpacks the entry for `updateView`; without the flag there, the mark is
 * hidden.
 */
import type { ItemRef } from '@/core/const/items';
import { Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

export interface Attachment {
  item: ItemRef;
  claimed: boolean;
}

/** One item that a mail carries. */
export class MailRewardItemScript extends ListItemBase<Attachment> {
  materialNode = node(MaterialIconSimpleScript);
  imageReward = node(Node);

  override updateItem(): void {
    this.updateView(this.data.item, this.data.claimed);
  }

  updateView(item: ItemRef, claimed = false): void {
    this.materialNode.updataView(item);
    this.imageReward.visible = claimed;
  }
}
