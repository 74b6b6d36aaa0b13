import { Node, node, Script } from '@/engine';
import { itemsIn } from '../../kit/claims';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

/** The first item of a reward for flowers. It glows while a tap would claim it. */
export class WudaohuiFlowerPrizeScript extends Script {
  item = node(MaterialIconSimpleScript);
  imageGlow = node(Node);
  imageReady = node(Node);

  #claim: (() => unknown) | undefined;

  override onAwake(): void {
    this.onClick(this.node, () => this.#claim?.());
  }

  show(rewardId: number, claim: (() => unknown) | undefined): void {
    this.#claim = claim;
    this.item.updataView(itemsIn(rewardId)[0]);
    this.imageGlow.visible = this.imageReady.visible = claim !== undefined;
  }
}
