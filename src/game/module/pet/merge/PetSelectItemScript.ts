/*
 * A row of the merge selection that turns a pet's uid into its picture, level and score. Choosing
 * it announces the uid on the pet service, where the merge window listens, and then closes the
 * selection.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { onPaper } from '@/core/const/palette';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { LocationUtil } from '@/game/view/LocationUtil';
import { PetUtil } from '@/services/pet/PetUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { levelText, showPetName } from '../petLooks';

/** A pet, by its uid, that may be merged. */
export class PetSelectItemScript extends ListItemBase<number> {
  imageIcon = node(Image);
  imageFrame = node(Image);
  labelName = node(Label);
  labelLevel = node(Label);
  labelScore = node(Label);
  btnChoose = node(Node);

  override onEnable(): void {
    this.onClick(this.btnChoose, this.#choose);
  }

  /**
   * The uid is looked up at each update, and a pet that is no longer owned leaves the row as it
   * was.
   */
  override updateItem(): void {
    const pet = ServiceCenter.petService.getUserPetByUid(this.data);
    if (!pet) return;
    this.imageIcon.skin = pet.define.heroIconPath;
    this.imageFrame.skin = pet.define.qualityIconPath;
    showPetName(this.labelName, pet, onPaper);
    this.labelLevel.text = levelText(pet.level);
    this.labelScore.text = `评分:${PetUtil.calculatePetPingFen2(pet)}`;
  }

  #choose(): void {
    // Sent before the window goes, while the row still holds its uid.
    ServiceCenter.petService.dispatchEvent(PetsServiceEvents.PetSelectItem, this.data);
    LocationUtil.shared.removeLocationView(LocationIds.Pet.PetMergeSelectView);
  }
}
