/*
 * Shows a reward for an island's flourishing beside the score it belongs to.
 */
import type { JZLXFlourishDefine } from '@/config/rows/jzlx';
import { Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { MaterialListScript } from '../../material/MaterialListScript';

export class JZLXServiceRewardItemScript extends ListItemBase<JZLXFlourishDefine> {
  labScore = node(Label);
  rewards = node(MaterialListScript);

  override updateItem(): void {
    // The row's id is itself the score shown, so renumbering the rows would change what players
    // read.
    this.labScore.text = this.data.cfgData.id;
    this.rewards.updateReward(this.data.cfgData.reward);
  }
}
