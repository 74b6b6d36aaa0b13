/*
 * Shared helpers for activity windows: one ties a listener to both activity events through the
 * script, the other runs a countdown to the activity's end.
 */
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { daysAndClock } from '@/core/util/daysAndClock';
import type { Script } from '@/engine';
import type { ActivityInfo } from '@/services/activity/ActivityInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { CountdownScript } from '../kit/CountdownScript';

/**
 * Dividing a day by a second gives 86,400 whatever unit DateUtil uses, so this is 31,536,000
 * seconds.
 */
const YEAR_SECONDS = (365 * DateUtil.TimeDay) / DateUtil.TimeSecond;

/** Hears the replies to the player's own requests, and what the server tells by itself. */
export function listenToActivities(script: Script, listener: () => void): void {
  const { activityService } = ServiceCenter;
  script.listen(activityService, ActivityServiceEvents.ActivityInfoChangeEvent, listener);
  script.listen(activityService, ActivityServiceEvents.ActivityInfoRefreshEvent, listener);
}

/**
 * Does nothing without a countdown. More than a year left is shown as lasting rather than as a
 * long count of days.
 */
export function showTimeLeft(countdown: CountdownScript | undefined, { endTime }: ActivityInfo): void {
  countdown?.until(endTime, {
    format: seconds => (seconds > YEAR_SECONDS ? LANG('activity.lasting') : daysAndClock(seconds)),
  });
}
