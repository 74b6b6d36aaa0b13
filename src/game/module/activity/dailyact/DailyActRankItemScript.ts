import { LANG } from '@/core/text/LANG';
import { Image, Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { MaterialListScript } from '../../material/MaterialListScript';

export interface RankBracket {
  /** The id ends in the bracket's number: 3, or "1-3". `max` is its first rank; without `min` it is open. */
  cfgData: { id: number | string; max: number; min?: number; reward: number };
}

const MEDALS = 3;

export class DailyActRankItemScript extends ListItemBase<RankBracket> {
  imageRank = node(Image);
  labelRank = node(Label);
  rewards = node(MaterialListScript);

  override updateItem(): void {
    const { id, max, min, reward } = this.data.cfgData;
    const bracket = Number(String(id).split('-').at(-1));
    this.imageRank.skin = bracket <= MEDALS ? `atlas/jjc/tb_rank${bracket}.png` : '';
    this.labelRank.visible = bracket > MEDALS;
    this.labelRank.text = min ? LANG('tiangong.rankdes1', max, min) : LANG('tiangong.rankdes2', max);
    this.rewards.updateReward(reward);
  }
}
