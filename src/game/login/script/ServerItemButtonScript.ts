/*
 * Puts a group's name on its tab when the list hands over data, and swaps plate image and text
 * colour with the selection, once the base class has handled it.
 */
import { Image, Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { ServerGroup } from '@/services/login/gate';

/** The tab of one group in the server list. */
export class ServerItemButtonScript extends ListItemBase<ServerGroup> {
  imgPlate = node(Image);
  labName = node(Label);

  override updateItem(): void {
    this.labName.text = this.data.name;
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imgPlate.skin = selected ? 'atlas/login/p9g_l_but1.png' : 'atlas/login/p9g_l_but2.png';
    this.labName.color = selected ? '#B75b0a' : '#996b4b';
  }
}
