/*
 * Rows for weapons, their levels and their skills, the last two found by joined text keys. The
 * getters turn `icon` and `res` into file paths, and a level row gives its property names and
 * values as two lists.
 */
import { row } from '../CfgDefine';
import { map, num, text } from '../column';
import { items, propsItem, skill } from './common';
import { bigImage, commonSkeleton, itemIcon } from './paths';
import { BASE_KEYS, someBase, valuesOf } from './properties';

/** `cost` names the items that can be fed to the weapon. */
export class ShenbingDefine extends row({
  id: num,
  name: text,
  res: text,
  zoom: num,
  icon: num,
  cost: map(propsItem, num),
}) {
  get iconPath(): string {
    return itemIcon(this.cfgData.icon);
  }

  get showModelPath(): string {
    return commonSkeleton(this.cfgData.res);
  }

  get showModelIcon(): string {
    return bigImage(this.cfgData.res);
  }
}

/** Keyed "weapon-level". */
export class ShenbingUpgradeDefine extends row({ id: text, exp: num, ...someBase }) {
  propNames() {
    return BASE_KEYS;
  }

  propValues(): (number | undefined)[] {
    // A property that the level lacks shows as undefined, so a view must allow for gaps among the
    // values.
    return valuesOf(this.cfgData, BASE_KEYS);
  }
}

/** Keyed "weapon-place-level". */
export class ShenbingSkillsDefine extends row({ id: text, skill, unlock: num, cost: items }) {}
