/*
 * Keeps the client's record of the weekly tournament and sends its requests. Once the required
 * task is complete, init queries at once, or a later function opening does so after a short delay.
 * The reply builds a fresh record and marks it known; until then notices are dropped. Afterwards
 * notices and replies patch that record, and most of them dispatch an event for pages and red
 * dots. Leaderboards and replays are handed to the caller without being stored.
 */
import { WudaohuiOpenTaskId, WudaohuiStatus } from '@/core/const/contest/wudaohui';
import { TimesId } from '@/core/const/TimesId';
import { WudaohuiServiceEvents as Events } from '@/core/events/contest/WudaohuiServiceEvents';
import { FunctionOpenEvents } from '@/core/events/FunctionOpenEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { timers } from '@/engine/timers';
import { msgWudaohui, type Notices } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { DayTurn } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { WudaohuiInfo } from './WudaohuiInfo';
import { WudaohuiUtil } from './WudaohuiUtil';

export type Leaderboard = Pick<msgWudaohui.SCWudaohuiHotLeadboard, 'ranks' | 'mine'>;

const QUERY_DELAY_MS = 2000;
/**
 * Weekdays run from 1 to 7, so 8 means the Monday after this week. On a Wednesday that is 8 - 3 =
 * 5 days ahead.
 */
const NEXT_MONDAY = 8;
/** A fight and a refresh both put others in the places by which rivals are chosen. */
const RIVALS = ['rivals'] as const;

/** The weekly tournament. Its record is asked for once, when the chain of tasks is far enough; notices keep it true. */
export class WudaohuiService extends ImmediateService {
  readonly #record = this.perLogin(() => ({ info: new WudaohuiInfo(), isAsked: false, isKnown: false }));

  /** Until the query is answered, that of a tournament that has not opened. */
  get info(): WudaohuiInfo {
    return this.#record.info;
  }

