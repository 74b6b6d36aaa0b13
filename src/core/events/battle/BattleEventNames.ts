/** Sent on `BattleHandler`. */
export const BattleEventNames = {
  RoundChange: 'BattleEventNames.RoundChange',
  BattleEnd: 'BattleEventNames.BattleEnd',
} as const;
