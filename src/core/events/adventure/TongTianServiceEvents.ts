/** Sent on `TongTianTowerService`. */
export const TongTianServiceEvents = {
  UpdateSaoDang: 'TongTianServiceEvents.UpdateSaoDang',
  UpdatePower: 'TongTianServiceEvents.UpdatePower',
} as const;
