/*
 * Draws one equipment slot from its part info: it looks up the piece by uid, then shows either the
 * bare symbol of the part or the icon with its levels. The uid last drawn is kept between calls to
 * tell a new piece from one already there.
 */
import { EquipPart } from '@/core/const/items';
import { Label, Node, node, Script } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { EquipPartInfo } from '@/services/seat/FighterInfo';
import { EquipSimpleIconScript, partSymbol, wearLevelText } from '../../equip/EquipSimpleIconScript';

/** One slot of the equipment tab: the worn piece with the levels of its part. */
export class GeneralEquipIconScript extends Script {
  equipIcon = node(EquipSimpleIconScript);
  boxLevels = node(Node);
  labelStrengthen = node(Label);
  labelForge = node(Label);
  imageForge = node(Node);
  labelWear = node(Label);
  effectChange = node(MovieClipScript);

  equipPart = EquipPart.Helmet;

  #shownUid = 0;

  /** With `flash`, a piece that is new here is greeted. */
  updateView({ equipUid, equipStre, equipForge }: EquipPartInfo, flash: boolean): void {
    const piece = ServiceCenter.equipService.getUserEquipByUid(equipUid);
    // Switched off first, so that a second new piece in a row activates the effect afresh.
    this.effectChange.node.active = false;
    this.effectChange.node.active = flash && piece !== null && equipUid !== this.#shownUid;
    // Stored without a flash as well, so a piece first drawn quietly isn't greeted by a later call
    // that asks for one.
    this.#shownUid = equipUid;
    this.boxLevels.visible = piece !== null;
    if (!piece) {
      this.equipIcon.showBare(partSymbol(this.equipPart));
      return;
    }
    this.equipIcon.updateView(piece);
    this.labelStrengthen.text = equipStre > 0 ? `+${equipStre}` : '';
    this.labelForge.text = equipForge || '';
    this.imageForge.visible = equipForge > 0;
    this.labelWear.text = wearLevelText(piece.define);
  }
}
