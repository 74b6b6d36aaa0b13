import type { Act15ExplainDefine } from '@/config/rows/activityTypes';
import { Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';

/** One prize of a treasure hunt with its odds. */
export class ActTanBaoExplainItem extends ListItemBase<Act15ExplainDefine> {
  labelName = node(Label);
  labelExplain = node(Label);

  override updateItem(): void {
    this.labelName.text = this.data.cfgData.name;
    this.labelExplain.text = this.data.cfgData.prob;
  }
}
