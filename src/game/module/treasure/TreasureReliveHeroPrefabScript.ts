import { qualityBackdrop, qualityFrame } from '@/config/rows/paths';
import { Image, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { msgLonggong } from '@/generated/messages';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { PetUtil } from '@/services/pet/PetUtil';
import { showStars } from '../material/showStars';

/** The head of a fallen hero or pet. */
export class TreasureReliveHeroPrefabScript extends ListItemBase<msgLonggong.DeadUnit> {
  imageGround = node(Image);
  imageIcon = node(Image);
  imageFrame = node(Image);
  boxStars = node(Node);
  imageTick = node(Node);

  override updateItem(): void {
    const { petGrow } = this.data;
    const define = MaterialUtil.getMaterialCfg(this.data);
    const { qual = 0, star = 0 }: { qual?: number; star?: number } = define?.cfgData ?? {};
    const grade = petGrow > 0 ? PetUtil.getGrowKey(petGrow) : undefined;
    this.imageGround.skin = qualityBackdrop(grade ?? qual);
    this.imageIcon.skin = define?.iconPath;
    this.imageFrame.skin = grade ? qualityFrame(grade) : define?.qualityIconPath;
    showStars(this.boxStars, star);
    this.imageTick.visible = this.getSelected();
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageTick.visible = selected;
  }
}
