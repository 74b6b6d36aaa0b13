/*
 * Builds the set window from `partSet` for the `lingxiao` kind.
 */
import { SetWindow } from './partSet';

export default <SetWindow id="GeneralLxEquipMainView" kind="lingxiao" />;
