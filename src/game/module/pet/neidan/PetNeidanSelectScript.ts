/*
 * Passes the core ids it was opened with to the picker unchanged, so the opener decides which
 * cores are on offer.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { PickerBase } from '../PickerBase';

interface PetNeidanSelectArgs {
  ids: readonly number[];
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Pet.PetNeidanSelectView]: PetNeidanSelectArgs;
  }
}

/** Picks the core for an empty hole. */
export class PetNeidanSelectScript extends PickerBase<PetNeidanSelectArgs> {
  protected get entries() {
    return this.args.ids;
  }
}
