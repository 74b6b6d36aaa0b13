/**
 * Names the xuanwudao's function, its rule and its refusal codes.
 */
export const ISLAND_FUNCTION = 6000011;
export const ISLAND_RULE = 1005;

export enum IslandRefusal {
  NotEntered = 2901,
  NoPetMet = 2902,
}
