/*
 * Reuses the change list of equipment with the script for pets.
 */
import { ChangeList } from '../equip/changeList';

export default <ChangeList id="PetEquipChangeView" script="game/module/pet/PetEquipChangeViewScript" />;
