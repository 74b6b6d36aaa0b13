/*
 * Sends the summon, exchange and claim requests, stores what each reply carries in the login's
 * CallInfo and announces the change with RefreshCallInfoEvent. The start query and the senior
 * summon parse their whole reply through #keep, which also sets the alarm for the next free
 * summon; the other replies write single fields. Both summons then pass their awards to the result
 * window, or to a tip when that window does not open. The red-dot checks read the same record, so
 * a reply has to be stored before it is announced.
 */
import { byName } from '@/core/byName';
import { GetHeroViewType } from '@/core/const/battle/battle';
import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { CallKind } from '@/core/const/lineup/call';
import { CallServiceEvents } from '@/core/events/lineup/CallServiceEvents';
import { Tips } from '@/core/Tips';
import { alarm } from '@/core/util/alarm';
import { msgZhaohuan } from '@/generated/messages';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';
import { CallInfo } from './CallInfo';

/** One summon at a time: the window of its result has room for the cards of one. */
const SUMMON = ['summon'] as const;
const RESULT = LocationIds.Call.CallSuccessView;

/** Summoning, and the book of the hero families collected. */
export class CallService extends ServiceBase {
  readonly #records = this.perLogin(() => ({ info: new CallInfo() }));
  /** The server says nothing when the free summon comes due. */
  readonly #freeAt = alarm(this, () => this.#announce());

  override init(): void {
    super.init();
    this.onNotice('SCZhaohuanHandbooks', ({ handbooks }) => {
      this.getCallInfo().handbooks = handbooks;
    });
    // Asked once the notice handler is in place, so a handbook change that arrives while the query
    // is under way still finds its listener.
    this.zhaohuanQuery();
  }

  getCallInfo(): CallInfo {
    return this.#records.info;
  }

  zhaohuanQuery(): void {
    this.startQuery(msgZhaohuan.CSZhaohuanQuery, undefined, reply => this.#keep(reply));
  }

  zhaohuanFriendlyCall(isTan: boolean) {
    // Only the score is taken from this reply, so the free-summon alarm keeps the time it had.
    const keep = ({ score, awards }: msgZhaohuan.SCZhaohuanFriendlyCall) => {
      this.getCallInfo().score = score;
      this.#announce();
      void this.showCallSuccessView(isTan, awards, CallKind.Friendly);
    };
    return this.ask(msgZhaohuan.CSZhaohuanFriendlyCall, { isTan }, keep, SUMMON);
  }

  zhaohuanSuperbCall(isTan: boolean) {
    const keep = (reply: msgZhaohuan.SCZhaohuanSuperbCall) => {
      // This reply is parsed like the start query's, so a summon that moves the free time also
      // sets the alarm anew.
      this.#keep(reply);
      this.#announce();
      void this.showCallSuccessView(isTan, reply.awards, CallKind.Senior);
    };
    return this.ask(msgZhaohuan.CSZhaohuanSuperbCall, { isTan }, keep, SUMMON);
  }

  zhaohuanScoreExchange() {
    // Only the first award is shown as a hero; with an empty award list the score is still stored
    // and announced.
    return this.ask(msgZhaohuan.CSZhaohuanScoreExchange, undefined, ({ score, awards: [hero] }) => {
      this.getCallInfo().score = score;
      this.#announce();
      if (hero) byName('CommonViewUtil')?.showCommonGetHeroView(GetHeroViewType.HuoBanHuode, hero.id);
    });
  }

  zhaohuanActivateClaims(sameId: number) {
    return this.ask(msgZhaohuan.CSZhaohuanActivateClaims, { sameId }, ({ activates, awards }) => {
      this.getCallInfo().activates = activates;
      Tips.shared.showMaterials(awards);
      this.#announce();
    });
  }

  /**
   * A result window that is already open gets the new awards by event and is not opened again.
   * Without a window manager, or when the window fails to show, the awards appear as a tip, so the
   * player sees them either way.
   */
  async showCallSuccessView(isTan: boolean, awards: readonly ItemRef[], callId: CallKind): Promise<void> {
    if (windows()?.isLoctionOpen(RESULT))
      this.dispatchEvent(CallServiceEvents.RefreshCallSuccessScriptEvent, { isTan, awards });
    else if (!(await windows()?.showLocationView(RESULT, { isTan, awards, callId })))
      Tips.shared.showMaterials(awards);
  }

  /**
   * The kind must have a row in the call table; without one this throws.
   */
  priceOf(kind: CallKind, isTan: boolean): ItemRef {
    return ServiceCenter.cfgService.activityContainer.getCallDefine(kind)!.priceOf(isTan);
  }

  checkCallScoreRed(): boolean {
    return this.getCallInfo().score >= GameConst.zhaohuan_score_max;
  }

  checkCallActivateRed(): boolean {
    const info = this.getCallInfo();
    return info.getHandbookInfosByQuals().some(hero => info.canClaim(hero));
  }

  checkCallRedState(): boolean {
    // Looks at the prices of both kinds with isTan false. A count equal to the price is enough:
    // for a price of 5, a bag with 5 lights the dot and one with 4 does not.
    const prices = [CallKind.Friendly, CallKind.Senior].map(kind => this.priceOf(kind, false));
    return this.getCallInfo().isFree || prices.some(price => MaterialUtil.getMeterialCount(price) >= price.n);
  }

  #keep(record: Parameters<CallInfo['parse']>[0]): void {
    this.#freeAt(this.getCallInfo().parse(record).freeTime);
  }

  #announce(): void {
    this.dispatchEvent(CallServiceEvents.RefreshCallInfoEvent);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    callService: CallService;
  }
}
registerService('callService', CallService, { place: 54 });
