/*
 * Binds the shared look tab to the weapon face and puts the picked weapon on the preview.
 */
import type { LookDefine } from '@/services/attire/looks';
import { LookTabBase } from './LookTabBase';
import { WEAPONS } from './lookFaces';

/** The tab of the weapon looks. */
export class WeaponViewScript extends LookTabBase {
  protected readonly face = WEAPONS;

  protected tryOn(look: LookDefine): void {
    this.preview.updateWeapon(look);
  }
}
