/*
 * Draws one equipment slot from two sources: the worn piece gives the icon and wear text, while
 * the part itself carries the strengthening level. A bare part can therefore still show a level.
 * showPart is exported so that the same icon can be drawn outside a slot.
 */
import type { PetEquipPart } from '@/core/const/items';
import { Label, Node, node, Script } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EquipSimpleIconScript, wearLevelText } from '../../equip/EquipSimpleIconScript';

/** Shows what the pets wear on a part, or the pale shape of what belongs there. */
export function showPart(icon: EquipSimpleIconScript, part: PetEquipPart): void {
  const piece = ServiceCenter.petEquipService.getWornPiece(part);
  if (piece) icon.updateView(piece);
  else icon.showBare(`atlas/pet/tb_eq${part}.png`);
}

/** One of the four parts beside the pet. */
export class PetEquipSlotScript extends Script {
  slotIcon = node(EquipSimpleIconScript);
  imageChosen = node(Node);
  labelSlotLevel = node(Label);
  labelSlotWear = node(Label);
  effectStrike = node(MovieClipScript);

  show(part: PetEquipPart): void {
    const { petEquipService } = ServiceCenter;
    const piece = petEquipService.getWornPiece(part);
    // Undefined for a part without a record.
    const level = petEquipService.getEquipPart(part)?.equipStre;
    showPart(this.slotIcon, part);
    // A level of 7 reads +7; 0 and undefined both leave the label empty.
    this.labelSlotLevel.text = level ? `+${level}` : '';
    this.labelSlotWear.text = piece ? wearLevelText(piece.define) : '';
  }

  rest(): void {
    // Switches off the effect's whole node, so nothing of the strike stays visible over the slot.
    this.effectStrike.node.active = false;
  }
}
