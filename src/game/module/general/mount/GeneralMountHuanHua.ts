import { RideSkinsBase } from './RideSkinsBase';
import { MOUNT } from './rideFaces';

/** The skins of the mount. */
export class GeneralMountHuanHua extends RideSkinsBase {
  protected readonly face = MOUNT;
}
