import type { ItemRef } from '@/core/const/items';
import { LANG } from '@/core/text/LANG';
import { row } from '../CfgDefine';
import { each, list, num, opt, ref, shape, text } from '../column';
import { items, levelCostRow, washRow } from './common';
import { bareItemRow, itemColumns, itemRow } from './ItemDefine';
import { atlasPicture } from './paths';
import {
  BASE_KEYS,
  base,
  FORGE_KEYS,
  GROW_KEYS,
  powerOf,
  propertyIcon,
  REFINE_KEYS,
  someBase,
  valuesOf,
} from './properties';

const PART_NAMES = ['Helmet', 'Weapon', 'Necklace', 'Wrister', 'Ring', 'Boots', 'Belt', 'Armour'];

/** What each level of strengthening, refining and forging adds. */
const perLevel = each([...GROW_KEYS, ...REFINE_KEYS, ...FORGE_KEYS], opt(num));

/** The columns of anything that is worn: `stype` is its part and `wear` its score. */
export const pieceColumns = { ...itemColumns, stype: num, wear: num, wearLv: num, ...someBase };

export class EquipDefine extends itemRow({
  ...pieceColumns,
  washCost: opt(items),
  isGod: opt(num),
  ...perLevel,
}) {
  part(): number {
    return this.cfgData.stype;
  }

  get washCost(): ItemRef | undefined {
    return this.cfgData.washCost?.[0];
  }

  get baseValueNameKeys() {
    return BASE_KEYS;
  }

  get baseNameString(): string[] {
    return BASE_KEYS.map(key => LANG(key));
  }

  get baseProSkins(): string[] {
    return BASE_KEYS.map(key => atlasPicture(`common/${key}`));
  }

  get baseValues() {
    return valuesOf(this.cfgData, BASE_KEYS);
  }

  get baseGrowValues() {
    return valuesOf(this.cfgData, GROW_KEYS);
  }

  get baseGrowValuesNamesKeys() {
    return GROW_KEYS;
  }

  get baseRefineValues() {
    return valuesOf(this.cfgData, REFINE_KEYS);
  }

  get baseForgeValues() {
    return valuesOf(this.cfgData, FORGE_KEYS);
  }

  getPartNameByIndex(part: number): string {
    const name = PART_NAMES[part - 1];
    return name ? LANG(`equippart.${name}`) : '';
  }
}

/** The growth of a part that holds no piece. */
export class EquipStrengDefine extends row({ id: num, name: text, ...perLevel }) {
  get baseGrowValues() {
    return valuesOf(this.cfgData, GROW_KEYS);
  }

  get baseRefineValues() {
    return valuesOf(this.cfgData, REFINE_KEYS);
  }

  get baseForgeValues() {
    return valuesOf(this.cfgData, FORGE_KEYS);
  }
}

/** The price of the step from level `id`, which is one item; none at the top. */
export class StepCostDefine extends row(levelCostRow) {
  get cost(): ItemRef | undefined {
    return this.cfgData.cost?.[0];
  }
}

/** The price of the step from level `id`, as a list. */
export class LevelCostDefine extends row(levelCostRow, 'id', 'cost') {}

export class EquipStrengCostDefine extends StepCostDefine {}
export class EquipRefineCostDefine extends StepCostDefine {}
export class EquipForgeCostDefine extends StepCostDefine {}
export class EquipGodCostDefine extends LevelCostDefine {}

export class EquipRefinePropDefine extends row({ id: num, refine: num, ...base, hurt: num }) {
  /** The level that all eight parts must have. */
  get threshold(): number {
    return this.cfgData.refine;
  }

  getPower(): number {
    return powerOf(this.cfgData);
  }
}

export class EquipForgePropDefine extends row({ id: num, forge: num, ...base, ahurt: num }) {
  /** The level that all eight parts must have. */
  get threshold(): number {
    return this.cfgData.forge;
  }

  getPower(): number {
    return powerOf(this.cfgData);
  }
}

/** A line that the pieces of one quality and wear level can roll. */
export class EquipWashDefine extends row({ ...washRow, qual: num, wearLv: num, lots: num }, 'min', 'max') {
  get name(): string {
    return LANG(this.cfgData.prop);
  }
}

export class JewelDefine extends bareItemRow({
  ...itemColumns,
  stype: num,
  level: num,
  next: opt(ref('cfgJewel')),
  ...someBase,
}) {
  get arrayProSkin(): string[] {
    return BASE_KEYS.map(propertyIcon);
  }

  get baseValueNameKeys() {
    return BASE_KEYS;
  }

  get baseValues() {
    return valuesOf(this.cfgData, BASE_KEYS);
  }
}

/** The jewel sockets of one part, of a seat or of the pets. */
export class PetEquipJewelDefine extends row({
  id: num,
  jewel: list(shape({ type: num, level: opt(num), vip: opt(num), reborn: opt(num) })),
}) {
  getJewel(socket: number) {
    return this.cfgData.jewel[socket];
  }
}
