/*
 * Describes the rows of patterns, their second properties, their suits and their strengthening
 * costs. Main and second properties each have a list of value keys and a list of growth keys. The
 * same lists declare the columns and drive the getters through valuesOf, so values, growth and
 * names match by index. A pattern points to its possible second properties through
 * `secondProPool`.
 */
import { ResPath } from '@/core/const/ResPath';
import { row } from '../CfgDefine';
import { each, list, num, opt, ref, text } from '../column';
import { items, reward, skill } from './common';
import { bareItemRow, itemColumns } from './ItemDefine';
import { BASE_KEYS, GROW_KEYS, valuesOf } from './properties';

const RARE_KEYS = ['crithurt', 'acrithurt', 'hit', 'ahit'] as const;
const RARE_GROW_KEYS = ['crithurtGrow', 'acrithurtGrow', 'hitGrow', 'ahitGrow'] as const;
export const MAIN_KEYS = [...BASE_KEYS, 'speed', 'cure', 'crit', 'acrit', ...RARE_KEYS] as const;
/**
 * Must keep the order of MAIN_KEYS: index 3 is `speed` there and `speedGrow` here, and a key added
 * to one list needs its partner at the same place in the other.
 */
const MAIN_GROW_KEYS = [
  ...GROW_KEYS,
  'speedGrow',
  'cureGrow',
  'critGrow',
  'acritGrow',
  ...RARE_GROW_KEYS,
] as const;
export const SECOND_KEYS = ['hpmaxR', 'attR', 'defR', 'speed', 'cure', ...RARE_KEYS] as const;
const SECOND_GROW_KEYS = [
  'hpRGrow',
  'attRGrow',
  'defRGrow',
  'speedGrow',
  'cureGrow',
  ...RARE_GROW_KEYS,
] as const;

/**
 * Picture number by slot, with `stype` counting from 1: slot 3 reads index 2 and gives picture 5.
 * A `stype` outside 1 to 6 finds no entry.
 */
export const SLOT_PICTURES = [1, 3, 5, 6, 4, 2];

export class PatternDefine extends bareItemRow({
  ...itemColumns,
  ...each(['stype', 'star', 'suit'], num),
  ...each([...MAIN_KEYS, ...MAIN_GROW_KEYS], opt(num)),
  /** How many second properties it is born with, and how many it can have. */
  secondPro: opt(list(num)),
  secondProPool: opt(list(ref('cfgPatternSeconepro'))),
}) {
  get stypePath(): string {
    return `${ResPath.PatternBase}${SLOT_PICTURES[this.cfgData.stype - 1]}.png`;
  }

  get baseValueNameKeys() {
    return MAIN_KEYS;
  }

  get baseValues() {
    return valuesOf(this.cfgData, MAIN_KEYS);
  }

  get baseGrowValues() {
    return valuesOf(this.cfgData, MAIN_GROW_KEYS);
  }
}

/** A second property of patterns; the first three keys are ratios. */
export class PatternSeconeproDefine extends row({
  id: num,
  ...each([...SECOND_KEYS, ...SECOND_GROW_KEYS], opt(num)),
}) {
  get rBaseValues() {
    return valuesOf(this.cfgData, SECOND_KEYS);
  }

  get rGrowValues() {
    return valuesOf(this.cfgData, SECOND_GROW_KEYS);
  }
}

/** Keyed "suit-star". */
export class PatternSuitDefine extends row(
  { id: text, suitId: num, star: num, skill },
  'id',
  'suitId',
  'star',
  'skill',
) {}

/** Keyed "star-level". */
export class PatternStrengDefine extends row(
  { id: text, cost: opt(items), return: reward },
  'id',
  'cost',
  'return',
) {}
