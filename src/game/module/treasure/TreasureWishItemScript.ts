/*
 * Draws one selectable blessing from its id. The config row gives the texts and pictures, and its
 * quality picks both the backdrop and the colour of the name.
 */
import { qualityBackdrop } from '@/config/rows/paths';
import { onPaper } from '@/core/const/palette';
import { Image, Label, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';

/** A blessing, by its id. */
export class TreasureWishItemScript extends ChoiceItemBase<number> {
  imageGround = node(Image);
  imageIcon = node(Image);
  imageFrame = node(Image);
  labelName = node(Label);
  labelDes = node(Label);

  override updateItem(): void {
    const blessing = ServiceCenter.cfgService.copyContainer.getLongGongBlessingDefine(this.data);
    // An id without a config row still draws, with empty texts, quality 0 and no icon or frame.
    const { name = '', des = '', qual = 0 } = blessing?.cfgData ?? {};
    this.imageGround.skin = qualityBackdrop(qual);
    this.imageIcon.skin = blessing?.iconPath;
    this.imageFrame.skin = blessing?.qualityIconPath;
    this.labelName.text = name;
    this.labelName.color = onPaper.quality[qual];
    this.labelDes.text = des;
  }
}
