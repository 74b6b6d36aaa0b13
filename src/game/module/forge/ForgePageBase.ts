import type { ForgeType } from '@/core/const/equipment/forge';
import { type Node, Script } from '@/engine';

/** A page of the forge window. */
export class ForgePageBase extends Script {
  /** Called when its tab is chosen and when the seat changes, for a seat that holds a hero. */
  setParam(_seat: number, _tab: ForgeType): void {}

  /** Its one great button. */
  getGuideNode(): Node | undefined {
    return undefined;
  }
}
