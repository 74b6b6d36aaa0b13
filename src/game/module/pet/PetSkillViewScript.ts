/*
 * Runs the skill tab, where locks are chosen, a book is picked and a study request is sent.
 * Drawing starts from the selected pet and refreshes slots, locks, shelf, chosen book and chance
 * together. Taps on books come back through the BookReader interface, change the selection and
 * redraw. A study ends not in the click handler but in the service's skill event, which may clear
 * the selection and redraws with the learning effect switched on. Locks live only in this script
 * and go to the service with the request.
 */
import type { PetSkillDefine } from '@/config/rows/pet';
import { PET_SKILL_SLOTS } from '@/core/const/lineup/pet';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes, Panel, taps, tweens } from '@/engine';
import { AlertUtil } from '@/game/view/AlertUtil';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { allowedLocks, knowsAsMuch } from '@/services/pet/formulas';
import { SKILLS_BY_STUDY } from '@/services/pet/PetService';
import type { UserPet } from '@/services/pet/UserPet';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BookPagerScript } from './BookPagerScript';
import { PetSkillBoxPrefabScript } from './PetSkillBoxPrefabScript';
import { type BookReader, PetSkillStudyPrefabScript } from './PetSkillStudyPrefabScript';
import { SelectedPetTab } from './SelectedPetTab';

const SCROLL_MS = 200;

const ownedOf = (book: PetSkillDefine) => MaterialUtil.getMeterialCount(book.bookItem);
const isKnown = (pet: UserPet, book: PetSkillDefine) =>
  knowsAsMuch(ServiceCenter.cfgService, pet.baseSkills, book);

/** The skill tab: the pet's slots with their locks, and the books to study. */
export class PetSkillViewScript extends SelectedPetTab implements BookReader {
  slotRow = node(Panel);
  slots = nodes(PetSkillBoxPrefabScript, PET_SKILL_SLOTS);
  btnRowStart = node(Node);
  btnRowEnd = node(Node);
  shelf = node(BookPagerScript);
  boxChosen = node(Node);
  chosenBook = node(PetSkillStudyPrefabScript);
  labelChosen = node(Label);
  labelChance = node(Label);
  btnStudy = node(Node);

  /** 0 for none. */
  selectSkillId = 0;

  /**
   * True only during the redraw that follows a study, so that other redraws play no effect on the
   * slots.
   */
  #hasStudied = false;
  /** The locked slots of each pet, by its uid. */
  readonly #locks = new Map<number, readonly number[]>();

  override onAwake(): void {
    super.onAwake();
    const scrollTo = (value: number) => tweens.to(this.slotRow, { value }, SCROLL_MS);
    this.onClick(this.btnRowStart, () => scrollTo(0));
    this.onClick(this.btnRowEnd, () => scrollTo(this.slotRow.maximum));
    this.onClick(this.btnStudy, this.#study);
    for (const [index, slot] of this.slots.entries())
      this.onFirstClick(slot.btnLock, this.topSkillIconClicked, index);
  }

  override onEnable(): void {
    this.listen(ServiceCenter.petService, PetsServiceEvents.PetSkillEvent, this.#onStudied);
  }

  /**
   * Toggles a lock. With an allowance of 2 and two slots locked, tapping a third changes nothing
   * and shows the tip with the number 2, while tapping a locked one frees it. Working from the
   * cleaned list also drops outdated locks whenever a new list is stored.
   */
  topSkillIconClicked(index: number): void {
    const pet = ServiceCenter.petService.selectedPet!;
    const locked = this.#lockedSlots(pet);
    const allowed = allowedLocks(pet.baseSkills.length);
    if (locked.includes(index))
      this.#locks.set(
        pet.uid,
        locked.filter(slot => slot !== index),
      );
    else if (locked.length < allowed) this.#locks.set(pet.uid, [...locked, index]);
    else Tips.shared.showTips(LANG('pet.lockTips', allowed));
    this.#drawLocks(pet);
  }

  studySkillIconClicked(skillId: number): void {
    this.selectSkillId = skillId;
    this.updateView();
  }

  protected draw(pet: UserPet): void {
    for (const [index, slot] of this.slots.entries()) slot.updateView(pet, index, this.#hasStudied);
    this.#drawLocks(pet);

    const { materialContainer, battleContainer, coreContainer } = ServiceCenter.cfgService;
    // The most owned books come first. A sorted copy is used, so the container's list keeps its
    // order.
    const books = materialContainer.getAllPetSkillDefines().toSorted((a, b) => ownedOf(b) - ownedOf(a));
    // Only an empty selection is filled, with the most owned book; a book chosen by the player
    // stays. With no books at all it remains 0.
    this.selectSkillId ||= books[0]?.cfgData.id ?? 0;
    this.shelf.show(this, books);
    const skill = battleContainer.getSkillDefine(this.selectSkillId)?.cfgData;
    this.boxChosen.visible = Boolean(skill);
    // With no reader the enlarged book shows no selection frame and ignores taps.
    this.chosenBook.updateView(undefined, this.#book);
    this.labelChosen.text = skill ? `${skill.name}:${skill.des}` : '';
    // The row is looked up for one skill more than the pet has: with 3 skills, row 4 counts. A
    // missing row gives 0, which chanceInWords reports as the maximum.
    const chance = coreContainer.getPetStudyProbDefine(pet.baseSkills.length + 1)?.cfgData.prob ?? 0;
    this.labelChance.text = chanceInWords(chance);
  }

  get #book(): PetSkillDefine | undefined {
    return ServiceCenter.cfgService.materialContainer.getPetSkillDefine(this.selectSkillId);
  }

  /** A merge may have left a pet with fewer skills than it had when they were locked. */
  #lockedSlots({ uid, baseSkills }: UserPet): readonly number[] {
    const locked = this.#locks.get(uid) ?? [];
    // Slots past the last skill go first, then the list is cut to the allowance. Locks [1, 5, 3]
    // on a pet with 4 skills become [1, 3], and with an allowance of 1 just [1]. New locks are
    // appended, so the earliest ones survive the cut.
    return locked.filter(slot => slot < baseSkills.length).slice(0, allowedLocks(baseSkills.length));
  }

  #drawLocks(pet: UserPet): void {
    const locked = this.#lockedSlots(pet);
    for (const [index, slot] of this.slots.entries()) slot.selected = locked.includes(index);
  }

