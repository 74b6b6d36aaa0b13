import { Image, Label, node, Script } from '@/engine';
import type { UserMaterial } from '@/services/bag/UserMaterial';
import { EquipSimpleIconScript } from './EquipSimpleIconScript';

/** The head of an `EquipCard`: a piece's icon, name, level and score on the colour of its quality. */
export class EquipCardScript extends Script {
  equipIcon = node(EquipSimpleIconScript);
  imageHead = node(Image);
  labelScore = node(Label);

  show(piece: UserMaterial): void {
    const { qual, wear = 0 } = piece.define.cfgData;
    this.equipIcon.updateView(piece);
    this.imageHead.skin = `atlas/common/card-head-${qual}.png`;
    this.labelScore.text = Math.ceil(wear);
  }
}
