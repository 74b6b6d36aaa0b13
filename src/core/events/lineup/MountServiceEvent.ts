import { eventName } from '../../GameEvent';

/** What one feeding of the mount or the wings brought: how many times it counted, and whether a new grade. */
export interface RideUpgrade {
  critRate: number;
  upgrade: boolean;
}

/** Sent on `MountService` and `MountEquipService`. */
export const MountServiceEvent = {
  MountSkinShow: 'MountServiceEvent.mountSkinShow',
  MountUpGrade: eventName<RideUpgrade>('MountServiceEvent.mountUpGrade'),
  MountSkinActive: 'MountServiceEvent.mountSkinActive',
  MountEquipChange: 'MountServiceEvent.MountEquipChange',
  MountEquipStre: eventName<number[]>('MountServiceEvent.MountEquipStre'),
  MountEquipReplace: 'MountServiceEvent.MountEquipReplace',
} as const;
