/*
 * Sets up a choice popup with the item and script for pet equipment.
 */
import { ChoicePopup } from '@content/kit';

export default (
  <ChoicePopup
    script="game/module/pet/equip/PetEquipJinJieSelectViewScript"
    item="prefab/pet/PetEquipJinJieSelectItem"
    empty="没有符合条件的装备"
  />
);
