import { MaterialType } from '@/core/const/items';
import { PetsServiceEvents } from '@/core/events/PetsServiceEvents';
import { msgPet } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { registerService } from '../ServiceCenter';
import { UserPet } from './UserPet';

/** The owned pets, and what all of them share. */
export class PetService extends OwnedItemService<UserPet> {
  readonly materialType = MaterialType.Pet;
  protected readonly changeEvent = PetsServiceEvents.PetMaterialChange;
  readonly #shared = this.perLogin(() => ({
    putonPetUid: 0,
    partsDict: {} as msgPet.SCPetQuery['partsDict'],
  }));

  override init(): void {
    super.init();
    this.onNotice('SCPetChange', ({ pets }) => this.update(pets));
    this.startQuery(msgPet.CSPetQuery, {}, reply => {
      this.#shared.putonPetUid = reply.putonPetUid;
      this.#shared.partsDict = reply.partsDict;
      this.fill(reply.pets);
    });
  }

  /** The pet that is deployed; 0 for none. */
  get putonPetUid(): number {
    return this.#shared.putonPetUid;
  }

  /** The one equipment set of all pets, by part. */
  get partsDict(): msgPet.SCPetQuery['partsDict'] {
    return this.#shared.partsDict;
  }

  updatePetEquipParts(partsDict: msgPet.SCPetQuery['partsDict']): void {
    this.#shared.partsDict = partsDict;
  }

  getUserPetByUid(uid: number | undefined): UserPet | null {
    return this.getUserMaterialByUnique(uid);
  }

  protected createItem(): UserPet {
    return new UserPet();
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    petService: PetService;
  }
}
registerService('petService', PetService, { place: 11, priority: 8 });
