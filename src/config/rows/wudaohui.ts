/*
 * Declares config rows from shared column sets; one row also spreads in the base properties and
 * turns its icon number into a path.
 */
import { row } from '../CfgDefine';
import { num, opt } from '../column';
import { rankRewardRow, reward, rewardRow } from './common';
import { skillIcon } from './paths';
import { base } from './properties';

export class WudaohuiYuxuanDefine extends row(rankRewardRow) {}
export class WudaohuiTaotaiDefine extends row(rankRewardRow) {}
export class WudaohuiPopularRewardDefine extends row(rankRewardRow) {}
export class WudaohuiScoreDefine extends row(rewardRow) {}

/**
 * `crit2` stands after the spread, so it would replace a column of that name in `base`.
 */
export class WudaohuiPopularDefine extends row({ id: num, popular: num, icon: num, ...base, crit2: num }) {
  get iconPath(): string {
    return skillIcon(this.cfgData.icon);
  }
}

/** Keyed by the flowers given in all. */
export class WudaohuiFlowerDefine extends row(rewardRow) {}

/** Keyed by the flowers given today. */
export class WudaohuiPopularDailyDefine extends row({ ...rewardRow, show: opt(reward) }) {}
