import type { ActivityId } from '@/core/const/activity/activity';
import { type Node, optional, Script } from '@/engine';
import type { ActivityInfo } from '@/services/activity/ActivityInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../kit/CountdownScript';
import { listenToActivities, showTimeLeft } from './follow';

export interface ActivityPageArgs {
  actId: ActivityId;
}

/** A page inside an activity window. Most pages only override `draw`, and bind their buttons in `onAwake`. */
export class ActivityBaseScript extends Script {
  countdown = optional(CountdownScript);
  actId: ActivityId = 0;

  get record(): ActivityInfo {
    return ServiceCenter.activityService.getActivityDataByActId(this.actId)!;
  }

  /** Called once, before the page joins its window. */
  setParam({ actId }: ActivityPageArgs): void {
    this.actId = actId;
  }

  getGuideNode(_index: number): Node | undefined {
    return undefined;
  }

  /** Called by an activity of several pages when it changes to this one. */
  updateView(args: ActivityPageArgs): void {
    this.setParam(args);
    this.redraw();
  }

  override onEnable(): void {
    listenToActivities(this, this.redraw);
    this.redraw();
  }

  /** Runs when the page shows and after every change of the activities, as long as its own is open. */
  protected draw(): void {}

  protected redraw(): void {
    if (!ServiceCenter.activityService.activityIsOpenByActId(this.actId)) return;
    showTimeLeft(this.countdown, this.record);
    this.draw();
  }
}
