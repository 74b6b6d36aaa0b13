/*
 * Sends the requests of the guard event and keeps their answers in one record per login. Entering
 * replaces that record, while battles, claims and the relive notice merge into the one that
 * stands, so a new event has to begin with `sectguardEnter`. `sectguardPK` hands over no handler
 * and leaves the record as it is.
 */
import { byName } from '@/core/byName';
import { SectGuardServiceEvents } from '@/core/events/sect/SectGuardServiceEvents';
import { msgSectguard } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService } from '../ServiceCenter';
import { SectGuardInfo } from './SectGuardInfo';

/** The sect guard event. */
export class SectGuardService extends ImmediateService {
  readonly #records = this.perLogin(() => ({ info: new SectGuardInfo() }));

  override init(): void {
    this.onNotice('SCSectguardRelive', notice => {
      // Merged before the event goes out, so that listeners already read the new values.
      this.#records.info.parse(notice);
      this.dispatchEvent(SectGuardServiceEvents.SectGuardReliveNoticyEvent);
    });
    super.init();
  }

  getSectGuardInfo(): SectGuardInfo {
    return this.#records.info;
  }

  /** The record begins anew, as it may be that of yesterday's event. */
  sectguardEnter() {
    return this.ask(msgSectguard.CSSectguardEnter, {}, reply => {
      // Merging here would keep old kills and claimed boxes, which `parse` never removes. Whoever
      // still holds the former object does not see the new one.
      this.#records.info = new SectGuardInfo().parse(reply);
    });
  }

  sectguardBattle(npcUid: number) {
    return this.ask(msgSectguard.CSSectguardBattle, { npcUid }, reply => {
      this.#records.info.parse(reply);
    });
  }

  sectguardPK(tarUid: string) {
    return this.ask(msgSectguard.CSSectguardPK, { tarUid });
  }

  sectguardRelive() {
    return this.ask(msgSectguard.CSSectguardRelive, {}, () => {
      // The answer's content is not read; the waiting time is simply cleared here.
      this.#records.info.reliveTime = 0;
    });
  }

  sectguardCliam(boxId: number) {
    return this.ask(msgSectguard.CSSectguardCliam, { boxId }, reply => {
      this.#records.info.parse(reply);
      byName('CommonViewUtil')?.showRewardPanel({ materials: reply.awards });
    });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    sectGuardService: SectGuardService;
  }
}
registerService('sectGuardService', SectGuardService, { place: 45 });
