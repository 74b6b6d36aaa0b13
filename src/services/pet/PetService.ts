import { JewelComposeFrom } from '@/core/const/growth';
import { MaterialType } from '@/core/const/items';
import { PatternServiceEvents } from '@/core/events/PatternServiceEvents';
import { PetsServiceEvents } from '@/core/events/PetsServiceEvents';
import { msgPet } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { canTakePill } from '../pill/canTakePill';
import type { TakenPills } from '../pill/pills';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { UserPet } from './UserPet';

/** The owned pets, and what all of them share. */
export class PetService extends OwnedItemService<UserPet> {
  readonly materialType = MaterialType.Pet;
  protected readonly changeEvent = PetsServiceEvents.PetMaterialChange;
  readonly #shared = this.perLogin(() => ({
    putonPetUid: 0,
    jewelIdx: 0,
    patterns: { patternUids: [] as readonly number[], power: 0 },
    partsDict: {} as msgPet.SCPetQuery['partsDict'],
    medicineDict: {} as TakenPills,
  }));

  override init(): void {
    super.init();
    this.onNotice('SCPetChange', ({ pets }) => this.update(pets));
    this.startQuery(msgPet.CSPetQuery, {}, reply => {
      this.#shared.patterns = { patternUids: reply.patternUids, power: reply.patternPower };
      this.#shared.putonPetUid = reply.putonPetUid;
      this.#shared.partsDict = reply.partsDict;
      this.#shared.medicineDict = reply.medicineDict;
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

  get medicineDict(): TakenPills {
    return this.#shared.medicineDict;
  }

  petMedicine(medicineId: number): void {
    this.requestOnce(msgPet.CSPetMedicine, { medicineId }, ({ medicineDict }) => {
      this.#shared.medicineDict = medicineDict;
      this.dispatchEvent(PetsServiceEvents.PetDanYaoUpdate);
    });
  }

  /** Pills count from 0. */
  checkDanYaoRed(pill: number): boolean {
    return canTakePill(this.medicineDict, pill + 1);
  }

  getUserPetByUid(uid: number | undefined): UserPet | null {
    return this.getUserMaterialByUnique(uid);
  }

  getJewelIdx(): number {
    return this.#shared.jewelIdx;
  }

  selectJewelIdx(hole: number): void {
    this.#shared.jewelIdx = hole;
  }

  /** Without arguments, the server fills all holes with the best there is. */
  petEquipJewelPuton(jewelIdx?: number, partsId?: number, jewelId?: number): void {
    this.requestOnce(msgPet.CSPetequipJewelPuton, { jewelIdx, partsId, jewelId }, ({ partsDict }) => {
      this.updatePetEquipParts(partsDict);
      this.dispatchEvent(PetsServiceEvents.PetEquipJewelPutOn);
    });
  }

  petEquipJewelPutOff(jewelIdx: number, partsId: number): void {
    this.requestOnce(msgPet.CSPetequipJewelTakeoff, { jewelIdx, partsId }, ({ partsDict }) => {
      this.updatePetEquipParts(partsDict);
      this.dispatchEvent(PetsServiceEvents.PetEquipJewelPutOff);
    });
  }

  petEquipJewelCompose(isBuy: boolean, num: number, partsId: number, jewelIdx: number): void {
    const fields = { isBuy, num, jewelIdx, partsId };
    this.requestOnce(msgPet.CSPetequipJewelCompose, fields, ({ partsDict, awards, cirtNum }) => {
      const jewelId = partsDict[partsId].jewelDict[jewelIdx];
      this.updatePetEquipParts(partsDict);
      this.dispatchEvent(PetsServiceEvents.PetEquipJewelCompose, { awards, jewelId, cirtNum });
    });
  }

  checkPetJewelItemPutOnRed(part: number, hole: number): boolean {
    const rule = ServiceCenter.cfgService.materialContainer.getPetEquipJewel(part)!.getJewel(hole);
    return ServiceCenter.jewelService.checkJewelPutOnRed(rule, this.partsDict[part]?.jewelDict[hole]);
  }

  checkPetJewelUpgradeRed(part: number, hole: number): boolean {
    const jewelId = this.partsDict[part]?.jewelDict[hole];
    return ServiceCenter.jewelService.checkJewelUpgradeRed(jewelId, JewelComposeFrom.PetCompose);
  }

  getPatternUids(): readonly number[] {
    return this.#shared.patterns.patternUids;
  }

  getPatternPower(): number {
    return this.#shared.patterns.power;
  }

  petPatternPuton(patternUid: number): void {
    this.requestOnce(msgPet.CSPetPatternPuton, { patternUid }, reply => this.#takePatterns(reply));
  }

  petPatternTakeoff(patternUid: number): void {
    this.requestOnce(msgPet.CSPetPatternTakeoff, { patternUid }, reply => this.#takePatterns(reply));
  }

  protected createItem(): UserPet {
    return new UserPet();
  }

  #takePatterns(reply: { patternUids: readonly number[]; power: number }): void {
    this.#shared.patterns = reply;
    this.dispatchEvent(PatternServiceEvents.PatternChangeEvent);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    petService: PetService;
  }
}
registerService('petService', PetService, { place: 11, priority: 8 });
