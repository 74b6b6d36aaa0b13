/*
 * Builds the list of pieces for one part and declares the arguments that the view is opened with.
 * Each choice carries the piece's uid with the wearer's type and seat, from which a row finds the
 * same wearer again.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChangeListBase } from '../equip/ChangeListBase';
import { type EquipChoice, type Wearable, type WearerArgs, wearerOf } from '../equip/Wearer';
import { PetEquipChangeItemScript } from './PetEquipChangeItemScript';

export interface EquipChangeArgs extends WearerArgs {
  part: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Pet.PetEquipChangeView]: EquipChangeArgs;
  }
}

/** The pieces that the player may put on one part, of the pets or of a seat: the worn one, then the best first. */
export class PetEquipChangeViewScript extends ChangeListBase<EquipChangeArgs> {
  protected override guideNodes() {
    return { 0: this.list.getItemByIndex(0)?.getComponent(PetEquipChangeItemScript)?.button };
  }

  protected choices(): EquipChoice[] {
    const { type, part, seatId } = this.args;
    const wearer = wearerOf(this.args);
    const isWorn = (piece: Wearable) => Number(wearer.isWorn(piece.uid));
    // Pieces above the player's level are dropped first. The worn flag counts as 1 or 0 and
    // outranks the score: a worn piece with wear 10 stands before an unworn one with 90.
    const pieces = wearer
      .choices(part)
      .filter(piece => piece.define.cfgData.wearLv <= ServiceCenter.playerService.userInfo.level)
      .sort((a, b) => isWorn(b) - isWorn(a) || b.define.cfgData.wear - a.define.cfgData.wear);
    return pieces.map(({ uid }) => ({ uid, type, seatId }));
  }
}
