import { LANG } from '../text/LANG';
import { DateUtil } from './DateUtil';

const DAY_SECONDS = DateUtil.TimeDay / DateUtil.TimeSecond;

/** A countdown such as "2天03:04:05"; in the last day only the clock. */
export function daysAndClock(seconds: number): string {
  const days = Math.floor(seconds / DAY_SECONDS);
  return (days > 0 ? days + LANG('time.tian') : '') + DateUtil.formartSec(seconds % DAY_SECONDS);
}
