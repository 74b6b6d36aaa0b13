/*
 * Shows one piece of equipment together with what its part has gained by strengthening, refining,
 * forging, washing and jewels. On opening, the arguments are turned into a wearer, which supplies
 * the piece, the growth figures and the jewel holes; these then fill the blocks. From the two
 * buttons one either goes on to the change window or has the wearer take the piece off, and both
 * ways close this window.
 */
import { EquipDefine } from '@/config/rows/equip';
import { BASE_KEYS, GROW_KEYS } from '@/config/rows/properties';
import { ForgeDataKey } from '@/core/const/equipment/forge';
import { Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Node, node } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { valuesAtLevel } from '@/services/forge/forgeRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EquipCardScript } from '../equip/EquipCardScript';
import { EquipPropItemScirpt } from '../equip/EquipPropItemScirpt';
import { EquipPropJewelItemScirpt } from '../equip/EquipPropJewelItemScirpt';
import { EquipPropStrengItemScirpt } from '../equip/EquipPropStrengItemScirpt';
import { EquipPropWashItemScirpt } from '../equip/EquipPropWashItemScirpt';
import { type Wearable, type WearerArgs, wearerOf } from '../equip/Wearer';

export interface EquipInfoArgs extends WearerArgs {
  uid: number;
  part: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonEquipInfoView]: EquipInfoArgs;
  }
}

/** A worn piece of a seat or of the pets, with all that its part adds to it. */
export class CommonEquipInfoViewScript extends ViewScriptBase<EquipInfoArgs> {
  blockBase = node(EquipPropStrengItemScirpt);
  blockRefine = node(EquipPropItemScirpt);
  blockForge = node(EquipPropItemScirpt);
  blockWash = node(EquipPropWashItemScirpt);
  blockJewels = node(EquipPropJewelItemScirpt);
  btnChange = node(Node);
  btnTakeOff = node(Node);

  override onEnable(): void {
    const { uid, part } = this.args;
    const wearer = wearerOf(this.args);
    const piece = wearer.piece(uid);
    // The uid may not match a piece of this wearer; then nothing is filled in and no button gets a
    // handler.
    if (!piece) {
      this.close();
      return;
    }
    const { equipStre, equipRefine, equipForge, jewelDict = {} } = wearer.growth(part);
    this.node.getComponent(EquipCardScript)!.show(piece);
    this.blockBase.showBase(piece.define, equipStre);
    this.#showLevel(this.blockRefine, piece, ForgeDataKey.EquipRefine, Quality.Blue, equipRefine);
    this.#showLevel(this.blockForge, piece, ForgeDataKey.EquipForge, Quality.Purple, equipForge);
    this.blockWash.updateEquip(piece);
    this.blockJewels.updatePart(wearer.holes(part), jewelDict);
    this.onClick(this.btnChange, this.#change);
    this.onClick(this.btnTakeOff, this.#takeOff, piece);
  }

  /** For the dot on the change button. */
  checkChangeRed(): boolean {
    return wearerOf(this.args).hasBetter(this.args.part);
  }

  /**
   * Growth levels may come in undefined, which the default turns into 0. Level 0 hides the block
   * and stops before any values are looked up; level 3 on a piece with an EquipDefine shows it and
   * adds a line for every base property whose value isn't zero.
   */
  #showLevel(
    block: EquipPropItemScirpt,
    { define }: Wearable,
    kind: ForgeDataKey,
    hue: Quality,
    level = 0,
  ): void {
    block.node.visible = level > 0;
    if (!(define instanceof EquipDefine) || level === 0) return;
    const values = valuesAtLevel(ServiceCenter.cfgService.forgetContainer, kind, {
      part: define.part(),
      piece: define,
      level,
    });
    block.setLabelColor(onPaper.quality[hue]);
    // The two key lists are matched by position: GROW_KEYS[index] names the value found under
    // BASE_KEYS[index], so both must keep the same order.
    for (const [index, key] of BASE_KEYS.entries())
      if (values[key]) block.addPropDes(`${LANG(GROW_KEYS[index])}:${values[key]}`);
  }

  #change(): void {
    const { type, part, seatId } = this.args;
    CommonViewUtil.showCommonEquipChangeView(type, part, seatId);
    this.close();
  }

  #takeOff(piece: Wearable): void {
    wearerOf(this.args).takeOff(piece);
    this.close();
  }
}
