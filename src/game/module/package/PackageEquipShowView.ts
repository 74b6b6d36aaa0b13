/*
 * Shows one spare piece of equipment, found by its kind and uid. The kind selects the service that
 * keeps such pieces, and the uid selects the piece in it. The card and the base block are filled
 * for any piece found, the wash block just for pieces that can be washed. If no piece is found,
 * the view closes itself.
 */
import type { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { OwnedItemService } from '@/services/bag/OwnedItemService';
import type { UserMaterial } from '@/services/bag/UserMaterial';
import { WashedPiece } from '@/services/equip/WashedPiece';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EquipCardScript } from '../equip/EquipCardScript';
import { EquipPropStrengItemScirpt } from '../equip/EquipPropStrengItemScirpt';
import { EquipPropWashItemScirpt } from '../equip/EquipPropWashItemScirpt';

export interface PackageEquipArgs {
  type: MaterialType;
  uid: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Package.PackageEquipShowView]: PackageEquipArgs;
  }
}

/** A spare piece of any kind of equipment. */
export class PackageEquipShowView extends ViewScriptBase<PackageEquipArgs> {
  blockBase = node(EquipPropStrengItemScirpt);
  blockWash = node(EquipPropWashItemScirpt);

  override onEnable(): void {
    const { type, uid } = this.args;
    const keeper = ServiceCenter.getMaterialService(type);
    const piece: UserMaterial | null =
      keeper instanceof OwnedItemService ? keeper.getUserMaterialByUnique(uid) : null;
    // The arguments hold a uid and not the piece, so it may be gone by the time the view opens.
    if (!piece) {
      this.close();
      return;
    }
    this.node.getComponent(EquipCardScript)!.show(piece);
    this.blockBase.showBase(piece.define);
    if (piece instanceof WashedPiece) this.blockWash.updateEquip(piece);
  }
}
