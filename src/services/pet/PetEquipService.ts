/*
 * Keeps the player's pet equipment, sends the requests that change it and stores what the replies
 * bring. The pieces live here, filled by the query and kept current by replies and by
 * `SCPetequipChange`, while `PetService.partsDict` holds which piece a part wears and how far the
 * part is strengthened. The look-ups of worn pieces join the two by uid, and a reply about parts
 * is handed to `PetService` before any event goes out. The red dot checks and the cost of a press
 * weigh this against the bag, the config and the player's level.
 */
import { PartCheck } from '@/core/const/equipment/equip';
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType, PetEquipPart } from '@/core/const/items';
import { PetsEquipServiceEvents } from '@/core/events/lineup/PetsEquipServiceEvents';
import { msgPet } from '@/generated/messages';
import { MaterialUtil } from '../bag/MaterialUtil';
import { OwnedItemService } from '../bag/OwnedItemService';
import { pressOf } from '../equip/press';
import { onePiece } from '../equip/WashedPiece';
import { HOLES } from '../jewel/jewelRules';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { stepsOf, strengthenCost } from './equipRules';
import { UserPetEquip } from './UserPetEquip';

/** Every piece of pet equipment, worn or in the bag. */
export class PetEquipService extends OwnedItemService<UserPetEquip> {
  readonly materialType = MaterialType.PetEquip;
  protected readonly changeEvent = PetsEquipServiceEvents.PetEquipPackUpdate;
  readonly #chosen = this.perLogin(() => ({ part: PetEquipPart.Helmet }));

  override init(): void {
    super.init();
    this.onNotice('SCPetequipChange', ({ petequips }) => this.update(petequips));
    this.queryUserPetEquipData();
  }

  queryUserPetEquipData(): void {
    this.startQuery(msgPet.CSPetequipQuery, {}, ({ petequips }) => this.fill(petequips));
  }

  getSelectPart(): PetEquipPart {
    return this.#chosen.part;
  }

  selectPart(part: PetEquipPart): void {
    this.#chosen.part = part;
    this.dispatchEvent(PetsEquipServiceEvents.PetEquipPartSelectChanged);
  }

  /**
   * Spare is whatever no part record names, so the answer depends on the `partsDict` of
   * `PetService` being up to date.
   */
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

  /**
   * Null covers a part without a record as well as a uid that finds no piece.
   */
  getWornPiece(part: number): UserPetEquip | null {
    return this.getUserPetEquip(this.getEquipPart(part)?.petequipUid);
  }

