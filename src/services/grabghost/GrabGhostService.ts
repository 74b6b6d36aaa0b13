import { GrabGhostServiceEvents } from '@/core/events/GrabGhostServiceEvents';
import { msgHunts } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The ghosts that the player may hunt. */
export class GrabGhostService extends ServiceBase {
  readonly #hunts = this.startRecord(msgHunts.CSHuntsQuery);

  override init(): void {
    super.init();
    this.onNotice('SCHuntsChange', ({ huntsDict }) => {
      this.#hunts.value.huntsDict = huntsDict;
      this.dispatchEvent(GrabGhostServiceEvents.GrabGhostChangeEvent);
    });
  }

  /** The hunt ids by their place on the map. */
  getGrabGhostDict(): Readonly<Record<number, number>> {
    return this.#hunts.value.huntsDict;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    grabGhostService: GrabGhostService;
  }
}
registerService('grabGhostService', GrabGhostService, { place: 43 });
