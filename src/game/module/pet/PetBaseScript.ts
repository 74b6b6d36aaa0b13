import { Script } from '@/engine';

/** A tab of the pet window or of its equipment page. */
export class PetBaseScript extends Script {
  /** The pet window hands over its tab, the equipment page the selected part. */
  updateView(_tabOrPart: number): void {
    console.log('PetBaseScript----- updateView');
  }
}
