/*
 * Draws the head of one beast from its config row, and shows the mark of choice as the list
 * selects or deselects the row.
 */
import type { CropsBeastDefine } from '@/config/rows/sect';
import { Image, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';

/** The head of one of the sect's beasts. */
export class SectBeastItemScript extends ListItemBase<CropsBeastDefine> {
  imageBeastIcon = node(Image);
  imageChooseIcon = node(Node);

  override updateItem(): void {
    this.imageBeastIcon.skin = this.data.headPath;
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageChooseIcon.visible = selected;
  }
}
