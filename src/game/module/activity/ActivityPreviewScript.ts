import { ActType } from '@/core/const/activity';
import { ActivityServiceEvents } from '@/core/events/ActivityServiceEvents';
import { TaskServiceEventNames } from '@/core/events/TaskServiceEventNames';
import { LANG } from '@/core/text/LANG';
import { TimeFormatUtil } from '@/core/text/TimeFormatUtil';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Label, Node, node, Script, timers } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

interface Announcement {
  /** The activity whose end is counted down to: the event itself, or the preview that ends as the event begins. */
  actId: number;
  isRunning: boolean;
  jumpId: number | undefined;
}

/** Announces the world event that is running or comes next. */
export class ActivityPreviewScript extends Script {
  boxMain = node(Node);
  labelActName = node(Label);
  labelActDec = node(Label);
  labelSubTime = node(Label);

  /** Reading tells whether it has something to show; writing shows or hides it. */
  get visible(): boolean {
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
    timers.every(this, DateUtil.TimeSecond, this.#draw);
    this.#draw();
  }

  /** Below the hint of the next function, or in its place. */
  #place(): void {
    this.boxMain.top = ServiceCenter.taskService.getFunctionTipsVisibel() ? 219 : 140;
  }

  #draw(): void {
    const event = announcement();
    if (!event) return;
    const { activityService, cfgService } = ServiceCenter;
    const left = (activityService.getActivityDataByActId(event.actId)?.endTime ?? 0) - ServerTimeUtil.now();
    this.labelActName.text = cfgService.activityContainer.getActivityDefine(event.actId)?.cfgData.name ?? '';
    this.labelActDec.text = event.isRunning ? LANG('activity.activitying') : LANG('activity.starsubtime');
    this.labelSubTime.text = TimeFormatUtil.formatTimeString(Math.max(left, 0) / DateUtil.TimeSecond, true);
  }

  #go(): void {
    const jumpId = announcement()?.jumpId;
    if (jumpId) CommonViewUtil.jumpToView(jumpId);
  }
}

function announcement(): Announcement | undefined {
  const { activityService, cfgService } = ServiceCenter;
  const { act29Map } = cfgService.activityContainer;
  const running = [...act29Map.values()].find(row =>
    activityService.activityIsOpenByActId(row.cfgData.actid),
  )?.cfgData;
  if (running) return { actId: running.actid, isRunning: true, jumpId: running.jumpid };
  const [actId] = activityService.getActIdsByActTypeId(ActType.ActType29);
  return actId === undefined
    ? undefined
    : { actId, isRunning: false, jumpId: act29Map.get(actId)?.cfgData.jumpid };
}
