import { RideEquipBase } from './RideEquipBase';
import { MOUNT } from './rideFaces';

/** The equipment of the mount. */
export class GeneralMountEquip extends RideEquipBase {
  protected readonly face = MOUNT;
}
