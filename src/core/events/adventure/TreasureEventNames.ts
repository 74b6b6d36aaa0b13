/** Sent on `TreasureService`. */
export const TreasureEventNames = {
  LongGongNotice: 'TreasureEventNames.LongGongNotice',
} as const;
