/*
 * Rows for the mount and the wings: grades, skins, worn pieces, piece skills and strengthening
 * with its costs. Mount and wing classes extend a common base for each kind of row, so a change in
 * a base reaches both. They differ in the skin table that a grade points to and in how a skin's
 * `res` becomes file paths.
 */
import { row } from '../CfgDefine';
import { each, list, num, opt, ref, shape, text } from '../column';
import { items, point, skill } from './common';
import { LevelCostDefine, pieceColumns } from './equip';
import { bareItemRow } from './ItemDefine';
import { itemIcon, showSkeleton, skillIcon } from './paths';
import {
  BASE_KEYS,
  type BaseKey,
  GROW_KEYS,
  gradeProperties,
  PROPERTY_KEYS,
  properties,
  someGrow,
  valuesOf,
} from './properties';

/**
 * Kept apart from the class because the subclasses need the same columns again to rebuild
 * `columns`.
 */
const gradeColumns = {
  id: num,
  name: text,
  max: num,
  streng: num,
  cost: items,
  ...gradeProperties,
  skill: opt(skill),
};

/** A grade of the mount or the wings; `max` 0 marks the top. */
class GradeDefine extends row({ ...gradeColumns, skin: num }) {
  getBaseProp(key: string): number {
    // An unknown key or a grade without `baseprop` counts as 0, so the result can be added up
    // without a test.
    return this.cfgData.baseprop?.[key as BaseKey] ?? 0;
  }
}

export class MountDefine extends GradeDefine {
  /**
   * This replaces the inherited `columns` whole, so the common ones are spread in again. `skin`
   * turns from a plain number into a reference to the mount's own skin table.
   */
  static override readonly columns = shape({ ...gradeColumns, skin: ref('cfgMountSkin') });
}

export class WingDefine extends GradeDefine {
  static override readonly columns = shape({ ...gradeColumns, skin: ref('cfgWingSkin') });
}

class SkinDefine extends row({
  id: num,
  name: text,
  /** 1 comes with the grades, 2 is bought. */
  type: num,
  res: num,
  icon: num,
  cost: opt(items),
  /** Of a mount: whether it is drawn in one piece or two. */
  avatarType: opt(num),
  /** Of wings: their offset on a rider who faces up, and down. */
  mountPos: opt(list(point)),
  ...properties,
}) {
  get iconPath(): string {
    return itemIcon(this.cfgData.icon);
  }

  get baseKey() {
    return PROPERTY_KEYS;
  }

  get baseValue() {
    return valuesOf(this.cfgData, PROPERTY_KEYS);
  }
}

export class MountSkinDefine extends SkinDefine {
  get showHeadRes(): string {
    // Built from `res` alone, whatever `avatarType` says: `res` 3 gives `mount_head_3`, even for a
    // mount drawn in one piece.
    return showSkeleton(`mount_head_${this.cfgData.res}`);
  }

  get showBodyRes(): string {
    return showSkeleton(`mount_body_${this.cfgData.res}`);
  }
}

export class WingSkinDefine extends SkinDefine {
  get showRes(): string {
    return showSkeleton(`wing_${this.cfgData.res}`);
  }
}

/** A piece for the mount or the wings; `wearLv` is the grade it needs. */
class GearDefine extends bareItemRow({ ...pieceColumns, star: num, ...someGrow }) {
  get baseValues() {
    return valuesOf(this.cfgData, BASE_KEYS);
  }

  get baseValueNameKeys() {
    return BASE_KEYS;
  }

  get baseGrowValues() {
    return valuesOf(this.cfgData, GROW_KEYS);
  }
}

export class MountEquipDefine extends GearDefine {}
export class WingEquipDefine extends GearDefine {}

class GearSkillDefine extends row(
  {
    ...each(['id', 'pro', 'nextid', 'qual', 'level', 'star', 'icon'], num),
    ...each(['name', 'des', 'des2'], text),
  },
  'id',
  'pro',
  'nextid',
  'qual',
  'level',
  'star',
  'icon',
  'name',
  'des',
  'des2',
) {
  get iconPath(): string {
    return skillIcon(this.icon);
  }
}

export class MountEquipSkillDefine extends GearSkillDefine {}
export class WingEquipSkillDefine extends GearSkillDefine {}

/**
 * The names after the columns can be read straight off the row; spreading `GROW_KEYS` includes the
 * growth columns without listing them by hand.
 */
class GearPartDefine extends row({ id: num, name: text, ...someGrow }, 'id', 'name', ...GROW_KEYS) {}

export class MountEquipStrengDefine extends GearPartDefine {
  get baseValues() {
    return valuesOf(this.cfgData, GROW_KEYS);
  }
}

export class WingEquipStrengDefine extends GearPartDefine {
  get baseValuse() {
    return valuesOf(this.cfgData, GROW_KEYS);
  }
}

export class MountEquipStrengCostDefine extends LevelCostDefine {}
export class WingEquipStrengCostDefine extends LevelCostDefine {}
