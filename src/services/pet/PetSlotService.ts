/*
 * Holds the state that belongs to all pets together in one object, and sends the requests that
 * change it. A query reply fills that object through `fillSlot`; after that, each reply replaces
 * the whole dictionary or list it brings, never a single entry. The reply handlers store first and
 * dispatch their event afterwards, so listeners that read the getters see the new state. The
 * red-dot checks compare this state with the config tables, the bag and the player's level.
 */
import type { PetNeidanDefine } from '@/config/rows/pet';
import { JewelComposeFrom } from '@/core/const/equipment/jewel';
import { CORE_HOLES } from '@/core/const/lineup/pet';
import { PatternServiceEvents } from '@/core/events/equipment/PatternServiceEvents';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { Tips } from '@/core/Tips';
import { msgPet } from '@/generated/messages';
import type { About } from '../asks';
import { MaterialUtil } from '../bag/MaterialUtil';
import { OwnedItemService } from '../bag/OwnedItemService';
import { JEWELS, oneHole, PETS } from '../jewel/holes';
import { canTakePill } from '../pill/canTakePill';
import type { TakenPills } from '../pill/pills';
import { ServiceCenter } from '../ServiceCenter';
import { type Core, type Cores, coreTypeOf, isHoleOpen } from './formulas';
import type { UserPet } from './UserPet';

/** One step at a time in each hole, as the next depends on what the last has made. */
const oneCore = (neidanIdx: number) => ['core', neidanIdx] as const;

type Parts = msgPet.SCPetQuery['partsDict'];

