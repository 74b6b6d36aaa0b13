/** Sent on `MountService` and `MountEquipService`. */
export const MountServiceEvent = {
  MountSkinShow: 'MountServiceEvent.mountSkinShow',
  MountUpGrade: 'MountServiceEvent.mountUpGrade',
  MountSkinActive: 'MountServiceEvent.mountSkinActive',
  MountEquipChange: 'MountServiceEvent.MountEquipChange',
  MountEquipStre: 'MountServiceEvent.MountEquipStre',
  MountEquipReplace: 'MountServiceEvent.MountEquipReplace',
} as const;
