import { Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';

/** A cell that shows its mark, "imageSelect", while it is chosen. */
export class ChoiceItemBase<Data> extends ListItemBase<Data> {
  imageSelect = node(Node);

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageSelect.visible = selected;
  }
}
