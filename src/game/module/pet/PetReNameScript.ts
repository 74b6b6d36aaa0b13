import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { node } from '@/engine';
import { checkAndPay } from '@/game/view/shortage';
import { ServiceCenter } from '@/services/ServiceCenter';
import { InputDialog } from '../main/InputDialog';
import { MaterialCostScript } from '../material/MaterialCostScript';

interface PetReNameArgs {
  uid: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Pet.PetReNameView]: PetReNameArgs;
  }
}

/** Gives a pet a name, for a price. */
export class PetReNameScript extends InputDialog<PetReNameArgs> {
  costLine = node(MaterialCostScript);

  override onEnable(): void {
    this.costLine.updateMaterial(GameConst.pet_rename_cost);
  }

  protected submit(nick: string): Promise<void> {
    const { petService } = ServiceCenter;
    return checkAndPay(GameConst.pet_rename_cost, async () => {
      if (await this.whileEnabled(petService.petReName(this.args.uid, nick))) this.close();
    });
  }
}
