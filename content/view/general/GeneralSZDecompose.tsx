/*
 * Reuses the shared change list for decomposing, with its own title, item and empty message.
 */
import { ChangeList } from '../equip/changeList';

export default (
  <ChangeList
    id="GeneralSZDecompose"
    script="game/module/general/equip/shenzhuang/GeneralSZDecompose"
    title="分解"
    item="prefab/general/GeneralSZDecomposeItem"
    empty="没有可分解装备哦"
  />
);
