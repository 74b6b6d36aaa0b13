/*
 * Gives a tab the pet that is selected in the pet service. updateView fetches that pet, fills the
 * top info and hands it to the subclass's draw; the arrows first move the selection in the service
 * and then take the same path. A subclass with its own onAwake must call this one, or the arrows
 * do nothing.
 */
import { Node, node } from '@/engine';
import type { UserPet } from '@/services/pet/UserPet';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PetBaseScript } from './PetBaseScript';
import { PetTopInfoPrefabScript } from './PetTopInfoPrefabScript';

/** A tab under `<PetTopInfo arrows/>`: it shows the selected pet, and its arrows select another if there is one. */
export abstract class SelectedPetTab extends PetBaseScript {
  topInfo = node(PetTopInfoPrefabScript);
  btnPrevious = node(Node);
  btnNext = node(Node);

  override onAwake(): void {
    this.onClick(this.btnPrevious, () => {
      ServiceCenter.petService.selectPrePet();
      this.#turn();
    });
    this.onClick(this.btnNext, () => {
      ServiceCenter.petService.selectNestPet();
      this.#turn();
    });
  }

  override updateView(): void {
    const { petService } = ServiceCenter;
    const pet = petService.selectedPet;
    // Without a selected pet the tab keeps its last look and draw is not called.
    if (!pet) return;
    this.btnPrevious.visible = this.btnNext.visible = petService.getUserMaterials().length > 1;
    this.topInfo.updateByUserPet(pet);
    this.draw(pet);
  }

  #turn(): void {
    this.attendAnew();
    this.updateView();
  }

  protected abstract draw(pet: UserPet): void;
}
