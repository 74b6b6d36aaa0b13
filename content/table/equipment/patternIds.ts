import { type ItemRef, MaterialType } from '@/core/const/items';
import { range } from '../amounts';

export const PATTERN_SUITS = [101, 102, 201, 202, 301, 302];
/** By slot: the main property, its growth column and its value with one star. */
export const PATTERN_SLOTS = [
  ['攻', 'att', 'attGrow', 100],
  ['命', 'hpmax', 'hpGrow', 480],
  ['御', 'def', 'defGrow', 100],
  ['暴', 'crit', 'critGrow', 80],
  ['准', 'hit', 'hitGrow', 160],
  ['速', 'speed', 'speedGrow', 5],
] as const;

export const PATTERN_BOX = 130200001;
/** Gives a chosen pattern of four or five stars. */
export const patternChest = (star: number) => PATTERN_BOX + star;

export const patternId = (suit: number, slot: number, star: number) =>
  230000000 + suit * 1000 + slot * 10 + star;

/** The sign of its property, in the stuff of its suit. */
export const patternIcon = (suitIndex: number, slotIndex: number) => 3521 + 10 * suitIndex + slotIndex;

export const pattern = (suit: number, slot: number, star: number): ItemRef => ({
  t: MaterialType.Pattern,
  id: patternId(suit, slot, star),
  n: 1,
});

/** One of every suit and slot. */
export const patternsOfStar = (star: number) =>
  PATTERN_SUITS.flatMap(suit => range(1, 6).map(slot => pattern(suit, slot, star)));
