/*
 * Draws the prices, the free mark and the countdown of one kind of summon, and turns taps into
 * requests. The host says which kind it is and when to hold back. A refresh of the call info or a
 * change in the bag redraws everything, while a shop purchase repeats the summon that
 * CallRequestUtil still remembers.
 */
import { CallKind } from '@/core/const/lineup/call';
import { CallServiceEvents } from '@/core/events/lineup/CallServiceEvents';
import { ShopEvents } from '@/core/events/trade/ShopEvents';
import { DateUtil } from '@/core/util/DateUtil';
import { Node, node, Script } from '@/engine';
import { listenToBag } from '@/services/bag/listenToBag';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../kit/CountdownScript';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { CallRequestUtil, CallType } from './CallRequestUtil';

export interface CallButtonsHost {
  kind: CallKind;
  /** While this holds, neither a tap nor a purchase summons. */
  isBusy(): boolean;
  /**
   * Called after a single summon sent while its price was showing; a free one and a ten-fold one
   * skip it.
   */
  onPaidOne?(): void;
}

/** The single and the ten-fold summon of one kind, each under its price. */
export class CallButtonsScript extends Script {
  btnOne = node(Node);
  btnTen = node(Node);
  costOne = node(MaterialCostScript);
  costTen = node(MaterialCostScript);
  boxFree = node(Node);
  labelCountdown = node(CountdownScript);

  /** Set before the buttons are enabled. */
  host!: CallButtonsHost;

  override onEnable(): void {
    const { callService, shopService } = ServiceCenter;
    // A summon that can't be paid waits for the next purchase, and a second quick tap may pay nothing.
    this.onFirstClick(this.btnOne, this.#summon, CallType.One);
    this.onFirstClick(this.btnTen, this.#summon, CallType.Ten);
    this.listen(callService, CallServiceEvents.RefreshCallInfoEvent, this.#draw);
    listenToBag(this, this.#draw);
    this.listen(shopService, ShopEvents.ShopBuyEvent, this.#resume);
    this.#draw();
  }

  #draw(): void {
    const { callService } = ServiceCenter;
    const { kind } = this.host;
    const { isFree, freeTime } = callService.getCallInfo();
    this.costOne.updateMaterial(callService.priceOf(kind, false));
    this.costTen.updateMaterial(callService.priceOf(kind, true));
    // Also the state that #summon reads to decide whether a single summon is free, so hiding this
    // box for looks alone would change what is sent.
    this.boxFree.visible = kind === CallKind.Senior && isFree;
    this.costOne.node.visible = !this.boxFree.visible;
    this.labelCountdown.node.visible = kind === CallKind.Senior && !isFree;
    if (!this.labelCountdown.node.visible) return;
    // The text is made from one second less than the count: 60 is shown as 59.
    const format = (seconds: number) => DateUtil.formartSec(seconds - 1);
    this.labelCountdown.until(freeTime, { format, done: () => this.#draw() });
  }

  #summon(type: CallType): void {
    // Both functions are taken off the host and called without it, so a host must pass ones that
    // don't rely on "this".
    const { kind, isBusy, onPaidOne } = this.host;
    if (isBusy()) return;
    if (type === CallType.Ten) {
      CallRequestUtil.sendCallTenReq(kind);
      return;
    }
    CallRequestUtil.sendCallOneReq(kind, this.boxFree.visible);
    if (!this.boxFree.visible) onPaidOne?.();
  }

  #resume(): void {
    const { callId, callType } = CallRequestUtil;
    // Each enabled panel hears the purchase, and the kind check lets only the matching one go on.
    // The type is compared with undefined because a plain truth test would also drop a type whose
    // value is 0.
    if (callId === this.host.kind && callType !== undefined) this.#summon(callType);
  }
}
