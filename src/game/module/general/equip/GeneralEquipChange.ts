/*
 * Supplies the pieces that can be put on one part of one seat. The arguments name the seat and the
 * part, the equip service finds the pieces, and the base class gets them as choices.
 */
import { type EquipPart, MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChangeListBase } from '../../equip/ChangeListBase';
import type { EquipChoice } from '../../equip/Wearer';

export interface SpareEquipArgs {
  /** The seat. */
  listindex: number;
  part: EquipPart;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.GeneralEquipChange]: SpareEquipArgs;
  }
}

/** All spare pieces of a part, whatever their level. It stays until a seat has changed what it wears. */
export class GeneralEquipChange extends ChangeListBase<SpareEquipArgs> {
  protected choices(): EquipChoice[] {
    const { listindex: seatId, part } = this.args;
    const uids = ServiceCenter.equipService.getEquipsOffLineByPart(part);
    // The seat goes into every choice: uids 7 and 9 for seat 2 give two choices, both with seatId
    // 2.
    return uids.map(uid => ({ uid, type: MaterialType.Equip, seatId }));
  }

  override onAwake(): void {
    this.listen(ServiceCenter.battleListService, BattleListServiceEvents.EventBattleEquipPutOn, this.close);
  }
}
