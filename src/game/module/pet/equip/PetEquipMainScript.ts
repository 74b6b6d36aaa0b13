/*
 * Joins the four equipment slots to the tab panels. Taps, tab changes and service events all end
 * in #select, which marks the slot, tells the service and updates the panel of the open tab. #part
 * holds the player's own choice, whereas the service's selection may move along during the
 * strengthening effects and is brought back afterwards.
 */
import { PartCheck } from '@/core/const/equipment/equip';
import { MaterialType, PetEquipPart } from '@/core/const/items';
import { PetsEquipServiceEvents as Events } from '@/core/events/lineup/PetsEquipServiceEvents';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { type Node, node, nodes } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { strikeInTurn } from '../../equip/strikeInTurn';
import { PetEquipJewelScript } from '../../jewel/PetEquipJewelScript';
import { TabsScript } from '../../kit/TabsScript';
import { PetBaseScript } from '../PetBaseScript';
import { PetTopInfoPrefabScript } from '../PetTopInfoPrefabScript';
import { PetEquipJinJieScript } from './PetEquipJinJieScript';
import { PetEquipSlotScript } from './PetEquipSlotScript';
import { PetEquipStrengScript } from './PetEquipStrengScript';
import { PetEquipWashScript } from './PetEquipWashScript';

const { Helmet, Necklace, Armour, Weapon } = PetEquipPart;
/**
 * The place in this list is the slot's index in slots, and its length sets how many slots there
 * are.
 */
const PART_OF_SLOT = [Helmet, Necklace, Armour, Weapon];
const STRENGTHEN_TAB = 0;
const FIRST_GUIDE_NODE = 20;

/** The equipment that all pets share: four slots round the pet, and four ways to better the chosen one. */
export class PetEquipMainScript extends PetBaseScript {
  topInfo = node(PetTopInfoPrefabScript);
  slots = nodes(PetEquipSlotScript, PART_OF_SLOT.length);
  equipTabs = node(TabsScript);
  strengthenPanel = node(PetEquipStrengScript);
  advancePanel = node(PetEquipJinJieScript);
  washPage = node(PetEquipWashScript);
  jewelPanel = node(PetEquipJewelScript);

  /** What the player has chosen; while the strengthened parts are shown in turn, another one is selected. */
  #part = Helmet;

  override onEnable(): void {
    const { petEquipService, petService } = ServiceCenter;
    for (const [slot, part] of PART_OF_SLOT.entries()) this.onClick(this.slots[slot].node, this.#tap, part);
    this.listen(petEquipService, Events.PetEquipPutonEvent, this.updateView);
    this.listen(petEquipService, Events.PetEquiTakeOffEvent, this.updateView);
    // Only the slots are drawn here; the advance panel listens for the same event and updates
    // itself.
    this.listen(petEquipService, Events.PetEquipJinJieRespEvent, this.#drawSlots);
    this.listen(petEquipService, Events.PetEquipStrengEvent, ({ data }) => this.#onStrengthened(data));
    this.listen(petService, PetsServiceEvents.PetMaterialChange, () => this.topInfo.updateView());
    this.equipTabs.open(STRENGTHEN_TAB, () => this.#turn());
  }

  override updateView(): void {
    this.topInfo.updateView();
    this.#drawSlots();
    this.#select(this.#part);
  }

  override getGuideNode(index: number): Node | undefined {
    // Slots come first, then the tab buttons, then the strengthen button. Index 20 is the helmet
    // slot, 22 the armour slot and 24 the first tab button; an index outside the list gives
    // undefined.
    const slots = this.slots.map(slot => slot.node);
    return [...slots, ...this.equipTabs.buttons, this.strengthenPanel.btnStrengthen][
      index - FIRST_GUIDE_NODE
    ];
  }

  #drawSlots(): void {
    for (const [slot, part] of PART_OF_SLOT.entries()) this.slots[slot].show(part);
  }

  #turn(): void {
    // Strike effects belong to the strengthen tab, so they are put out when the tab changes.
    for (const slot of this.slots) slot.rest();
    this.#select(this.#part);
  }

  #select(part: PetEquipPart): void {
    // Must stand in the order of the tabs, as the tab index picks the panel. STRENGTHEN_TAB relies
    // on strengthenPanel being first.
    const panels = [this.strengthenPanel, this.advancePanel, this.washPage, this.jewelPanel];
    ServiceCenter.petEquipService.selectPart(part);
    for (const [slot, own] of PART_OF_SLOT.entries()) this.slots[slot].imageChosen.visible = own === part;
    panels[this.equipTabs.index].updateView(part);
  }

  #tap(part: PetEquipPart): void {
    const { petEquipService } = ServiceCenter;
    // Read before #select overwrites it, or a first tap would look like a second one.
    const wasChosen = part === petEquipService.getSelectPart();
    const piece = petEquipService.getWornPiece(part);
    const type = MaterialType.PetEquip;
    this.#part = part;
    this.#select(part);
    // The first tap on a worn piece only selects it, and the second opens its details. An empty
    // part opens the change view on the second tap, or on the first if checkChangeEquip finds
    // something for it.
    if (piece && wasChosen) CommonViewUtil.showCommonEquipInfoView({ type, uid: piece.uid, part });
    else if (wasChosen || petEquipService.checkChangeEquip(part, PartCheck.Bare))
      CommonViewUtil.showCommonEquipChangeView(type, part);
  }

  #onStrengthened(parts: readonly PetEquipPart[]): void {
    this.#drawSlots();
    // On another tab the walk would take away what that one shows, such as a roll that has been paid.
    if (this.equipTabs.index !== STRENGTHEN_TAB) return;
    // Puts out effects left from an earlier walk before the new one starts.
    for (const slot of this.slots) slot.rest();
    strikeInTurn(parts, {
      button: this.strengthenPanel.btnStrengthen,
      // Selects each part for show without touching #part, so that done can return to the player's
      // choice.
      heat: part => {
        this.#select(part);
        return this.slots[PART_OF_SLOT.indexOf(part)].effectStrike;
      },
      done: () => this.#select(this.#part),
    });
  }
}
