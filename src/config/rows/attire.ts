import { MaterialType } from '@/core/const/items';
import { ResPath } from '@/core/const/ResPath';
import { row } from '../CfgDefine';
import { each, file, itemOf, list, num, opt, ref, text } from '../column';
import { items, point } from './common';
import { atlasPicture, itemIcon, showSkeleton } from './paths';
import { givenKeys, properties } from './properties';

/** A look without `cost` is a default one; `item` is the fragment that unlocks it. */
const lookColumns = {
  id: num,
  name: text,
  lead: num,
  item: opt(itemOf(MaterialType.Fashion)),
  icon: num,
  cost: opt(items),
};

export class UserWeaponDefine extends row({
  ...lookColumns,
  res: file<number>(res => showSkeleton(`weapon_${res}`)),
  show: file<number>(showSkeleton),
  /** The offset on a rider who faces up, and down. */
  mountPos: list(point),
  /** How its bearer strikes with it; see `AvatarInfo.manner`. */
  manner: opt(text),
  /** For the world: the normal attack of whoever holds it. */
  attack: opt(ref('cfgSkills')),
}) {
  get iconPath(): string {
    return itemIcon(this.cfgData.icon);
  }
}

export class UserClothesDefine extends row({
  ...lookColumns,
  res: file<number>(showSkeleton, res => showSkeleton(`mount_${res}`)),
  isshow: num,
}) {
  get iconPath(): string {
    return itemIcon(this.cfgData.icon);
  }
}

/** Keyed "look-level". Either price pays for the next level; the top level has none. */
export class LookLevelDefine extends row({ id: text, cost1: opt(items), cost2: opt(items), ...properties }) {
  readonly baseKey = givenKeys(this.cfgData);
  readonly baseValue = this.baseKey.map(key => this.cfgData[key] ?? 0);
}

export class UserWeaponUpgradeDefine extends LookLevelDefine {}
export class UserClothesUpgradeDefine extends LookLevelDefine {}

export class TitleDefine extends row({
  id: num,
  name: text,
  des: text,
  sort: num,
  res: text,
  /** Hours for which a timed title lasts. */
  time: opt(num),
  cost: opt(items),
  ...each(['taskType', 'taskMax'], opt(num)),
  ...properties,
}) {
  readonly baseKey = givenKeys(this.cfgData);
  readonly baseValue = this.baseKey.map(key => this.cfgData[key] ?? 0);

  get res(): string {
    return `${ResPath.TitleIconBase}${this.cfgData.res}.png`;
  }
}

/** `weapon` and `clothes` are pairs, the man's look first. */
export class UserSuitDefine extends row({
  id: num,
  name: text,
  icon: text,
  weapon: list(ref('cfgUserWeapon')),
  clothes: opt(list(ref('cfgUserClothes'))),
  mount: opt(ref('cfgMountSkin')),
  wing: opt(ref('cfgWingSkin')),
  spirit: opt(ref('cfgSpirit')),
  ...properties,
}) {
  readonly baseKey = givenKeys(this.cfgData);
  readonly baseValue = this.baseKey.map(key => this.cfgData[key] ?? 0);

  get iconPath(): string {
    return atlasPicture(`zhuangban/${this.cfgData.icon}`);
  }
}
