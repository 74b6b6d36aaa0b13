import { REVIVES_A_RUN } from '@/core/const/adventure/copy';
import { TimesId } from '@/core/const/TimesId';
import { TreasureEventNames } from '@/core/events/adventure/TreasureEventNames';
import { msgLonggong } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';

type Handler = () => void;
type Run = msgLonggong.Longgong;
type BattleReply = msgLonggong.SCLonggongBattle;

/** The treasure copy in the dragon palace. */
export class TreasureService extends ServiceBase {
  readonly #treasure = this.perLogin((): { run?: Run; lastBattle?: BattleReply } => ({}));

  override init(): void {
    super.init();
    this.onNotice('SCLonggongNotify', this.#keeping());
    this.startQuery(msgLonggong.CSLonggongQuery, {}, ({ longgong }) => {
      this.#treasure.run = longgong;
    });
  }

  /** None until the server has answered. */
  getLonggongInfo(): Run | undefined {
    return this.#treasure.run;
  }

  getLonggongBattle(): BattleReply | undefined {
    return this.#treasure.lastBattle;
  }

  /** Today's, with the one that the supreme card adds. */
  get runsLeft(): number {
    const { cfgService, playerService, timesService } = ServiceCenter;
    const card = playerService.userInfo.hasZhiZun() ? cfgService.vipTaskContainer.getZhiZun() : undefined;
    const used = timesService.getTimesById(TimesId.Longgong)?.num ?? 0;
    return Math.max(0, timesService.getTimesMax(TimesId.Longgong) + (card?.cfgData.longgong ?? 0) - used);
  }

  get revivesLeft(): number {
    return Math.max(0, REVIVES_A_RUN - (this.#treasure.run?.reliveNum ?? 0));
  }

  checkLonggongTimes(): boolean {
    return Boolean(this.#treasure.run?.isJoin) || this.runsLeft > 0;
  }

  checkReliveRedBall(): boolean {
    return Boolean(this.#treasure.run?.deadUnits.length) && this.revivesLeft > 0;
  }

  enterCopy(longgongId: number, onDone: (run: Run) => void, onFailed?: Handler): void {
    const keep = this.#keeping(({ longgong }) => onDone(longgong));
    this.request(msgLonggong.CSLonggongEnter, { longgongId }, keep, onFailed, onFailed);
  }

  battle(show: (reply: BattleReply) => void, onFailed?: Handler): void {
    const keep = (reply: BattleReply) => {
      this.#treasure.lastBattle = reply;
      this.#keeping(show)(reply);
    };
    this.requestOnce(msgLonggong.CSLonggongBattle, {}, keep, onFailed);
  }

  selectZhufu(zhufuId: number, onDone?: Handler): void {
    this.requestOnce(msgLonggong.CSLonggongZhufu, { zhufuId }, this.#keeping(onDone));
  }

  /** Draws other blessings to choose from. */
  refresh(onDone?: Handler): void {
    this.requestOnce(msgLonggong.CSLonggongZhufuRefresh, {}, this.#keeping(onDone));
  }

  relive(deadIdx: number, onDone?: Handler): void {
    this.requestOnce(msgLonggong.CSLonggongRelive, { deadIdx }, this.#keeping(onDone));
  }

  resetCopy(onDone?: Handler): void {
    this.requestOnce(msgLonggong.CSLonggongReset, {}, this.#keeping(onDone));
  }

  /** Every message carries the run whole. */
  #keeping<Message extends { longgong: Run }>(then?: (message: Message) => void) {
    return (message: Message) => {
      this.#treasure.run = message.longgong;
      this.dispatchEvent(TreasureEventNames.LongGongNotice);
      then?.(message);
    };
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    treasureService: TreasureService;
  }
}
registerService('treasureService', TreasureService, { place: 32 });