  /**
   * The checks run in order and the first that fails answers: no pet or book, none of the book
   * owned, nothing new to learn. Only then is a request made.
   */
  async #study(): Promise<void> {
    const [pet, book] = [ServiceCenter.petService.selectedPet, this.#book];
    if (!pet || !book) Tips.shared.showTips(LANG('pet.skillNonExistent'));
    else if (ownedOf(book) === 0) this.#offerSources(book);
    else if (isKnown(pet, book)) Tips.shared.showTips(LANG('pet.skillIsStudy'));
    else await this.#send(pet, book);
  }

  #offerSources(book: PetSkillDefine): void {
    const buyCb = this.whileEnabled(() => this.updateView());
    CommonViewUtil.showPropLackPanel({ ...book.bookItem, n: 0 }, { buyCb });
  }

  async #send(pet: UserPet, book: PetSkillDefine): Promise<void> {
    // Locks are kept in the order of tapping, so they are put in ascending order for the request.
    // They are read before the question below is asked, and so is the pet.
    const locks = this.#lockedSlots(pet).toSorted((a, b) => a - b);
    const onlyReplaces = pet.baseSkills.length >= SKILLS_BY_STUDY;
    // Below the study limit the request goes out at once. From the limit on, the player has to
    // agree first.
    if (!onlyReplaces || (await AlertUtil.show(LANG('pet.alertTips'))))
      await ServiceCenter.petService.petSkill(pet.uid, book.cfgData.id, locks);
  }

  #onStudied(): void {
    const [pet, book] = [ServiceCenter.petService.selectedPet, this.#book];
    // The selection is dropped once the book has run out or the pet knows as much; otherwise it
    // stays for another try. Setting it to 0 lets draw choose again.
    if (pet && book && (ownedOf(book) === 0 || isKnown(pet, book))) {
      this.selectSkillId = 0;
      // The page picks another book by itself.
      taps.forget(this.btnStudy);
    }
    // The flag has to surround updateView, because draw hands it to the slots.
    this.#hasStudied = true;
    this.updateView();
    this.#hasStudied = false;
  }
}

/**
 * The bounds are tested from both ends inwards, and each lower bound belongs to its own step: 0.4
 * gives sdudy1, 0.25 gives sdudy2 and 0.05 gives sdudy3.
 */
function chanceInWords(chance: number): string {
  if (chance <= 0) return LANG('pet.sdudyMax');
  if (chance >= 1) return LANG('pet.sdudy0');
  if (chance >= 0.4) return LANG('pet.sdudy1');
  return LANG(chance >= 0.1 ? 'pet.sdudy2' : 'pet.sdudy3');
}
