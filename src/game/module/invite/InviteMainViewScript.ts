/*
 * Runs a window in which the player shares, waits and claims a reward. Its state isn't kept here:
 * each draw reads the activity record, the remaining times and the server clock anew. A press
 * reads the same sources, so it acts on the present state even if the caption is up to a second
 * old.
 */
import { ActType } from '@/core/const/activity/activity';
import { BehaviorFrom, BranchStep } from '@/core/const/login';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Button, Label, node, timers } from '@/engine';
import { GameManager } from '@/game/GameManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ActivityViewBase } from '../activity/ActivityViewBase';
import { MaterialListScript } from '../material/MaterialListScript';

const platform = () => GameManager.getInstance().currentSDK;

/** A reward for each of the day's shares, with a wait between them. The platform's adapter reports the share. */
export class InviteMainViewScript extends ActivityViewBase {
  labelHeading = node(Label);
  rewards = node(MaterialListScript);
  btnAct = node(Button);

  protected readonly actType = ActType.ActType32;

  get #row() {
    return ServiceCenter.cfgService.activityContainer.getAct32Define(this.actId)!.cfgData;
  }

  get #sharesLeft(): number {
    return ServiceCenter.timesService.getSubNumById(this.#row.times);
  }

  /**
   * The end of the wait in server time, or undefined once it is over or if there is none, so that
   * callers can simply test it for truth.
   */
  get #waitEnd(): number | undefined {
    const cd = this.record.act32?.cd ?? 0;
    return cd > ServerTimeUtil.now() ? cd : undefined;
  }

  override onAwake(): void {
    this.onClick(this.btnAct, this.#press);
  }

  override onEnable(): void {
    platform()?.reportUserBehavior(BehaviorFrom.Resource, BranchStep.Shown);
    this.rewards.updateReward(this.#row.reward);
    // The end of a wait is found by comparing clocks, so drawing each second both moves the
    // countdown and brings the invitation back.
    timers.every(this, DateUtil.TimeSecond, this.draw);
    super.onEnable();
  }

  protected draw(): void {
    const [left, waitEnd] = [this.#sharesLeft, this.#waitEnd];
    const canClaim = this.record.act32?.canClaims;
    const most = ServiceCenter.timesService.getTimesMax(this.#row.times);
    this.labelHeading.text = `${LANG('share.times')}${left}/${most}`;
    // With no shares left the button stays lit while a reward is waiting, or the last one couldn't
    // be claimed.
    this.btnAct.greyedOut = !canClaim && left === 0;
    if (canClaim) this.btnAct.caption = LANG('Common.Reward');
    else if (waitEnd && left > 0) this.btnAct.caption = minutesUntil(waitEnd);
    else this.btnAct.caption = LANG('share.invite');
  }

  #press(): void {
    if (this.record.act32?.canClaims) {
      ServiceCenter.activityService.activityAct32Claim(this.actId);
    } else if (!this.#waitEnd && this.#sharesLeft > 0) {
      platform()?.shareMsg(BehaviorFrom.Resource);
      platform()?.reportUserBehavior(BehaviorFrom.Resource, BranchStep.Asked);
    }
  }
}

/**
 * Rounds up, so 200 ms still show as one second and not as zero. Only the last five characters are
 * kept, which drops any hours in front.
 */
function minutesUntil(time: number): string {
  const seconds = Math.ceil((time - ServerTimeUtil.now()) / DateUtil.TimeSecond);
  return DateUtil.formartSec(seconds).slice(-'mm:ss'.length);
}
