import { Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { UserPattern } from '@/services/pattern/UserPattern';
import { PatternItemScript } from './PatternItemScript';

/** The `itemStyle` of a grid whose cells can be ticked. */
export const SELECTING = 1;

/** A cell of the bag or of the decompose window. */
export class PatternPackageItemScript extends ListItemBase<UserPattern | null> {
  cell = node(PatternItemScript);
  imageTick = node(Node);

  override updateItem(): void {
    this.selectEnabled = this.data !== null && this.itemStyle === SELECTING;
    this.cell.show(this.data);
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageTick.visible = selected;
  }
}
