/*
 * Draws one right of a VIP level as rich text of a fixed width, with a badge only when isnew is
 * exactly 1.
 */
import type { VipRightDefine } from '@/config/rows/vip';
import { Node, node, RichText } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';

const TEXT_WIDTH = 600;

/** One right of a VIP level. */
export class VipPowerItem extends ListItemBase<VipRightDefine> {
  htmlDes = node(RichText);
  imgNew = node(Node);

  override updateItem(): void {
    this.htmlDes.width = TEXT_WIDTH;
    this.htmlDes.text = this.data.des;
    this.imgNew.visible = this.data.isnew === 1;
  }
}
