/*
 * Describes the floors of the towers, which share the `foes` columns, and the exchange of the
 * sumeru tower. A sumeru floor has three rewards and picks one by the day of the week.
 */
import { row } from '../CfgDefine';
import { item, num, opt, text } from '../column';
import { hero, reward } from './common';
import { foes } from './copy';

/** A floor of the tongtian tower. */
export class ImmortalDefine extends row({
  id: num,
  group: num,
  reward,
  sweepreward: reward,
  heroId: hero,
  ...foes,
}) {}

export class StarTowerDefine extends row(
  { id: num, group: num, reward, show: opt(text), item: opt(item), ...foes },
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
  ...foes,
}) {
  /** Today's reward. */
  get rewardId(): number {
    return this.rewardOn(this.cfg.live.weekday());
  }

  /** Sunday is 0. */
  rewardOn(day: number): number {
    // Has to come before the parity test, since 0 would count as even. Days 1, 3 and 5 then give
    // `odd`, and 2, 4 and 6 give `even`.
    if (day === 0) return this.cfgData.sunday;
    return day % 2 ? this.cfgData.odd : this.cfgData.even;
  }
}

export class SumeruExchangeDefine extends row({ id: num, goods: item, cost: item }, 'id', 'goods', 'cost') {}
