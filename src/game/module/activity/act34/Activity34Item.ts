import { Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { itemsIn } from '../../kit/claims';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

/** One of the rewards to choose from, by its id. */
export class Activity34Item extends ListItemBase<number> {
  item = node(MaterialIconSimpleScript);
  imageTick = node(Node);

  override updateItem(): void {
    this.item.updataView(itemsIn(this.data)[0]);
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageTick.visible = selected;
  }
}
