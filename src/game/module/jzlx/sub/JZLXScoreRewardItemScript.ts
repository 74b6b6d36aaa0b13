/*
 * Shows which places a reward bracket covers, and its rewards. City and hall brackets share the
 * row, since both carry the same three values.
 */
import type { JZLXCityScoreDefine, JZLXLingxiaoScoreDefine } from '@/config/rows/jzlx';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { MaterialListScript } from '../../material/MaterialListScript';

export type Bracket = JZLXCityScoreDefine | JZLXLingxiaoScoreDefine;

export class JZLXScoreRewardItemScript extends ListItemBase<Bracket> {
  labelRankDes = node(Label);
  rewards = node(MaterialListScript);

  override updateItem(): void {
    // Here max is the better place and min the worse: max 4 and min 10 read "4-10", while 1 and 1
    // read just "1".
    const { max: first, min: last, reward } = this.data.cfgData;
    // A min of 0 marks a bracket without a last place, so its wording takes the first place alone.
    this.labelRankDes.text =
      last === 0
        ? LANG('tiangong.rankdes2', first)
        : LANG('common.rankdes', first === last ? first : `${first}-${last}`);
    this.rewards.updateReward(reward);
  }
}
