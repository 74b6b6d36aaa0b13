import { SLOT_PICTURES } from '@/config/rows/pattern';
import { Image, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';

/** A filter of the bag: a slot, or 0 for all. */
export class PatternPackageTypeItemScript extends ListItemBase<number> {
  imageSign = node(Image);
  imageSelect = node(Node);

  override updateItem(): void {
    this.imageSign.skin = this.data
      ? `atlas/general/tb_zwb${SLOT_PICTURES[this.data - 1]}.png`
      : 'atlas/general/tb_zwall.png';
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageSelect.visible = selected;
  }
}
