import { onPaper } from '@/core/const/palette';
import { EscortLogType } from '@/core/const/sect/escort';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { escapeMarkup } from '@/engine/text/escapeMarkup';
import type { msgEscort } from '@/generated/messages';
import { ServiceCenter } from '../ServiceCenter';

const ownUid = () => ServiceCenter.playerService.userInfo.uid;

export class EscortCarInfo {
  /** The quality. */
  id = 1;
  lucky = 0;
  /** None for a car that is not on a run. */
  endTime?: number;
  carUid?: number;
  beRob?: boolean;
  sectUid?: string;

  constructor(readonly uid: string) {}

  get define() {
    return ServiceCenter.cfgService.sectContainer.getEscortDefine(this.id)!;
  }

  get isOwn(): boolean {
    return this.uid === ownUid();
  }

  get isUnderWay(): boolean {
    return (this.endTime ?? 0) > ServerTimeUtil.now();
  }

  /** Of another sect, and not robbed yet. */
  get isFairGame(): boolean {
    const { sect } = ServiceCenter.sectService.getUserSectInfo();
    return !this.isOwn && !this.beRob && (!sect || sect.sectUid !== this.sectUid);
  }

  parse(car: msgEscort.Car): this {
    return Object.assign(this, car, { endTime: car.endTime || undefined });
  }
}

/** A robbery that the player did or suffered. */
export class EscortLogInfo {
  type = EscortLogType.Snatch;
  /** The other player, with his name and his sect's. */
  uid = '';
  name = '';
  sectName = '';
  carId = 1;
  carUid?: number;
  isSeize = false;

  constructor(readonly time: number) {}

  parse({ nick, ...fields }: msgEscort.Log): this {
    Object.assign(this, fields);
    if (nick) this.name = nick;
    else if (this.uid)
      ServiceCenter.playerService.queryPlayer(this.uid, { nick: true }, player => {
        this.name = player?.nick ?? this.name;
      });
    return this;
  }

  getLogHtmlTxt(): string {
    const key = this.type === EscortLogType.Snatch ? 'escort.rob2' : 'escort.berob2';
    return LANG(key, escapeMarkup(this.name), onPaper.quality[this.carId + 1], this.carId);
  }
}

type EscortState = Pick<msgEscort.SCEscortQuery, 'car' | 'logDict' | 'carDict' | 'reports'>;

/** The player's car, the cars on the road by their owners, his log by time, and the road's reports. */
export class EscortInfo {
  car?: EscortCarInfo;
  readonly carDict: Record<string, EscortCarInfo> = {};
  readonly logDict: Record<string, EscortLogInfo> = {};
  reports: msgEscort.Report[] = [];

  parse({ car, logDict, carDict, reports }: EscortState): void {
    if (car) {
      this.car = (this.car ?? new EscortCarInfo(ownUid())).parse(car);
      if (this.car.endTime) this.carDict[this.car.uid] = this.car;
    }
    for (const [time, log] of Object.entries(logDict))
      this.logDict[time] = (this.logDict[time] ?? new EscortLogInfo(Number(time))).parse(log);
    for (const [uid, other] of Object.entries(carDict))
      this.carDict[uid] = (this.carDict[uid] ?? new EscortCarInfo(uid)).parse(other);
    if (reports.length > 0) this.reports = [...reports];
  }

  getCarInfoByUid(uid: string): EscortCarInfo | undefined {
    return this.carDict[uid];
  }

  /** The cars that can be robbed: the finest first, and of those the first to arrive. */
  getCarInfos(withOwn = false): EscortCarInfo[] {
    return Object.values(this.carDict)
      .filter(car => (car.isOwn ? withOwn : car.isFairGame && car.isUnderWay && !car.define.isTop))
      .sort((a, b) => b.id - a.id || (a.endTime ?? 0) - (b.endTime ?? 0));
  }

  getLogs(): EscortLogInfo[] {
    return Object.values(this.logDict);
  }

  removeCarInfo(uid: string): void {
    delete this.carDict[uid];
  }

  addLog({ time, log }: msgEscort.SCEscortLog): void {
    this.logDict[time] = new EscortLogInfo(time).parse(log);
  }

  addReport(report: msgEscort.Report): void {
    this.reports.push(report);
  }
}
