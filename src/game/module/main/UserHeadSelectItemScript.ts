import type { UserHeadDefine } from '@/config/rows/user';
import { Image, Node, node } from '@/engine';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';
import { isUnlocked, isWorn } from './heads';

/** A head on offer. Neither the worn one nor a locked one can be selected. */
export class UserHeadSelectItemScript extends ChoiceItemBase<UserHeadDefine> {
  imageHead = node(Image);
  imageUsing = node(Node);
  imageLocked = node(Node);

  override updateItem(): void {
    const worn = isWorn(this.data);
    const locked = !worn && !isUnlocked(this.data);
    this.imageHead.skin = this.data.iconYPath;
    this.imageHead.grey = locked;
    this.imageUsing.visible = worn;
    this.imageLocked.visible = locked;
    this.selectEnabled = !worn && !locked;
  }
}
