/*
 * Sets up the picker for the cores a pet can be given.
 */
import { Picker } from './pieces';

export default (
  <Picker
    id="PetNeidanSelectView"
    script="game/module/pet/neidan/PetNeidanSelectScript"
    title="内丹镶嵌"
    item="prefab/pet/PetNeidanItem"
    empty="没有可镶嵌的内丹"
  />
);
