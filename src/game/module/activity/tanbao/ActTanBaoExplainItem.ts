/*
 * Fills one line of the odds list with a prize's icon, name and chance. The name is the row's own,
 * but its colour comes from the item's configuration.
 */
import type { Act15ExplainDefine } from '@/config/rows/activityTypes';
import { Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { nameColorOf } from '../../material/itemLooks';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

/** One prize of a treasure hunt with its odds. */
export class ActTanBaoExplainItem extends ListItemBase<Act15ExplainDefine> {
  icon = node(MaterialIconSimpleScript);
  labelName = node(Label);
  labelExplain = node(Label);

  override updateItem(): void {
    const { item, name, prob } = this.data.cfgData;
    this.icon.updataView(item);
    this.labelName.text = name;
    // The item must be configured, since a missing entry is not handled here.
    this.labelName.color = nameColorOf(MaterialUtil.getMaterialCfg(item)!, false);
    this.labelExplain.text = prob;
  }
}
