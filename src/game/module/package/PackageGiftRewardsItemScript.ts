import { Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { itemsIn } from '../kit/claims';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

/** One choice of a gift: a reward, shown by its first item. */
export class PackageGiftRewardsItemScript extends ListItemBase<number> {
  reward = node(MaterialIconSimpleScript);
  boxSelected = node(Node);

  override updateItem(): void {
    const [item] = itemsIn(this.data);
    this.reward.node.visible = item !== undefined;
    if (item) this.reward.updataView(item);
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.boxSelected.visible = selected;
  }
}
