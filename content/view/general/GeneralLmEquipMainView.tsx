/*
 * Builds the set window from `partSet` for the `leiming` kind.
 */
import { SetWindow } from './partSet';

export default <SetWindow id="GeneralLmEquipMainView" kind="leiming" />;
