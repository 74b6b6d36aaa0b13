/*
 * Shows a banner for a world event with its name, its state and a clock running down.
 * `announcement` works out afresh which event counts, and the drawing, the `visible` getter and
 * the click each ask it, so no stored event can go stale. The banner is redrawn every second and
 * whenever the activities are refreshed, and it moves when the function hint appears or goes.
 */
import type { Act29Define } from '@/config/rows/activityTypes';
import { ActType } from '@/core/const/activity/activity';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { TaskServiceEventNames } from '@/core/events/adventure/TaskServiceEventNames';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { daysAndClock } from '@/core/util/daysAndClock';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Label, Node, node, Script, timers } from '@/engine';
import { AlertAnswer, AlertUtil } from '@/game/view/AlertUtil';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

const SECT_GUARD_PREVIEW = 10708;

interface Announcement {
  /** The activity whose end is counted down to: the event itself, or the preview that ends as the event begins. */
  actId: number;
  isRunning: boolean;
  row: Act29Define['cfgData'];
}

/** Announces the world event that is running or comes next. */
export class ActivityPreviewScript extends Script {
  boxMain = node(Node);
  labelActName = node(Label);
  labelActDec = node(Label);
  labelSubTime = node(Label);

  /** Reading tells whether it has something to show; writing shows or hides it. */
  get visible(): boolean {
    // This asks the data and not the node, so it can still be true after `visible` was set to
    // false.
    return announcement() !== undefined;
  }
  set visible(shown: boolean) {
    this.node.visible = shown;
  }

  override onAwake(): void {
    this.onClick(this.boxMain, this.#go);
    this.listen(ServiceCenter.activityService, ActivityServiceEvents.ActivityInfoRefreshEvent, this.#draw);
    this.listen(
      ServiceCenter.taskService,
      TaskServiceEventNames.FunctionOpenTipsViewVisibleChange,
      this.#place,
    );
    // The steady redraw drives the clock, and also changes or hides the banner when the announced
    // event does, without waiting for a refresh.
    timers.every(this, DateUtil.TimeSecond, this.#draw);
    this.#draw();
    this.#place();
  }

  /** Below the hint of the next function, or in its place. */
  #place(): void {
    this.boxMain.top = ServiceCenter.taskService.getFunctionTipsVisibel() ? 219 : 140;
  }

  #draw(): void {
    const event = announcement();
    // Hides the inner box and leaves the node alone, so what was set through `visible` is not
    // overwritten.
    this.boxMain.visible = event !== undefined;
    if (!event) return;
    const { activityService, cfgService } = ServiceCenter;
    // A missing record counts as an end time of 0, which makes the rest negative; the label below
    // then shows zero.
    const left = (activityService.getActivityDataByActId(event.actId)?.endTime ?? 0) - ServerTimeUtil.now();
    this.labelActName.text = cfgService.activityContainer.getActivityDefine(event.actId)?.cfgData.name ?? '';
    this.labelActDec.text = event.isRunning ? LANG('activity.activitying') : LANG('activity.starsubtime');
    // Turns the difference into seconds: 90 times `TimeSecond` gives 90, and an end already past
    // gives 0.
    this.labelSubTime.text = daysAndClock(Math.max(left, 0) / DateUtil.TimeSecond);
  }

  #go(): void {
    // Asked again at the click, since the event drawn last may have ended in the meantime.
    const row = announcement()?.row;
    if (!row) return;
    const jump = () => CommonViewUtil.jumpToView(row.jumpid);
    // Only the row with this one id asks first, and only a player without a sect; the jump then
    // waits for Ok. All other cases jump at once.
    if (row.id !== SECT_GUARD_PREVIEW || ServiceCenter.sectService.getUserSectInfo().sect) jump();
    else
      AlertUtil.show(LANG('activity.previewsectdes'), {
        handler: answer => answer === AlertAnswer.Ok && jump(),
      });
  }
}

/** A running event goes before the preview of another. */
function announcement(): Announcement | undefined {
  const { act29Map } = ServiceCenter.cfgService.activityContainer;
  const running = ActivityUtil.getActingId();
  const [preview] = ServiceCenter.activityService.getActIdsByActTypeId(ActType.ActType29);
  // A running event is matched by the row's `actid`, a preview by the row's own key. If the
  // running event has no row the result is undefined, and the preview does not step in.
  const row = (running ? act29Map.first({ actid: running }) : act29Map.get(preview))?.cfgData;
  return row && { actId: running ?? preview, isRunning: running !== undefined, row };
}
