/*
 * Checks server time and countdown texts against a clock that moves only by hand, so the expected
 * texts can be exact. `logIn` fixes the device's zone and clock, then hands over the server's
 * record. The cleanup undoes the stubs but not that record, so a test that reads server time has
 * to log in itself.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { TimeFormatUtil } from '../text/TimeFormatUtil';
import { DateUtil } from './DateUtil';
import { ServerTimeUtil } from './ServerTimeUtil';

const { TimeSecond, TimeHour, TimeDay } = DateUtil;
/**
 * Still 17:30 on 4 March in UTC, so reading it in the wrong zone would show another day.
 */
const SERVER_NOW = Date.parse('2024-03-05T01:30:00+08:00');

/** Logs in to a server in UTC+8 from a device whose own date is years off. */
function logIn(zone: string): void {
  vi.stubEnv('TZ', zone);
  vi.useFakeTimers({ now: 1e12 });
  // `Date.now()` has to be read after the fake timers start, to match the faked clock. The offset
  // counts west of Greenwich, hence the minus for UTC+8.
  ServerTimeUtil.follow({ ts: SERVER_NOW, loginTime: Date.now(), offset: -8 * TimeHour });
}

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

describe.each(['Asia/Shanghai', 'UTC', 'America/Lima'])('on a device in %s', zone => {
  test("dates show the server's wall clock, which runs on from the login", () => {
    logIn(zone);
    vi.advanceTimersByTime(5000);
    const shown = [
      ServerTimeUtil.formatDate(ServerTimeUtil.now(), 'YYYY-MM-dd hh:mm:ss'),
      DateUtil.formatDate(ServerTimeUtil.clientNow(), 'YYYY-MM-dd hh:mm:ss'),
    ];
    expect(shown).toEqual(Array(2).fill('2024-03-05 01:30:05'));
    expect([ServerTimeUtil.getWeekday(), ServerTimeUtil.getNowDateStr()]).toEqual([2, '2-5']);
  });

  test("a time of day is that of the server's today", () => {
    logIn(zone);
    expect(ServerTimeUtil.formatTargetServerTime([20, 0])).toBe('18:30:00');
  });

  test("days are counted by the server's midnights", () => {
    logIn(zone);
    const at = (time: string) => Date.parse(`2024-01-0${time}+08:00`);
    // Twenty minutes apart but across a midnight in UTC+8; in UTC both lie on 4 January, which
    // would give 0.
    expect(ServerTimeUtil.getSubDay(at('5T00:10'), at('4T23:50'))).toBe(1);
    expect(ServerTimeUtil.getSubDay(at('5T23:50'), at('5T00:10'))).toBe(0);
  });
});

test.each([
  [2 * TimeDay + 3 * TimeHour + 5 * TimeSecond, { D: 2, h: 3, m: 0, s: 5 }],
  [TimeDay, { D: 0, h: 24, m: 0, s: 0 }],
  [-TimeDay, { D: 0, h: 0, m: 0, s: 0 }],
])('%i ms left are %o', (left, parts) => {
  logIn('UTC');
  expect(ServerTimeUtil.getTime(SERVER_NOW + left)).toMatchObject(parts);
});

// The `Date` is built from local fields, so its row holds in whatever zone the tests run.
test.each<[() => string, string]>([
  [() => DateUtil.formartSec(3700), '01:01:40'],
  [() => DateUtil.formartSec(3700, 'mm:ss'), '01:40'],
  [() => DateUtil.formartSec(3700, 's'), '3700'],
  [() => DateUtil.formartSec(119.7, 'mm:ss'), '01:59'],
  [() => DateUtil.formartSec(-3), '00:00:00'],
  [() => DateUtil.formatDate(new Date(2024, 2, 5, 9, 7), 'yy/M/dd q h:mm'), '24/3/05 1 9:07'],
  [() => DateUtil.formatTime(TimeDay + 2 * TimeHour + 3000, 'd天hh:mm:ss'), '1天02:00:03'],
  [() => TimeFormatUtil.formatTimeString(360_000, 1), '100:00:00'],
  [() => TimeFormatUtil.formatTimeString(3725), '02:05'],
])('%s', (format, text) => expect(format()).toBe(text));
