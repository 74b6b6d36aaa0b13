import { eventName } from '../../GameEvent';
import type { RideUpgrade } from './MountServiceEvent';

/** Sent on `WingService` and `WingEquipService`. */
export const WingServiceEvent = {
  wingSkinShow: 'WingServiceEvent.wingSkinShow',
  wingUpGrade: eventName<RideUpgrade>('WingServiceEvent.wingUpGrade'),
  wingSkinActive: 'WingServiceEvent.wingSkinActive',
  wingEquipStre: eventName<number[]>('WingServiceEvent.wingEquipStre'),
  wingEquipChange: 'WingServiceEvent.wingEquipChange',
} as const;
