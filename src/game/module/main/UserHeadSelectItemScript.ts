import type { UserHeadDefine } from '@/config/rows/user';
import { Image, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { isUnlocked, isWorn } from './heads';

/** A head on offer. Neither the worn one nor a locked one can be selected. */
export class UserHeadSelectItemScript extends ListItemBase<UserHeadDefine> {
  imageHead = node(Image);
  imageUsing = node(Node);
  imageLocked = node(Node);
  imageSelect = node(Node);

  override updateItem(): void {
    const worn = isWorn(this.data);
    const locked = !worn && !isUnlocked(this.data);
    this.imageHead.skin = this.data.iconYPath;
    this.imageHead.grey = locked;
    this.imageUsing.visible = worn;
    this.imageLocked.visible = locked;
    this.selectEnabled = !worn && !locked;
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageSelect.visible = selected;
  }
}
