/** Sent on `SumeruTowerService`. */
export const SumeruServiceEvents = {
  SumeruSaodang: 'SumeruServiceEvents.SumeruSaodang',
  SumeruPower: 'SumeruServiceEvents.SumeruPower',
} as const;
