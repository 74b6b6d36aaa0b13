/*
 * Fills one row of a ranking's reward list from its bracket: a medal where the bracket has one,
 * otherwise the range of ranks as text, and the reward beside it.
 */
import { LANG } from '@/core/text/LANG';
import { Image, Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { medalOf } from '../../kit/RankRowBase';
import { MaterialListScript } from '../../material/MaterialListScript';

export interface RankBracket {
  /** The id ends in the bracket's number: 3, or "1-3". `max` is its first rank; without `min` it is open. */
  cfgData: { id: number | string; max: number; min?: number; reward: number };
}

export class DailyActRankItemScript extends ListItemBase<RankBracket> {
  imageRank = node(Image);
  labelRank = node(Label);
  rewards = node(MaterialListScript);

  override updateItem(): void {
    const { id, max, min, reward } = this.data.cfgData;
    // The last part of the id counts: "1-3" gives 3, and a plain 3 stays 3 after the detour
    // through a string.
    const bracket = Number(String(id).split('-').at(-1));
    this.imageRank.skin = medalOf(bracket);
    this.labelRank.visible = !medalOf(bracket);
    // A bracket from 11 to 20 passes both numbers to the text; without a last rank the first alone
    // is passed.
    this.labelRank.text = min ? LANG('tiangong.rankdes1', max, min) : LANG('tiangong.rankdes2', max);
    this.rewards.updateReward(reward);
  }
}
