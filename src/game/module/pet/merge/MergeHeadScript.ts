/*
 * Shows one pet of a merge with its icon, frame, name and level, or the empty sign when there is
 * none.
 */
import { Image, Label, Node, node, Script } from '@/engine';
import type { UserPet } from '@/services/pet/UserPet';
import { showPetName } from '../petLooks';

/** The main pet, the second pet or the result. */
export class MergeHeadScript extends Script {
  imageIcon = node(Image);
  imageFrame = node(Image);
  signEmpty = node(Node);
  labelName = node(Label);
  labelLevel = node(Label);

  show(pet: UserPet | null): void {
    for (const part of [this.imageIcon, this.imageFrame, this.labelName, this.labelLevel])
      part.visible = !!pet;
    this.signEmpty.visible = !pet;
    // The old skins and texts stay in place, which does no harm while their nodes are hidden.
    if (!pet) return;
    this.imageIcon.skin = pet.define.heroIconPath;
    this.imageFrame.skin = pet.define.qualityIconPath;
    showPetName(this.labelName, pet);
    this.labelLevel.text = pet.level;
  }
}
