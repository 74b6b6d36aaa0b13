/*
 * Shows the jewels in one part of the pets' equipment and lets the player fill its holes singly or
 * with one key. The owner picks the part through `updateView`, which also keeps what it drew;
 * later events of the pet service redraw that same part. Taps change no jewel themselves but
 * choose a hole and open a window for it.
 */
import { JewelComposeFrom, JewelOpenFrom } from '@/core/const/equipment/jewel';
import { GameConst } from '@/core/const/GameConst';
import { PetEquipPart } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { Tips } from '@/core/Tips';
import { Node, node, nodes, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ForgeUtil } from '@/services/forge/ForgeUtil';
import { lockTextOf } from '@/services/jewel/holes';
import { HOLES, type HoleRule } from '@/services/jewel/jewelRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { JewelHoleScript } from './JewelHoleScript';
import { tellNoneBetter } from './tellNoneBetter';

const { ForgeJewelChangeView, ForgeJewelInfoView } = LocationIds.Forge;

/** The holes of one part of the pets' equipment. */
export class PetEquipJewelScript extends Script {
  holes = nodes(JewelHoleScript, HOLES.length);
  btnOneKey = node(Node);

  #part = PetEquipPart.Helmet;
  /** By hole. */
  #shown: Readonly<Record<number, number>> = {};

  override onEnable(): void {
    const { petService } = ServiceCenter;
    for (const hole of HOLES) this.onClick(this.holes[hole].node, this.#tap, hole);
    this.onFirstClick(this.btnOneKey, this.#putOnBest);
    this.listen(petService, PetsServiceEvents.PetEquipJewelPutOn, this.#greetNew);
    for (const event of [PetsServiceEvents.PetEquipJewelPutOff, PetsServiceEvents.PetEquipJewelCompose])
      this.listen(petService, event, () => this.updateView(this.#part));
  }

  updateView(part: PetEquipPart): void {
    this.#part = part;
    this.#shown = ServiceCenter.petService.partsDict[part]?.jewelDict ?? {};
    for (const hole of HOLES) this.holes[hole].show(this.#rule(hole), this.#shown[hole]);
  }

  #rule(hole: number): HoleRule {
    return ServiceCenter.cfgService.materialContainer.getPetEquipJewel(this.#part)!.getJewel(hole);
  }

  /**
   * `updateView` replaces `#shown`, so the old jewels are taken first. If hole 0 keeps its jewel
   * and hole 1 gains one, only hole 1 plays the effect. The comparison needs a new dictionary from
   * the service, as one changed in place would equal itself.
   */
  #greetNew(): void {
    const before = this.#shown;
    this.updateView(this.#part);
    for (const hole of HOLES)
      if (this.#shown[hole] && this.#shown[hole] !== before[hole]) this.holes[hole].playEffect();
  }

  async #putOnBest(): Promise<void> {
    const { petService } = ServiceCenter;
    // Taken before the request, to be compared with the parts as they are after it.
    const before = petService.partsDict;
    if (!(await this.whileEnabled(petService.petEquipJewelPuton()))) return;
    const { changePartIds } = ForgeUtil.getPutJewelChangePartIds(before, petService.partsDict, 0);
    if (changePartIds.length > 0) return;
    // Looks through all parts in the list and not just the one on show, since the request isn't
    // limited to that part either.
    const canRise = (part: number) => HOLES.some(hole => petService.checkPetJewelUpgradeRed(part, hole));
    tellNoneBetter(GameConst.pet_equip_streng_order.some(canRise));
  }

  #tap(hole: number): void {
    const [rule, jewelId] = [this.#rule(hole), this.#shown[hole]];
    const lock = lockTextOf(rule);
    const views = LocationUtil.shared;
    // The windows opened below aren't told the hole in their arguments; `chosenHole` asks the pet
    // service for it, so it must be chosen first.
    ServiceCenter.petService.selectJewelIdx(hole);
    if (jewelId)
      views.showLocationView(ForgeJewelInfoView, { jewelId, composeType: JewelComposeFrom.PetCompose });
    else if (lock) Tips.shared.showTips(lock);
    else
      views.showLocationView(ForgeJewelChangeView, {
        jewelStype: rule.type,
        openType: JewelOpenFrom.PetOpen,
      });
  }
}
