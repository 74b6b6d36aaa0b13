/*
 * Supplies the base list with the pieces that fit the wanted slot type, and points the guide at
 * the row worth choosing.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import type { UserFabaoEquip } from '@/services/fabao/UserFabaoEquip';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChangeListBase } from '../equip/ChangeListBase';
import { FabaoEquipChangeItemScript } from './FabaoEquipChangeItemScript';

interface FabaoChangeArgs {
  fabaoStype: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.FabaoChangeView]: FabaoChangeArgs;
  }
}

/** The pieces for one slot of the current seat. */
export class FabaoEquipChangeScript extends ChangeListBase<FabaoChangeArgs, UserFabaoEquip> {
  protected choices(): UserFabaoEquip[] {
    const { fabaoService, fabaoEquipService } = ServiceCenter;
    // Pieces worn on another seat are left out, while one worn on the current seat stays in the
    // list.
    return fabaoEquipService
      .getAllEquipsByStype(this.args.fabaoStype)
      .filter(({ uid }) => !fabaoService.isFabaoEquipOnlineOtherSeatId(uid, fabaoService.getSeatId()));
  }

  protected override guideNodes() {
    const { fabaoService, fabaoEquipService } = ServiceCenter;
    const whole = fabaoEquipService.getWholeSet(fabaoService.getSeatId()) ?? [];
    const index = this.list.getDataSource().findIndex(piece => whole.includes(piece));
    // Falls back to the first row when no listed piece belongs to the whole set, or there is no
    // such set: findIndex then gives -1, which becomes 0.
    const row = this.list.getItemByIndex(Math.max(0, index));
    return { 0: row?.getComponent(FabaoEquipChangeItemScript)?.button };
  }
}
