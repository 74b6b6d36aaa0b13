/*
 * Shows how the player's run stands and lets him claim its reward. Nothing of the run is kept
 * here: events and the end of the countdown lead to #showState, which reads the services again.
 * The reports go their own way and are drawn after a short wait. A claim leads on to the window
 * for the next run, if one is left, and this window closes behind it.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { EscortServiceEvents } from '@/core/events/sect/EscortServiceEvents';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, timers } from '@/engine';
import { ChatSystemListScript } from '@/framework/ui/list/ChatSystemListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../kit/CountdownScript';
import { MaterialListScript } from '../material/MaterialListScript';
import { SectViewBase } from '../sect/SectViewBase';
import { EscortUtil, type ReportEntry } from './EscortUtil';

const { Sect } = LocationIds;
const REPORTS_AFTER_MS = 500;

/** The road with its cars and reports, and the reward of the player's run. */
export class EscortMainScript extends SectViewBase {
  btnCarList = node(Node);
  btnLog = node(Node);
  reports = node(ChatSystemListScript<ReportEntry>);
  rewards = node(MaterialListScript);
  imageEscort = node(Node);
  runTime = node(CountdownScript);
  imageLoss = node(Node);
  labelLoss = node(Label);
  labelRobTimes = node(Label);
  labelNoTimes = node(Label);

  override onEnable(): void {
    const { escortService, timesService } = ServiceCenter;
    this.onClick(this.btnCarList, () => LocationUtil.shared.showLocationView(Sect.EscortCarListView));
    this.onClick(this.btnLog, () => LocationUtil.shared.showLocationView(Sect.EscortLogView));
    this.onClick(this.imageEscort, this.#onClaim);
    this.listen(escortService, EscortServiceEvents.UserEscortCarChangeEvent, this.#showState);
    this.listen(escortService, EscortServiceEvents.EscortLogRefreshEvent, this.#showState);
    this.listen(escortService, EscortServiceEvents.EscortReportRefreshEvent, this.#awaitReports);
    this.listen(timesService, TimesServiceEvents.RefreshTimes, this.#showState);
    this.runTime.pattern = `${LANG('escort.husongtime')}:{p0}`;
    // Without a car or an end time the countdown is given 0. At its end the state is drawn anew,
    // so that the button's grey is judged again without waiting for an event.
    this.runTime.until(this.#car?.endTime ?? 0, { done: () => this.#showState() });
    if (this.#car) this.rewards.updateReward(this.#car.define.cfgData.reward);
    this.#showState();
    this.#awaitReports();
  }

  get #car() {
    return ServiceCenter.escortService.getEscortInfo().car;
  }

  #showState(): void {
    const car = this.#car;
    // A run that waits for its claim still has an end time, so the last one of the day can be
    // claimed: with 0 runs left and an end time set, the button is shown and not the note.
    const isDoneForToday = !car?.endTime && ServiceCenter.escortService.runsLeft <= 0;
    this.labelRobTimes.text = ServiceCenter.timesService.getSubNumById(TimesId.EscortRob);
    this.imageEscort.visible = !isDoneForToday;
    this.labelNoTimes.visible = isDoneForToday;
    // Grey does not lock the button; a tap during the run still reaches #onClaim, which answers
    // with a tip.
    this.imageEscort.grey = this.runTime.node.visible = car?.isUnderWay ?? false;
    this.imageLoss.visible = EscortUtil.carIsSnatch();
    // Rounded, as a share times 100 may miss the whole number: 0.07 gives 7.000000000000001, shown
    // as -7%.
    this.labelLoss.text = `-${Math.round(100 * (car?.define.cfgData.rob ?? 0))}%`;
  }

  #awaitReports(): void {
    timers.once(this, REPORTS_AFTER_MS, this.#showReports);
  }

  #showReports(): void {
    this.reports.setParam(EscortUtil.getCarLogDatas(), false, false, false);
  }

  async #onClaim(): Promise<void> {
    if (!this.#car?.endTime) return;
    if (this.#car.isUnderWay) Tips.shared.showTips(LANG('escort.rewardtips'));
    else await ServiceCenter.escortService.escortClaim(this.whileEnabled(() => this.#offerNextRun()));
  }

  /**
   * With no run left this window stays open, and #showState puts the note in the button's place.
   */
  #offerNextRun(): void {
    if (ServiceCenter.escortService.runsLeft > 0)
      LocationUtil.shared.showLocationView(Sect.EscortUpgradeView, {}, () => this.close());
  }
}
