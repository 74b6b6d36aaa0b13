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
  huntsRefresh(npcUid: number, onDone?: (huntsId: number) => void): void {
    this.requestOnce(msgHunts.CSHuntsRefresh, { npcUid }, reply =>
      this.#keep(reply, () => onDone?.(reply.huntsId)),
    );
  }

  huntsBattle(npcUid: number, onDone?: (reply: msgHunts.SCHuntsBattle) => void): void {
    this.requestOnce(msgHunts.CSHuntsBattle, { npcUid }, reply => this.#keep(reply, () => onDone?.(reply)));
  }

  #keep({ huntsDict }: { huntsDict: Record<number, number> }, then?: () => void): void {
    this.#hunts.value.huntsDict = huntsDict;
    then?.();
    this.dispatchEvent(GrabGhostServiceEvents.GrabGhostChangeEvent);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    grabGhostService: GrabGhostService;
  }
}
registerService('grabGhostService', GrabGhostService, { place: 43 });
