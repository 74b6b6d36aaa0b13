import { LocationIds } from '@/core/const/LocationIds';
import { SectServiceEvents } from '@/core/events/SectServiceEvents';
import { msgSect } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';
import { windows } from '../windows';

const SECT_LIST_TAB = 3;

/** The player's sect. */
export class SectService extends ServiceBase {
  readonly #info = this.startRecord(msgSect.CSSectQuery);

  override init(): void {
    super.init();
    this.onNotice('SCScetChange', ({ sect }) => {
      const info = this.#info.value;
      info.sect = Object.assign(info.sect ?? sect, sect);
      this.dispatchEvent(SectServiceEvents.SectInfoChangeEvent);
    });
    this.onNotice('SCScetQuitPush', ({ quitTime }) => {
      Object.assign(this.#info.value, { quitTime, sect: undefined });
      this.dispatchEvent(SectServiceEvents.SectInfoChangeEvent);
    });
  }

  /** Its `sect` is absent for a player who is in none. */
  getUserSectInfo(): msgSect.SCSectQuery {
    return this.#info.value;
  }

  /** Opens the sect window: on the list of sects for a player who has yet to join one. */
  enterSect(): void {
    windows.show(LocationIds.Sect.SectMainView, this.#info.value.sect ? undefined : { tab: SECT_LIST_TAB });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    sectService: SectService;
  }
}
registerService('sectService', SectService, { place: 44 });
