/*
 * Takes the whole view from `rideEquip`, set to the mount.
 */
import { rideEquip } from './rideEquip';

export default rideEquip('mount');
