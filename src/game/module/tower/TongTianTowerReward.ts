/*
 * Shows the sweep rewards of the floor given in the arguments, or a tip in their place while
 * sweeping is not yet open.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../material/MaterialListScript';

export interface SweepRewardArgs {
  /** A floor. */
  id: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Tower.TongTianTowerReward]: SweepRewardArgs;
  }
}

/** What a sweep of the tongtian tower gives at one floor. */
export class TongTianTowerReward extends ViewScriptBase<SweepRewardArgs> {
  rewards = node(MaterialListScript);
  labelTip = node(Label);

  override onEnable(): void {
    const { isSweepOpen } = ServiceCenter.tongTianTowerService;
    const floor = ServiceCenter.cfgService.copyContainer.getTongTianTowerDefine(this.args.id);
    this.labelTip.text = LANG('copy.tongtian.notopen');
    // The tip and the rewards exclude each other, as both depend on the same flag.
    this.labelTip.visible = !isSweepOpen;
    // A floor that the tables do not know leaves the list unfilled instead of failing.
    if (isSweepOpen && floor) this.rewards.updateReward(floor.cfgData.sweepreward);
  }
}
