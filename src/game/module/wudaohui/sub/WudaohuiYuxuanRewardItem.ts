import { LANG } from '@/core/text/LANG';
import { Image, Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { medalOf, rowOf } from '../../kit/RankRowBase';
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
  imageRow = node(Image);
  imageRank = node(Image);
  labelNeed = node(Label);
  rewards = node(MaterialListScript);

  override updateItem(): void {
    const { id, max, min, reward } = this.data;
    const rank = max !== undefined && max === min ? max : 0;
    this.imageRow.skin = rowOf(rank);
    this.imageRank.skin = medalOf(rank);
    this.labelNeed.visible = !medalOf(rank);
    this.labelNeed.text = max === undefined ? id : LANG('arena.place', max === min ? max : `${max}~${min}`);
    this.rewards.updateReward(reward);
  }
}
