/*
 * Fills one row of the suit list with crest, name, piece count and red dot. `updateItem` reads
 * ownership from the attire state each time, so a row shows a newly gained piece only after it
 * runs again.
 */
import type { UserSuitDefine } from '@/config/rows/attire';
import { onPaper } from '@/core/const/palette';
import { Image, Label, Node, node } from '@/engine';
import { AttireUtil } from '@/services/attire/AttireUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';

/** A suit in the list, with the count of its owned pieces. */
export class SuitItemScript extends ChoiceItemBase<UserSuitDefine> {
  imageCrest = node(Image);
  labelName = node(Label);
  labelCount = node(Label);
  imageRed = node(Node);

  override updateItem(): void {
    const { id, name } = this.data.cfgData;
    const [owned, count] = [AttireUtil.getHasSuitNum(this.data), AttireUtil.getSuitNum(this.data)];
    this.imageCrest.skin = this.data.iconPath;
    this.labelName.text = name;
    this.labelCount.text = `${owned}/${count}`;
    // With 3 of 4 pieces the count stays quiet, and with 4 of 4 it turns to the good colour.
    this.labelCount.color = owned < count ? onPaper.quiet : onPaper.good;
    this.imageRed.visible = ServiceCenter.attireService.checkSuitActivateRedInfo(id);
  }
}
