/*
 * Keeps the owned pets in step with the server, along with which one is deployed and which one is
 * selected. A query fills all but the selection, and the change notice and the replies keep it
 * current. Where a reply brings a pet back, it is stored first and the event follows, so listeners
 * find the new values. Requests that train, wash, merge or break up a pet pass the key of
 * `onePet`, so those about one pet belong together. The red dot checks compare the pets with the
 * bag, the config and the player's level.
 */
import type { Properties } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType } from '@/core/const/items';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import type { EventName } from '@/core/GameEvent';
import { Tips } from '@/core/Tips';
import { msgPet } from '@/generated/messages';
import { MaterialUtil } from '../bag/MaterialUtil';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { APTITUDE_KEYS, type Gift, knowsAsMuch, levelCost, trainingOf } from './formulas';
import { PetSlotService } from './PetSlotService';
import { PetUtil } from './PetUtil';
import { UserPet } from './UserPet';

/** From so many skills on, a study only replaces. */
export const SKILLS_BY_STUDY = 6;

/** What the asks about one pet share: the next step with it is meant for what the last has made of it. */
const onePet = (uid: number) => ['pet', uid] as const;

/** The owned pets, the one that is deployed, and the one that the pet window shows. */
export class PetService extends PetSlotService {
  readonly materialType = MaterialType.Pet;
  protected readonly changeEvent = PetsServiceEvents.PetMaterialChange;
  /**
   * In both, 0 stands for none.
   */
  readonly #uids = this.perLogin(() => ({ deployed: 0, selected: 0 }));

  override init(): void {
    super.init();
    this.onNotice('SCPetChange', ({ pets }) => this.update(pets));
    this.queryUserPetData();
  }

  queryUserPetData(): void {
    this.startQuery(msgPet.CSPetQuery, {}, reply => {
      // Stored before the pets, so that the order of `getUserPetList`, which puts the deployed pet
      // first, is right as soon as they are filled in.
      this.#uids.deployed = reply.putonPetUid;
      this.fillSlot(reply);
      this.fill(reply.pets);
    });
  }

  // ---- lookups

  getUserPetByUid(uid: number | null | undefined): UserPet | null {
    return this.getUserMaterialByUnique(uid ?? undefined);
  }

  getPutOnPetUid(): number | null {
    return this.#uids.deployed > 0 ? this.#uids.deployed : null;
  }

  /** The deployed pet, then by rank, score and level. */
  getUserPetList(): number[] {
    // As 1 or 0 it can be subtracted like the other sort keys, and a difference of 0 passes on to
    // the next key.
    const isDeployed = (pet: UserPet) => Number(pet.uid === this.#uids.deployed);
    return this.getUserMaterials()
      .sort(
        (a, b) =>
          isDeployed(b) - isDeployed(a) ||
          b.define.cfgData.qual - a.define.cfgData.qual ||
          PetUtil.calculatePetPingFen2(b) - PetUtil.calculatePetPingFen2(a) ||
          b.level - a.level,
      )
      .map(pet => pet.uid);
  }

  sortPetList(): number[] {
    return this.getUserPetList();
  }

  hasPets(): boolean {
    return this.getUserMaterials().length > 0;
  }

  isPackFull(): boolean {
    return this.getUserMaterials().length >= GameConst.pet_pack_max;
  }

  // ---- selection

  /** 0 for none. */
  get selectedUid(): number {
    return this.#uids.selected;
  }
  set selectedUid(uid: number) {
    this.#uids.selected = uid;
  }

  get selectedPet(): UserPet | null {
    return this.getUserPetByUid(this.selectedUid);
  }

  selectPrePet(): void {
    // Wraps around at the front: of four pets, index 2 gives 1, and index 0 gives -1, which `at`
    // reads as the last. A selected pet that is no longer listed has index -1 and is treated like
    // the first.
    this.#step((uids, at) => uids.at(Math.max(at, 0) - 1)!);
  }

  selectNestPet(): void {
    // Wraps around at the end: of four pets, index 3 gives 4 % 4, the first. A selected pet that
    // is no longer listed has index -1 and leads to the first too.
    this.#step((uids, at) => uids[(at + 1) % uids.length]);
  }

  /**
   * Without a selection both directions begin at the first pet. With no pets nothing changes and
   * no event goes out, which also keeps the remainder in `selectNestPet` from dividing by zero.
   */
  #step(neighbour: (uids: number[], at: number) => number): void {
    const uids = this.getUserPetList();
    if (uids.length === 0) return;
    this.selectedUid = this.selectedUid ? neighbour(uids, uids.indexOf(this.selectedUid)) : uids[0];
    this.dispatchEvent(PetsServiceEvents.PetSelectChange);
  }

