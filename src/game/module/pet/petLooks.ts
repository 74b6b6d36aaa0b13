/*
 * Turns the level, name and badge of a pet into what labels and images show.
 */
import { onLacquer } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import type { Image, Label } from '@/engine';
import { PetUtil } from '@/services/pet/PetUtil';
import type { UserPet } from '@/services/pet/UserPet';

export const levelText = (level: number) => level + LANG('common.level');

/** In the colour of its growth. */
export function showPetName(label: Label, pet: UserPet, ground = onLacquer): void {
  label.text = pet.name;
  // The colour depends on the palette passed as ground, so a label on another background needs its
  // own.
  label.color = ground.quality[PetUtil.getGrowKey(pet.grow)];
}

export function showPetBadge(image: Image, pet: UserPet): void {
  image.skin = pet.skinKid;
  // Hides the image for a pet without a badge.
  image.visible = Boolean(pet.skinKid);
}
