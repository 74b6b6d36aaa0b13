/*
 * Joins a material icon with a mark for the selection. The material is kept in the icon alone, so
 * updateView has to run before it is read back.
 */
import type { ItemRef } from '@/core/const/items';
import { Node, node, Script } from '@/engine';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

/** One kind of fodder, with the count that is held. */
export class GodWeaponSelectMaterialScript extends Script {
  item = node(MaterialIconSimpleScript);
  imageSelect = node(Node);

  set selected(selected: boolean) {
    this.imageSelect.visible = selected;
  }

  updateView(held: ItemRef): void {
    this.item.updataView(held);
  }

  getMaterialSimle(): ItemRef {
    return this.item.material!;
  }
}
