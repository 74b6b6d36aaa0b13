/*
 * Fits the shared ride service to wings by giving it their kind and the events for upgrading,
 * activating a skin and showing one; the behaviour is inherited.
 */
import { WingServiceEvent } from '@/core/events/lineup/WingServiceEvent';
import { RideService } from '../mount/RideService';
import { registerService } from '../ServiceCenter';

/** The player's wings. */
export class WingService extends RideService {
  readonly kind = 'wing';
  readonly events = {
    upgrade: WingServiceEvent.wingUpGrade,
    skinActive: WingServiceEvent.wingSkinActive,
    skinShow: WingServiceEvent.wingSkinShow,
  };
}

declare module '@/services/ServiceCenter' {
  interface Services {
    wingService: WingService;
  }
}
registerService('wingService', WingService, { place: 24 });
