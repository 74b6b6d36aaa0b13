/** Sent on `PatternService`. */
export const PatternServiceEvents = {
  PatternDecomposeEvent: 'PatternServiceEvents.PatternDecomposeEvent',
  PatternStreEvent: 'PatternServiceEvents.PatternStreEvent',
  /** Sent on `BattleListService` and `PetService`. */
  PatternChangeEvent: 'PatternServiceEvents.PatternChageEvent',
} as const;
