/*
 * Supplies the rows of a jewel list from the jewel service, by the type and the origin in the
 * view's arguments; the base class does the rest.
 */
import type { JewelOpenFrom } from '@/core/const/equipment/jewel';
import { LocationIds } from '@/core/const/LocationIds';
import type { JewelChoice } from '@/services/jewel/JewelService';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChangeListBase } from '../equip/ChangeListBase';

export interface JewelChangeArgs {
  jewelStype: number;
  openType: JewelOpenFrom;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Forge.ForgeJewelChangeView]: JewelChangeArgs;
  }
}

/** The bag's jewels that fit the chosen hole, the best first. */
export class ForgeJewelChangeScript extends ChangeListBase<JewelChangeArgs, JewelChoice> {
  protected choices(): JewelChoice[] {
    // The order is only turned round here, not sorted: the best come first because the service
    // lists them last.
    return ServiceCenter.jewelService
      .getUerJewelsByOpenType(this.args.jewelStype, this.args.openType)
      .reverse();
  }
}
