import { byName } from '@/core/byName';
import { ActType } from '@/core/const/activity/activity';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { EscortServiceEvents as Events } from '@/core/events/sect/EscortServiceEvents';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { alarm } from '@/core/util/alarm';
import { msgEscort } from '@/generated/messages';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';
import { type EscortCarInfo, EscortInfo } from './EscortInfo';

/** What is done with the own car, one at a time. */
const CAR = ['car'] as const;

/** What the car event carries when a car leaves the road. */
export interface CarRemoval {
  carInfo: EscortCarInfo;
  delete: true;
}

/** The answer to a robbery, a seize or a replay. */
export type EscortFight = Pick<msgEscort.SCEscortRob, 'battle' | 'awards'>;

/** The player's escort car and the others on the road. */
export class EscortService extends ServiceBase {
  readonly #own = this.perLogin(() => ({ info: new EscortInfo() }));
  /** No notice tells that a run has ended. */
  readonly #arrivesAt = alarm(this, () => this.#refreshDots());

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
    this.startQuery(msgEscort.CSEscortQuery, {}, reply => this.#keep(reply));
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

  /** Opens the road, or the car's upgrade for a player who can still start a run; answers once he is back from there. */
  async enter(): Promise<void> {
    if (!this.activityIsOpen()) {
      Tips.shared.showTips(LANG('activity.actescort'));
      return;
    }
    if (!(await this.escortQuery())) return;
    const canStart = !this.#own.info.car?.endTime && this.runsLeft > 0;
    const view = canStart ? LocationIds.Sect.EscortUpgradeView : LocationIds.Sect.EscortMainView;
    windows()?.showOnce(view);
    await windows()?.untilClosed(view);
  }

  escortQuery() {
    return this.ask(msgEscort.CSEscortQuery, {}, reply => this.#keep(reply));
  }

  escortUpgrade(isTop: boolean) {
    return this.ask(msgEscort.CSEscortUpgrade, { isTop }, reply => this.#keep(reply), CAR);
  }

  escortStart() {
    const keep = (reply: msgEscort.SCEscortStart) => {
      this.#keep(reply);
      this.dispatchEvent(Events.UserEscortCarChangeEvent);
    };
    return this.ask(msgEscort.CSEscortStart, {}, keep, CAR);
  }

  /** `onClosed` runs once the reward panel has closed, in whatever way. */
  escortClaim(onClosed?: () => void) {
    return this.ask(msgEscort.CSEscortClaim, {}, reply => {
      const { info } = this.#own;
      if (info.car) info.car.endTime = undefined;
      this.#keep(reply);
      void byName('CommonViewUtil')?.showRewardPanel({ materials: reply.awards }).then(onClosed);
      this.takeOffRoad(info.car);
      this.#refreshDots();
    });
  }

  async escortRob(uid: string): Promise<void> {
    if (ServiceCenter.sectService.getUserSectInfo().isMeSectMember(uid)) {
      Tips.shared.showTips(LANG('sect.sectescorttips1'));
      return;
    }
    if (await this.#fight(msgEscort.CSEscortRob, { uid }, uid))
      this.takeOffRoad(this.#own.info.getCarInfoByUid(uid));
  }

  /** Fights the robber of a line in the log of `uid`: the player's own, or a sect mate's. */
  escortSeize(uid: string, time: number, robUid = this.#own.info.logDict[time]?.uid) {
    return this.#fight(msgEscort.CSEscortSeize, { uid, time }, robUid);
  }

  escortReplay(time: number) {
    return this.#fight(msgEscort.CSEscortReplay, { time }, this.#own.info.logDict[time]?.uid);
  }

  escortGetHelp(time: number) {
    return this.ask(msgEscort.CSEscortGetHelp, { time });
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
  async #fight<Request extends object, Reply extends EscortFight>(
    type: RequestType<Request, Reply>,
    fields: Fields<Request>,
    rivalUid: string | undefined,
  ): Promise<boolean> {
    if (byName('CommonViewUtil')?.isCanEnterBattle() === false) return false;
    const play = (reply: Reply) => void byName('EscortBattle')?.play(reply, rivalUid);
    return (await this.ask(type, fields, play, ['road fight'])) !== undefined;
  }

  #keep(reply: Parameters<EscortInfo['parse']>[0]): void {
    const { info } = this.#own;
    info.parse(reply);
    if (info.car?.endTime) this.#arrivesAt(info.car.endTime);
  }

  #refreshDots(): void {
    ServiceCenter.sectService.dispatchEvent(SectServiceEvents.SectRedChangeEvent);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    escortService: EscortService;
  }
}
registerService('escortService', EscortService, { place: 46 });
