import { GrabGhostServiceEvents } from '@/core/events/activity/GrabGhostServiceEvents';
import { msgHunts } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The ghosts that the player may hunt. */
export class GrabGhostService extends ServiceBase {
  readonly #hunts = this.startRecord(msgHunts.CSHuntsQuery);

  override init(): void {
    super.init();
    this.onNotice('SCHuntsChange', notice => this.#keep(notice));
  }

  /** The star of each ghost, by the number that the server gave it. */
  getGrabGhostDict(): Readonly<Record<number, number>> {
    return this.#hunts.value.huntsDict;
  }

  /** Raises a ghost to full star. */
  huntsRefresh(npcUid: number) {
    return this.ask(msgHunts.CSHuntsRefresh, { npcUid }, reply => this.#keep(reply), ['ghost', npcUid]);
  }

  huntsBattle(npcUid: number) {
    return this.ask(msgHunts.CSHuntsBattle, { npcUid }, reply => this.#keep(reply), ['ghost', npcUid]);
  }

  #keep({ huntsDict }: { huntsDict: Record<number, number> }): void {
    this.#hunts.value.huntsDict = huntsDict;
    this.dispatchEvent(GrabGhostServiceEvents.GrabGhostChangeEvent);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    grabGhostService: GrabGhostService;
  }
}
registerService('grabGhostService', GrabGhostService, { place: 43 });
