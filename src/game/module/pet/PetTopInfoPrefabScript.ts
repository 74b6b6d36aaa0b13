/*
 * Draws the header of a pet, either looked up by uid among the player's pets or handed over as an
 * object. Both ways end in updateByUserPet, which also records the uid that the rename button
 * passes on. The button is optional, and without it the script neither listens for renames nor
 * offers one.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { Digits, Image, Label, Node, node, optional, Script } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { PetUtil } from '@/services/pet/PetUtil';
import type { UserPet } from '@/services/pet/UserPet';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showFigure } from '../kit/showFigure';
import { levelText, showPetBadge, showPetName } from './petLooks';

/** A pet on its pedestal, with name, grade, score and power. */
export class PetTopInfoPrefabScript extends Script {
  boxModel = node(MovieClipScript);
  fontPower = node(Digits);
  labelScore = node(Label);
  imageGrowth = node(Image);
  imageBadge = node(Image);
  labelPetName = node(Label);
  labelPetLevel = node(Label);
  /** Only where the pet is the player's own. */
  btnRename = optional(Node);

  #uid = 0;

  /**
   * Until a pet has been drawn the uid is 0, and a rename event draws nothing.
   */
  override onEnable(): void {
    if (!this.btnRename) return;
    this.listen(
      ServiceCenter.petService,
      PetsServiceEvents.PetRenameEvent,
      () => this.#uid && this.updateView(),
    );
  }

  override onAwake(): void {
    if (this.btnRename) this.onClick(this.btnRename, this.#rename);
  }

  /**
   * The default is evaluated at each call, so it follows the current selection. If no pet is
   * found, the header keeps what it showed before.
   */
  updateView(uid = ServiceCenter.petService.selectedUid): void {
    const pet = ServiceCenter.petService.getUserPetByUid(uid);
    if (pet) this.updateByUserPet(pet);
  }

  /**
   * Needs no entry in the player's list, which lets the window for a chat pet use the same header.
   */
  updateByUserPet(pet: UserPet): void {
    this.#uid = pet.uid;
    showPetName(this.labelPetName, pet);
    showPetBadge(this.imageBadge, pet);
    showFigure(this.boxModel, pet.define);
    this.imageGrowth.skin = pet.skinQua;
    this.labelPetLevel.text = levelText(pet.level);
    this.labelScore.text = PetUtil.calculatePetPingFen2(pet);
    this.fontPower.value = pet.shownPower;
  }

  #rename(): void {
    LocationUtil.shared.showLocationView(LocationIds.Pet.PetReNameView, { uid: this.#uid });
  }
}
