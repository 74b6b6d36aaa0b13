/*
 * Draws one head of the spirit list. Its pictures come from the spirit's configuration, while the
 * darkness, the grade and the marks come from the player's record. The flash is apart from this:
 * the spirit page starts it after an activation, and recover puts it out.
 */
import type { SpiritDefine } from '@/config/rows/spirit';
import { Image, Node, node } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { showPart } from '@/game/avatar/showPart';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';
import { playOnce } from '../kit/playOnce';

/** A spirit's head, dark until it is owned. */
export class SpiritHeadItem extends ChoiceItemBase<SpiritDefine> {
  imageGround = node(Image);
  imageIcon = node(Image);
  imageFrame = node(Image);
  glow = node(MovieClipScript);
  boxDark = node(Node);
  imageGrade = node(Image);
  imageWorn = node(Node);
  imageRed = node(Node);
  effectFlash = node(Node);

  override updateItem(): void {
    const { spiritService } = ServiceCenter;
    const { id, qual, iconPath, iconDiPath, qualityIconPath } = this.data;
    // Missing for a spirit that the player lacks, which leaves the glow and the grade without a
    // picture.
    const owned = spiritService.getSpiritInfoById(id);
    this.imageGround.skin = iconDiPath;
    this.imageIcon.skin = iconPath;
    this.imageFrame.skin = qualityIconPath;
    showPart(this.glow, owned && MaterialUtil.getMateralEffectByQuality(qual));
    this.boxDark.visible = !owned;
    // The grade is part of the file name: grade 3 takes wz_yijie3.png.
    this.imageGrade.skin = owned && `atlas/general/wz_yijie${owned.grade}.png`;
    this.imageWorn.visible = spiritService.getPutOnSpirit() === id;
    this.imageRed.visible = spiritService.checkUpOrActive(id);
  }

  playEffect(): void {
    playOnce(this.effectFlash);
  }

  override recover(): void {
    super.recover();
    // A flash that has not ended must not be carried into the next use of this head.
    this.effectFlash.active = false;
  }
}
