/*
 * Describes the rows of activities, their entrances and panels, the daily activities and the ghost
 * hunt. Most classes only declare columns, while some getters turn a raw picture name into a path.
 * The ghost hunt's rewards are computed instead, from its reward package and the row of a player
 * level.
 */
import { type ItemRef, ResourceId } from '@/core/const/items';
import { row } from '../CfgDefine';
import { each, list, num, opt, ref, shape, text } from '../column';
import { hero, location, rewardRow } from './common';
import { activityIcon, bigImage } from './paths';

export class ActivityDefine extends row(
  {
    id: num,
    type: num,
    name: text,
    openType: opt(num),
    des: opt(text),
    /** Only the entrances of the activity window need a row of cfgActEnter. */
    entrance: opt(list(num)),
    param: opt(shape({ loc: location, id: opt(ref('cfgActPanel')) })),
    single: opt(num),
    icon: opt(text),
  },
  'param',
) {}

export class ActEnterDefine extends row({ id: num, actIcon: opt(text) }) {
  /**
   * Stays undefined for a row without an icon, so no path is built from a missing name.
   */
  get actIconRes(): string | undefined {
    return this.cfgData.actIcon && activityIcon(this.cfgData.actIcon);
  }
}

export class ActPanelDefine extends row({ id: num, path: text }) {}

export class DailyActDefine extends row({
  ...rewardRow,
  res: text,
  ...each(['acttype', 'isrank', 'sort'], num),
  localid: location,
  ...each(['timedes', 'des'], text),
  explain: ref('cfgRuleTips'),
}) {
  get res(): string {
    return bigImage(this.cfgData.res);
  }
}

/** Which factor of the player's level row scales an item; the ghost hunt shows no other items. */
const LEVEL_FACTORS: Record<number, 'expLevel' | 'lingyuanLevel' | 'coinLevel'> = {
  [ResourceId.Exp]: 'expLevel',
  [ResourceId.HeroExp]: 'lingyuanLevel',
  [ResourceId.Coin]: 'coinLevel',
};

/** A star level of the ghost hunt. */
export class GrabGhostDefine extends row({ ...rewardRow, role: hero, des: text }) {
  get rewards(): ItemRef[] {
    return this.rewardsAt(this.cfg.live.level());
  }

  /**
   * Takes the level as an argument, so rewards can be computed for a level other than the live
   * one. A level without a row yields an empty list.
   */
  rewardsAt(playerLevel: number): ItemRef[] {
    const level = this.cfg.userContainer.getUserLvInfo(playerLevel)?.cfgData;
    if (!level) return [];
    return this.cfg.recoveryContainer
      .getShownItems(this.cfgData.reward)
      .filter(({ id }) => id in LEVEL_FACTORS)
      .map(({ t, id, n }) => ({ t, id, n: Math.floor(n * level[LEVEL_FACTORS[id]]) }));
  }
}
