/*
 * Lists the floor rewards of the activity with the claimed ones last, and shows the champion prize
 * apart from them. Both come from the same config table, split by type in `#rowsOf`, and both ask
 * `#isClaimed` whether to count as taken.
 */
import { doneLast } from '@/config/doneLast';
import type { Act18Define } from '@/config/rows/activityTypes';
import { Act18Prize } from '@/core/const/activity/activity';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { itemsIn } from '../../kit/claims';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';
import { ActivityListBase } from '../ActivityListBase';

/** Rewards for the floors of the star tower; the one for its top comes by mail. */
export class StarTowerAct extends ActivityListBase<Act18Define> {
  champion = node(MaterialIconSimpleScript);
  labelTips = node(Label);

  protected entries(): Act18Define[] {
    // Just the order changes: claimed floors stay in the list, behind those still open.
    return doneLast(this.#rowsOf(Act18Prize.Floor), ({ id }) => this.#isClaimed(id));
  }

  protected override draw(): void {
    super.draw();
    const top = this.#rowsOf(Act18Prize.Champion).at(0)?.cfgData;
    // Without a champion row the icon and the tip keep what they had, as there is no floor or
    // reward to name.
    if (!top) return;
    this.champion.updataView({ ...itemsIn(top.reward)[0], f: Number(this.#isClaimed(top.id)) });
    this.labelTips.text = LANG('activity.starreward', top.floor);
  }

  #rowsOf(type: Act18Prize): Act18Define[] {
    return ServiceCenter.cfgService.activityContainer.act18Map.where({ actid: this.actId, type });
  }

  #isClaimed(id: number): boolean {
    return ServiceCenter.activityService.isAct18Claimed(id, this.actId);
  }
}
