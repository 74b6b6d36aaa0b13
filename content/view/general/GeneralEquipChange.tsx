/*
 * Reuses the shared change list with the script for equipment.
 */
import { ChangeList } from '../equip/changeList';

export default <ChangeList id="GeneralEquipChange" script="game/module/general/equip/GeneralEquipChange" />;
