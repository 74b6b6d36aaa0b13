/*
 * Links a pair of summon buttons to one kind of summon and shows the promise for the coming ones.
 * The buttons get their host once, on awake, while the promise is redrawn on each enable and each
 * refresh of the call info.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { CallKind } from '@/core/const/lineup/call';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { CallServiceEvents } from '@/core/events/lineup/CallServiceEvents';
import { Image, Label, node, optional, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CallButtonsScript } from './CallButtonsScript';

const PROMISES = {
  first: 'atlas/mall/wz_ssrk.png',
  later: 'atlas/mall/wz_nci.png',
  now: 'atlas/mall/wz_bcbc.png',
};

/** The panel of one kind of summon. The senior one also tells what the next summons are certain to bring. */
export class CallItemScript extends Script {
  buttons = node(CallButtonsScript);
  imagePromise = optional(Image);
  labelSuperbNum = optional(Label);

  callId = CallKind.Friendly;

  /**
   * The buttons read their host as soon as they are enabled, so it is set here rather than in
   * onEnable. The kind is copied, so callId must have its final value by now.
   */
  override onAwake(): void {
    this.buttons.host = {
      kind: this.callId,
      isBusy: () => LocationUtil.shared.isLoctionOpen(LocationIds.Call.CallSuccessView),
      onPaidOne: () => GuideManager.getInstance().onTrigger(GuideTrigger.TriggerFreeZhaohuanClick),
    };
  }

  override onEnable(): void {
    this.listen(ServiceCenter.callService, CallServiceEvents.RefreshCallInfoEvent, this.#showPromise);
    this.#showPromise();
  }

  #showPromise(): void {
    // A panel without these two nodes has no promise to show.
    if (!this.imagePromise || !this.labelSuperbNum) return;
    const { superbNum } = ServiceCenter.callService.getCallInfo();
    // The summons left before the certain one: a superbNum of 5 gives 4 with the "later" picture,
    // and 1 gives 0 with "now" and no number. Undefined gives -1, which hides the number too,
    // under the "first" picture.
    const before = (superbNum ?? 0) - 1;
    const counted = before > 0 ? PROMISES.later : PROMISES.now;
    this.imagePromise.skin = superbNum === undefined ? PROMISES.first : counted;
    this.labelSuperbNum.visible = before > 0;
    this.labelSuperbNum.text = before;
  }
}
