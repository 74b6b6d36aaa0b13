import type { ActivityId } from '@/core/const/activity/activity';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { optional } from '@/engine';
import { type Prepared, ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { ActivityInfo } from '@/services/activity/ActivityInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../kit/CountdownScript';
import { listenToActivities, showTimeLeft } from './follow';

export interface ActivityViewArgs {
  /** Where it is missing or not open, the last open one of the window's type is shown. */
  actId?: ActivityId;
  actEnterId?: number;
  mainEnterId?: number;
}

/** The guide's index of an activity window's close button. */
export const CLOSE_NODE = 100;

/** The window of one activity. It refuses while none of its type is open, and closes when its own ends. */
export abstract class ActivityViewBase<
  Args extends ActivityViewArgs = ActivityViewArgs,
> extends ViewScriptBase<Args> {
  countdown = optional(CountdownScript);
  actId: ActivityId = 0;

  protected abstract readonly actType: number;

  get record(): ActivityInfo {
    return ServiceCenter.activityService.getActivityDataByActId(this.actId)!;
  }

  protected override prepare({ actId }: Args): Prepared | Promise<Prepared> {
    const open = ServiceCenter.activityService.getActIdsByActTypeId(this.actType);
    this.actId = open.find(id => id === actId) ?? open.at(-1) ?? 0;
    if (!this.actId) Tips.shared.showTips(LANG('activity.actopendes1'));
    return this.actId > 0;
  }

  override onEnable(): void {
    listenToActivities(this, this.redraw);
    this.redraw();
  }

  /** Runs when the window shows and after every change of the activities. */
  protected abstract draw(): void;

  protected redraw(): void {
    if (!ServiceCenter.activityService.activityIsOpenByActId(this.actId)) {
      this.close();
      return;
    }
    showTimeLeft(this.countdown, this.record);
    this.draw();
  }
}