  override init(): void {
    // Hands over a function instead of the record, because each query reply replaces the info
    // object and a stored reference would go stale.
    ServiceCenter.cfgService.cfg.live.flowerClaims = () => this.getWudaohuiInfo();
    this.#hearNotices();
    this.listen(ServiceCenter.functionOpenService, FunctionOpenEvents.NewFunctionOpen, () => {
      // The event may come for other functions too; the check lets it pass only while the task is
      // complete and nothing has been asked.
      if (this.#isQueryDue) timers.once(this, QUERY_DELAY_MS, this.wudaohuiQuery);
    });
    if (this.#isQueryDue) this.wudaohuiQuery();
    super.init();
  }

  getWudaohuiInfo(): WudaohuiInfo | undefined {
    // Undefined lets a caller tell a record that hasn't arrived from a tournament that is really
    // unopened, which `info` alone can't show.
    return this.#record.isKnown ? this.info : undefined;
  }

  /** No notice tells that the flowers of the day begin anew. */
  wudaohuiQuery(): void {
    // Set on sending, not on the reply, so a function that opens while the answer is under way
    // doesn't ask a second time.
    this.#record.isAsked = true;
    const keep = (reply: msgWudaohui.SCWudaohuiQuery) => {
      const nextOpenTime = WudaohuiUtil.getTargetServerTime(NEXT_MONDAY, 0, 0);
      // Later sources win: the reply overrides the defaults, and the locally computed opening time
      // overrides both. Nothing of the former record survives, so code should read `info` anew
      // instead of holding it.
      const info = Object.assign(new WudaohuiInfo(), reply, { nextOpenTime });
      Object.assign(this.#record, { info, isKnown: true });
    };
    this.startQuery(msgWudaohui.CSWudaohuiQuery, {}, keep, DayTurn.Reset);
  }

  wudaohuiQualifyingLeadboard(teamId: number | undefined) {
    return this.ask(msgWudaohui.CSWudaohuiQualifyingLeadboard, { teamId });
  }

  wudaohuiHotLeadboard() {
    return this.ask(msgWudaohui.CSWudaohuiHotLeadboard, {});
  }

  wudaohuiChangeEnemy() {
    // Stores the new rivals without an event; a caller that needs to redraw has to wait for the
    // returned request.
    const keep = ({ qualifying }: msgWudaohui.SCWudaohuiChangeEnemy) => this.#keepQualifying(qualifying);
    return this.ask(msgWudaohui.CSWudaohuiChangeEnemy, {}, keep, RIVALS);
  }

  wudaohuiBattle(enemyIdx: number) {
    const keep = ({ qualifying }: msgWudaohui.SCWudaohuiBattle) => this.#keepQualifying(qualifying);
    return this.ask(msgWudaohui.CSWudaohuiBattle, { enemyIdx }, keep, RIVALS);
  }

  wudaohuiReplay(reportId: number) {
    return this.ask(msgWudaohui.CSWudaohuiReplay, { reportId });
  }

  wudaohuiFlower(tarUid: string, num: number) {
    const keep = ({ flower, todayFlower }: msgWudaohui.SCWudaohuiFlower) => {
      // The reply carries totals, which replace the held counts and aren't added to them.
      Object.assign(this.info, { flower, todayFlower });
      Tips.shared.showTips(LANG('wudaohui.giveflowersuccess'));
      this.dispatchEvent(Events.WudaohuiOperateEvent, tarUid);
    };
    return this.ask(msgWudaohui.CSWudaohuiFlower, { tarUid, num }, keep, ['flowers', tarUid]);
  }

  wudaohuiFlowerReward(id: number) {
    return this.ask(msgWudaohui.CSWudaohuiFlowerReward, { id }, ({ flowerGotIds, awards }) => {
      // The list is replaced before the event goes out, so a check run by a listener no longer
      // counts the claimed reward.
      this.info.flowerGotIds = flowerGotIds;
      Tips.shared.showMaterials(awards);
      this.dispatchEvent(Events.WudaohuiFlowerRewardEvent);
    });
  }

  wudaohuiTodayFlowerReward(id: number) {
    return this.ask(msgWudaohui.CSWudaohuiTodayFlowerReward, { id }, ({ todayFlowerGotIds, awards }) => {
      this.info.todayFlowerGotIds = todayFlowerGotIds;
      Tips.shared.showMaterials(awards);
      // The same event as for the other flower rewards, so one listener serves both kinds.
      this.dispatchEvent(Events.WudaohuiFlowerRewardEvent);
    });
  }

  /** Sends the whole new forecast. */
  wudaohuiFans8(idol8Dict: Record<string, number>) {
    const keep = (reply: msgWudaohui.SCWudaohuiFans8) => {
      // Keeps the forecast as the server returns it, not the one that was sent.
      this.info.idol8Dict = reply.idol8Dict;
      this.dispatchEvent(Events.WudaohuiOperateEvent);
    };
    return this.ask(msgWudaohui.CSWudaohuiFans8, { idol8Dict }, keep, ['best eight']);
  }

  /** Without a uid the forecast is withdrawn. */
  wudaohuiFansKing(tarUid: string | undefined) {
    const keep = ({ idolKing }: msgWudaohui.SCWudaohuiFansKing) => {
      this.info.idolKing = idolKing;
      this.dispatchEvent(Events.WudaohuiOperateEvent);
    };
    return this.ask(msgWudaohui.CSWudaohuiFansKing, { tarUid }, keep, ['champion']);
  }

  /** A tap on the champion's statue, which is only there to be seen. */
  enterChampionView(_isRobot?: boolean): void {}

  checkWudaohuiYuxuanBattleRed(): boolean {
    const isQualifying = this.info.status === WudaohuiStatus.Qualifying;
    // Free fights left over after the qualifying stage don't light the dot.
    return isQualifying && ServiceCenter.timesService.getSubNumById(TimesId.WudaohuiFree) > 0;
  }

  checkWudaohuiFlowerRed(): boolean {
    const { isRunning, flower, flowerGotIds } = this.info;
    const rows = ServiceCenter.cfgService.wudaohuiContainer.flowerMap.values();
    // A row's id is also the number of flowers it asks for. With 100 given and 50 claimed, row 100
    // lights the dot, while rows 50 and 200 don't.
    return isRunning && rows.some(({ cfgData: { id } }) => id <= flower && !flowerGotIds.includes(id));
  }

  checkWudaohuiTodayFlowerRed(): boolean {
    return this.info.isRunning && WudaohuiUtil.getTodayFlowerIds().length > 0;
  }

  get #isQueryDue(): boolean {
    return !this.#record.isAsked && ServiceCenter.taskService.hasTaskComplete(WudaohuiOpenTaskId);
  }

  #keepQualifying(qualifying: WudaohuiInfo['qualifying']): void {
    this.info.qualifying = qualifying;
  }

  #hearNotices(): void {
    this.#hear('SCWudaohuiStatus', Events.WudaohuiChangeStatusEvent, ({ status }) => {
      this.info.status = status;
      // The status has to be stored first, since isRunning reads it. The reset clears popularity,
      // flower counts, claims and the champion forecast; the brackets and the best eight forecast
      // stay.
      if (!this.info.isRunning) this.info.resetEdition();
    });
    this.#hear('SCWudaohuiQualifying', Events.WudaohuiChangeQualifyingEvent, ({ qualifying }) => {
      this.info.qualifying = qualifying;
    });
    this.#hear('SCWudaohuiKnockout', Events.WudaohuiChangeKnockoutEvent, ({ knockout, status }) => {
      // Compared before the assignment, after which the two would always be equal. On a change the
      // status event goes out first, then the knockout event from #hear.
      const isNewStatus = status !== this.info.status;
      Object.assign(this.info, { knockout, status });
      if (isNewStatus) this.dispatchEvent(Events.WudaohuiChangeStatusEvent);
    });
    // Without a keep function the notice changes nothing in the record and only raises its event.
    this.#hear('SCWudaohuiKnockoutBattle', Events.WudaohuiKnockoutBattleEvent);
    this.#hear('SCWudaohuiKingUid', Events.WudaohuiChangeKingUidEvent, ({ kingUid }) => {
      this.info.kingUid = kingUid;
    });
    this.#hear('SCWudaohuiHot', Events.WudaohuiChangeHotEvent, ({ hot }) => {
      this.info.hot = hot;
    });
  }

  #hear<Name extends keyof Notices>(name: Name, event: string, keep?: (notice: Notices[Name]) => void): void {
    this.onNotice(name, notice => {
      // Before the query is answered, a notice would patch a placeholder that the reply then
      // throws away.
      if (!this.#record.isKnown) return;
      // State first, event second, so listeners read what the notice brought.
      keep?.(notice);
      this.dispatchEvent(event);
    });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    wudaohuiService: WudaohuiService;
  }
}
registerService('wudaohuiService', WudaohuiService, { place: 62 });
