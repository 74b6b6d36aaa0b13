import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { MaterialListScript } from '../../material/MaterialListScript';

/** For the ranks from `max` to `min`; without them, for as many points as its id. */
export interface RewardRow {
  id: number;
  max?: number;
  min?: number;
  reward: number;
}

/** A row of any of the reward tables. */
export class WudaohuiYuxuanRewardItem extends ListItemBase<RewardRow> {
  labelNeed = node(Label);
  rewards = node(MaterialListScript);

  override updateItem(): void {
    const { id, max, min, reward } = this.data;
    this.labelNeed.text = max === undefined ? id : LANG('arena.place', max === min ? max : `${max}~${min}`);
    this.rewards.updateReward(reward);
  }
}
