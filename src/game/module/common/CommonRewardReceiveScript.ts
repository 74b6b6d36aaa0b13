/*
 * Shows a list of waiting rewards with a claim button and a close button. The items are derived
 * once from the arguments and serve both the fitting of the panel and the list itself. Claiming
 * runs the opener's callback and does nothing to the panel.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { Label, Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { MaterialListScript } from '../material/MaterialListScript';
import { itemsOf, type RewardArgs, shortenForOneRow } from './rewards';

export interface RewardReceiveArgs extends RewardArgs {
  titleStr?: string;
  /** Claims, at every press; the opener closes the panel when that is done. */
  cb?: () => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonRewardReceiveView]: RewardReceiveArgs;
  }
}

/** Rewards that wait to be claimed. */
export class CommonRewardReceiveScript extends ViewScriptBase<RewardReceiveArgs> {
  labelTitle = node(Label);
  materialList = node(MaterialListScript);
  imageReceive = node(Node);
  imageClose = node(Node);

  override onEnable(): void {
    const items = itemsOf(this.args, 'materials');
    // Without a title, or with an empty one, the label keeps the text it already has.
    if (this.args.titleStr) this.labelTitle.text = this.args.titleStr;
    shortenForOneRow(this.node, items);
    this.materialList.updataMaterials(items);
    this.onClick(this.imageReceive, this.#claim);
    this.onClick(this.imageClose, this.close);
  }

  #claim(): void {
    this.args.cb?.();
  }
}
