import { LocationIds } from '@/core/const/LocationIds';
import { PickerBase } from '../PickerBase';

interface PetSelectArgs {
  uids: readonly number[];
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Pet.PetMergeSelectView]: PetSelectArgs;
  }
}

/** Picks the main or the second pet of a merge. */
export class PetSelectScript extends PickerBase<PetSelectArgs> {
  protected get entries() {
    return this.args.uids;
  }
}
