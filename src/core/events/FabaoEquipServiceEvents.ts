/** Sent on `FabaoEquipService`. */
export const FabaoEquipServiceEvents = {
  FabaoEquipPutonEvent: 'FabaoEquipServiceEvents.FabaoEquipPutonEvent',
  FabaoEquipComposeEvent: 'FabaoEquipServiceEvents.FabaoEquipComposeEvent',
  FabaoEquipWashSaveEvent: 'FabaoEquipServiceEvents.FabaoEquipWashSaveEvent',
  FabaoEquipChange: 'FabaoEquipServiceEvents.FabaoEquipChange',
} as const;
