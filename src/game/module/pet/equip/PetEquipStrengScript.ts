/*
 * Draws the strengthening of one part and sends the press that raises the parts. The chosen part
 * comes in through updateView and is kept in #part, and the level and both costs are worked out
 * from it on each read. A change in the bag redraws the cost alone, while a new part redraws
 * everything. The press names no part, since the service decides what it raises.
 */
import { BASE_KEYS } from '@/config/rows/properties';
import { PetEquipPart } from '@/core/const/items';
import { onPaper } from '@/core/const/palette';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { listenToBag } from '@/services/bag/listenToBag';
import { GuideManager } from '@/services/guide/GuideManager';
import { strengthenCost, strengthened } from '@/services/pet/equipRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EquipSimpleIconScript } from '../../equip/EquipSimpleIconScript';
import { PropertyRowsScript } from '../../kit/PropertyRowsScript';
import { nameColorOf } from '../../material/itemLooks';
import { MaterialCostScript } from '../../material/MaterialCostScript';
import { PetBaseScript } from '../PetBaseScript';
import { showPart } from './PetEquipSlotScript';

/**
 * Read at part - 1, so the order has to follow the part numbers, which count from 1.
 */
const PART_NAMES = ['兽盔', '兽甲', '兽爪', '颈圈'];

/** The strengthen level of one part; its button raises all four. */
export class PetEquipStrengScript extends PetBaseScript {
  strengthenIcon = node(EquipSimpleIconScript);
  labelPieceName = node(Label);
  labelPart = node(Label);
  labelPartLevel = node(Label);
  strengthenRows = node(PropertyRowsScript);
  boxStrengthenCost = node(Node);
  strengthenCost = node(MaterialCostScript);
  btnStrengthen = node(Node);
  imageStrongest = node(Node);

  #part = PetEquipPart.Helmet;

  override onEnable(): void {
    // Quick taps are one press, since the next one costs more.
    this.onFirstClick(this.btnStrengthen, this.#strengthen);
    listenToBag(this, this.#drawCost);
  }

  override updateView(part = PetEquipPart.Helmet): void {
    const { cfgService, petEquipService } = ServiceCenter;
    this.#part = part;
    const define = petEquipService.getWornPiece(part)?.define;
    showPart(this.strengthenIcon, part);
    this.labelPieceName.text = define?.cfgData.name ?? LANG('pet.equipBare');
    this.labelPieceName.color = define ? nameColorOf(define, false) : onPaper.text;
    this.labelPart.text = define ? LANG('pet.equipPart', PART_NAMES[part - 1]) : LANG('pet.equipBareDes');
    this.labelPartLevel.text = `+${this.#level}`;

    // A bare part has no piece to take growth from, so the part's own strengthen row stands in and
    // the preview still has numbers.
    const growth = (define ?? cfgService.materialContainer.getPetEquipStrengDefine(part)!).cfgData;
    const now = strengthened(growth, this.#level);
    // Without a cost there is no further level, so next stays undefined, the lines lose their
    // preview and the strongest sign shows.
    const next = this.#cost && strengthened(growth, this.#level + 1);
    this.strengthenRows.showLines(
      BASE_KEYS.filter(key => key in now).map(key => ({
        key,
        now: `+${now[key]}`,
        next: next && `+${next[key]}`,
      })),
    );
    this.imageStrongest.visible = !next;
    this.#drawCost();
  }

  /**
   * A part without a record counts as level 0.
   */
  get #level(): number {
    return ServiceCenter.petEquipService.getEquipPart(this.#part)?.equipStre ?? 0;
  }

  get #cost() {
    return strengthenCost(ServiceCenter.cfgService, this.#level);
  }

  /** At the cap it is the price of the part's step that the player's level forbids. */
  get #pressCost() {
    // The service prices the whole press, and the part's own step is used just when it names no
    // price.
    return ServiceCenter.petEquipService.getPressCost() ?? this.#cost;
  }

  #drawCost(): void {
    const cost = this.#pressCost;
    this.boxStrengthenCost.visible = cost !== undefined;
    if (cost) this.strengthenCost.updateMaterial(cost);
  }

  async #strengthen(): Promise<void> {
    const cost = this.#pressCost;
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerPetEquipStrengClick);
    // Without a cost the material check is skipped and the request still goes out. The guide has
    // been told by then, so a press that fails for lack of materials counts for it too.
    if (!cost || CommonViewUtil.verifyMaterialEnough(cost))
      await ServiceCenter.petEquipService.petEquipStreng();
  }
}
