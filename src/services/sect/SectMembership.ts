import { LocationIds } from '@/core/const/LocationIds';
import { SectTab } from '@/core/const/sect/sect';
import type { SectJob } from '@/core/const/social/social';
import { SectServiceEvents as Events } from '@/core/events/sect/SectServiceEvents';
import { msgSect } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { windows } from '../windows';
import { SectInfo } from './SectInfo';
import { UserSectInfo } from './UserSectInfo';

export type Done = () => void;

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
    windows.show(LocationIds.Sect.SectMainView, this.#records.own.sect ? undefined : { tab: SectTab.List });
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
  sectFind(sectName?: string, onDone?: Done): void {
    this.request(msgSect.CSSectFind, { sectName }, ({ sectPlains }) => {
      this.#records.found = sectPlains.map(plain => new SectInfo().parse(plain));
      onDone?.();
    });
  }

  sectCreate(sectName: string, flag: number, flagName: string, onDone?: Done): void {
    this.requestOnce(
      msgSect.CSSectCreate,
      { sectName, flag, flagName },
      this.#keep(onDone, Events.SectApplyChangeEvent),
    );
  }

  /** What is not given stays as it is. */
  sectSetting(notice: string | undefined, applyPower: number | undefined, onDone?: Done): void {
    this.requestOnce(
      msgSect.CSSectSetting,
      { notice, applyPower },
      this.#keep(Events.SectApplySetChangeEvent, onDone),
    );
  }

  sectUpgrade(): void {
    this.requestOnce(msgSect.CSSectUpgrade, {}, this.#keep());
  }

  /** Without an id the server chooses. */
  sectApply(sectUid?: string): void {
    this.requestOnce(msgSect.CSSectApply, { sectUid }, this.#keep(Events.SectApplyChangeEvent));
  }

  sectQuit(onDone?: Done): void {
    this.requestOnce(msgSect.CSSectQuit, {}, this.#keep(Events.SectOuitEvent, onDone));
  }

  sectKick(uid: string, onDone?: Done): void {
    this.requestOnce(msgSect.CSSectKick, { uid }, this.#keep(onDone));
  }

  sectJob(uid: string, job: SectJob, onDone?: Done): void {
    this.requestOnce(msgSect.CSSectJob, { uid, job }, reply => {
      this.changeUserSectInfo(reply, true);
      onDone?.();
    });
  }

  sectTransfer(uid: string): void {
    this.requestOnce(msgSect.CSSectTransfer, { uid }, this.#keep());
  }

  sectDismiss(onDone?: Done): void {
    this.requestOnce(msgSect.CSSectDismiss, {}, this.#keep(onDone));
  }

  /** Calls the handlers and sends the events, in their order. */
  protected follow(...steps: (Done | string | undefined)[]): void {
    for (const step of steps) {
      if (typeof step === 'string') this.dispatchEvent(step);
      else step?.();
    }
  }

  #keep(...steps: (Done | string | undefined)[]) {
    return (reply?: Change) => {
      this.changeUserSectInfo(reply ?? {});
      this.follow(...steps);
    };
  }
}
