/** Sent on `ForgeService`. */
export const ForgeServiceEvents = {
  SeatEquipStre: 'ForgeService.SeatEquipStre',
  ForgeTypeChangedEvent: 'ForgeService.ForgeTypeChangedEvent',
  ForgeWashPartChangeEvent: 'ForgeService.ForgeWashPartChangeEvent',
  ForgeWashLockCostChangedEvent: 'ForgeService.ForgeWashLockCostChangedEvent',
} as const;
