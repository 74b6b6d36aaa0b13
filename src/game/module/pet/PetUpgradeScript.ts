/*
 * Keeps the uid of one pet and draws the list, cost, progress and properties around it. updateView
 * refreshes the list and ends in #select, which writes the uid to the pet service too and starts
 * #redraw. Bag and material changes take a shorter way, through a timer to #redraw. An upgrade
 * that was answered goes through #celebrate, which hands the bar a redraw to call.
 */
import { BASE_KEYS, type Properties } from '@/config/rows/properties';
import { ClientDataKey } from '@/core/const/ClientDataKey';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, timers } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { AlertUtil } from '@/game/view/AlertUtil';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { checkAndPay, missingPrice, nameOf } from '@/game/view/shortage';
import { listenToBag } from '@/services/bag/listenToBag';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { levelCost } from '@/services/pet/formulas';
import type { UserPet } from '@/services/pet/UserPet';
import { ServiceCenter } from '@/services/ServiceCenter';
import { AutoBuyScript } from '../kit/AutoBuyScript';
import { PropertyRowsScript } from '../kit/PropertyRowsScript';
import { playOnce } from '../kit/playOnce';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';
import { PetBaseScript } from './PetBaseScript';
import { PetTopInfoPrefabScript } from './PetTopInfoPrefabScript';

const { Pet } = LocationIds;
const ROWS_BEFORE_SELECTED = 2;

const pets = () => ServiceCenter.petService;
const tellGuide = (trigger: string) => GuideManager.getInstance().onTrigger(trigger);

/** The first tab: the list of pets, and all that is done with one of them as a whole. */
export class PetUpgradeScript extends PetBaseScript {
  petList = node(CustomListScript<number>);
  topInfo = node(PetTopInfoPrefabScript);
  effect = node(Node);
  labelRoom = node(Label);
  rows = node(PropertyRowsScript);
  pillIcon = node(MaterialIconSimpleScript);
  labelPill = node(Label);
  labelLevel = node(Label);
  costLine = node(MaterialCostScript);
  bar = node(CustomProgressBar);
  autoBuy = node(AutoBuyScript);
  btnUpgrade = node(Node);
  btnDeploy = node(Node);
  btnRest = node(Node);
  btnRelease = node(Node);
  btnShow = node(Node);
  btnProperties = node(Node);
  btnMerge = node(Node);
  btnPills = node(Node);
  btnPatterns = node(Node);

  /**
   * The pet that the buttons act on. #select keeps it equal to the service's selectedUid. The
   * starting 0 is simply not found in the list, so updateView falls back to the first row.
   */
  #uid = 0;

