import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import type { RawRows } from './defineTables';

export const resource = (id: number, n: number): ItemRef => ({ t: MaterialType.Resource, id, n });
export const props = (id: number, n: number): ItemRef => ({ t: MaterialType.Props, id, n });
export const gift = (id: number, n = 1): ItemRef => ({ t: MaterialType.Gift, id, n });

export const coins = (n: number) => resource(ResourceId.Coin, n);
export const ingots = (n: number) => resource(ResourceId.Gold, n);
export const coupons = (n: number) => resource(ResourceId.Jinquan, n);
export const honour = (n: number) => resource(ResourceId.Honour, n);
export const diamonds = (n: number) => resource(ResourceId.Diamond, n);
export const devotion = (n: number) => resource(ResourceId.SectDevote, n);
export const merit = (n: number) => resource(ResourceId.Merit, n);

/** A reward package that shows what it gives. */
export function rewardOf(id: number, ...items: ItemRef[]): RawRows['cfgReward'] {
  return { id, show: items, reward: items };
}

/** The whole numbers from `first` to `last`, both included. */
export function range(first: number, last: number): number[] {
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}

/** Rounds to so many leading digits, as a designer would. */
export function rounded(value: number, digits = 3): number {
  return Math.round(Number(value.toPrecision(digits)));
}
