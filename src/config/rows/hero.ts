import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';
import { LANG } from '@/core/text/LANG';
import { row } from '../CfgDefine';
import { file, item, list, num, opt, text } from '../column';
import { hero, items, mixCost, point, rewardRow, skill } from './common';
import { itemColumns, itemRow } from './ItemDefine';
import { bossIcon, fightIcon, headIcon, PLAIN_BACKDROP, rankTitle, showSkeleton } from './paths';
import {
  BASE_AND_SPEED_KEYS,
  BASE_KEYS,
  base,
  GROW_KEYS,
  grow,
  type Properties,
  powerOf,
  properties,
  propertyIcon,
  valuesOf,
} from './properties';

/** The `stype` of a hero row. */
export enum HeroKind {
  /** The player's own character. */
  Lead = 1,
  Partner = 2,
  Monster = 3,
}

/** So many heroes: of exactly `id`, or else of any family with that quality and star. */
export interface MixCost {
  id?: number;
  qual?: number;
  star?: number;
  num: number;
}

export const TOP_STAR = 3;

export class HeroDefine extends itemRow({
  ...itemColumns,
  avatarId: file<number>(showSkeleton),
  scale: num,
  star: num,
  stype: num,
  /** Shared by all forms of one hero. */
  same: opt(num),
  skills: list(skill),
  ...properties,
  ...base,
  speed: num,
  ...grow,
  mixId: opt(hero),
  mixCost: opt(mixCost('cfgHero')),
  awakenTips: opt(num),
  shift: opt(point),
}) {
  override get iconPath(): string {
    return headIcon(this.cfgData.icon);
  }

  override get iconDiPath(): string {
    return PLAIN_BACKDROP;
  }

  get fightIconPath(): string {
    return fightIcon(this.cfgData.icon);
  }

  get iconCurclePath(): string {
    return bossIcon(this.cfgData.icon);
  }

  get heroQuaTitle(): string {
    return rankTitle(this.cfgData.qual);
  }

  get baseValue(): number[] {
    return valuesOf(this.cfgData, BASE_AND_SPEED_KEYS);
  }

  /** Speed does not grow. */
  get baseGroupValue(): number[] {
    return [...valuesOf(this.cfgData, GROW_KEYS), 0];
  }

  get baseValueNameKeys() {
    return BASE_AND_SPEED_KEYS;
  }

  get nextHeroId(): number | undefined {
    return this.cfgData.mixId;
  }

  get nextForm(): HeroDefine | undefined {
    return this.cfg.materialContainer.getHeroDefine(this.nextHeroId);
  }

  /** What the next form costs. */
  get recipe(): readonly MixCost[] {
    return this.cfgData.mixCost ?? [];
  }

  /** Whether the next form is this one with a further star. */
  get canAwaken(): boolean {
    const { mixId, qual, star } = this.cfgData;
    return !!mixId && qual >= GameConst.hero_awaken_qual && star < TOP_STAR;
  }

  /** Whether the next form is of a higher quality. */
  get canMerge(): boolean {
    return !!this.cfgData.mixId && !this.canAwaken;
  }

  /** A partner never rises above the player either. */
  levelCap(playerLevel: number): number {
    const { qual, star } = this.cfgData;
    return Math.min(
      playerLevel,
      this.cfg.materialContainer.getHeroMaxLv(`${qual}-${star}`)?.cfgData.max ?? 0,
    );
  }

  /** Life, attack, defence and speed at a level; not rounded. */
  propertiesAt(level: number): Properties {
    const { baseValue, baseGroupValue } = this;
    return Object.fromEntries(
      BASE_AND_SPEED_KEYS.map((key, index) => [key, baseValue[index] + baseGroupValue[index] * (level - 1)]),
    );
  }

  /** The slot of the skill that changes in the hero's next form; the normal attack in slot 0 never counts. */
  get nextSkillIdx(): number | undefined {
    const next = this.nextForm;
    if (!next) return undefined;
    const slot = this.cfgData.skills.findIndex((id, index) => index > 0 && id !== next.cfgData.skills[index]);
    return slot < 0 ? undefined : slot;
  }

  getValueName(index: number): string {
    return LANG(BASE_AND_SPEED_KEYS[index]);
  }

  getIconProSkins(index: number): string {
    return propertyIcon(BASE_AND_SPEED_KEYS[index]);
  }

  getShowAvatarRes(): string {
    return showSkeleton(this.cfgData.avatarId);
  }

  getShowAvatarAciton(): string {
    return 'stand';
  }
}

/** Keyed "quality-star". */
export class HeroMaxLvDefine extends row({ id: text, max: num }) {}

export class HeroExpDefine extends row({ id: num, exp: num }) {}

export class HeroActivateDefine extends row(rewardRow) {}

/** A bond of heroes. */
export class JiBanDefine extends row({ id: num, name: text, label: num, hero: items, ...properties }) {
  readonly arrayProp = valuesOf(this.cfgData, BASE_KEYS);

  get power(): number {
    return powerOf(this.cfgData);
  }

  /** Whether the families of all its heroes are in the book. */
  isCollected(handbook: readonly number[]): boolean {
    const { getHeroDefine } = this.cfg.materialContainer;
    return this.cfgData.hero.every(({ id }) => handbook.includes(getHeroDefine(id)?.cfgData.same ?? 0));
  }
}

/** A kind of summon. The client reads its prices and `prob`; the rest is for the world. */
export class ZhaohuanDefine extends row({
  id: num,
  cost1: item,
  cost10: item,
  /** In percent, for each of the `pools`. */
  prob: list(num),
  pools: list(items),
  /** The energy of one summon. */
  score: num,
  /** What a player's very first summon brings. */
  first: opt(items),
  /** What is certain within so many summons: the first time, and from then on. */
  superb: opt(items),
  superbAt: opt(list(num)),
}) {
  priceOf(isTan: boolean): ItemRef {
    return isTan ? this.cfgData.cost10 : this.cfgData.cost1;
  }
}

/** A recommended line-up. */
export class TuiJianDefine extends row({ id: num, title: text, hero: items, des1: text, des2: text }) {}
