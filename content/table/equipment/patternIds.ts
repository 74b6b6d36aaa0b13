import { type ItemRef, MaterialType } from '@/core/const/items';
import { range } from '../amounts';

export const PATTERN_SUITS = [101, 102, 201, 202, 301, 302];
export const PATTERN_BOX = 130200001;
/** Gives a chosen pattern of four or five stars. */
export const patternChest = (star: number) => PATTERN_BOX + star;

export const patternId = (suit: number, slot: number, star: number) =>
  230000000 + suit * 1000 + slot * 10 + star;

export const pattern = (suit: number, slot: number, star: number): ItemRef => ({
  t: MaterialType.Pattern,
  id: patternId(suit, slot, star),
  n: 1,
});

/** One of every suit and slot. */
export const patternsOfStar = (star: number) =>
  PATTERN_SUITS.flatMap(suit => range(1, 6).map(slot => pattern(suit, slot, star)));
