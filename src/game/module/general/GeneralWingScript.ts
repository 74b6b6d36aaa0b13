import { RideTabBase } from './mount/RideTabBase';
import { WING } from './mount/rideFaces';

/** The wing tab of the character window. */
export class GeneralWingScript extends RideTabBase {
  protected readonly face = WING;
}
