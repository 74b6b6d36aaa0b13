/*
 * Mirrors the server's records of the sect bosses and passes on the player's requests. A query
 * fills three lists in one SectBossInfo, and notices then replace single entries by bossId. Each
 * notice ends in an event without data, so listeners fetch the new state through the getters.
 */
import { SectBossServiceEvents as Events } from '@/core/events/sect/SectBossServiceEvents';
import { msgSectboss } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';
import { SectBossInfo } from './SectBossInfo';

/** The sect bosses. */
export class SectBossService extends ServiceBase {
  /**
   * The death stays undefined until the first such notice; each later one replaces it.
   */
  readonly #records = this.perLogin((): { info: SectBossInfo; death?: msgSectboss.SCSectbossDead } => ({
    info: new SectBossInfo(),
  }));

  override init(): void {
    super.init();
    const { info } = this.#records;
    this.onNotice('SCSectbossChange', ({ boss }) =>
      this.#replace(info.allBoss, boss, Events.SectBossChangeEvent),
    );
    this.onNotice('SCSectbossPlayerChange', ({ player }) =>
      this.#replace(info.allPlayer, player, Events.SectbossPlayerChangeEvent),
    );
    this.onNotice('SCSectbossSectChange', ({ sect }) =>
      this.#replace(info.allSect, sect, Events.SectbossSectChangeEvent),
    );
    // Sets hp to 0, so that lifeOf gives 0, and copies rank and joinNum to the sect's record. For
    // an unknown boss the values go into a throwaway object. The death is stored before the event,
    // since listeners have to read it from here.
    this.onNotice('SCSectbossDead', death => {
      const { bossId, rank, joinNum } = death;
      Object.assign(info.getBossInfoByBossId(bossId) ?? {}, { hp: 0 });
      Object.assign(info.getSectInfoByBossId(bossId) ?? {}, { rank, joinNum });
      this.#records.death = death;
      this.dispatchEvent(Events.SectbossDeadEvent);
    });
    this.startQuery(msgSectboss.CSSectbossQuery, {}, reply => this.#keep(reply));
  }

  getSectBossInfo(): SectBossInfo {
    return this.#records.info;
  }

  getSectbossDeadInfo(): msgSectboss.SCSectbossDead | undefined {
    return this.#records.death;
  }

  sectbossQuery() {
    return this.ask(msgSectboss.CSSectbossQuery, {}, reply => this.#keep(reply));
  }

  sectbossLeadboard(bossId: number) {
    return this.ask(msgSectboss.CSSectbossLeadboard, { bossId });
  }

  sectbossBattle(bossId: number) {
    return this.ask(msgSectboss.CSSectbossBattle, { bossId });
  }

  sectbossInspire(bossId: number) {
    return this.ask(msgSectboss.CSSectbossInspire, { bossId });
  }

  sectbossRelive(bossId: number) {
    return this.ask(msgSectboss.CSSectbossRelive, { bossId });
  }

  /**
   * An empty list in the reply leaves the former one standing: three bosses and no players replace
   * allBoss but keep allPlayer.
   */
  #keep(reply: msgSectboss.SCSectbossQuery): void {
    for (const list of ['allBoss', 'allPlayer', 'allSect'] as const)
      if (reply[list].length > 0) Object.assign(this.#records.info, { [list]: reply[list] });
  }

  /** A boss that the list doesn't know is not added. */
  #replace<Entry extends { bossId: number }>(list: Entry[], record: Entry, event: string): void {
    // The record is swapped whole, not merged field by field, and the event goes out even when
    // nothing matched.
    const index = list.findIndex(({ bossId }) => bossId === record.bossId);
    if (index >= 0) list[index] = record;
    this.dispatchEvent(event);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    sectBossService: SectBossService;
  }
}
registerService('sectBossService', SectBossService, { place: 58 });
