import type { ItemRef } from '@/core/const/items';
import { LANG } from '@/core/text/LANG';
import { row } from '../CfgDefine';
import { type Column, each, item, list, num, opt, plain, ref, shape, text } from '../column';
import { counter, funId, hero, items, mapId, point, rankRewardRow, reward } from './common';
import { atlasPicture, itemIcon, qualityFrame } from './paths';
import type { Boosts } from './skillRules';

/** For the server alone: who fights, the boss first where there is one, and the power of them all. */
export const foes = { monsters: list(hero), power: num };

export class StoryChapterDefine extends row({
  id: num,
  name: text,
  map: mapId,
  stage: list(ref('cfgStoryStage')),
  pos: point,
  icon: text,
  title: text,
  /** The next chapter; 0 after the last. */
  nest: ref('cfgStoryChapter'),
  level: num,
  /** For the server alone: who roams here, who holds the last stage, and in what percentage of fights equipment drops. */
  monsters: list(hero),
  lord: hero,
  drop: num,
}) {
  get iconPath(): string {
    return atlasPicture(`maincopy/pic_chapter_${this.cfgData.icon}`);
  }
}

export class StoryStageDefine extends row({
  id: num,
  kill: num,
  bossReward: reward,
  reward,
  /** For the server alone: the power of the monsters of an idle fight, and of the boss with its train. */
  power: num,
  bossPower: num,
}) {}

/** A room of the dragon palace. */
export class LonggongDefine extends row({
  id: num,
  name: text,
  nextid: opt(list(ref('cfgLonggong'))),
  map: mapId,
  transfer: opt(list(ref('cfgNpc'))),
  transferpos: opt(list(point)),
  npc: ref('cfgNpc'),
  reward,
  /** For the server alone: the guard with its train, their share of the story boss's power, and what may bless them. */
  monsters: list(hero),
  might: num,
  blessings: list(ref('cfgLonggongBlessing')),
}) {}

export class LonggongBlessingDefine extends row({
  id: num,
  name: text,
  qual: num,
  icon: num,
  des: text,
  /** For the server alone: what it does, and its lots in the draw of the offers. */
  boosts: plain<Boosts>(),
  lots: num,
}) {
  get iconPath(): string {
    return itemIcon(this.cfgData.icon);
  }

  get qualityIconPath(): string {
    return qualityFrame(this.cfgData.qual);
  }
}

/** A prize to look forward to, and the stage that gives it. */
export type WestNotice = ItemRef & { stage: number; scale?: number };

/** A stage of the west copy. */
export class XtqjRewardDefine extends row({
  id: num,
  firstReward: reward,
  reward,
  /** Before the stage's first clear, and after it. */
  ...each(['notice1', 'notice2'], item as Column<WestNotice>),
  ...foes,
}) {}

/** A material copy. */
export class DailyDungeonDefine extends row({
  id: num,
  name: text,
  des: text,
  funopen: funId,
  reward,
  free: counter,
  pay: counter,
  /** In ingots. */
  cost: list(num),
  ...foes,
}) {
  /** The price after so many purchases; the last one holds for all further ones. */
  getCost(bought: number): number {
    const { cost } = this.cfgData;
    return cost[Math.min(bought, cost.length - 1)];
  }

  isOpen(): boolean {
    return this.cfg.live.isFunOpened(this.cfgData.funopen);
  }
}

export class ExpDungeonDefine extends row({
  id: num,
  name: text,
  map: mapId,
  level: num,
  stage: list(ref('cfgExpStage')),
  doublecost: items,
}) {}

export class ExpStageDefine extends row({ id: num, reward, ...foes }) {}

/** Field battles, by difficulty. */
export class YezhanDefine extends row({
  id: num,
  reward,
  coupons: reward,
  /** For the server alone: the share of the player's power that a target should have. */
  might: num,
}) {}

/** A ground where pets are caught. */
export class XuanwudaoDefine extends row(
  {
    id: num,
    map: mapId,
    unlock: shape({ level: opt(num), reborn: opt(num) }),
    buy: ref('cfgSystemShop'),
    web: num,
    ...foes,
    /** For the server alone: the pets that are met, what a win pays, and what it sometimes adds one of. */
    pets: list(ref('cfgPet')),
    reward,
    finds: reward,
  },
  'unlock',
) {
  get unlockDec(): string | undefined {
    const { level, reborn } = this.unlock;
    if (level != null) return LANG('materialcopy.openDec', level);
    if (reborn != null) return LANG('materialcopy.openDec2', reborn);
    return undefined;
  }
}

export class TeamDungeonDefine extends row({
  id: num,
  name: text,
  level: num,
  type: num,
  group: num,
  firstreward: reward,
  reward,
  show: reward,
  ...foes,
}) {}

/** The monster siege, by server level. */
export class GongChengLevelDefine extends row({ id: num, coin: num, buff: list(num) }) {}

/** A wave of the siege: its rank and file, its leader, and the seconds until the next. */
export class GongChengDefine extends row({ id: num, group: hero, boss: hero, refresh: num }) {}

export class GongChengRankDefine extends row({ ...rankRewardRow, min: opt(num) }) {}

/** Both a floor of the havoc in heaven and one of its rank rewards. */
export class TiangongDefine extends row({
  id: num,
  reward: opt(reward),
  ...each(['promotion', 'score', 'refresh', 'max', 'min'], opt(num)),
  /** The guards who fight together; the first stands on the map. */
  group: opt(list(hero)),
  boss: opt(hero),
  map: opt(mapId),
}) {}
