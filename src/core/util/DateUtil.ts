/** Durations as text, and dates in the device's time zone. Those of the game are told by `ServerTimeUtil`. */
export class DateUtil {
  static readonly DATE_PATTERN_YYYYMMdd = 'YYYY-MM-dd';
  static readonly DATE_PATTERN_MMdd = 'MM月dd日';
  static readonly DATE_PATTERN_MMddhhmm = 'MM月dd日 hh:mm';
  static readonly DATE_PATTERN_MMddhhmmss = 'MM月dd日 hh:mm:ss';
  static readonly DATE_PATTERN_YYYYMMddhhnnss = 'YYYY-MM-dd hh:mm:ss';
  static readonly DATE_PATTERN_YYYYMMDDHHNNSS = 'YYYY年MM月dd日，hh:mm:ss';
  static readonly DATE_PATTERN_HHNNSS = 'hh:mm:ss';
  static readonly DATE_PATTERN_HHNN = 'hh:mm';
  static readonly DATE_PATTERN_NNSS = 'mm:ss';
  static readonly DATE_PATTERN_SS = 'ss';
  static readonly DATE_PATTERN_S = 's';

  static readonly TimeSecond = 1000;
  static readonly TimeMinute = 60_000;
  static readonly TimeHour = 3_600_000;
  static readonly TimeDay = 86_400_000;

  /** Letters: y or Y year, M month, d day, h, m, s, S milliseconds, q quarter. A doubled letter gives two digits. */
  static formatDate(time: Date | number, pattern: string): string {
    const date = new Date(time);
    return DateUtil.formatUTCDate(date.getTime() - date.getTimezoneOffset() * DateUtil.TimeMinute, pattern);
  }

  static formatUTCDate(time: number, pattern: string): string {
    const date = new Date(time);
    const withYear = pattern.replace(/[yY]+/, run => String(date.getUTCFullYear()).slice(-run.length));
    return fill(withYear, {
      M: date.getUTCMonth() + 1,
      d: date.getUTCDate(),
      h: date.getUTCHours(),
      m: date.getUTCMinutes(),
      s: date.getUTCSeconds(),
      q: Math.floor((date.getUTCMonth() + 3) / 3),
      S: date.getUTCMilliseconds(),
    });
  }

  /** A duration in milliseconds, with the letters d, h, m, s and S. */
  static formatTime(duration: Date | number, pattern: string): string {
    const ms = Number(duration);
    return fill(pattern, {
      d: DateUtil.toDay(ms),
      h: DateUtil.toHour(ms) % 24,
      m: DateUtil.toMinuter(ms) % 60,
      s: Math.trunc(ms / DateUtil.TimeSecond) % 60,
      S: Math.trunc(ms) % DateUtil.TimeSecond,
    });
  }

  /** A countdown. Knows the patterns "hh:mm:ss", "mm:ss", "ss" and "s" (all seconds), and no other. */
  static formartSec(seconds: number, pattern: string = DateUtil.DATE_PATTERN_HHNNSS): string {
    const left = Math.max(seconds, 0);
    const rest = Math.floor(left % 60);
    const minutesAndSeconds = `${DateUtil.formatZero(Math.floor((left % 3600) / 60))}:${DateUtil.formatZero(rest)}`;
    switch (pattern) {
      case DateUtil.DATE_PATTERN_HHNNSS:
        return `${DateUtil.formatZero(Math.floor(left / 3600))}:${minutesAndSeconds}`;
      case DateUtil.DATE_PATTERN_NNSS:
        return minutesAndSeconds;
      case DateUtil.DATE_PATTERN_SS:
        return String(rest);
      case DateUtil.DATE_PATTERN_S:
        return String(left);
      default:
        return '';
    }
  }

  static formatZero(value: number | string): string {
    return String(value).padStart(2, '0');
  }

  /** Year, month and day of a time in seconds, unpadded. */
  static dateFormat(seconds: number, separator = '-'): string {
    const date = new Date(seconds * 1000);
    return [date.getFullYear(), date.getMonth() + 1, date.getDate()].join(separator);
  }

  /** `dateFormat` and the time of day, unpadded. */
  static timeFormat(seconds: number, separator = '-'): string {
    return `${DateUtil.dateFormat(seconds, separator)} ${DateUtil.formatDate(seconds * 1000, 'h:m:s')}`;
  }

  static toW3CDTF(date: Date, withMilliseconds = false): string {
    const ms = date.getUTCMilliseconds();
    return `${date.toISOString().slice(0, 19)}${withMilliseconds && ms > 0 ? `.${ms}` : ''}-00:00`;
  }

  static toMinuter(ms: number): number {
    return Math.trunc(ms / DateUtil.TimeMinute);
  }

  static toHour(ms: number): number {
    return Math.trunc(ms / DateUtil.TimeHour);
  }

  static toDay(ms: number): number {
    return Math.trunc(ms / DateUtil.TimeDay);
  }

  /** The device's clock in seconds. Game time comes from `ServerTimeUtil`. */
  static getTime(): number {
    return Math.round(Date.now() / 1000);
  }

  static getShortYear(date: Date): string {
    return String(date.getFullYear()).slice(-2);
  }

  static getShortHour(date: Date): number {
    return date.getHours() % 12 || 12;
  }

  static getAMPM(date: Date): 'AM' | 'PM' {
    return date.getHours() < 12 ? 'AM' : 'PM';
  }

  static makeMorning(date: Date): Date {
    return new Date(new Date(date).setHours(0, 0, 0, 0));
  }

  static makeNight(date: Date): Date {
    return new Date(new Date(date).setHours(23, 59, 59, 999));
  }

  /** A date whose local fields show UTC. */
  static getUTCDate(date: Date): Date {
    return new Date(date.getTime() + date.getTimezoneOffset() * DateUtil.TimeMinute);
  }

  /** −1 when `a` is the later one. */
  static compareDates(a: Date, b: Date): number {
    return Math.sign(b.getTime() - a.getTime());
  }
}

/** Replaces the first run of each letter. */
function fill(pattern: string, fields: Record<string, number>): string {
  let text = pattern;
  for (const [letter, value] of Object.entries(fields)) {
    text = text.replace(new RegExp(`${letter}+`), run =>
      run.length === 1 ? String(value) : DateUtil.formatZero(value).slice(-2),
    );
  }
  return text;
}
