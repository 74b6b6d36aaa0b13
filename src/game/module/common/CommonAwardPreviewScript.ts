/*
 * Shows a list of possible rewards under a title until the player closes it. The items are worked
 * out from the arguments once on enabling, and the same list sets both the popup's height and its
 * contents.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { Label, Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { MaterialListScript } from '../material/MaterialListScript';
import { itemsOf, type RewardArgs, shortenForOneRow } from './rewards';

export interface AwardPreviewArgs extends RewardArgs {
  titleStr?: string;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonAwardPreview]: AwardPreviewArgs;
  }
}

/** What a boss or an event may give. */
export class CommonAwardPreviewScript extends ViewScriptBase<AwardPreviewArgs> {
  titleLabel = node(Label);
  materialListNode = node(MaterialListScript);
  closeImage = node(Node);

  override onEnable(): void {
    const items = itemsOf(this.args, 'rewardId');
    // Without a title in the arguments, the label keeps the text it already has.
    if (this.args.titleStr) this.titleLabel.text = this.args.titleStr;
    shortenForOneRow(this.node, items);
    this.materialListNode.updataMaterials(items);
    this.onClick(this.closeImage, this.close);
  }
}
