/*
 * Builds the suit popup from `partSet` for the `lingxiao` kind.
 */
import { SuitPopup } from './partSet';

export default <SuitPopup id="GeneralLxEquipSuitView" kind="lingxiao" />;
