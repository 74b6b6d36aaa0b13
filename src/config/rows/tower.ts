import { row } from '../CfgDefine';
import { item, num, opt, text } from '../column';
import { hero, reward } from './common';

/** A floor of the tongtian tower. */
export class ImmortalDefine extends row({ id: num, group: num, reward, sweepreward: reward, heroId: hero }) {}

export class StarTowerDefine extends row(
  { id: num, group: num, reward, show: opt(text), item: opt(item) },
  'id',
  'group',
  'reward',
  'show',
  'item',
) {}

export class SumeruTowerDefine extends row({
  id: num,
  group: num,
  role: hero,
  cost: item,
  odd: reward,
  even: reward,
  sunday: reward,
}) {
  /** Today's reward. */
  get rewardId(): number {
    const day = this.cfg.live.weekday();
    if (day === 0) return this.cfgData.sunday;
    return day % 2 ? this.cfgData.odd : this.cfgData.even;
  }
}

export class SumeruExchangeDefine extends row({ id: num, goods: item, cost: item }, 'id', 'goods', 'cost') {}
