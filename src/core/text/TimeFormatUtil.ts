import { DateUtil } from '../util/DateUtil';

export class TimeFormatUtil {
  /** A duration as a clock text. Without `withHours`, whole hours are dropped. */
  static formatTimeString(
    seconds: number,
    withHours: number | boolean = 0,
    first = ':',
    second = ':',
  ): string {
    const hours = DateUtil.formatZero(Math.trunc(seconds / 3600));
    const minutes = DateUtil.formatZero(Math.trunc((seconds % 3600) / 60));
    const rest = DateUtil.formatZero(Math.trunc(seconds % 60));
    return `${withHours ? hours + first : ''}${minutes}${second}${rest}`;
  }
}
