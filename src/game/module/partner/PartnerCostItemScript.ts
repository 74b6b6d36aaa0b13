/*
 * Draws one cost entry from the recipe, the uids chosen for it and the number of candidates. The
 * result is kept in isFilled and in the red mark's visibility, which the owning view reads back to
 * find the next slot to fill.
 */
import type { MixCost } from '@/config/rows/hero';
import { onLacquer } from '@/core/const/palette';
import { Label, Node, node, Script } from '@/engine';
import { GeneralUtil } from '@/services/hero/GeneralUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { HeroFaceScript } from '../general/HeroFaceScript';

/** One entry of a recipe, and how far it has been filled. */
export class PartnerCostItemScript extends Script {
  face = node(HeroFaceScript);
  imageRed = node(Node);
  labelChosen = node(Label);
  labelPick = node(Node);

  isFilled = false;

  /**
   * Read from the red mark itself, so it is only meaningful after show has run.
   */
  get canBeFilled(): boolean {
    return this.imageRed.visible;
  }

  show({ id, qual = 0, star, num }: MixCost, chosen: readonly number[], candidates: number): void {
    const { cfgService, heroService } = ServiceCenter;
    // With nobody chosen, or a uid the service doesn't find, the common icon stands in. An entry
    // that names a hero ignores this icon and shows that hero.
    const icon = heroService.getUserHeroByUid(chosen[0])?.iconPath ?? GeneralUtil.getHeroCommonIcon();
    if (id) this.face.show(cfgService.materialContainer.getHeroDefine(id));
    else this.face.showFace({ icon, frame: GeneralUtil.getHeroCommonQua(qual), star });
    this.isFilled = chosen.length >= num;
    this.face.imageIcon.grey = !this.isFilled;
    // For a num of 2 with 1 chosen and 3 candidates, the label reads 1/2 and the mark is on; with
    // 1 candidate it is off.
    this.imageRed.visible = !this.isFilled && candidates >= num;
    this.labelChosen.text = `${chosen.length}/${num}`;
    this.labelPick.visible = this.canBeFilled;
    // What only waits for the player's choice isn't lacking.
    if (this.isFilled) this.labelChosen.color = onLacquer.good;
    else this.labelChosen.color = this.canBeFilled ? onLacquer.text : onLacquer.bad;
  }
}
