import { LookItemBase } from './LookItemBase';
import { WEAPONS } from './lookFaces';

/** One weapon look in the list. */
export class WeaponItemScript extends LookItemBase {
  protected readonly face = WEAPONS;
}
