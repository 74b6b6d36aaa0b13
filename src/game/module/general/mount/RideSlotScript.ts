/*
 * Draws one equipment slot; the piece and the strengthening level are set by separate calls, so
 * either can be redrawn without the other.
 */
import { Label, Node, node, Script } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import type { UserMaterial } from '@/services/bag/UserMaterial';
import { EquipSimpleIconScript, wearLevelText } from '../../equip/EquipSimpleIconScript';

/**
 * Level 3 gives +3, while level 0 gives an empty text and not +0.
 */
export const plusLevel = (level: number) => (level > 0 ? `+${level}` : '');

/** One of the four parts of the mount or the wings. */
export class RideSlotScript extends Script {
  equipIcon = node(EquipSimpleIconScript);
  imageSelect = node(Node);
  labelStrengthen = node(Label);
  imageWear = node(Node);
  labelWear = node(Label);
  imageAdd = node(Node);
  effect = node(MovieClipScript);

  show(piece: UserMaterial | null, bareSymbol: string, canReplace: boolean): void {
    if (piece) this.equipIcon.updateView(piece);
    else this.equipIcon.showBare(bareSymbol);
    this.imageWear.visible = piece !== null;
    this.labelWear.text = piece ? wearLevelText(piece.define) : '';
    // The add sign needs an empty slot: a worn piece hides it even when `canReplace` is true.
    this.imageAdd.visible = !piece && canReplace;
  }

  showLevel(level: number): void {
    this.labelStrengthen.text = plusLevel(level);
  }
}
