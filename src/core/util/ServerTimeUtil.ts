import { device } from '@/framework/adapter/platform/device';
import { DateUtil } from './DateUtil';
import { type Long, LongUtil } from './LongUtil';

/** What the server has told of its clock. */
export interface ServerClock {
  /** Its time at login, or when it was last asked for. */
  readonly ts: number;
  /** The device's time at the same moment. */
  readonly loginTime: number;
  /** The server's zone, in milliseconds west of Greenwich. */
  readonly offset: number;
}

/** Hour, minute and, where given, second. */
type TimeOfDay = readonly number[];

const { TimeSecond, TimeMinute, TimeHour, TimeDay } = DateUtil;
const UNITS = { Y: 365 * TimeDay, M: 30 * TimeDay, D: TimeDay, h: TimeHour, m: TimeMinute, s: TimeSecond };

export type TimeLeft = Record<keyof typeof UNITS, number>;

let server: ServerClock = { ts: 0, loginTime: 0, offset: deviceOffset() };

/** The game's one clock, the server's, in milliseconds. The device only tells how old its answer is. */
export class ServerTimeUtil {
  /** For the login logic: the record that each login fills. */
  static follow(clock: ServerClock): void {
    server = clock;
  }

  static now(): number {
    return device.now() - server.loginTime + server.ts;
  }

  /** A date or a time of day as text, by the server's wall clock wherever the device is. */
  static formatDate(time: number, pattern: string): string {
    return DateUtil.formatUTCDate(time - server.offset, pattern);
  }

  /** The server's weekday, Sunday being 0. */
  static getWeekday(time = ServerTimeUtil.now()): number {
    return wallClock(time).getUTCDay();
  }

  /** Shifts a time so that the local fields of its date show the server's wall clock. */
  static getServerTime(time: number): number {
    return time + deviceOffset(time) - server.offset;
  }

  static clientNow(): number {
    return ServerTimeUtil.getServerTime(ServerTimeUtil.now());
  }

  static getServerAndClientOffsetMs(): number {
    return server.offset - deviceOffset(ServerTimeUtil.now());
  }

  /** The moment of the server's today at which its wall clock shows this time. */
  static getTargetServerDate([hours, minutes, seconds = 0]: TimeOfDay): Date {
    return new Date(wallClock().setUTCHours(hours, minutes, seconds) + server.offset);
  }

  /** When the server's wall clock next shows this time. */
  static getNextServerTime(timeOfDay: TimeOfDay): number {
    const today = ServerTimeUtil.getTargetServerDate(timeOfDay).setMilliseconds(0);
    return today > ServerTimeUtil.now() ? today : today + TimeDay;
  }

  /** Whether the time is still to come. */
  static after(time: number): boolean {
    return ServerTimeUtil.now() < time;
  }

  /** Whether the time has passed. */
  static before(time: number): boolean {
    return ServerTimeUtil.now() > time;
  }

  static equal(time: number): boolean {
    return ServerTimeUtil.now() === time;
  }

  /** The whole seconds left until a time; 0 once it has passed. */
  static secondsUntil(time: number): number {
    return Math.max(0, Math.trunc((time - ServerTimeUtil.now()) / TimeSecond));
  }

  /** The countdown to a time. */
  static formatServerTime(time: Long, pattern?: string): string {
    const left = LongUtil.getLong64(time) - ServerTimeUtil.now();
    return DateUtil.formartSec(Math.trunc(left / TimeSecond), pattern);
  }

  static formatTargetServerTime(timeOfDay: TimeOfDay, pattern?: string): string {
    return ServerTimeUtil.formatServerTime(ServerTimeUtil.getTargetServerDate(timeOfDay).getTime(), pattern);
  }

  /** The time left, in units. A unit counts only when it is exceeded: exactly one day is 24 hours. */
  static getTime(time: number): TimeLeft {
    const parts: TimeLeft = { Y: 0, M: 0, D: 0, h: 0, m: 0, s: 0 };
    let left = time - ServerTimeUtil.now();
    for (const [name, unit] of Object.entries(UNITS)) {
      if (left <= unit) continue;
      parts[name as keyof TimeLeft] = Math.floor(left / unit);
      left %= unit;
    }
    return parts;
  }

  /** The server's midnights between two times; positive when `a` is later. */
  static getSubDay(a: Long, b: Long): number {
    const dayOf = (time: Long) => Math.floor((LongUtil.getLong64(time) - server.offset) / TimeDay);
    return dayOf(a) - dayOf(b);
  }

  /** The server's today as client data stores it: the month counts from 0, so 5 January is "0-5". */
  static getNowDateStr(): string {
    const today = wallClock();
    return `${today.getUTCMonth()}-${today.getUTCDate()}`;
  }
}

/** A date whose UTC fields are those of the server's own day and time. */
function wallClock(time = ServerTimeUtil.now()): Date {
  return new Date(time - server.offset);
}

function deviceOffset(time = Date.now()): number {
  return new Date(time).getTimezoneOffset() * TimeMinute;
}
