import { RideSkinsBase } from '../mount/RideSkinsBase';
import { WING } from '../mount/rideFaces';

/** The skins of the wings. */
export class GeneralWingHuanHua extends RideSkinsBase {
  protected readonly face = WING;
}
