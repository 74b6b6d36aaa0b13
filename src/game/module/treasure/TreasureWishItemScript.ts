import { qualityBackdrop } from '@/config/rows/paths';
import { onPaper } from '@/core/const/palette';
import { Image, Label, Node, node, nodes } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';

/** A blessing, by its id. */
export class TreasureWishItemScript extends ListItemBase<number> {
  imageGround = node(Image);
  imageIcon = node(Image);
  imageFrame = node(Image);
  labelName = node(Label);
  labelDes = node(Label);
  chosenMarks = nodes(Node);

  override updateItem(): void {
    const blessing = ServiceCenter.cfgService.copyContainer.getLongGongBlessingDefine(this.data);
    const { name = '', des = '', qual = 0 } = blessing?.cfgData ?? {};
    this.imageGround.skin = qualityBackdrop(qual);
    this.imageIcon.skin = blessing?.iconPath;
    this.imageFrame.skin = blessing?.qualityIconPath;
    this.labelName.text = name;
    this.labelName.color = onPaper.quality[qual];
    this.labelDes.text = des;
    this.setSelected(this.getSelected());
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    for (const mark of this.chosenMarks) mark.visible = selected;
  }
}
