import { LANG } from '../text/LANG';
import { DateUtil } from './DateUtil';
import { unitsOf } from './unitsOf';

const DAY_SECONDS = DateUtil.TimeDay / DateUtil.TimeSecond;

/** A countdown such as "2天03:04:05"; in the last day only the clock. */
export function daysAndClock(seconds: number): string {
  return daysOf(seconds) + DateUtil.formartSec(seconds % DAY_SECONDS);
}

/** The same in whole hours: "2天3小时". */
export function daysAndWholeHours(seconds: number): string {
  return daysOf(seconds) + unitsOf(seconds)[1] + LANG('time.xiaoshi');
}

function daysOf(seconds: number): string {
  const [days] = unitsOf(seconds);
  return days > 0 ? days + LANG('time.tian') : '';
}
