/** The tabs of the forge window. */
export enum ForgeType {
  EquipStre = 0,
  EquipRefin = 1,
  EquipForge = 2,
  EquipWash = 3,
  EquipJewel = 4,
}

/** The fields that hold a seat part's forge levels. */
export enum ForgeDataKey {
  EquipStreng = 'equipStre',
  EquipRefine = 'equipRefine',
  EquipForge = 'equipForge',
}