  override onAwake(): void {
    const open = (id: number) => LocationUtil.shared.showLocationView(id);
    this.autoBuy.keepAs(ClientDataKey.PetAutoBuy);
    this.autoBuy.button = this.btnUpgrade;
    this.onClick(this.btnUpgrade, this.#upgrade);
    this.onClick(this.btnDeploy, () => {
      tellGuide(GuideTrigger.TriggerPetChuzhanClick);
      return pets().petPutOn(this.#uid);
    });
    this.onClick(this.btnRest, () => {
      tellGuide(GuideTrigger.TriggerPetXiuxiClick);
      return pets().petTakeOff();
    });
    this.onClick(this.btnRelease, this.#release);
    this.onClick(this.btnShow, () => pets().petShow(this.#uid));
    this.onClick(this.btnProperties, this.#showDetails);
    this.onClick(this.btnMerge, open, Pet.PetMergeView);
    this.onClick(this.btnPills, open, Pet.PetDanYaoMainView);
    this.onClick(this.btnPatterns, open, Pet.PetPatternView);
  }

  override onEnable(): void {
    const { petService } = ServiceCenter;
    this.listen(petService, PetsServiceEvents.PetPutonEvent, this.updateView);
    this.listen(petService, PetsServiceEvents.PetMergeEvent, this.updateView);
    // The uid has to be taken over before updateView, which looks for the row of #uid and would
    // otherwise select the old pet again and write it back to the service.
    this.listen(petService, PetsServiceEvents.PetSelectChange, () => {
      this.#uid = petService.selectedUid;
      this.updateView();
    });
    // Once the last pet is gone there is no row left to select, so the whole pet view closes
    // instead.
    this.listen(petService, PetsServiceEvents.PetDecompose, () => {
      if (petService.hasPets()) this.updateView();
      else LocationUtil.shared.removeLocationView(Pet.PetMainView);
    });
    // Pills and patterns change the pet, and purchases the bag, in windows that lie over this one.
    this.listen(petService, PetsServiceEvents.PetMaterialChange, this.#redrawSoon);
    listenToBag(this, this.#redrawSoon);
  }

  override updateView(): void {
    const uids = pets().getUserPetList();
    // A uid that has left the list gives -1, which becomes row 0. With pets 11, 12 and 13 and #uid
    // 12 the index is 1; after 12 is released it is 0, and 11 gets selected.
    const index = Math.max(0, uids.indexOf(this.#uid));
    // Compared before the list gets the new uids. The strings hold both content and order, so 3,5
    // and 5,3 count as different.
    const isNewOrder = String(uids) !== String(this.petList.getDataSource());
    this.labelRoom.text = `${uids.length}/${GameConst.pet_pack_max}`;
    this.petList.setSelectHandler((_, uid) => this.#select(uid));
    this.petList.updateView(uids);
    this.petList.selectItem(index, false);
    // Scrolls only if the uids or their order changed or the selected row has no item at the
    // moment. Otherwise the list stays where the player left it.
    if (isNewOrder || !this.petList.getItemByIndex(index))
      this.petList.scrollToItemMiddle(index, ROWS_BEFORE_SELECTED);
    this.#select(uids[index]);
  }

  override getGuideNode(index: number): Node | undefined {
    return { 6: this.btnDeploy, 7: this.btnRest, 8: this.btnUpgrade }[index];
  }

  checkUpgradeBtnRed(): boolean {
    return pets().checkUpgradeRed(this.#uid);
  }

  #select(uid: number): void {
    // The comparison must come before the assignment below, or a change of pet would never be
    // noticed here.
    if (uid !== this.#uid) this.attendAnew();
    this.#uid = pets().selectedUid = uid;
    // A run still going belongs to an earlier upgrade, so it ends before #redraw sets the bar's
    // value.
    this.bar.endRun();
    void this.#redraw();
    pets().dispatchEvent(PetsServiceEvents.PetUpgardeSelectChanged);
  }

  /**
   * Unlike updateView, this leaves the selection and the scroll position alone.
   */
  #redrawSoon(): void {
    timers.later(this, this.#redraw);
  }

  async #showDetails(): Promise<void> {
    const values = await this.whileEnabled(pets().queryPetProperty(this.#uid));
    if (values) CommonViewUtil.showPropertyShowView(values);
  }

  /**
   * Everything up to the query is drawn at once from the pet at hand; the property rows follow
   * when the answer comes.
   */
  async #redraw(): Promise<void> {
    const pet = pets().getUserPetByUid(this.#uid);
    if (!pet) return;
    const isDeployed = pet.uid === pets().getPutOnPetUid();
    this.btnRest.visible = isDeployed;
    // The deployed pet can be rested but not released from here.
    this.btnDeploy.visible = this.btnRelease.visible = !isDeployed;
    this.topInfo.updateByUserPet(pet);
    this.petList.updateItems();

    const cost = levelCost(ServiceCenter.cfgService, pet.level);
    this.pillIcon.updataView({ ...cost, n: 1 });
    this.labelPill.text = nameOf(cost);
    this.labelLevel.text = `${LANG('common.levelDec')}:${pet.level}`;
    // A cost of 0 stands for no further level: the line is hidden, the bar is full and
    // #showProperties gives no next values.
    this.costLine.node.visible = cost.n > 0;
    this.costLine.updateMaterial(cost, false);
    this.autoBuy.show(missingPrice(cost).n);
    // With 30 pills held of 120 needed the bar gets 0.25. The test for 0 also avoids a division by
    // zero.
    this.bar.value = cost.n > 0 ? MaterialUtil.getMeterialCount(cost) / cost.n : 1;

    // Copied before the wait, because the pet object may change meanwhile. If the query went out
    // at level 10 and the pet is at 11 when the answer comes, the answer is dropped; the same goes
    // for another pet being selected.
    const { uid, level } = pet;
    const now = await this.whileEnabled(pets().queryPetProperty(uid));
    if (now && uid === this.#uid && level === pet.level) this.#showProperties(pet, now);
  }

  #showProperties(pet: UserPet, now: Properties): void {
    // The base value at the next level less the one at this level. If a property stands at 500 and
    // its base goes from 120 to 135, the next value shown is 515. A key missing from the answer
    // counts as 0.
    const gainOf = (key: (typeof BASE_KEYS)[number]) =>
      pet.calculatePetBasePro(key, pet.level + 1) - pet.calculatePetBasePro(key);
    const next = Object.fromEntries(BASE_KEYS.map(key => [key, (now[key] ?? 0) + gainOf(key)]));
    this.rows.show(now, levelCost(ServiceCenter.cfgService, pet.level).n > 0 ? next : undefined);
  }

  async #upgrade(): Promise<void> {
    tellGuide(GuideTrigger.TriggerPetShenjiClick);
    const pet = pets().getUserPetByUid(this.#uid);
    if (!pet) return;
    const isBuy = this.autoBuy.selected;
    const pills = levelCost(ServiceCenter.cfgService, pet.level);
    // With automatic buying on and too few pills, the price is what the missing ones cost. In all
    // other cases it is the pills themselves, so checkAndPay meets any shortage of them.
    const price = isBuy && !MaterialUtil.hasMaterialCount([pills]) ? missingPrice(pills) : pills;
    await checkAndPay(price, async () => {
      const answer = await this.whileEnabled(pets().petUpgrade(pet.uid, isBuy));
      // An answer for a pet that is no longer selected plays nothing.
      if (answer && pet.uid === this.#uid) this.#celebrate();
    });
  }

  async #release(): Promise<void> {
    // Taken before the question is asked, so that a change of selection while it is open cannot
    // turn the release on another pet.
    const uid = this.#uid;
    if (await AlertUtil.show2(LANG('pet.fangshegnDes'), ClientDataKey.PetFangShenNoTip))
      await pets().petDecompose(uid);
  }

  #celebrate(): void {
    playOnce(this.effect);
    // Emptied first so that the run starts from nothing; the redraw afterwards puts back the true
    // ratio for the new level.
    this.bar.value = 0;
    this.bar.runFull(() => this.#redraw());
  }
}
