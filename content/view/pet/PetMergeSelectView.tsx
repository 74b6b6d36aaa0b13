/*
 * Sets up the picker for the pets that can be merged.
 */
import { Picker } from './pieces';

export default (
  <Picker
    id="PetMergeSelectView"
    script="game/module/pet/merge/PetSelectScript"
    title="宠物选择"
    item="prefab/pet/PetSelectItem"
    empty="没有可选的宠物"
  />
);