  /**
   * A piece is looked for only on the part of its own `stype`. A uid that isn't owned gives false.
   */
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
    // Each mode answers for one state of the part: `Better` where a piece is worn, `Bare` where
    // none is. Asking with the other mode gives false, however good the spare pieces are.
    if (mode !== (worn ? PartCheck.Better : PartCheck.Bare)) return false;
    // `wear` has to be strictly higher than that of the worn piece, so an equal spare doesn't
    // count. On a bare part the wear level alone decides.
    return this.getAllEquipsByPart(part).some(
      ({ define: { cfgData: row } }) =>
        row.wearLv <= playerService.userInfo.level && (!worn || row.wear > worn.define.cfgData.wear),
    );
  }

  /**
   * Both equipment checks used here need a worn piece, so on a bare part only the jewel holes can
   * light the dot.
   */
  checkPetEquipPartRed(part: number): boolean {
    const { petService } = ServiceCenter;
    const holeGains = (hole: number) =>
      petService.checkPetJewelItemPutOnRed(part, hole) || petService.checkPetJewelUpgradeRed(part, hole);
    if (!petService.hasPets()) return false;
    return (
      this.checkPetEquipPartJinjieRed(part) ||
      this.checkChangeEquip(part, PartCheck.Better) ||
      HOLES.some(holeGains)
    );
  }

  /** Unlike the picker it counts no piece with more stars than an entry asks for. */
  checkPetEquipPartJinjieRed(part: number): boolean {
    const worn = this.getWornPiece(part);
    if (!ServiceCenter.petService.hasPets() || !worn?.canJinjie()) return false;
    // Worn pieces can't be used up, and that also keeps out the piece to be raised, as it is worn
    // itself.
    let spare = this.getUserMaterials().filter(({ uid }) => !this.isPetEquipOnLine(uid));
    return (worn.define.cfgData.mixCost ?? []).every(({ id, qual, star, level, num }) => {
      // An entry with an id asks for exactly that row; one without asks for quality, stars and
      // wear level together.
      const fitting = spare.filter(({ define: { cfgData: row } }) =>
        id ? row.id === id : row.qual === qual && row.star === star && row.wearLv === level,
      );
      const counted = fitting.slice(0, num);
      // Pieces counted for one entry are gone for the next. If two entries each ask for one like
      // piece and the bag has a single one, the first takes it and the second fails.
      spare = spare.filter(piece => !counted.includes(piece));
      return counted.length === num;
    });
  }

  /** What the next press of strengthening takes; none at the cap. */
  getPressCost(): ItemRef | undefined {
    // The steps are worked out from the parts in their configured order, and a part without a
    // record starts at level 0.
    const parts = GameConst.pet_equip_streng_order.map(part => ({
      part,
      level: this.getEquipPart(part)?.equipStre ?? 0,
    }));
    const { cfgService, playerService } = ServiceCenter;
    const steps = stepsOf(cfgService, parts, playerService.userInfo.level);
    return pressOf(steps, MaterialUtil.getMeterialCount)?.cost;
  }

  checkPetEquipStrengRed(): boolean {
    const { cfgService, petService, playerService } = ServiceCenter;
    const canRise = (part: number) => {
      const level = this.getEquipPart(part)?.equipStre ?? 0;
      // A part can't rise past the player's level. There `cost` is false, which ends the check
      // before the bag is asked.
      const cost = level < playerService.userInfo.level && strengthenCost(cfgService, level);
      return cost && MaterialUtil.getMeterialCount(cost) >= cost.n;
    };
    return petService.hasPets() && GameConst.pet_equip_streng_order.some(canRise);
  }

  /** One request for all parts; the server decides which of them rise. */
  petEquipStreng() {
    return this.ask(msgPet.CSPetequipStre, {}, ({ partsDict }) => {
      // Has to be worked out before `updatePetEquipParts`, since `getEquipPart` reads the stored
      // levels: once the reply is stored, old and new would be equal and no part would seem to
      // have risen.
      const risen = GameConst.pet_equip_streng_order.filter(
        part => partsDict[part]?.equipStre !== this.getEquipPart(part)?.equipStre,
      );
      ServiceCenter.petService.updatePetEquipParts(partsDict);
      this.dispatchEvent(PetsEquipServiceEvents.PetEquipStrengEvent, risen);
      this.dispatchEvent(PetsEquipServiceEvents.PetEquipPartUpdate);
    });
  }

  petEquipMix(petequipUid: number, petequipUids: readonly number[]) {
    const keep = ({ petequip }: msgPet.SCPetequipMix) => {
      this.update([petequip]);
      this.dispatchEvent(PetsEquipServiceEvents.PetEquipJinJieRespEvent);
    };
    return this.ask(msgPet.CSPetequipMix, { petequipUid, petequipUids }, keep, onePiece(petequipUid));
  }

  petEquipWash(petequipUid: number, locks: readonly number[]) {
    // Sorts a copy, so the caller's list keeps its order. The comparison makes the order numeric;
    // the default would put 10 before 2.
    const lockIdxs = locks.toSorted((a, b) => a - b);
    const keep = ({ wash }: msgPet.SCPetequipWash) => {
      const piece = this.getUserPetEquip(petequipUid);
      // The roll is only laid beside the piece, whose own values change when `petEquipWashSave`
      // brings it back. If the piece is gone by now, the event still goes out.
      if (piece) piece.unseenRoll = wash;
      this.dispatchEvent(PetsEquipServiceEvents.PetEquiWashRespEvent, wash);
    };
    return this.ask(msgPet.CSPetequipWash, { petequipUid, lockIdxs }, keep, onePiece(petequipUid));
  }

  petEquipWashSave(petequipUid: number) {
    const keep = ({ petequip }: msgPet.SCPetequipWashSave) => {
      this.update([petequip]);
      this.dispatchEvent(PetsEquipServiceEvents.PetEquiWashSaveRespEvent);
    };
    return this.ask(msgPet.CSPetequipWashSave, { petequipUid }, keep, onePiece(petequipUid));
  }

  putOnPetEquip(petequipUid: number) {
    return this.ask(msgPet.CSPetequipPuton, { petequipUid }, reply =>
      this.#takeParts(reply, PetsEquipServiceEvents.PetEquipPutonEvent),
    );
  }

  PetEquipTakeoff(petequipUid: number) {
    return this.ask(msgPet.CSPetequipTakeoff, { petequipUid }, reply =>
      this.#takeParts(reply, PetsEquipServiceEvents.PetEquiTakeOffEvent),
    );
  }

  getRetainEquips(): number[] {
    return this.retained(1, this.getAllUnOnlinePetEquips());
  }

  protected createItem(): UserPetEquip {
    return new UserPetEquip();
  }

  /**
   * Putting on and taking off both end here. The parts are stored first, so that listeners to
   * either event read the new ones.
   */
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
