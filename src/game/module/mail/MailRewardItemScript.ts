import type { ItemRef } from '@/core/const/items';
import { Node, node, Script } from '@/engine';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

/** One item that a mail carries. */
export class MailRewardItemScript extends Script {
  materialNode = node(MaterialIconSimpleScript);
  imageReward = node(Node);

  updateView(item: ItemRef, claimed = false): void {
    this.materialNode.updataView(item);
    this.imageReward.visible = claimed;
  }
}
