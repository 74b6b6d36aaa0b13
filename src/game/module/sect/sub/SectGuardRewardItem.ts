/*
 * Draws one score box of the guard event: the score it needs, its rewards, and a mark once the
 * player has got there.
 */
import type { CropsGuareBoxDefine } from '@/config/rows/sect';
import { Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../../material/MaterialListScript';

/** One score box of the guard event. */
export class SectGuardRewardItem extends ListItemBase<CropsGuareBoxDefine> {
  labelScore = node(Label);
  rewards = node(MaterialListScript);
  imageReached = node(Node);

  override updateItem(): void {
    const { score, reward } = this.data.cfgData;
    this.labelScore.text = score;
    this.rewards.updateReward(reward);
    // Reaching the score exactly is enough: at 200 points the box for 200 is marked.
    this.imageReached.visible = ServiceCenter.sectGuardService.getSectGuardInfo().score >= score;
  }
}
