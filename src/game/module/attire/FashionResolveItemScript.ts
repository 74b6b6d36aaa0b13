import { Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { SpareFragment } from '@/services/attire/AttireUtil';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

/** One spare fragment, ticked while it is to be decomposed. */
export class FashionResolveItemScript extends ListItemBase<SpareFragment> {
  item = node(MaterialIconSimpleScript);
  imageTick = node(Node);

  override updateItem(): void {
    this.item.updataView(this.data);
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageTick.visible = selected;
  }
}
