import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';

const { TimeSecond, TimeMinute, TimeHour, TimeDay } = DateUtil;
const SUNDAY = 7;

/** What the tournament's pages work out from the clock. The activities share its count-down. */
export class WudaohuiUtil {
  /** The time left as "1天03:05:09", or without `clock` as "1天3小时"; "00:00:00" once it has come. */
  static getTimeDec(target: number, clock = true): string {
    const left = target - ServerTimeUtil.now();
    if (left < TimeSecond) return '00:00:00';
    const days = Math.floor(left / TimeDay);
    const rest = clock
      ? DateUtil.formartSec(Math.floor((left % TimeDay) / TimeSecond))
      : Math.floor((left % TimeDay) / TimeHour) + LANG('time.xiaoshi');
    return (days > 0 ? days + LANG('time.tian') : '') + rest;
  }

  /** That time of the present week by the device's calendar, from Monday 1 to Sunday 7. It may have passed. */
  static getTargetServerTime(weekday: number, hour: number, minute: number): number {
    const now = new Date(ServerTimeUtil.now());
    return (
      now.getTime() +
      (weekday - (now.getDay() || SUNDAY)) * TimeDay +
      (hour - now.getHours()) * TimeHour +
      (minute - now.getMinutes()) * TimeMinute -
      now.getSeconds() * TimeSecond
    );
  }
}
