import { ActivityState } from '@/core/const/activity/activity';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import type { msgActivity } from '@/generated/messages';
import { Act8Info } from './Act8Info';

/** Gives the record the schema's sub-records as its fields, so that a new kind needs no line here. */
const SubRecords = class {} as new () => Omit<msgActivity.Activity, 'act8'>;

/** What the server has told of one activity. Of the sub-records, only that of its own type is there. */
export class ActivityInfo extends SubRecords {
  actId = 0;
  override status: ActivityState = ActivityState.Close;
  override openTime = 0;
  override endTime = 0;
  readonly act8 = new Act8Info();

  /** Milliseconds since the login that the opening feast last named. */
  get onLineTime(): number {
    return this.act35 ? ServerTimeUtil.now() - this.act35.loginTime : 0;
  }

  /** What a message doesn't carry stays as it was, but for the status: without one an activity is closed. */
  parse(actId: number, message: msgActivity.Activity): this {
    const { act8, status, ...carried } = message;
    if (act8) this.act8.parse(act8);
    return Object.assign(this, carried, { actId, status });
  }
}
