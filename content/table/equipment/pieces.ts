import { type BaseKey, powerOf } from '@/config/rows/properties';
import { ResourceId } from '@/core/const/items';
import { props } from '../amounts';

/** The share of life, attack and defence in a piece; each part has two of them. */
export type Weights = Partial<Record<BaseKey, number>>;

const GROWTH_NAMES = { hpmax: 'hp', att: 'att', def: 'def' };

/** The player levels from which there is new equipment. */
export const WEAR_LEVELS = [10, 30, 50, 70, 90, 110, 125, 140, 155, 170, 185];

export const WASH_COST = [props(ResourceId.Wash, 4)];

const twoDecimals = (value: number) => Math.round(value * 100) / 100;

/** How strong a piece is beside a white one of level 0. */
export function mightOf(level: number, qual: number, star = 0): number {
  return (1 + level / 10) * 1.3 ** (qual - 1) * (1 + star / 10);
}

/** The base values of a piece and the score that they add up to. */
export function baseValues(weights: Weights, might: number): Weights & { wear: number } {
  const values: Weights = Object.fromEntries(
    Object.entries(weights).map(([key, weight]) => [key, Math.round(weight * might)]),
  );
  return { ...values, wear: powerOf(values) };
}

/** What one level of strengthening, refining or forging adds, under that kind's column names. */
export function perLevel<Kind extends 'Grow' | 'Refine' | 'Forge'>(
  kind: Kind,
  weights: Weights,
  factor: number,
) {
  const columns = Object.entries(weights).map(([key, weight]) => [
    GROWTH_NAMES[key as BaseKey] + kind,
    twoDecimals(weight * factor),
  ]);
  return Object.fromEntries(columns) as Partial<Record<`${'hp' | 'att' | 'def'}${Kind}`, number>>;
}

/** So much life, with the attack and defence that go with it. */
export function inProportion(hpmax: number): Record<BaseKey, number> {
  return { hpmax, att: Math.round(hpmax * 0.2084), def: Math.round(hpmax * 0.1042) };
}
