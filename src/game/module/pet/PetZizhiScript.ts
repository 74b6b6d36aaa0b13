/*
 * Shows the selected pet's aptitudes and lets the player wash and save them. #wash only sends the
 * request; the result comes back as an event, and #takeWash moves it from the pet's unseenWash
 * onto the washed bars. A draw resets the tab to the present values and then picks up a wash that
 * is still waiting. The tab remembers which pet it shows, so that a merge elsewhere need not wipe
 * the preview.
 */
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, nodes } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { listenToBag } from '@/services/bag/listenToBag';
import { APTITUDE_KEYS } from '@/services/pet/formulas';
import type { UserPet } from '@/services/pet/UserPet';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { AptitudeBarScript } from './AptitudeBarScript';
import { SelectedPetTab } from './SelectedPetTab';

const { PetGenGuTrainView, PetWuXingTrainView } = LocationIds.Pet;
const { PetZizhiWashEvent, PetZizhiSaveEvent, PetGenguUpdateEvent, PetWuxinUpdateEvent, PetMergeEvent } =
  PetsServiceEvents;

/** The aptitude tab. A wash lives only on the screen, until it is saved or the tab is drawn again. */
export class PetZizhiScript extends SelectedPetTab {
  imageGrade = node(Image);
  labelWuxing = node(Label);
  labelGengu = node(Label);
  btnWuxing = node(Node);
  btnGengu = node(Node);
  presentBars = nodes(AptitudeBarScript, 3);
  washedBars = nodes(AptitudeBarScript, 3);
  boxPreview = node(Node);
  boxAbout = node(Node);
  labelAbout = node(Label);
  costLine = node(MaterialCostScript);
  btnWash = node(Node);
  btnWashAgain = node(Node);
  btnSave = node(Node);
  /**
   * The pet drawn last, which may differ from the service's selection until the next draw.
   */
  #shownUid = 0;

  override onAwake(): void {
    super.onAwake();
    const { petService } = ServiceCenter;
    // The selected uid is read at the click, so the training view gets the pet chosen at that
    // time.
    const train = (view: typeof PetGenGuTrainView | typeof PetWuXingTrainView) =>
      LocationUtil.shared.showLocationView(view, { petUid: petService.selectedUid });
    this.labelAbout.text = LANG('pet.washDes');
    this.onClick(this.btnGengu, train, PetGenGuTrainView);
    this.onClick(this.btnWuxing, train, PetWuXingTrainView);
    // Nothing is drawn here: the save event runs updateView, and that ends the preview.
    this.onClick(this.btnSave, () => petService.petZizhiSave(petService.selectedUid));
    for (const button of [this.btnWash, this.btnWashAgain]) this.onClick(button, this.#wash);
  }

  override onEnable(): void {
    const { petService } = ServiceCenter;
    for (const event of [PetZizhiSaveEvent, PetGenguUpdateEvent, PetWuxinUpdateEvent] as string[])
      this.listen(petService, event, this.updateView);
    // If 7 is shown and still selected while the merge yields 9, neither test holds and the
    // preview stays. If the merge yields 7, or 7 is no longer selected, the tab is drawn again.
    this.listen(petService, PetMergeEvent, ({ data: { uid } }) => {
      // The wash of a pet that had no part in the merge stays. One that was used up is no longer selected.
      if (uid === this.#shownUid || petService.selectedUid !== this.#shownUid) this.updateView();
    });
    this.listen(petService, PetZizhiWashEvent, this.#takeWash);
    // Only the cost is drawn again, since a full draw would throw away a wash on the screen.
    listenToBag(this, this.#showCost);
  }

  protected draw(pet: UserPet): void {
    this.#shownUid = pet.uid;
    this.imageGrade.skin = pet.skinQua;
    this.labelWuxing.text = pet.wuxing;
    this.labelGengu.text = pet.gengu;
    // The order of the keys decides which bar shows which aptitude, here and in #takeWash, so
    // present and washed values stay paired.
    for (const [index, key] of APTITUDE_KEYS.entries())
      this.presentBars[index].show(pet[key], pet.calculateZizhiMax());
    this.#showCost();
    // Must come before #takeWash, which turns the preview on again for a waiting wash. The other
    // way round that wash would be hidden at once, and with unseenWash already cleared it could
    // not be shown again.
    this.#setPreviewing(false);
    this.#takeWash();
  }

  async #wash(): Promise<void> {
    const { petService } = ServiceCenter;
    const pet = petService.selectedPet;
    if (!pet || !CommonViewUtil.verifyMaterialEnough(GameConst.pet_zizhi_wash_cost)) return;
    await petService.petZizhiWash(pet.uid);
  }

  /** Shows what a wash has brought. Behind another tab it waits for the player. */
  #takeWash(): void {
    const pet = ServiceCenter.petService.selectedPet;
    const washed = pet?.unseenWash;
    // Leaves before unseenWash is cleared, which is what keeps the wash for the next draw.
    if (!washed || !this.node.isShown) return;
    // Cleared on being shown, so each wash appears once and a later draw returns to the present
    // values.
    pet.unseenWash = undefined;
    for (const [index, key] of APTITUDE_KEYS.entries())
      this.washedBars[index].show(washed[key], pet.calculateZizhiMax(), pet[key]);
    this.#setPreviewing(true);
  }

  #setPreviewing(previewing: boolean): void {
    // The two groups exclude each other: either the preview with its buttons for saving and
    // washing again, or the explanation with the first wash button.
    this.boxPreview.visible = this.btnWashAgain.visible = this.btnSave.visible = previewing;
    this.boxAbout.visible = this.btnWash.visible = !previewing;
  }

  #showCost(): void {
    this.costLine.updateMaterial(GameConst.pet_zizhi_wash_cost);
  }
}
