/** What worn patterns add up to, for the windows and the world alike. */
import type { MaterialContainer } from '@/config/containers/MaterialContainer';
import { MAIN_KEYS, type PatternDefine, SECOND_KEYS } from '@/config/rows/pattern';
import { type Properties, type PropertyKey, roundedUp } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';

/** Patterns open with the towers, where they are found. */
export const PATTERN_FUN_ID = 2050011;
/** Why the server decomposes nothing. */
export const NO_PATTERN_CHOSEN = 1101;
export const PATTERN_SLOTS: readonly number[] = [1, 2, 3, 4, 5, 6];
/** The stars of one suit from which each of its skills holds. */
export const SUIT_TIERS = [10, 20];

export interface SecondPro {
  proId: number;
  level: number;
}

export interface GrownPattern {
  define: PatternDefine;
  stre: number;
  secondPros: readonly SecondPro[];
}

export interface SuitEntry {
  suitId: number;
  active: boolean;
  star: number;
}

export function mainValue(define: PatternDefine, level: number): { key: PropertyKey; value: number } {
  const index = define.baseValues.findIndex(Boolean);
  return {
    key: MAIN_KEYS[index],
    value: define.baseValues[index]! + level * (define.baseGrowValues[index] ?? 0),
  };
}

/** A ratio multiplies the total of its property; any other value is added to it. */
export function secondValue(rows: MaterialContainer, { proId, level }: SecondPro) {
  const { rBaseValues, rGrowValues } = rows.getPatternSeconeproDefine(proId)!;
  const index = rBaseValues.findIndex(Boolean);
  return {
    key: SECOND_KEYS[index].replace(/R$/, '') as PropertyKey,
    isRatio: SECOND_KEYS[index].endsWith('R'),
    value: rBaseValues[index]! + level * (rGrowValues[index] ?? 0),
  };
}

export function addsSecondPro(toLevel: number): boolean {
  return toLevel % GameConst.zhanwen_secondPro_upgrade === 0;
}

/**
 * A press of strengthening: a level, and up to `most` as far as the purse goes. One too small for the first is told its
 * price, and at the top there is nothing to press for.
 */
export function strengthenPress(
  rows: MaterialContainer,
  { define, stre }: Pick<GrownPattern, 'define' | 'stre'>,
  owned: (item: ItemRef) => number,
  most = Number.POSITIVE_INFINITY,
): { levels: number; cost: readonly ItemRef[] } | undefined {
  let [levels, cost] = [0, [] as readonly ItemRef[]];
  while (levels < most) {
    const step = rows.getPatternStrengDefine(`${define.cfgData.star}-${stre + levels}`)?.cost;
    const sum = step?.map((item, index) => ({ ...item, n: item.n + (cost[index]?.n ?? 0) }));
    if (!sum || (levels > 0 && sum.some(item => item.n > owned(item)))) break;
    cost = sum;
    levels++;
  }
  return levels > 0 ? { levels, cost } : undefined;
}

export function patternTotals(rows: MaterialContainer, worn: readonly GrownPattern[]): Properties {
  const totals = Object.fromEntries(MAIN_KEYS.map(key => [key, 0]));
  for (const { key, value } of worn.map(({ define, stre }) => mainValue(define, stre))) totals[key] += value;
  for (const second of worn.flatMap(pattern => pattern.secondPros)) {
    const { key, isRatio, value } = secondValue(rows, second);
    totals[key] = isRatio ? totals[key] * (1 + value) : totals[key] + value;
  }
  return Object.fromEntries(MAIN_KEYS.map(key => [key, roundedUp(totals[key])]));
}

/** By rising id. */
export function suitsOf(worn: readonly GrownPattern[]): SuitEntry[] {
  const stars: Record<number, number> = {};
  for (const { suit, star } of worn.map(({ define }) => define.cfgData))
    stars[suit] = (stars[suit] ?? 0) + star;
  return Object.entries(stars).map(([id, star]) => ({ suitId: Number(id), star, active: tierOf(star) > 0 }));
}

/** The threshold of the one skill that holds; 0 for none. */
export function tierOf(stars: number): number {
  return SUIT_TIERS.findLast(tier => stars >= tier) ?? 0;
}
