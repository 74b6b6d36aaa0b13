import type { ItemRef } from '@/core/const/items';
import { row } from '../CfgDefine';
import { each, item, list, num, opt, ref, shape, text } from '../column';
import { counter, funId, hero, mapId, reward } from './common';
import { atlasPicture, bossIcon } from './paths';

export class VipBossDefine extends row({
  id: num,
  name: text,
  icon: num,
  vip: num,
  num: counter,
  show: list(item),
  reward,
  role: hero,
  power: num,
}) {
  get iconPath(): string {
    return bossIcon(this.cfgData.icon);
  }
}

/** A boss with a field of its own. */
export class FieldBossDefine extends row(
  {
    id: num,
    name: text,
    type: num,
    icon: num,
    role: hero,
    bossLv: num,
    /** What it strikes with, and the life that all its challengers share. */
    ...each(['power', 'hpmax'], num),
    map: mapId,
    killreward: reward,
    /** For everybody who took part; world bosses only. */
    reward: opt(reward),
    probreward: reward,
    coupons: opt(reward),
    restrict: shape(each(['level', 'reborn', 'minlv', 'maxlv'], opt(num))),
    cost: item,
    immunetime: num,
    immunehp: opt(list(num)),
    ...each(['bossrevive', 'playerrevive'], opt(num)),
  },
  'name',
  'type',
  'killreward',
  'probreward',
  'coupons',
  'map',
  'immunetime',
  'cost',
  'restrict',
) {
  get iconPath(): string {
    return bossIcon(this.cfgData.icon);
  }

  /** Without the line breaks that a name may hold. */
  get plainName(): string {
    return this.name.replaceAll('\\n', '');
  }

  get level(): number {
    return this.cfgData.bossLv;
  }

  get reward(): number {
    return this.cfgData.reward ?? this.killreward;
  }

  get allReward(): ItemRef[] {
    const packages = [this.killreward, this.cfgData.reward, this.probreward];
    return packages.flatMap(id => this.cfg.recoveryContainer.getShownItems(id));
  }
}

export class WorldBossDefine extends FieldBossDefine {}
export class MingyuBossDefine extends FieldBossDefine {}
export class ShenyuBossDefine extends FieldBossDefine {}

const SERIES_NAMES: Record<number, string> = { 1: 'lx', 2: 'sjin', 3: 'syuan' };

export class ShenyuBossSeriesDefine extends row({
  id: num,
  name: text,
  funId: opt(funId),
  ...each(['killreward', 'probreward', 'vipreward'], reward),
  num: counter,
  right: num,
  ...each(['des', 'fightdes'], text),
  tips: opt(ref('cfgRuleTips')),
}) {
  get namePath(): string {
    const name = SERIES_NAMES[this.cfgData.id];
    return name ? atlasPicture(`boss/wz_${name}BOSS`) : '';
  }
}

/** A sect boss. */
export class CropsBossDefine extends row(
  {
    id: num,
    name: text,
    icon: num,
    role: hero,
    show: reward,
    map: mapId,
    playerrevive: num,
    cost: item,
    actid: num,
    /** For everybody who has fought it and stays to the end. */
    reward,
  },
  'name',
) {
  get iconPath(): string {
    return bossIcon(this.cfgData.icon);
  }
}

/** The lots that a sect earns with `min` to `max` members in the fight. */
export class CropsBossRewardDefine extends row({ id: num, min: num, max: opt(num), reward }) {}
