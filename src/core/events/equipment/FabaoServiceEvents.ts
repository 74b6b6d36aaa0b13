/** Sent on `FabaoService`. */
export const FabaoServiceEvents = {
  FabaoUpgradeEvent: 'FabaoServiceEvents.FabaoUpgradeEvent',
  FabaogEquipIdxChangedEvent: 'FabaoServiceEvents.FabaogEquipIdxChangedEvent',
} as const;
