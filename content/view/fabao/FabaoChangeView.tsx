/*
 * Shows fabao pieces in the shared change list, keeping its default title and size.
 */
import { ChangeList } from '../equip/changeList';

export default (
  <ChangeList
    id="FabaoChangeView"
    script="game/module/fabao/FabaoEquipChangeScript"
    item="prefab/fabao/FabaoEquipChangeItem"
    empty="暂无部件，可在金券商店获得"
  />
);
