import { byName } from '@/core/byName';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { SECT_WAR_FUNCTION } from '@/core/const/sect/jzlx';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import type { msgJuezhanlingxiao } from '@/generated/messages';
import { leaveIdleFight } from '../battle/leaveIdleFight';
import { ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';

const { Core, JZLX } = LocationIds;

/** The lines of one day, as the log's list takes them. */
export interface LogDay {
  data: msgJuezhanlingxiao.Log[];
  size: { width: number; height: number };
}

const info = () => ServiceCenter.jzlxService.getJzlxInfo();

function isOfAge(): boolean {
  const { cfgService, playerService } = ServiceCenter;
  return playerService.userInfo.level >= cfgService.funcContainer.getLevelFor(SECT_WAR_FUNCTION);
}

/** What the windows and map screens of the sect war share. */
export class JzlxUtil {
  static getFlagIconPath(flag: number): string {
    return `atlas/juezhanls/tb_zmq${flag}.png`;
  }

  /** None for a player without a sect. */
  static ownSectName(): string | undefined {
    return ServiceCenter.sectService.getUserSectInfo().sect?.sectName;
  }

  static hasSect(): boolean {
    return Boolean(ServiceCenter.sectService.getUserSectInfo().sect);
  }

  /** As `hasSect`, and tells a player who has none. */
  static needSect(): boolean {
    if (!JzlxUtil.hasSect()) Tips.shared.showTips(LANG('sect.sectdes1'));
    return JzlxUtil.hasSect();
  }

  /** The city that the own server fights for; null once it holds them all. */
  static getAttackCityId(): number | null {
    const ids = ServiceCenter.cfgService.jzlxContainer.getCityMap().keys().map(Number);
    const lowest = Math.min(...ids);
    const citys = ServiceCenter.jzlxService.getUserIsland()?.citys ?? [];
    const free = citys.find(city => !city.sect && city.cityId >= lowest);
    return free?.cityId ?? (citys.length === ids.length ? null : lowest);
  }

  /** Hour, minute and second at which each day's fighting ends. */
  static getEndTimes(): number[] {
    return GameConst.JZLX_att_time[1].split(':').map(Number);
  }

  static isSignupAttackLxCity(): boolean {
    return ServiceCenter.jzlxService.getUserIsland()?.citys.every(city => city.sect) ?? false;
  }

  static userIsCanAttackService(sid: string): boolean {
    const { jzlxService, playerService } = ServiceCenter;
    return !jzlxService.getMassInfoBySid(sid)?.deadUids.includes(playerService.userInfo.uid);
  }

  /** Switches to a map screen of the war; the windows close once it is shown, so a refusal leaves them. */
  static enterMap(viewId: number, args?: object): void {
    leaveIdleFight();
    windows()?.switchMapUI(viewId, args, () => byName('ViewUtil')?.shared.removeAllDialog());
  }

  static onClickLxCity(): void {
    if (info().lingxiaoOccupy) windows()?.showLocationView(JZLX.JZLXMassLXCityInfoView);
    else if (info().occupyAttack) JzlxUtil.enterMap(JZLX.LXCityOccupyWarMapUIView);
    else if (JzlxUtil.isSignupAttackLxCity()) windows()?.showLocationView(JZLX.JZLXSignupSimpleView);
    else Tips.shared.showTips(LANG('jzlx.lxcitydes'));
  }

  static showLXCityAttackTips(): void {
    const invitation = {
      des: LANG('jzlx.lxcityattacktips'),
      handler: (agrees: number) => agrees && JzlxUtil.enterMap(JZLX.LXCityOccupyWarMapUIView),
    };
    windows()?.showInTurn(Core.AlertView, () => {
      const { isOpen, lingxiaoOccupy, occupyAttack, isSignup } = info();
      const isOn = isOpen && occupyAttack && !lingxiaoOccupy;
      return isOn && isSignup && JzlxUtil.hasSect() && isOfAge() ? invitation : undefined;
    });
  }

  /** The log by the server's calendar days. Each is as high as its heading and its lines, by default bare text. */
  static getLogs({ head, line, gap } = { head: 42, line: 20, gap: 5 }): LogDay[] {
    const days = new Map<string, msgJuezhanlingxiao.Log[]>();
    for (const log of info().logs) {
      const day = ServerTimeUtil.formatDate(log.time, DateUtil.DATE_PATTERN_YYYYMMdd);
      days.set(day, [...(days.get(day) ?? []), log]);
    }
    return [...days.values()].map(data => ({
      data,
      size: { width: 0, height: head + line * data.length + gap * (data.length - 1) },
    }));
  }
}
