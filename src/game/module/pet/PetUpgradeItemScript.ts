/*
 * Draws one pet row from a uid alone. The row looks the pet up in the pet service at each update,
 * so it keeps no copy of the pet. Its images and labels are lent to the list's containers layer by
 * layer, and recover takes them back once the base class has recovered.
 */
import { qualityFrame } from '@/config/rows/paths';
import { Image, Label, Node, node } from '@/engine';
import { PetUtil } from '@/services/pet/PetUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';
import { LentParts } from '../material/LentParts';
import { levelText, showPetName } from './petLooks';

/** A pet, by its uid, in the row above the upgrade tab. */
export class PetUpgradeItemScript extends ChoiceItemBase<number> {
  imageGround = node(Node);
  imageIcon = node(Image);
  imageFrame = node(Image);
  imageDeployed = node(Node);
  imageRed = node(Node);
  labelName = node(Label);
  labelLevel = node(Label);

  #lent: LentParts | undefined;

  override setRenderContainers(containers: readonly Node[]): void {
    super.setRenderContainers(containers);
    // The position here is the index of the container that gets the parts: container 4 gets
    // imageDeployed and imageRed together. There may be at most six containers.
    const layers = [
      [this.imageGround],
      [this.imageIcon],
      [this.imageFrame],
      [this.imageSelect],
      [this.imageDeployed, this.imageRed],
      [this.labelName, this.labelLevel],
    ];
    this.#lent ??= new LentParts(this.node);
    for (const [index, container] of containers.entries()) this.#lent.lend(container, ...layers[index]);
  }

  override updateItem(): void {
    const { petService } = ServiceCenter;
    const pet = petService.getUserPetByUid(this.data);
    // A uid without a pet leaves the row as it was last drawn.
    if (!pet) return;
    const { uid } = pet;
    this.imageIcon.skin = pet.define.heroIconPath;
    this.imageFrame.skin = qualityFrame(PetUtil.getGrowKey(pet.grow));
    this.imageDeployed.visible = uid === petService.getPutOnPetUid();
    showPetName(this.labelName, pet);
    this.labelLevel.text = levelText(pet.level);
    this.imageRed.visible =
      petService.hasLevelCost(pet) || petService.checkGenguRed(uid) || petService.checkWuxinRed(uid);
  }

  override recover(): void {
    super.recover();
    // Nothing has been lent if the row is recovered before it was given containers.
    this.#lent?.takeBack();
  }
}
