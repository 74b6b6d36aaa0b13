/** Sent on `RankService`. */
export const RankServiceEvents = {
  RankWorshipChangeEvent: 'RankServiceEvents.RankWorshipChangeEvent',
} as const;
