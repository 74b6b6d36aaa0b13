/*
 * Draws one selectable entry for a fallen unit. The unit's config row supplies the icon and the
 * stars, while backdrop and frame follow the growth grade of a pet that has one.
 */
import { qualityBackdrop, qualityFrame } from '@/config/rows/paths';
import { Image, Node, node } from '@/engine';
import type { msgLonggong } from '@/generated/messages';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { PetUtil } from '@/services/pet/PetUtil';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';
import { showStars } from '../material/showStars';

/** The head of a fallen hero or pet. */
export class TreasureReliveHeroPrefabScript extends ChoiceItemBase<msgLonggong.DeadUnit> {
  imageGround = node(Image);
  imageIcon = node(Image);
  imageFrame = node(Image);
  boxStars = node(Node);

  override updateItem(): void {
    const { petGrow } = this.data;
    const define = MaterialUtil.getMaterialCfg(this.data);
    const { qual = 0, star = 0 }: { qual?: number; star?: number } = define?.cfgData ?? {};
    // A petGrow of 0 leaves the grade undefined, and then the backdrop falls back to qual and the
    // frame to the picture of the config row.
    const grade = petGrow > 0 ? PetUtil.getGrowKey(petGrow) : undefined;
    this.imageGround.skin = qualityBackdrop(grade ?? qual);
    this.imageIcon.skin = define?.iconPath;
    this.imageFrame.skin = grade ? qualityFrame(grade) : define?.qualityIconPath;
    showStars(this.boxStars, star);
  }
}
