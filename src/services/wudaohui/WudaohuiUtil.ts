import type { WudaohuiPopularDefine } from '@/config/rows/wudaohui';
import { FORECAST_SLOTS, WudaohuiStatus } from '@/core/const/contest/wudaohui';
import { DateUtil } from '@/core/util/DateUtil';
import { daysAndClock, daysAndWholeHours } from '@/core/util/daysAndClock';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { ServiceCenter } from '../ServiceCenter';
import { hotBuffOf } from './hotBuffOf';

const { TimeSecond, TimeDay } = DateUtil;
const [SATURDAY, SUNDAY] = [6, 7];

/** What the tournament's pages work out from its record and the clock. */
export class WudaohuiUtil {
  static getHotBuffInfo(hot: number): WudaohuiPopularDefine {
    return hotBuffOf(ServiceCenter.cfgService.wudaohuiContainer, hot);
  }

  /** How many more can be forecast into the best eight. */
  static getIdol8Num(): number {
    return WudaohuiUtil.getIdol8Idx().length;
  }

  /** The free slots of that forecast, the lowest first. */
  static getIdol8Idx(): number[] {
    const used = Object.values(ServiceCenter.wudaohuiService.info.idol8Dict);
    return [...Array(FORECAST_SLOTS).keys()].filter(slot => !used.includes(slot));
  }

  /** The present round of the knockout, from 0; -1 outside it. */
  static getNowMatchIndex(): number {
    return Math.max(-1, ServiceCenter.wudaohuiService.info.status - WudaohuiStatus.Top8);
  }

  /** Today's rewards for flowers that wait to be claimed. */
  static getTodayFlowerIds(): number[] {
    const { todayFlower, todayFlowerGotIds } = ServiceCenter.wudaohuiService.info;
    const ids = ServiceCenter.cfgService.wudaohuiContainer.popularDailyMap
      .values()
      .map(row => row.cfgData.id);
    return ids.filter(id => id <= todayFlower && !todayFlowerGotIds.includes(id));
  }

  /** When this week's first game is played. */
  static getKnockoutTime(): number {
    return WudaohuiUtil.getTargetServerTime(SATURDAY, 21, 0);
  }

  /** The time left as "1天03:05:09", or without `clock` as "1天3小时"; "00:00:00" once it has come. */
  static getTimeDec(target: number, clock = true): string {
    const left = target - ServerTimeUtil.now();
    if (left < TimeSecond) return '00:00:00';
    return (clock ? daysAndClock : daysAndWholeHours)(Math.floor(left / TimeSecond));
  }

  /** That time of the present week by the server's calendar, from Monday 1 to Sunday 7. It may have passed. */
  static getTargetServerTime(weekday: number, hour: number, minute: number): number {
    const today = ServerTimeUtil.getTargetServerDate([hour, minute]).getTime();
    return today + (weekday - (ServerTimeUtil.getWeekday() || SUNDAY)) * TimeDay;
  }
}
