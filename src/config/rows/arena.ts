import type { ItemRef } from '@/core/const/items';
import { row } from '../CfgDefine';
import { num, opt } from '../column';
import { rewardRow } from './common';

/** Here `min` is the better rank; the last band has no `max`. */
export class ArenaRankDefine extends row({ ...rewardRow, min: num, max: opt(num) }) {
  get rewards(): ItemRef[] {
    return this.cfg.recoveryContainer.getShownItems(this.cfgData.reward);
  }
}

export class ArenaAchievementDefine extends row({ ...rewardRow, rank: num }) {
  get rewards(): ItemRef[] {
    return this.cfg.recoveryContainer.getShownItems(this.cfgData.reward);
  }
}
