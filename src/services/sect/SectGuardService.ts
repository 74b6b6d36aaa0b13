import { SectGuardServiceEvents } from '@/core/events/sect/SectGuardServiceEvents';
import { type msgBattle, msgSectguard } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService } from '../ServiceCenter';
import { windows } from '../windows';
import { SectGuardInfo } from './SectGuardInfo';

type Done = () => void;

export interface GuardFight {
  battleInfo: msgBattle.Battle;
  addScore: number;
  addDevote: number;
}

/** The sect guard event. */
export class SectGuardService extends ImmediateService {
  readonly #records = this.perLogin(() => ({ info: new SectGuardInfo() }));

  override init(): void {
    this.onNotice('SCSectguardRelive', notice => {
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
      this.#records.info = new SectGuardInfo().parse(reply);
    });
  }

  sectguardBattle(npcUid: number, onDone: (fight: GuardFight) => void, onFailed?: Done): void {
    const keep = (reply: msgSectguard.SCSectguardBattle) => {
      const { info } = this.#records;
      const { score, devote } = info;
      info.parse(reply);
      onDone({ battleInfo: reply.battle, addScore: info.score - score, addDevote: info.devote - devote });
    };
    this.requestOnce(msgSectguard.CSSectguardBattle, { npcUid }, keep, onFailed);
  }

  sectguardPK(tarUid: string, onDone: (battle: msgBattle.Battle) => void, onFailed?: Done): void {
    this.requestOnce(msgSectguard.CSSectguardPK, { tarUid }, ({ battle }) => onDone(battle), onFailed);
  }

  sectguardRelive(onDone?: Done, onFailed?: Done): void {
    const rise = () => {
      this.#records.info.reliveTime = 0;
      onDone?.();
    };
    this.requestOnce(msgSectguard.CSSectguardRelive, {}, rise, onFailed);
  }

  sectguardCliam(boxId: number) {
    return this.ask(msgSectguard.CSSectguardCliam, { boxId }, reply => {
      this.#records.info.parse(reply);
      windows.showRewards(reply.awards);
    });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    sectGuardService: SectGuardService;
  }
}
registerService('sectGuardService', SectGuardService, { place: 45 });
