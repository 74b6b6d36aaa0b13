/*
 * Draws what the treasury's box rows have in common: name, frame, icon and the time left, with a
 * tap on the frame that explains the content. Subclasses extend `updateItem` and fill `labelNote`,
 * which is left untouched here.
 */
import { Image, Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { msgSect } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../../kit/CountdownScript';
import { itemsIn } from '../../kit/claims';
import { openItemInfo } from '../../material/openItemInfo';

/** A box of the treasury, until its time runs out. */
export abstract class SectBoxRowBase extends ListItemBase<msgSect.Box> {
  imageFrame = node(Image);
  imageIcon = node(Image);
  labelName = node(Label);
  labelNote = node(Label);
  countdown = node(CountdownScript);

  /**
   * Looked up by the current id at each use, so a reused row can't keep the config of its former
   * box.
   */
  protected get row() {
    return ServiceCenter.cfgService.sectContainer.getSectBoxDefine(this.data.id)!;
  }

  override onEnable(): void {
    this.onClick(this.imageFrame, this.#explain);
  }

  override updateItem(): void {
    this.labelName.text = this.row.cfgData.name;
    this.imageFrame.skin = this.row.quaIconPath;
    this.imageIcon.skin = this.row.iconPath;
    this.countdown.until(this.data.endTime);
  }

  #explain(): void {
    openItemInfo(itemsIn(this.row.cfgData.reward)[0]);
  }
}
