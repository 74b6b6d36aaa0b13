import { node, Script } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../material/MaterialListScript';
import type { Bracket } from './sub/JZLXScoreRewardItemScript';

/** The sect war's page of rewards: that of the sect which takes the city, and those by rank. */
export class JZLXScoreRewardScript extends Script {
  sectRewards = node(MaterialListScript);
  panelList = node(CustomListScript<Bracket>);

  #filled = false;

  /** Only the first call counts. A city without brackets of its own has those of the hall. */
  updateView(cityId: number): void {
    if (this.#filled) return;
    this.#filled = true;
    const { jzlxContainer } = ServiceCenter.cfgService;
    const own = jzlxContainer.getJZLXCityScoreDefines(cityId);
    const city = jzlxContainer.getCityDefine(cityId);
    this.panelList.setParam(own.length > 0 ? own : jzlxContainer.getScoreDefines());
    if (city) this.sectRewards.updateReward(city.cfgData.reward);
  }
}
