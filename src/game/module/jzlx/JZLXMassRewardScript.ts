/*
 * Shows the flourish and the reward that the tables give for taking the city named in the args.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../material/MaterialListScript';
import { WarWindowBase } from './WarWindowBase';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.JZLX.JZLXMassRewardView]: { cityId: number };
  }
}

/** What taking a city brings. */
export class JZLXMassRewardScript extends WarWindowBase<{ cityId: number }> {
  labelRewardDes = node(Label);
  rewards = node(MaterialListScript);

  override onEnable(): void {
    const city = ServiceCenter.cfgService.jzlxContainer.getCityDefine(this.args.cityId)?.cfgData;
    // For an unknown city the label and the list stay untouched.
    if (!city) return;
    // A flourish of 50 enters the text as "+50".
    this.labelRewardDes.text = LANG('jzlx.frddes', `+${city.firstflourish}`);
    this.rewards.updateReward(city.reward);
  }
}
