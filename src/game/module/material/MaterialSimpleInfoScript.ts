import type { ItemDefine } from '@/config/rows/ItemDefine';
import { MaterialType } from '@/core/const/items';
import { Label, Node, node } from '@/engine';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ItemStoryScript } from './ItemStoryScript';
import { TooltipScriptBase } from './TooltipScriptBase';

/** The other kinds are owned piece by piece, or not kept at all. */
const COUNTED_KINDS = [MaterialType.Props, MaterialType.Gift, MaterialType.Resource, MaterialType.Jewel];

/** The tooltip of every item whose kind has none of its own: how many are owned, what it is, where it is found. */
export class MaterialSimpleInfoScript extends TooltipScriptBase {
  boxOwned = node(Node);
  labelCount = node(Label);
  story = node(ItemStoryScript);

  protected describe(define: ItemDefine): void {
    const { material } = this.args;
    this.boxOwned.visible = material.t !== MaterialType.Resource;
    this.labelCount.text = COUNTED_KINDS.includes(material.t) ? MaterialUtil.getMeterialCount(material) : 0;
    this.story.show(define);
  }
}
