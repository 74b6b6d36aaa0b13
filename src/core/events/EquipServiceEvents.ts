/** Sent on `EquipService`. */
export const EquipServiceEvents = {
  NotifyEquipUpdate: 'EquipServiceEvents.NotifyEquipUpdate',
  EquipWashBack: 'EquipServiceEvents.EquipWashBack',
  EquipWashSaveBack: 'EquipServiceEvents.EquipWashSaveBack',
  EquipDecompose: 'EquipServiceEvents.EquipDecompose',
  GodEquipNotify: 'EquipServiceEvents.GodEquipNotify',
  GodEquipComposeEvent: 'EquipServiceEvents.GodEquipComposeEvent',
} as const;
