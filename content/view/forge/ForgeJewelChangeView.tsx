/*
 * The shared change list for jewels, with its own title instead of the default.
 */
import { ChangeList } from '../equip/changeList';

export default (
  <ChangeList
    id="ForgeJewelChangeView"
    script="game/module/forge/ForgeJewelChangeScript"
    title="镶嵌"
    item="prefab/forge/ForgeJewelChangeItem"
    empty="背包里没有这种宝石"
  />
);
