/*
 * Builds the suit popup from `partSet` for the `leiming` kind.
 */
import { SuitPopup } from './partSet';

export default <SuitPopup id="GeneralLmEquipSuitView" kind="leiming" />;
