/** Sent on `PetEquipService`. */
export const PetsEquipServiceEvents = {
  PetEquipPackUpdate: 'PetsEquipServiceEvents.PetEquipPackUpdate',
  PetEquipPartUpdate: 'PetsEquipServiceEvents.PetEquipPartUpdate',
  PetEquipPartSelectChanged: 'PetsEquipServiceEvents.PetEquipPartSelectChanged',
  PetEquipPutonEvent: 'PetsEquipServiceEvents.PetEquipPutonEvent',
  PetEquipStrengEvent: 'PetsEquipServiceEvents.PetEquipStrengEvent',
  PetEquipJinJieSelectEvent: 'PetsEquipServiceEvents.PetEquipJinJieSelectEvent',
  PetEquipJinJieRespEvent: 'PetsEquipServiceEvents.PetEquipJinJieRespEvent',
  PetEquiWashRespEvent: 'PetsEquipServiceEvents.PetEquiWashRespEvent',
  PetEquiWashSaveRespEvent: 'PetsEquipServiceEvents.PetEquiWashSaveRespEvent',
  PetEquiTakeOffEvent: 'PetsEquipServiceEvents.PetEquiTakeOffEvent',
} as const;
