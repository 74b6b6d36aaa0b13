/*
 * Rows for magic treasures, their upgrade levels, the pieces worn with them, wash lines and
 * skills. A treasure points to its skill, a skill to its treasure and the next skill, and a piece
 * may name another piece in `mixId`. The getters work out paths, sums and scores from `cfgData` on
 * each read and store nothing.
 */
import { GradeType } from '@/core/const/equipment/fabao';
import type { ItemRef } from '@/core/const/items';
import { LANG } from '@/core/text/LANG';
import { row } from '../CfgDefine';
import { each, num, opt, ref, text } from '../column';
import { items, mixCost, skill, washRow } from './common';
import { pieceColumns } from './equip';
import { bareItemRow } from './ItemDefine';
import { atlasPicture, commonSkeleton, PLAIN_BACKDROP } from './paths';
import { BASE_KEYS, type BaseKey, gradeProperties, propertyIcon, valuesOf } from './properties';

/** A magic treasure. */
export class FabaoDefine extends row({
  id: num,
  name: text,
  res: text,
  zoom: num,
  skill: ref('cfgFabaoSkill'),
}) {
  get effectPath(): string {
    return commonSkeleton(this.cfgData.res);
  }

  get scale(): number {
    return this.cfgData.zoom;
  }
}

export class FabaoUpgradeDefine extends row({
  id: num,
  max: num,
  streng: num,
  cost: items,
  ...gradeProperties,
}) {
  get cost(): ItemRef {
    return this.cfgData.cost[0];
  }

  /** All that the completed level gives. */
  get upgradeProp(): Record<BaseKey, number> {
    // Both groups are added key by key: `att` 100 in `prop` and 20 in `extraProp` give 120. Each
    // read builds a new object.
    const { prop, extraProp } = this.cfgData;
    return {
      hpmax: prop.hpmax + extraProp.hpmax,
      att: prop.att + extraProp.att,
      def: prop.def + extraProp.def,
    };
  }
}

/** The character of a piece's slot, lit or not. */
const slotSign = (stype: number, lit: 0 | 1) =>
  atlasPicture(`general2/wz_${GradeType[stype]?.toLowerCase()}${lit}`);

export class FabaoEquipDefine extends bareItemRow(
  {
    ...pieceColumns,
    /** The treasure it belongs to. */
    ascription: num,
    star: num,
    grade: num,
    mixId: opt(ref('cfgFabaoEquip')),
    mixCost: opt(mixCost('cfgFabaoEquip')),
    washCost: opt(items),
  },
  'star',
  'mixCost',
) {
  get garde(): number {
    return this.cfgData.grade;
  }

  get score(): number {
    // Grade outranks star as long as stars stay below 10: grade 2 with 3 stars scores 23, grade 3
    // with none 30. FabaoSkillDefine uses the same formula, so change both together.
    return 10 * this.garde + this.star;
  }

  get washCost(): ItemRef | undefined {
    return this.cfgData.washCost?.[0];
  }

  /** Whether it serves for an entry of a compose price, which names an id or else quality, star and wear level. */
  meets({ id, qual, star, level }: { id?: number; qual?: number; star?: number; level?: number }): boolean {
    const row = this.cfgData;
    // An id that is set decides alone. Without one, or with 0, all three others must be equal,
    // `level` being held against the wear level.
    return id ? row.id === id : row.qual === qual && row.star === star && row.wearLv === level;
  }

  get defineIconPath(): string {
    return 'atlas/general2/tb_fabao0.png';
  }

  get qualityDefineIconPath(): string {
    return PLAIN_BACKDROP;
  }

  get stypeIconPath(): string {
    return slotSign(this.cfgData.stype, 1);
  }

  get stypeDefineIconPath(): string {
    return slotSign(this.cfgData.stype, 0);
  }

  get arrayProSkin(): string[] {
    return BASE_KEYS.map(propertyIcon);
  }

  get equipPropValueMap(): Partial<Record<BaseKey, number>> {
    // Only missing columns are dropped, a 0 is kept: `hpmax` 100, no `att` and `def` 0 give a map
    // of `hpmax` and `def`.
    const carried = BASE_KEYS.filter(key => this.cfgData[key] !== undefined);
    return Object.fromEntries(carried.map(key => [key, this.cfgData[key]]));
  }

  get baseValueNameKeys() {
    return BASE_KEYS;
  }

  get baseNameString(): string[] {
    return BASE_KEYS.map(key => LANG(key));
  }

  get baseValues() {
    return valuesOf(this.cfgData, BASE_KEYS);
  }
}

export class FabaoWashDefine extends row({ ...washRow, percent: opt(num) }, 'min', 'max') {
  get name(): string {
    return LANG(this.cfgData.prop);
  }

  get percent(): number {
    // `||` rather than `??`, so 0 counts as missing and also reads as 1.
    return this.cfgData.percent || 1;
  }
}

export class FabaoSkillDefine extends row({
  id: skill,
  ascription: ref('cfgFabao'),
  next: opt(ref('cfgFabaoSkill')),
  ...each(['qual', 'grade', 'star'], num),
  des: text,
}) {
  get score(): number {
    return 10 * this.cfgData.grade + this.cfgData.star;
  }

  get nextDec(): string {
    return this.cfgData.des;
  }
}