  // ---- requests

  petPutOn(petUid: number) {
    return this.ask(msgPet.CSPetPuton, { petUid }, ({ pet, putonPetUid }) => {
      this.#uids.deployed = putonPetUid;
      this.update([pet]);
      this.dispatchEvent(PetsServiceEvents.PetPutonEvent);
    });
  }

  /** Shows at once, and is taken back if the server refuses. */
  async petTakeOff() {
    const pet = this.getUserPetByUid(this.#uids.deployed);
    if (!pet) return undefined;
    // Copied now because `deploy` overwrites the power of the pet, and a refusal has to bring the
    // old figure back.
    const { uid, power } = pet;
    const deploy = (deployed: number, itsPower: number) => {
      this.#uids.deployed = deployed;
      pet.power = itsPower;
      this.dispatchEvent(PetsServiceEvents.PetPutonEvent);
    };
    // One that was asked for just before has come out by then.
    const answer = this.ask(msgPet.CSPetTakeoff, undefined, () => this.#uids.deployed && deploy(0, 0));
    // Runs once the request is made but before its answer. The callback above then usually finds 0
    // and doesn't dispatch the event a second time.
    deploy(0, 0);
    const isResting = await answer;
    // Put back only while nothing is deployed: if the reply to a `petPutOn` has come in during the
    // wait, its pet stays.
    if (!isResting && !this.#uids.deployed) deploy(uid, power);
    return isResting;
  }

  petReName(petUid: number, nick: string) {
    const keep = this.#updating(PetsServiceEvents.PetRenameEvent);
    // Has a key of its own, so a new name isn't tied to the steps that share `onePet`.
    return this.ask(msgPet.CSPetRename, { petUid, nick }, keep, ['pet name', petUid]);
  }

  petUpgrade(petUid: number, isBuy: boolean) {
    const keep = this.#updating(PetsServiceEvents.PetUpgradeEvent);
    return this.ask(msgPet.CSPetUpgrade, { petUid, isBuy }, keep, onePet(petUid));
  }

  petGenGuTrain(petUid: number) {
    const keep = this.#trained(PetsServiceEvents.PetGenguUpdateEvent);
    return this.ask(msgPet.CSPetGengu, { petUid }, keep, onePet(petUid));
  }

  petWuXingTrain(petUid: number) {
    const keep = this.#trained(PetsServiceEvents.PetWuxinUpdateEvent);
    return this.ask(msgPet.CSPetWuxing, { petUid }, keep, onePet(petUid));
  }

  /** The new values are only a preview until they are saved. */
  petZizhiWash(petUid: number) {
    const keep = (washed: msgPet.SCPetZizhi) => {
      const pet = this.getUserPetByUid(petUid);
      // Kept beside the pet's own aptitudes, which stay as they are until `petZizhiSave` brings
      // the pet back. The event goes out even if the pet has left meanwhile.
      if (pet) pet.unseenWash = washed;
      this.dispatchEvent(PetsServiceEvents.PetZizhiWashEvent, washed);
    };
    return this.ask(msgPet.CSPetZizhi, { petUid }, keep, onePet(petUid));
  }

  petZizhiSave(petUid: number) {
    const keep = ({ pet }: msgPet.SCPetZizhiSave) => {
      this.update([pet]);
      this.dispatchEvent(PetsServiceEvents.PetZizhiSaveEvent, pet);
    };
    return this.ask(msgPet.CSPetZizhiSave, { petUid }, keep, onePet(petUid));
  }

  petSkill(petUid: number, skillId: number, lockIdxs: number[]) {
    const keep = this.#updating(PetsServiceEvents.PetSkillEvent);
    return this.ask(msgPet.CSPetSkill, { petUid, skillId, lockIdxs }, keep, onePet(petUid));
  }

  petShow(petUid: number) {
    return this.ask(msgPet.CSPetShow, { petUid });
  }

  petMerge(mainPetUid: number, pvicPetUid: number) {
    const keep = ({ pet, awards }: msgPet.SCPetCompose) => {
      this.update([pet]);
      const main = this.getUserPetByUid(pet.uid);
      // A wash rolled before the merge was a preview for the pet as it was, so it is dropped. This
      // comes before the event, so listeners no longer find it.
      if (main) main.unseenWash = undefined;
      Tips.shared.showMaterials(awards);
      this.dispatchEvent(PetsServiceEvents.PetMergeEvent, { uid: pet.uid, awards });
    };
    return this.ask(msgPet.CSPetCompose, { mainPetUid, pvicPetUid }, keep, onePet(mainPetUid));
  }

  /** The pet leaves by the change notice. */
  petDecompose(uid: number) {
    const keep = ({ awards }: msgPet.SCPetDecompose) => {
      Tips.shared.showMaterials(awards);
      this.dispatchEvent(PetsServiceEvents.PetDecompose, { awards });
    };
    return this.ask(msgPet.CSPetDecompose, { petUids: [uid] }, keep, onePet(uid));
  }

  /** Nothing for a pet that the server doesn't know. */
  async queryPetProperty(uid: number): Promise<Properties | undefined> {
    // Undefined as well when the ask yields no reply, so a caller can't tell that from an unknown
    // pet.
    return (await this.ask(msgPet.CSPetProperty, { petUids: [uid] }))?.propertyDict[uid];
  }

  /**
   * Builds the callback for replies that carry the changed pet. The event tells which pet it was,
   * while that of `#trained` passes on `isUp` instead.
   */
  #updating(event: string) {
    return ({ pet }: { pet: msgPet.Pet }) => {
      this.update([pet]);
      this.dispatchEvent(event, pet.uid);
    };
  }

  #trained(event: EventName<{ isUp: boolean }>) {
    return ({ pet, isUp }: { pet: msgPet.Pet; isUp: boolean }) => {
      this.update([pet]);
      this.dispatchEvent(event, { isUp });
    };
  }

  // ---- red dots

  checkUpgradePageRed(): boolean {
    // Looks at all owned pets, unlike the checks for washing and for skill study, which ask about
    // the selected one alone.
    return this.getUserMaterials().some(
      ({ uid }) => this.checkUpgradeRed(uid) || this.checkWuxinRed(uid) || this.checkGenguRed(uid),
    );
  }

  checkUpgradeRed(uid: number): boolean {
    const pet = this.getUserPetByUid(uid);
    // A pet can't be raised past the player: with both at level 30 the dot stays off, even if the
    // bag holds the cost.
    if (!pet || pet.level >= ServiceCenter.playerService.userInfo.level) return false;
    return this.hasLevelCost(pet);
  }

  /** False at the top level, which costs nothing. */
  hasLevelCost({ level }: UserPet): boolean {
    const cost = levelCost(ServiceCenter.cfgService, level);
    return cost.n > 0 && MaterialUtil.hasMaterialCount([cost]);
  }

  checkWuxinRed(uid: number): boolean {
    return this.#canTrain(uid, 'wuxing');
  }

  checkGenguRed(uid: number): boolean {
    return this.#canTrain(uid, 'gengu');
  }

  checkWashBtnRed(): boolean {
    const pet = this.selectedPet;
    // One aptitude below its maximum is enough to make a wash worthwhile; only when all have
    // reached it is the bag not asked.
    if (!pet || APTITUDE_KEYS.every(key => pet[key] >= pet.calculateZizhiMax())) return false;
    return MaterialUtil.hasMaterialCount([GameConst.pet_zizhi_wash_cost]);
  }

  checkSkillStudyBtnRed(): boolean {
    const skills = this.selectedPet?.baseSkills;
    // Covers having no pet selected too. With five skills a study can still count, with six it no
    // longer does.
    if (!skills || skills.length >= SKILLS_BY_STUDY) return false;
    const tables = ServiceCenter.cfgService;
    // A book in the bag isn't enough: the dot needs one whose skill the pet doesn't already know
    // as well.
    return tables.materialContainer
      .getAllPetSkillDefines()
      .some(book => MaterialUtil.hasMaterialCount([book.bookItem]) && !knowsAsMuch(tables, skills, book));
  }

  /**
   * The gift names both the field of the pet and the kind of training, so one rule serves `wuxing`
   * and `gengu`. A value that has reached `most` gives false whatever the bag holds.
   */
  #canTrain(uid: number, gift: Gift): boolean {
    const pet = this.getUserPetByUid(uid);
    if (!pet) return false;
    const { cost, most } = trainingOf(ServiceCenter.cfgService, gift, pet[gift]);
    return pet[gift] < most && MaterialUtil.hasMaterialCount(cost);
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
