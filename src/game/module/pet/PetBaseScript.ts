import { type Node, Script } from '@/engine';

/** A tab of the pet window or of its equipment page. */
export class PetBaseScript extends Script {
  /** The pet window hands over its tab, the equipment page the selected part. */
  updateView(_tabOrPart: number): void {
    console.log('PetBaseScript----- updateView');
  }

  /** By the pet window's own index. */
  getGuideNode(_index: number): Node | undefined {
    return undefined;
  }
}
