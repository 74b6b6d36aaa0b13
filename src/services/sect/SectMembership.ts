import { LocationIds } from '@/core/const/LocationIds';
import { SectTab } from '@/core/const/sect/sect';
import type { SectJob } from '@/core/const/social/social';
import { SectServiceEvents as Events } from '@/core/events/sect/SectServiceEvents';
import { msgSect } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { windows } from '../windows';
import { SectInfo } from './SectInfo';
import { UserSectInfo } from './UserSectInfo';

interface Change {
  /** None leaves the player without a sect. */
  sect?: msgSect.Sect;
  createTime?: number;
  quitTime?: number;
}

/** The first half of the sect service: finding, joining and leaving a sect, and managing it. */
export class SectMembership extends ServiceBase {
  readonly #records = this.perLogin(() => ({ own: new UserSectInfo(), found: [] as SectInfo[] }));

  override init(): void {
    super.init();
    this.onNotice('SCScetChange', notice => this.changeUserSectInfo(notice));
    this.onNotice('SCScetQuitPush', notice => this.changeUserSectInfo(notice));
  }

  /** Its `sect` is null for a player who is in none. */
  getUserSectInfo(): UserSectInfo {
    return this.#records.own;
  }

  /** The players' sects from the highest level down, then the system's. */
  getSectFindInfos(): SectInfo[] {
    return this.#records.found.sort(
      (a, b) => Number(a.isSystem) - Number(b.isSystem) || b.sectLevel - a.sectLevel,
    );
  }

  /** Opens the sect window: on the list of sects for a player who has yet to join one. */
  enterSect(): void {
    windows()?.showLocationView(
      LocationIds.Sect.SectMainView,
      this.#records.own.sect ? undefined : { tab: SectTab.List },
    );
  }

  changeUserSectInfo({ sect, createTime, quitTime }: Change, silent = false): void {
    const { own } = this.#records;
    if (sect) own.sect = (own.sect ?? new SectInfo()).parse(sect);
    else own.dropSect();
    own.createTime = createTime || own.createTime;
    own.quitTime = quitTime || own.quitTime;
    if (!silent) this.dispatchEvent(Events.SectInfoChangeEvent);
  }

  /** Without a name the server chooses. */
  sectFind(sectName?: string) {
    return this.ask(msgSect.CSSectFind, { sectName }, ({ sectPlains }) => {
      this.#records.found = sectPlains.map(plain => new SectInfo().parse(plain));
    });
  }

  sectCreate(sectName: string, flag: number, flagName: string) {
    const fields = { sectName, flag, flagName };
    return this.ask(msgSect.CSSectCreate, fields, this.#keep(Events.SectApplyChangeEvent), ['new sect']);
  }

  /** What is not given stays as it is. */
  sectSetting(notice: string | undefined, applyPower: number | undefined) {
    const fields = { notice, applyPower };
    return this.ask(msgSect.CSSectSetting, fields, this.#keep(Events.SectApplySetChangeEvent));
  }

  sectUpgrade() {
    return this.ask(msgSect.CSSectUpgrade, {}, this.#keep());
  }

  /** Without an id the server chooses. */
  sectApply(sectUid?: string) {
    return this.ask(msgSect.CSSectApply, { sectUid }, this.#keep(Events.SectApplyChangeEvent));
  }

  sectQuit() {
    return this.ask(msgSect.CSSectQuit, {}, this.#keep(Events.SectOuitEvent));
  }

  sectKick(uid: string) {
    return this.ask(msgSect.CSSectKick, { uid }, this.#keep());
  }

  sectJob(uid: string, job: SectJob) {
    return this.ask(msgSect.CSSectJob, { uid, job }, reply => this.changeUserSectInfo(reply, true));
  }

  sectTransfer(uid: string) {
    return this.ask(msgSect.CSSectTransfer, { uid }, this.#keep());
  }

  sectDismiss() {
    return this.ask(msgSect.CSSectDismiss, {}, this.#keep());
  }

  #keep(event?: string) {
    return (reply?: Change) => {
      this.changeUserSectInfo(reply ?? {});
      if (event) this.dispatchEvent(event);
    };
  }
}
