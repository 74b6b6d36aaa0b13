import { row } from '../CfgDefine';
import { each, list, num, opt, text } from '../column';
import { items, skill } from './common';
import { LevelCostDefine } from './equip';
import { itemIcon, qualityFrame } from './paths';
import { BASE_KEYS, base, someBase, valuesOf } from './properties';

/** One part of a set at one grade. */
class SetPieceDefine extends row({
  id: num,
  name: text,
  ...each(['qual', 'stype', 'grade', 'refinemax'], num),
  ...base,
  upgradecost: opt(items),
  skill: opt(skill),
}) {
  get qualityIconPath(): string {
    return qualityFrame(this.cfgData.qual);
  }

  get baseValues(): number[] {
    return valuesOf(this.cfgData, BASE_KEYS);
  }
}

/** One part of a set, with what a quench level adds. */
class SetUnitDefine extends row({ id: num, icon: num, activate: items, ...base }) {
  get iconPath(): string {
    return itemIcon(this.cfgData.icon);
  }
}

class SetSuitDefine extends row({ id: num, combin: list(num), num }, 'id', 'combin', 'num') {}

/** Keyed "suit-level"; a row carries a skill or properties. */
class SetSuitProDefine extends row(
  { id: text, skill: opt(skill), ...someBase },
  'id',
  'skill',
  ...BASE_KEYS,
) {}

export class LingXiaoDefine extends SetPieceDefine {}
export class LingXiaoUnitDefine extends SetUnitDefine {}
export class LingxiaoRefineDefine extends LevelCostDefine {}
export class LingxiaoSuitDefine extends SetSuitDefine {}
export class LingxiaoSuitProDefine extends SetSuitProDefine {}

export class LeiMingDefine extends SetPieceDefine {}
export class LeiMingUnitDefine extends SetUnitDefine {}
export class LeiMingRefineDefine extends LevelCostDefine {}
export class LeiMingSuitDefine extends SetSuitDefine {}
export class LeiMingSuitProDefine extends SetSuitProDefine {}
export class LeiMingPartCostDefine extends LevelCostDefine {}

/** A sub-part, opened at the quench level `activate`. */
export class LeiMingPartDefine extends row({ id: num, name: text, activate: num, ...someBase }) {}
