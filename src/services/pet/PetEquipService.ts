import { MaterialType } from '@/core/const/items';
import { PetsEquipServiceEvents } from '@/core/events/PetsEquipServiceEvents';
import { msgPet } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { UserPetEquip } from './UserPetEquip';

/** Every piece of pet equipment, worn or in the bag. */
export class PetEquipService extends OwnedItemService<UserPetEquip> {
  readonly materialType = MaterialType.PetEquip;
  protected readonly changeEvent = PetsEquipServiceEvents.PetEquipPackUpdate;

  override init(): void {
    super.init();
    this.onNotice('SCPetequipChange', ({ petequips }) => this.update(petequips));
    this.startQuery(msgPet.CSPetequipQuery, {}, ({ petequips }) => this.fill(petequips));
  }

  getAllUnOnlinePetEquips(): number[] {
    const parts = Object.values(ServiceCenter.petService.partsDict);
    return this.uidsExcept(parts.map(part => part.petequipUid));
  }

  protected createItem(): UserPetEquip {
    return new UserPetEquip();
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    petEquipService: PetEquipService;
  }
}
registerService('petEquipService', PetEquipService, { place: 12, priority: 8 });
