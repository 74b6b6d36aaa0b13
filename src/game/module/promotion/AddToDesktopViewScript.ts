/*
 * Shows the reward of an activity and one button that either asks the platform for the favour or
 * claims the reward, depending on the activity's record. Changes of the activities lead to a
 * redraw, so the button follows the record without keeping a state of its own. A subclass changes
 * the captions and the request by overriding caption and askPlatform.
 */
import { ActivityState } from '@/core/const/activity/activity';
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Button, node } from '@/engine';
import { GameManager } from '@/game/GameManager';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { ActivityPageArgs } from '../activity/ActivityBaseScript';
import { listenToActivities } from '../activity/follow';
import { MaterialListScript } from '../material/MaterialListScript';

/** A reward, once, for a shortcut to the game. The platform's adapter reports the deed; the claim ends the activity. */
export class AddToDesktopViewScript extends ViewScriptBase<ActivityPageArgs> {
  rewards = node(MaterialListScript);
  btnAct = node(Button);

  /**
   * Looked up at each use, because the record can change while the window is open; it may also be
   * missing.
   */
  get #record() {
    return ServiceCenter.activityService.getActivityDataByActId(this.args.actId);
  }

  override onAwake(): void {
    this.onClick(this.btnAct, this.#press);
  }

  override onEnable(): void {
    const row = ServiceCenter.cfgService.activityContainer.getActPromotionDefine(this.args.actId);
    // The reward comes from the config and is set once, while #draw repeats with each change.
    if (row) this.rewards.updateReward(row.cfgData.reward);
    listenToActivities(this, this.#draw);
    this.#draw();
  }

  protected caption(isDone: boolean): string {
    return isDone ? LANG('share.added') : LANG('share.add');
  }

  protected askPlatform(): void {
    // Does nothing where no SDK is present.
    GameManager.getInstance().currentSDK?.addToDesktop();
  }

  #draw(): void {
    const isDone = this.#record?.status === ActivityState.End;
    // The end of the activity outweighs a claim that is still marked as open.
    const canClaim = !isDone && this.#record?.actPromotion?.canClaims;
    this.btnAct.caption = canClaim ? LANG('Common.Reward') : this.caption(isDone);
    this.btnAct.greyedOut = isDone;
  }

  #press(): void {
    // Decided by the record at the moment of the press, not by the caption drawn last.
    if (this.#record?.actPromotion?.canClaims) ServiceCenter.activityService.promotionClaims(this.args.actId);
    else this.askPlatform();
  }
}

/**
 * Also types the arguments of the subscribing window, whose script inherits them from this class.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.AddToDesktopView]: ActivityPageArgs;
    [LocationIds.Activity.SubscribeView]: ActivityPageArgs;
  }
}
