import { RideEquipBase } from '../mount/RideEquipBase';
import { WING } from '../mount/rideFaces';

/** The equipment of the wings. */
export class GeneralWingEquip extends RideEquipBase {
  protected readonly face = WING;
}
