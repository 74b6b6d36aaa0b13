/*
 * Asks for a new name, checks the price and sends the name for the pet given in the arguments.
 * Submitting doesn't close the dialog; the service's rename event does.
 */
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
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
    // The event carries the uid of the renamed pet, so news of another pet leaves this dialog
    // open.
    this.listen(
      ServiceCenter.petService,
      PetsServiceEvents.PetRenameEvent,
      ({ data: uid }) => uid === this.args.uid && this.close(),
    );
    this.costLine.updateMaterial(GameConst.pet_rename_cost);
  }

  /**
   * The rename is handed over as a callback, so checkAndPay decides whether it is sent.
   */
  protected submit(nick: string): void {
    checkAndPay(GameConst.pet_rename_cost, () => ServiceCenter.petService.petReName(this.args.uid, nick));
  }
}
