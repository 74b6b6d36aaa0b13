/** Sent on `StarTowerService`. */
export const StarTowerServiceEvents = {
  UpdatePower: 'StarTowerServiceEvents.UpdatePower',
} as const;
