/*
 * Draws one row of the change list and equips its piece. Both methods look the wearer up from the
 * row's own data, so one row class serves seats and pets alike.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { PieceRowBase } from '../equip/PieceRowBase';
import { type EquipChoice, wearerOf } from '../equip/Wearer';

/** A piece for a seat or the pets. */
export class PetEquipChangeItemScript extends PieceRowBase<EquipChoice> {
  override updateItem(): void {
    const wearer = wearerOf(this.data);
    const piece = wearer.piece(this.data.uid);
    if (piece) this.showPiece(piece, wearer.isWorn(piece.uid));
  }

  /**
   * Closes the list straight after the request.
   */
  protected putOn(): void {
    wearerOf(this.data).putOn(this.data.uid);
    LocationUtil.shared.removeLocationView(LocationIds.Pet.PetEquipChangeView);
  }
}
