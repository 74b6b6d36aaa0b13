/*
 * Shows a cost with the place it comes from. The source is looked up through the cost, and where
 * the config knows none the link is hidden. A tap on the link calls `follow`, which by default
 * jumps to that source.
 */
import type { ItemRef } from '@/core/const/items';
import { Label, Node, node, Script } from '@/engine';
import { AttireUtil } from '@/services/attire/AttireUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../material/MaterialCostScript';

/** The item that activates something, and a link to where it is found. */
export class ActivationCostScript extends Script {
  activationCount = node(MaterialCostScript);
  boxSource = node(Node);
  labelSource = node(Label);

  /** Without a cost it hides. */
  show(cost: ItemRef | undefined, follow: (cost: ItemRef) => void = AttireUtil.jumpSourceName): void {
    this.node.visible = cost !== undefined;
    if (!cost) return;
    const source = ServiceCenter.cfgService.coreContainer.getJumpInfoById(AttireUtil.getSource(cost));
    this.activationCount.updateMaterial(cost);
    this.boxSource.visible = source !== undefined;
    this.labelSource.text = source?.jumpName ?? '';
    // `show` runs again for other costs; the handler of the last one would still follow the old
    // item.
    this.boxSource.offClick(this);
    this.onClick(this.boxSource, () => follow(cost));
  }
}
