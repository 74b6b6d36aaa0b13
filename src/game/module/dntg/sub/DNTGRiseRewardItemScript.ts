/*
 * Fills one row of the floor list with the floor's numeral, its reward and a mark for floors
 * already reached.
 */
import type { TiangongDefine } from '@/config/rows/copy';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { MaterialListScript } from '../../material/MaterialListScript';
import { numeralOf, ownFloor } from '../floors';

/** A floor with the reward of its first arrival. */
export class DNTGRiseRewardItemScript extends ListItemBase<TiangongDefine> {
  labelRiseNum = node(Label);
  imageReceive = node(Node);
  rewards = node(MaterialListScript);

  override updateItem(): void {
    const { id, reward } = this.data.cfgData;
    this.labelRiseNum.text = LANG('tiangong.risedes', numeralOf(id));
    // On floor 4 the mark shows for rows 1 to 4 and not for 5; on no floor `ownFloor` gives 0.
    this.imageReceive.visible = id <= ownFloor();
    this.rewards.updateReward(reward!);
  }
}
