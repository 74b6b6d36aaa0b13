/** Sent on `GiftService`. */
export const GiftEventNames = {
  GigtUseResp: 'GiftEventNames.GigtUseResp',
} as const;
