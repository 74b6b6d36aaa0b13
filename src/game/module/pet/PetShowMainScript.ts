/*
 * Shows a pet from a raw record, not from the player's own list. The record is parsed into a
 * private UserPet before the window is enabled, and the header, property rows and skill slots all
 * read from that one object. Full properties may be absent from the record; the details button
 * then asks the service for them.
 */
import { BASE_AND_SPEED_KEYS } from '@/config/rows/properties';
import { LocationIds } from '@/core/const/LocationIds';
import { PET_SKILL_SLOTS } from '@/core/const/lineup/pet';
import { Node, node, nodes } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { type PetRecord, UserPet } from '@/services/pet/UserPet';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PropertyRowsScript } from '../kit/PropertyRowsScript';
import { PetSkilShowPrefabScript } from './PetSkilShowPrefabScript';
import { PetTopInfoPrefabScript } from './PetTopInfoPrefabScript';

interface PetShowArgs {
  pet: PetRecord;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Pet.PetShowView]: PetShowArgs;
  }
}

/** Anybody's pet, as it came with a line of the chat. */
export class PetShowMainScript extends ViewScriptBase<PetShowArgs> {
  topInfo = node(PetTopInfoPrefabScript);
  rows = node(PropertyRowsScript);
  skills = nodes(PetSkilShowPrefabScript, PET_SKILL_SLOTS);
  btnDetails = node(Node);

  readonly #pet = new UserPet();

  /**
   * Parsing fills the pet that onEnable draws, so this is more than a check. A record whose pet
   * has no material is refused.
   */
  protected override prepare({ pet }: PetShowArgs): boolean {
    return this.#pet.parse(pet).material !== undefined;
  }

  override onAwake(): void {
    this.onClick(this.btnDetails, this.#showDetails);
  }

  override onEnable(): void {
    const pet = this.#pet;
    this.topInfo.updateByUserPet(pet);
    // Values that came with the record win; otherwise the base value is calculated. A recorded 0
    // counts as present and shows as +0.
    this.rows.showLines(
      BASE_AND_SPEED_KEYS.map(key => ({
        key,
        now: `+${pet.petProp?.[key] ?? pet.calculatePetBasePro(key)}`,
      })),
    );
    PetSkilShowPrefabScript.showAll(this.skills, pet.baseSkills);
  }

  /**
   * The service is queried by uid only if the record had no properties. Without an answer no
   * property view opens.
   */
  async #showDetails(): Promise<void> {
    const { uid, petProp } = this.#pet;
    const values = petProp ?? (await this.whileEnabled(ServiceCenter.petService.queryPetProperty(uid)));
    if (values) CommonViewUtil.showPropertyShowView(values);
  }
}
