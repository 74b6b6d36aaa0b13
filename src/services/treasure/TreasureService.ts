/*
 * Holds the current dragon palace run and the last battle reply for the login, and sends the
 * requests that change them. The replies to entering, fighting, blessings, revival and reset, like
 * the pushed notice, pass through #keep, which swaps in the whole run and then dispatches one
 * event, so listeners read the new state. The query sent from init stores the run without that
 * event.
 */
import { REVIVES_A_RUN } from '@/core/const/adventure/copy';
import { TimesId } from '@/core/const/TimesId';
import { TreasureEventNames } from '@/core/events/adventure/TreasureEventNames';
import { msgLonggong } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';

type Run = msgLonggong.Longgong;
type BattleReply = msgLonggong.SCLonggongBattle;

/** The treasure copy in the dragon palace. */
export class TreasureService extends ServiceBase {
  readonly #treasure = this.perLogin((): { run?: Run; lastBattle?: BattleReply } => ({}));

  override init(): void {
    super.init();
    // #keep is an arrow field, so it can be handed over bare and still reach this instance.
    this.onNotice('SCLonggongNotify', this.#keep);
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

  get runsLeft(): number {
    return ServiceCenter.timesService.getSubNumById(TimesId.Longgong);
  }

  get revivesLeft(): number {
    // Without a run nothing counts as used, which gives the full allowance. The floor of 0 covers
    // a larger count: 3 allowed and 4 used gives 0, not -1.
    return Math.max(0, REVIVES_A_RUN - (this.#treasure.run?.reliveNum ?? 0));
  }

  checkLonggongTimes(): boolean {
    // A run already joined can be continued even when the counter has reached 0.
    return Boolean(this.#treasure.run?.isJoin) || this.runsLeft > 0;
  }

  checkReliveRedBall(): boolean {
    // Without a run the length is undefined, which reads as false.
    return Boolean(this.#treasure.run?.deadUnits.length) && this.revivesLeft > 0;
  }

  enterCopy(longgongId: number) {
    return this.ask(msgLonggong.CSLonggongEnter, { longgongId }, this.#keep);
  }

  battle() {
    return this.ask(msgLonggong.CSLonggongBattle, {}, reply => {
      // Stored before #keep dispatches, so a listener to that event already finds this battle.
      this.#treasure.lastBattle = reply;
      this.#keep(reply);
    });
  }

  selectZhufu(zhufuId: number) {
    // Uses the same key as refresh(), since a redraw changes the blessings that this choice is
    // made from.
    return this.ask(msgLonggong.CSLonggongZhufu, { zhufuId }, this.#keep, ['blessings']);
  }

  /** Draws other blessings to choose from. */
  refresh() {
    return this.ask(msgLonggong.CSLonggongZhufuRefresh, {}, this.#keep, ['blessings']);
  }

  relive(deadIdx: number) {
    return this.ask(msgLonggong.CSLonggongRelive, { deadIdx }, this.#keep, ['treasury revival']);
  }

  resetCopy() {
    return this.ask(msgLonggong.CSLonggongReset, {}, this.#keep);
  }

  /** Every message carries the run whole. */
  readonly #keep = ({ longgong }: { longgong: Run }) => {
    this.#treasure.run = longgong;
    this.dispatchEvent(TreasureEventNames.LongGongNotice);
  };
}

declare module '@/services/ServiceCenter' {
  interface Services {
    treasureService: TreasureService;
  }
}
registerService('treasureService', TreasureService, { place: 32 });
