/*
 * Describes the rows of pets and of what pets use: skills, equipment with its washing and
 * strengthening, and inner cores. A pet's colour comes from its growth by way of growthGrade,
 * while its rank title comes from the `qual` column, so the two may differ. Getters work out paths
 * and value lists from cfgData on each read. Skills and cores take item pictures from an item row
 * looked up through `this.cfg`, and give an empty path when there is none.
 */
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType } from '@/core/const/items';
import { row } from '../CfgDefine';
import { each, file, list, map, num, opt, ref, text } from '../column';
import { items, levelCostRow, mixCost, point, propsItem, skill, washRow } from './common';
import { pieceColumns, StepCostDefine } from './equip';
import { bareItemRow, type ItemDefine, itemColumns } from './ItemDefine';
import { atlasPicture, fightIcon, headIcon, qualityFrame, rankTitle, showSkeleton } from './paths';
import {
  BASE_AND_SPEED_KEYS,
  BASE_KEYS,
  base,
  GROW_KEYS,
  grow,
  properties,
  someGrow,
  valuesOf,
} from './properties';

/** Growth travels as a 32-bit float, which may lie a hair above the ceiling of its grade. */
export const exactGrowth = (growth: number) => Number(growth.toPrecision(6));

/** The grade, 2 to 6, that colours a pet of this growth. */
export function growthGrade(growth: number): number {
  // Six significant digits drop the noise of the float: 1.2 arrives as 1.2000000476837158 and is
  // compared as 1.2, so it stays within a ceiling of 1.2.
  const exact = exactGrowth(growth);
  // Whole-number keys are walked in ascending order, so the first ceiling that isn't exceeded
  // belongs to the lowest fitting grade. Growth above every ceiling falls through to 6.
  const grade = Object.entries(GameConst.pet_chengzhang_qual).find(([, ceiling]) => exact <= ceiling);
  return grade ? Number(grade[0]) : 6;
}

export class PetDefine extends bareItemRow({
  ...itemColumns,
  avatarId: file<number>(showSkeleton),
  scale: num,
  skills: list(skill),
  /** For the world: its normal attack, which takes no skill slot. */
  attack: opt(skill),
  skillmax: opt(num),
  /** Lowest and highest growth. */
  grow: list(num),
  zizhi: num,
  ...properties,
  ...base,
  speed: num,
  ...grow,
  shift: opt(point),
}) {
  /** By growth, unlike the `qual` column, which is the kind's rank. */
  get qual(): number {
    // Takes the lowest growth: a `grow` of [1.14, 2] gives grade 3, though the highest would give
    // 6.
    return growthGrade(this.cfgData.grow[0]);
  }

  override get iconPath(): string {
    return headIcon(this.cfgData.icon);
  }

  get heroIconPath(): string {
    return this.iconPath;
  }

  get fightIconPath(): string {
    return fightIcon(this.cfgData.icon);
  }

  /**
   * Framed by the growth grade, not by `cfgData.qual`, because `this.qual` is the getter above.
   */
  override get qualityIconPath(): string {
    return qualityFrame(this.qual);
  }

  get qualityIconPath2(): string {
    return this.qualityIconPath;
  }

  get petQuaTitle(): string {
    return rankTitle(this.cfgData.qual);
  }

  get petGrowQuaPath(): string {
    return atlasPicture(`pet/pic_cjl${this.qual}`);
  }

  get baseProNames() {
    return BASE_AND_SPEED_KEYS;
  }

  /**
   * `index` is a place in baseProNames, 0 to 3, so 3 reads `speed`.
   */
  baseProValue(index: number): number {
    return this.cfgData[BASE_AND_SPEED_KEYS[index]];
  }

  getShowAvatarRes(): string {
    return showSkeleton(this.cfgData.avatarId);
  }

  getShowAvatarAciton(): string {
    return 'stand';
  }
}

export class PetUpgradeDefine extends row({ id: num, cost: num }) {}
export class PetGenguDefine extends row(levelCostRow) {}
export class PetWuxingDefine extends row(levelCostRow) {}

export class PetSkillDefine extends row({ id: skill, stype: num, qual: num, itemid: propsItem, point: num }) {
  get bookItem(): ItemRef {
    return { t: MaterialType.Props, id: this.cfgData.itemid, n: 1 };
  }

  get itemIconPath(): string {
    return this.#book?.iconPath ?? '';
  }

  get qualityIconPath(): string {
    return this.#book?.qualityIconPath ?? '';
  }

  get skillIconPath(): string {
    return this.cfg.battleContainer.getSkillDefine(this.cfgData.id)?.iconPath ?? '';
  }

  /**
   * Undefined when `itemid` has no item row, which is why the two item paths fall back to an empty
   * string.
   */
  get #book(): ItemDefine | undefined {
    return this.cfg.materialContainer.getItemById(this.cfgData.itemid);
  }
}

export class PetStudyProbDefine extends row({ id: num, prob: num }) {}

export class PetEquipDefine extends bareItemRow({
  ...pieceColumns,
  star: num,
  ...someGrow,
  mixId: opt(ref('cfgPetEquip')),
  mixCost: opt(mixCost('cfgPetEquip')),
  washCost: opt(items),
}) {
  get baseValues() {
    return valuesOf(this.cfgData, BASE_KEYS);
  }

  get baseValueNameKeys() {
    return BASE_KEYS;
  }

  /**
   * In the order of baseValues: hpmax with hpGrow, att with attGrow, def with defGrow.
   */
  get baseGrowValues() {
    return valuesOf(this.cfgData, GROW_KEYS);
  }

  get baseGrowValuesNamesKeys() {
    return GROW_KEYS;
  }
}

export class PetEuqipStrengCostDefine extends StepCostDefine {}

/** `qual` and `wearLv` name the pieces that roll it. */
export class PetEquipWashDefine extends row({ ...washRow, qual: num, wearLv: num }) {}

export class PetEquipStrengDefine extends row({ id: num, name: text, ...someGrow }, ...GROW_KEYS) {
  get baseGrowValues() {
    return valuesOf(this.cfgData, GROW_KEYS);
  }

  get baseGrowKeys() {
    return GROW_KEYS;
  }
}

/**
 * Serves both as columns of a core and as the order of its `props`, so a key added here appears in
 * both.
 */
export const CORE_KEYS = [...BASE_KEYS, 'hurt', 'ahurt', 'crithurt2', 'acrithurt2'] as const;

/** An inner core. */
export class PetNeidanDefine extends row({
  id: num,
  name: text,
  type: num,
  des: text,
  upgradeitem: propsItem,
  forgetitem: propsItem,
  /** By core level. */
  skills: opt(map(num, skill)),
  cost: items,
  ...each(CORE_KEYS, opt(num)),
}) {
  get iconPath(): string {
    return this.cfg.materialContainer.getItemById(this.cfgData.upgradeitem)?.iconPath ?? '';
  }

  get props() {
    return CORE_KEYS;
  }
}

/** Keyed "type-level"; the top level costs 0. */
export class PetNeidanCostDefine extends row({ id: text, cost: num }) {}
