/*
 * Sets up the kit's choice popup with its own rows and empty text.
 */
import { ChoicePopup } from '@content/kit';

export default (
  <ChoicePopup
    id="FabaoEquipComposeSelectView"
    script="game/module/fabao/FabaoEquipComposeSelectScript"
    item="prefab/fabao/FabaoEquipSelectItem"
    empty="没有符合条件的部件"
  />
);
