/*
 * Draws one row of the level list and keeps a level above the player's from being chosen.
 * updateItem sets the number and the lock, while setSelected changes only the look of the row.
 */
import { onLacquer, onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';

/** A level of the team copies; one above the player's is locked. */
export class TeamLevelItemScript extends ListItemBase<number> {
  imageGround = node(Image);
  labelLevel = node(Label);
  boxLock = node(Node);

  override updateItem(): void {
    this.labelLevel.text = LANG('general.wingequip.ji', this.data);
    // An equal level is open: for a player of level 50, row 50 can be chosen and row 51 shows the
    // lock.
    this.selectEnabled = this.data <= ServiceCenter.playerService.userInfo.level;
    this.boxLock.visible = !this.selectEnabled;
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageGround.skin = selected ? 'atlas/common/tab-on.png' : 'atlas/common/tab-off.png';
    this.labelLevel.color = selected ? onPaper.text : onLacquer.accent;
  }
}
