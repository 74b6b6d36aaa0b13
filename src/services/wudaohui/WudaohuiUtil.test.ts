/*
 * Checks the countdown texts and the week reckoning of WudaohuiUtil. Fake timers hold the clock
 * still, so no time passes between building a target and reading it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { setLangTable } from '@/core/text/LANG';
import { WudaohuiUtil } from './WudaohuiUtil';

const UNITS: Record<string, string> = { 'time.tian': '天', 'time.xiaoshi': '小时' };
setLangTable(key => UNITS[key]);
afterEach(() => vi.useRealTimers());

// The first row is 86,400 + 3,600 + 60 + 1 seconds, one of each unit. 59,900 ms is cut to 59
// seconds, not rounded up, and anything under a full second reads as zero in both forms.
test.for([
  [90_061_000, '1天01:01:01', '1天1小时'],
  [59_900, '00:00:59', '0小时'],
  [999, '00:00:00', '00:00:00'],
  [-5000, '00:00:00', '00:00:00'],
] as const)('%i ms ahead reads %s, or %s', ([ahead, clock, hours]) => {
  vi.useFakeTimers();
  const time = Date.now() + ahead;
  expect([WudaohuiUtil.getTimeDec(time), WudaohuiUtil.getTimeDec(time, false)]).toEqual([clock, hours]);
});

// Monday the 7th plus 6 - 1 days and Sunday the 13th plus 6 - 7 days both give the 12th. Were
// Sunday counted as 0, it would land on the 19th.
test.for([
  ['Monday', 7],
  ['Sunday', 13],
] as const)("on %s the week's Saturday is the same", ([, date]) => {
  vi.useFakeTimers({ now: new Date(2030, 0, date, 10, 20, 30) });
  expect(new Date(WudaohuiUtil.getTargetServerTime(6, 21, 0))).toEqual(new Date(2030, 0, 12, 21));
});
