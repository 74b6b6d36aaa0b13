import { PartCheck } from '@/core/const/growth';
import { MaterialType, PetEquipPart } from '@/core/const/items';
import { PetsEquipServiceEvents } from '@/core/events/PetsEquipServiceEvents';
import { msgPet } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { UserPetEquip } from './UserPetEquip';

/** Every piece of pet equipment, worn or in the bag. */
export class PetEquipService extends OwnedItemService<UserPetEquip> {
  readonly materialType = MaterialType.PetEquip;
  protected readonly changeEvent = PetsEquipServiceEvents.PetEquipPackUpdate;
  readonly #chosen = this.perLogin(() => ({ part: PetEquipPart.Helmet }));

  override init(): void {
    super.init();
    this.onNotice('SCPetequipChange', ({ petequips }) => this.update(petequips));
    this.startQuery(msgPet.CSPetequipQuery, {}, ({ petequips }) => this.fill(petequips));
  }

  getSelectPart(): PetEquipPart {
    return this.#chosen.part;
  }

  selectPart(part: PetEquipPart): void {
    this.#chosen.part = part;
    this.dispatchEvent(PetsEquipServiceEvents.PetEquipPartSelectChanged);
  }

  getAllUnOnlinePetEquips(): number[] {
    const parts = Object.values(ServiceCenter.petService.partsDict);
    return this.uidsExcept(parts.map(part => part.petequipUid));
  }

  getUserPetEquip(uid: number | undefined): UserPetEquip | null {
    return this.getUserMaterialByUnique(uid);
  }

  getAllEquipsByPart(part: number): UserPetEquip[] {
    return this.getUserMaterials().filter(piece => piece.define.cfgData.stype === part);
  }

  getEquipPart(part: number): msgPet.Parts | undefined {
    return ServiceCenter.petService.partsDict[part];
  }

  isPetEquipOnLine(uid: number): boolean {
    const piece = this.getUserPetEquip(uid);
    return piece !== null && this.getEquipPart(piece.define.cfgData.stype)?.petequipUid === uid;
  }

  /** Whether a spare piece that the player may wear would fill the part, or better what it holds. */
  checkChangeEquip(part: number, mode: PartCheck): boolean {
    const { petService, playerService } = ServiceCenter;
    const record = this.getEquipPart(part);
    if (!record || petService.getUserMaterials().length === 0) return false;
    const worn = this.getUserPetEquip(record.petequipUid);
    if (mode !== (worn ? PartCheck.Better : PartCheck.Bare)) return false;
    return this.getAllEquipsByPart(part).some(
      ({ define: { cfgData: row } }) =>
        row.wearLv <= playerService.userInfo.level && (!worn || row.wear > worn.define.cfgData.wear),
    );
  }

  putOnPetEquip(petequipUid: number): void {
    this.request(msgPet.CSPetequipPuton, { petequipUid }, reply =>
      this.#takeParts(reply, PetsEquipServiceEvents.PetEquipPutonEvent),
    );
  }

  PetEquipTakeoff(petequipUid: number): void {
    this.request(msgPet.CSPetequipTakeoff, { petequipUid }, reply =>
      this.#takeParts(reply, PetsEquipServiceEvents.PetEquiTakeOffEvent),
    );
  }

  getRetainEquips(): number[] {
    return this.retained(1, this.getAllUnOnlinePetEquips());
  }

  protected createItem(): UserPetEquip {
    return new UserPetEquip();
  }

  #takeParts({ partsDict }: Pick<msgPet.SCPetQuery, 'partsDict'>, event: string): void {
    ServiceCenter.petService.updatePetEquipParts(partsDict);
    this.dispatchEvent(event);
    this.dispatchEvent(PetsEquipServiceEvents.PetEquipPartUpdate);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    petEquipService: PetEquipService;
  }
}
registerService('petEquipService', PetEquipService, { place: 12, priority: 8 });
