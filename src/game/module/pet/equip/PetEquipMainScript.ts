import { PartCheck } from '@/core/const/equipment/equip';
import { MaterialType, PetEquipPart } from '@/core/const/items';
import { PetsEquipServiceEvents as Events } from '@/core/events/lineup/PetsEquipServiceEvents';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { type Node, node, nodes } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PetEquipJewelScript } from '../../jewel/PetEquipJewelScript';
import { TabsScript } from '../../kit/TabsScript';
import { PetBaseScript } from '../PetBaseScript';
import { PetTopInfoPrefabScript } from '../PetTopInfoPrefabScript';
import { PetEquipJinJieScript } from './PetEquipJinJieScript';
import { PetEquipSlotScript } from './PetEquipSlotScript';
import { PetEquipStrengScript } from './PetEquipStrengScript';
import { PetEquipWashScript } from './PetEquipWashScript';

const { Helmet, Necklace, Armour, Weapon } = PetEquipPart;
const PART_OF_SLOT = [Helmet, Necklace, Armour, Weapon];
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

  #part = Helmet;

  override onEnable(): void {
    const { petEquipService, petService } = ServiceCenter;
    for (const [slot, part] of PART_OF_SLOT.entries()) this.onClick(this.slots[slot].node, this.#tap, part);
    this.listen(petEquipService, Events.PetEquipPutonEvent, this.updateView);
    this.listen(petEquipService, Events.PetEquiTakeOffEvent, this.updateView);
    this.listen(petEquipService, Events.PetEquipJinJieRespEvent, this.#drawSlots);
    this.listen(petEquipService, Events.PetEquipStrengEvent, ({ data }) => this.#onStrengthened(data));
    this.listen(petService, PetsServiceEvents.PetMaterialChange, () => this.topInfo.updateView());
    petEquipService.selectPart(this.#part);
    this.equipTabs.open(0, () => this.#drawPanel());
  }

  override updateView(): void {
    this.topInfo.updateView();
    this.#drawSlots();
    this.#select(this.#part);
  }

  override getGuideNode(index: number): Node | undefined {
    const slots = this.slots.map(slot => slot.node);
    return [...slots, ...this.equipTabs.buttons, this.strengthenPanel.btnStrengthen][
      index - FIRST_GUIDE_NODE
    ];
  }

  #drawSlots(): void {
    for (const [slot, part] of PART_OF_SLOT.entries()) this.slots[slot].show(part);
  }

  #drawPanel(): void {
    const panels = [this.strengthenPanel, this.advancePanel, this.washPage, this.jewelPanel];
    panels[this.equipTabs.index].updateView(this.#part);
  }

  #select(part: PetEquipPart): void {
    this.#part = part;
    ServiceCenter.petEquipService.selectPart(part);
    for (const [slot, own] of PART_OF_SLOT.entries()) this.slots[slot].imageChosen.visible = own === part;
    this.#drawPanel();
  }

  #tap(part: PetEquipPart): void {
    const { petEquipService } = ServiceCenter;
    const wasChosen = part === this.#part;
    const piece = petEquipService.getWornPiece(part);
    const type = MaterialType.PetEquip;
    this.#select(part);
    if (piece && wasChosen) CommonViewUtil.showCommonEquipInfoView({ type, uid: piece.uid, part });
    else if (wasChosen || petEquipService.checkChangeEquip(part, PartCheck.Bare))
      CommonViewUtil.showCommonEquipChangeView(type, part);
  }

  #onStrengthened(parts: readonly PetEquipPart[]): void {
    for (const slot of this.slots) slot.rest();
    this.#walk(parts, this.#part);
    this.#drawSlots();
  }

  /** Shows each part that has risen in turn, and at last the one that was chosen before. */
  #walk([part, ...rest]: readonly PetEquipPart[], home: PetEquipPart): void {
    this.#select(part ?? home);
    if (part) this.slots[PART_OF_SLOT.indexOf(part)].strike(() => this.#walk(rest, home));
  }
}
