/*
 * Names the mount as the kind of ride and gives the events that announce its changes. The base
 * class does the rest, choosing tables and server messages by `kind`.
 */
import { MountServiceEvent } from '@/core/events/lineup/MountServiceEvent';
import { registerService } from '../ServiceCenter';
import { RideService } from './RideService';

/** The player's mount. */
export class MountService extends RideService {
  readonly kind = 'mount';
  readonly events = {
    upgrade: MountServiceEvent.MountUpGrade,
    skinActive: MountServiceEvent.MountSkinActive,
    skinShow: MountServiceEvent.MountSkinShow,
  };
}

declare module '@/services/ServiceCenter' {
  interface Services {
    mountService: MountService;
  }
}
registerService('mountService', MountService, { place: 25 });
