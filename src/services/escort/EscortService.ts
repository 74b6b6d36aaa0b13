import { byName } from '@/core/byName';
import { ActType } from '@/core/const/activity/activity';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { EscortServiceEvents as Events } from '@/core/events/sect/EscortServiceEvents';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { timers } from '@/engine/timers';
import { msgEscort } from '@/generated/messages';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';
import { type EscortCarInfo, EscortInfo } from './EscortInfo';

const LOOK_MS = 1000;

/** What the car event carries when a car leaves the road. */
export interface CarRemoval {
  carInfo: EscortCarInfo;
  delete: true;
}

/** The answer to a robbery, a seize or a replay. */
export type EscortFight = Pick<msgEscort.SCEscortRob, 'battle' | 'awards'>;

/** The player's escort car and the others on the road. */
export class EscortService extends ServiceBase {
  readonly #own = this.perLogin(() => ({ info: new EscortInfo(), isAsking: false, wasRed: false }));

  override init(): void {
    super.init();
    this.onNotice('SCEscortLog', notice => {
      this.#own.info.addLog(notice);
      this.dispatchEvent(Events.EscortLogRefreshEvent);
    });
    this.onNotice('SCEscortReport', ({ report }) => {
      this.#own.info.addReport(report);
      this.dispatchEvent(Events.EscortReportRefreshEvent);
    });
    timers.every(this, LOOK_MS, this.#watchDot);
    this.startQuery(msgEscort.CSEscortQuery, {}, reply => this.#own.info.parse(reply));
  }

  getEscortInfo(): EscortInfo {
    return this.#own.info;
  }

  activityIsOpen(): boolean {
    return ServiceCenter.activityService.activityIsOpenByActTypeId(ActType.ActType5);
  }

  get runsLeft(): number {
    return ServiceCenter.timesService.getSubNumById(TimesId.EscortStart);
  }

  /** Opens the road, or the car's upgrade for a player who can still start a run. */
  enter(): void {
    if (!this.activityIsOpen()) {
      Tips.shared.showTips(LANG('activity.actescort'));
      return;
    }
    this.escortQuery(() => {
      const canStart = !this.#own.info.car?.endTime && this.runsLeft > 0;
      windows.showOnce(canStart ? LocationIds.Sect.EscortUpgradeView : LocationIds.Sect.EscortMainView);
    });
  }

  escortQuery(onDone?: () => void, onFailed?: () => void): void {
    const keep = (reply: msgEscort.SCEscortQuery) => {
      this.#own.info.parse(reply);
      onDone?.();
    };
    this.request(msgEscort.CSEscortQuery, {}, keep, onFailed, onFailed);
  }

  escortUpgrade(isTop: boolean, onDone?: (reply: msgEscort.SCEscortUpgrade) => void): void {
    this.requestOnce(msgEscort.CSEscortUpgrade, { isTop }, reply => {
      this.#own.info.parse(reply);
      onDone?.(reply);
    });
  }

  escortStart(onDone?: () => void): void {
    this.requestOnce(msgEscort.CSEscortStart, {}, reply => {
      this.#own.info.parse(reply);
      onDone?.();
      this.dispatchEvent(Events.UserEscortCarChangeEvent);
    });
  }

  /** `onClosed` runs when the reward panel closes. */
  escortClaim(onClosed?: () => void): void {
    this.requestOnce(msgEscort.CSEscortClaim, {}, reply => {
      const { info } = this.#own;
      if (info.car) info.car.endTime = undefined;
      info.parse(reply);
      byName('CommonViewUtil')?.showRewardPanel({ materials: reply.awards, cb: onClosed });
      this.takeOffRoad(info.car);
      ServiceCenter.sectService.dispatchEvent(SectServiceEvents.SectRedChangeEvent);
    });
  }

  escortRob(uid: string): void {
    if (ServiceCenter.sectService.getUserSectInfo().isMeSectMember(uid)) {
      Tips.shared.showTips(LANG('sect.sectescorttips1'));
      return;
    }
    this.#fight(msgEscort.CSEscortRob, { uid }, uid, () =>
      this.takeOffRoad(this.#own.info.getCarInfoByUid(uid)),
    );
  }

  /** Fights the robber of a line in the log of `uid`: the player's own, or a sect mate's. */
  escortSeize(uid: string, time: number, robUid = this.#own.info.logDict[time]?.uid): void {
    this.#fight(msgEscort.CSEscortSeize, { uid, time }, robUid);
  }

  escortReplay(time: number): void {
    this.#fight(msgEscort.CSEscortReplay, { time }, this.#own.info.logDict[time]?.uid);
  }

  escortGetHelp(time: number, onDone?: () => void): void {
    this.requestOnce(msgEscort.CSEscortGetHelp, { time }, onDone);
  }

  /** Tells the road and the lists that a car is gone. */
  takeOffRoad(carInfo: EscortCarInfo | undefined): void {
    if (carInfo)
      this.dispatchEvent(Events.UserEscortCarChangeEvent, { carInfo, delete: true } satisfies CarRemoval);
  }

  checkEscortRewardRed(): boolean {
    const { car } = this.#own.info;
    return this.activityIsOpen() && (car?.endTime ? !car.isUnderWay : this.runsLeft > 0);
  }

  /** One at a time, and none where it would break into another fight. */
  #fight<Request extends object, Reply extends EscortFight>(
    type: RequestType<Request, Reply>,
    fields: Fields<Request>,
    rivalUid: string | undefined,
    onShown?: () => void,
  ): void {
    const own = this.#own;
    if (own.isAsking || byName('CommonViewUtil')?.isCanEnterBattle() === false) return;
    own.isAsking = true;
    const settle = () => {
      own.isAsking = false;
    };
    const show = (reply: Reply) => {
      settle();
      byName('EscortBattle')?.play(reply, rivalUid);
      onShown?.();
    };
    this.requestOnce(type, fields, show, settle);
  }

  /** No notice tells that a run has ended. */
  #watchDot(): void {
    const isRed = this.checkEscortRewardRed();
    if (isRed !== this.#own.wasRed)
      ServiceCenter.sectService.dispatchEvent(SectServiceEvents.SectRedChangeEvent);
    this.#own.wasRed = isRed;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    escortService: EscortService;
  }
}
registerService('escortService', EscortService, { place: 46 });
