/*
 * Rows for veins and mental arts, with the property rows and skills of the arts. Vein, property
 * and skill rows each point to a further row of their own table through `next`, which only a vein
 * may leave out. An art holds the entry points to the other two tables.
 */
import type { ItemRef } from '@/core/const/items';
import { row } from '../CfgDefine';
import { num, opt, ref, text } from '../column';
import { items, skill } from './common';
import { commonSkeleton, gradeTitle } from './paths';
import { BASE_KEYS, base, valuesOf } from './properties';

export class VeinDefine extends row({
  id: num,
  name: text,
  grade: num,
  level: num,
  next: opt(ref('cfgVein')),
  cost: opt(items),
  ...base,
}) {
  getBaseProp(index: number): number {
    // The index counts along `BASE_KEYS`; one past its end gives undefined despite the return
    // type.
    return this.cfgData[BASE_KEYS[index]];
  }
}

/** A mental art, with its first property row and first skill. */
export class XinfaDefine extends row({
  id: num,
  name: text,
  pro: ref('cfgXinfaPro'),
  skill,
  unlock: items,
  res: text,
  zoom: num,
}) {
  get unlock(): ItemRef {
    return this.cfgData.unlock[0];
  }

  get effectPath(): string {
    return commonSkeleton(this.cfgData.res);
  }

  get scale(): number {
    return this.cfgData.zoom;
  }
}

export class XinfaProDefine extends row({
  id: num,
  next: ref('cfgXinfaPro'),
  cost: opt(items),
  grade: num,
  /** The stars that are lit. */
  level: num,
  ...base,
}) {
  get baseValue(): number[] {
    return valuesOf(this.cfgData, BASE_KEYS);
  }

  get baseValueNameKeys() {
    return BASE_KEYS;
  }

  get gardePath(): string {
    return gradeTitle(this.cfgData.grade);
  }
}

export class XinfaSkillsDefine extends row({ id: skill, next: ref('cfgXinfaSkills'), cost: opt(items) }) {}