/** The half of `PetService` that belongs to no one pet: equipment parts and jewels, pills, inner cores and patterns. */
export abstract class PetSlotService extends OwnedItemService<UserPet> {
  readonly #shared = this.perLogin(() => ({
    jewelIdx: 0,
    partsDict: {} as Parts,
    medicineDict: {} as TakenPills,
    neidanDict: {} as Cores,
    patternUids: [] as readonly number[],
    patternPower: 0,
  }));

  protected fillSlot({ partsDict, medicineDict, neidanDict, patternUids, patternPower }: msgPet.SCPetQuery) {
    // `jewelIdx` is not among these fields, so a fresh query leaves the selected hole as it was.
    Object.assign(this.#shared, { partsDict, medicineDict, neidanDict, patternUids, patternPower });
  }

  // ---- equipment parts and their jewels

  /** The one equipment set of all pets, by part. */
  get partsDict(): Parts {
    return this.#shared.partsDict;
  }

  getAllEquipParts(): Parts {
    return this.partsDict;
  }

  getEquipPart(part: number): msgPet.Parts | undefined {
    // A part without an entry gives undefined, which callers must handle.
    return this.partsDict[part];
  }

  updatePetEquipParts(partsDict: Parts): void {
    // Swaps the whole dictionary and tells no one, so a caller whose listeners must react
    // dispatches its own event, as `#takingParts` does.
    this.#shared.partsDict = partsDict;
  }

  getJewelIdx(): number {
    return this.#shared.jewelIdx;
  }

  selectJewelIdx(hole: number): void {
    this.#shared.jewelIdx = hole;
  }

  /** Without arguments, the server fills all holes with the best there is by then. */
  petEquipJewelPuton(jewelIdx?: number, partsId?: number, jewelId?: number) {
    const keep = this.#takingParts(PetsServiceEvents.PetEquipJewelPutOn);
    const ask = (about: About) =>
      this.ask(msgPet.CSPetequipJewelPuton, { jewelIdx, partsId, jewelId }, keep, about);
    // Only an undefined `partsId` means "fill everything"; part 0 counts as a given part. Filling
    // can touch any hole, so it goes through `inTurn` under the wide `JEWELS` key, while a single
    // jewel is asked for under the key of its own part and hole.
    return partsId === undefined
      ? this.inTurn(JEWELS, () => ask(JEWELS))
      : ask(oneHole(PETS, partsId, jewelIdx));
  }

  petEquipJewelPutOff(jewelIdx: number, partsId: number) {
    const keep = this.#takingParts(PetsServiceEvents.PetEquipJewelPutOff);
    return this.ask(
      msgPet.CSPetequipJewelTakeoff,
      { jewelIdx, partsId },
      keep,
      oneHole(PETS, partsId, jewelIdx),
    );
  }

  petEquipJewelCompose(isBuy: boolean, num: number, partsId: number, jewelIdx: number) {
    const fields = { isBuy, num, jewelIdx, partsId };
    const keep = ({ partsDict, awards, cirtNum }: msgPet.SCPetequipJewelCompose) => {
      // Read from the reply, as the stored parts still hold the jewel from before the compose. The
      // reply must contain this part, or the lookup throws before anything is stored or announced.
      const jewelId = partsDict[partsId].jewelDict[jewelIdx];
      this.updatePetEquipParts(partsDict);
      this.dispatchEvent(PetsServiceEvents.PetEquipJewelCompose, { awards, jewelId, cirtNum });
    };
    return this.ask(msgPet.CSPetequipJewelCompose, fields, keep, JEWELS);
  }

  /**
   * Builds the reply handler that putting on and taking off share; only the event differs between
   * them.
   */
  #takingParts(event: string) {
    return ({ partsDict }: { partsDict: Parts }) => {
      this.updatePetEquipParts(partsDict);
      this.dispatchEvent(event);
    };
  }

  checkPetJewelItemPutOnRed(part: number, hole: number): boolean {
    // The part must have a row in the jewel config, as the result is used without a check. An
    // empty hole or a missing part passes undefined as the current jewel.
    const rule = ServiceCenter.cfgService.materialContainer.getPetEquipJewel(part)!.getJewel(hole);
    return ServiceCenter.jewelService.checkJewelPutOnRed(rule, this.partsDict[part]?.jewelDict[hole]);
  }

  checkPetJewelUpgradeRed(part: number, hole: number): boolean {
    const jewelId = this.partsDict[part]?.jewelDict[hole];
    return ServiceCenter.jewelService.checkJewelUpgradeRed(jewelId, JewelComposeFrom.PetCompose);
  }

  // ---- pills

  get medicineDict(): TakenPills {
    return this.#shared.medicineDict;
  }

  getMedicineDict(): TakenPills {
    return this.medicineDict;
  }

  petMedicine(medicineId: number) {
    return this.ask(msgPet.CSPetMedicine, { medicineId }, ({ medicineDict }) => {
      this.#shared.medicineDict = medicineDict;
      // The event carries no data; listeners read the new counts from `medicineDict`.
      this.dispatchEvent(PetsServiceEvents.PetDanYaoUpdate);
    });
  }

  /** Pills count from 0. */
  checkDanYaoRed(pill: number): boolean {
    // `canTakePill` is given a number one higher than the index here, so index 0 asks about pill
    // 1.
    return canTakePill(this.medicineDict, pill + 1);
  }

  // ---- inner cores

  getNeidan(hole: number): Core | undefined {
    return this.#shared.neidanDict[hole];
  }

  petNeidanLearn(neidanIdx: number, neidanId: number) {
    const keep = ({ neidanDict }: msgPet.SCPetNeidanLearn) => {
      this.#shared.neidanDict = neidanDict;
      this.dispatchEvent(PetsServiceEvents.PetNeidanLearnResp);
    };
    // The key holds the hole alone, so learning, upgrading and forgetting in hole 2 share
    // `['core', 2]`, while hole 3 has a key of its own.
    return this.ask(msgPet.CSPetNeidanLearn, { neidanIdx, neidanId }, keep, oneCore(neidanIdx));
  }

  petNeidanUpgrade(neidanIdx: number) {
    const keep = ({ neidanDict }: msgPet.SCPetNeidanUpgrade) => {
      this.#shared.neidanDict = neidanDict;
      this.dispatchEvent(PetsServiceEvents.PetNeidanUpgradeResp);
    };
    return this.ask(msgPet.CSPetNeidanUpgrade, { neidanIdx }, keep, oneCore(neidanIdx));
  }

  petNeidanForget(neidanIdx: number) {
    const keep = ({ neidanDict, awards }: msgPet.SCPetNeidanForget) => {
      this.#shared.neidanDict = neidanDict;
      // The awards are used twice: shown as a tip here, then passed along with the event.
      Tips.shared.showMaterials(awards);
      this.dispatchEvent(PetsServiceEvents.PetNeidanForgetResp, awards);
    };
    return this.ask(msgPet.CSPetNeidanForget, { neidanIdx }, keep, oneCore(neidanIdx));
  }

  /** The cores in the bag that fit a hole. */
  getNeidanCandidates(hole: number): PetNeidanDefine[] {
    return ServiceCenter.cfgService.materialContainer.petNeidanMap
      .where({ type: coreTypeOf(hole) })
      .filter(({ cfgData: { id, cost } }) => {
        return MaterialUtil.getMeterialCount(cost[0]) > 0 && !this.contanerNeidanExclude(id, hole);
      });
  }

  hasNeidanItem(hole: number): boolean {
    return this.getNeidanCandidates(hole).length > 0;
  }

  /** Whether another hole holds this core. */
  contanerNeidanExclude(id: number, hole: number): boolean {
    // An empty hole yields undefined, which equals no id. With core 5 in hole 1, asking about hole
    // 2 gives true and asking about hole 1 gives false.
    return CORE_HOLES.some(other => other !== hole && this.getNeidan(other)?.id === id);
  }

  checkNeiDanRed(): boolean {
    const { level } = ServiceCenter.playerService.userInfo;
    // One hole is enough: it must be empty, open at the player's level and have a fitting core in
    // the bag. The bag search comes last because it walks the config table, and filled or locked
    // holes never reach it. A hole that unlocks at level 30 is passed over at 29 and counts from
    // 30 on.
    return CORE_HOLES.some(
      hole => !this.getNeidan(hole) && isHoleOpen(hole, level) && this.hasNeidanItem(hole),
    );
  }

  // ---- patterns

  getPatternUids(): readonly number[] {
    return this.#shared.patternUids;
  }

  getPatternPower(): number {
    return this.#shared.patternPower;
  }

  petPatternPuton(patternUid: number) {
    return this.ask(msgPet.CSPetPatternPuton, { patternUid }, reply => this.#takePatterns(reply));
  }

  petPatternTakeoff(patternUid: number) {
    return this.ask(msgPet.CSPetPatternTakeoff, { patternUid }, reply => this.#takePatterns(reply));
  }

  #takePatterns({ patternUids, power }: { patternUids: readonly number[]; power: number }): void {
    // These replies call the number `power`, while the query and the shared state call it
    // `patternPower`, so it is renamed here.
    Object.assign(this.#shared, { patternUids, patternPower: power });
    this.dispatchEvent(PatternServiceEvents.PatternChangeEvent);
  }
}
