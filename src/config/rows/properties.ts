import { GameConst } from '@/core/const/GameConst';
import { each, num, opt, shape } from '../column';

/** Life, attack and defence: the order of every short list of properties. */
export const BASE_KEYS = ['hpmax', 'att', 'def'] as const;
export const BASE_AND_SPEED_KEYS = [...BASE_KEYS, 'speed'] as const;
export const GROW_KEYS = ['hpGrow', 'attGrow', 'defGrow'] as const;
export const REFINE_KEYS = ['hpRefine', 'attRefine', 'defRefine'] as const;
export const FORGE_KEYS = ['hpForge', 'attForge', 'defForge'] as const;

/** All properties, in the order in which long lists show them. */
export const PROPERTY_KEYS = [
  'hpmax',
  'speed',
  'att',
  'def',
  'cure',
  'crit',
  'acrit',
  'crithurt',
  'acrithurt',
  'hurt',
  'ahurt',
  'hit',
  'ahit',
  'pvphurt',
  'pvpahurt',
  'pvehurt',
  'pveahurt',
  'crit2',
  'acrit2',
  'crithurt2',
  'acrithurt2',
] as const;

export type BaseKey = (typeof BASE_KEYS)[number];
export type PropertyKey = (typeof PROPERTY_KEYS)[number];
export type Properties = Partial<Record<PropertyKey, number>>;

export const base = each(BASE_KEYS, num);
export const someBase = each(BASE_KEYS, opt(num));
export const grow = each(GROW_KEYS, num);
export const someGrow = each(GROW_KEYS, opt(num));
export const properties = each(PROPERTY_KEYS, opt(num));

/** What the grades of mounts, wings, spirits and magic treasures add. */
export const gradeProperties = {
  prop: shape(base),
  extraProp: shape(base),
  baseprop: opt(shape(base)),
};

/** A column the row lacks leaves a gap, so that values and keys stay parallel. */
export function valuesOf<Data, Name extends keyof Data>(data: Data, keys: readonly Name[]): Data[Name][] {
  return keys.map(key => data[key]);
}

/** The properties of which a row gives something. */
export function givenKeys(values: Properties): PropertyKey[] {
  return PROPERTY_KEYS.filter(key => (values[key] ?? 0) > 0);
}

/** What strengthens the whole line-up counts as if each of four seats and the pet had it. */
export const LINEUP_FACTOR = 5;

export function propertyIcon(key: string): string {
  return `atlas/common/gp_${key}.png`;
}

export function powerOf(values: Properties): number {
  const weights = GameConst.common_power_const;
  return roundedUp(PROPERTY_KEYS.reduce((sum, key) => sum + (values[key] ?? 0) * weights[key], 0));
}

/** All but the first four count in thousandths of a percent. */
const PER_PERCENT = 1000;

/** A property's value as every window tells it: "475", or "0.2%". */
export function propertyText(key: string, value = 0): string {
  return BASE_AND_SPEED_KEYS.some(base => base === key) ? String(value) : `${value / PER_PERCENT}%`;
}

/** The ceiling. Tenths aren't exact in binary: a whole sum that comes out a hair above itself stays what it is. */
export function roundedUp(value: number): number {
  return Math.ceil(Number(value.toFixed(6)));
}
