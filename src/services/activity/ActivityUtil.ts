import type { Act31GiftDefine } from '@/config/rows/activityTypes';
import { byName } from '@/core/byName';
import { ActId, ActType } from '@/core/const/activity/activity';
import { FIRST_SOARING_TITLE } from '@/core/const/activity/soaring';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';

const FIRST_CHARGE_ENTRANCE = 70101;
/** No prompt interrupts these. The news of a pack comes ahead of the summon's reply, before its result is open. */
const DRAW_WINDOWS = [
  LocationIds.Call.CallMainView,
  LocationIds.Call.CallSuccessView,
  LocationIds.Activity.ActTanBaoMainView,
];

/** The ways from other features into the activities. */
export class ActivityUtil {
  /** Activities that sell count as closed where the platform forbids paying. */
  static isBarred(actId: number): boolean {
    const selling: readonly unknown[] = GameConst.activity_Recharge_list;
    const { activityService, rechargeService } = ServiceCenter;
    return selling.includes(activityService.getActTypeIdByActId(actId)) && rechargeService.isCloseRecharge();
  }

  /** Invites the player to an activity that has just opened. */
  static activityOpenHandle(actId: number): void {
    if (!byName('GameMainScript')?.shared || ActivityUtil.isBarred(actId)) return;
    const { activityService } = ServiceCenter;
    if (actId === ActId.Act17) ActivityUtil.showRechargeView();
    if (activityService.getActTypeIdByActId(actId) !== ActType.ActType27) return;
    if (DRAW_WINDOWS.some(id => windows()?.isLoctionOpen(id))) activityService.showLimitPackages.push(actId);
    else ActivityUtil.showLimitPackageTips(actId);
  }

  /** A draw's window has closed: the pack that waited last gets its prompt. */
  static callSuccessHandler(): void {
    const actId = ServiceCenter.activityService.showLimitPackages.pop();
    if (actId !== undefined) ActivityUtil.showLimitPackageTips(actId);
  }

  static showLimitPackageTips(actId: number): void {
    const { activityService, cfgService } = ServiceCenter;
    const name = cfgService.activityContainer.getAct27Define(actId)?.cfgData.name;
    if (!name || ActivityUtil.isBarred(actId)) return;
    const offer = {
      des: LANG('activity.openxxlbtips', name),
      handler: (isConfirmed: number) => isConfirmed && activityService.actEnterByActId(actId),
    };
    windows()?.showInTurn(LocationIds.Core.AlertView, () =>
      activityService.activityIsOpenByActId(actId) ? offer : undefined,
    );
  }

  static getAct8Title(titleId: number): string | undefined {
    const { activityContainer } = ServiceCenter.cfgService;
    return activityContainer.getAct8titleDefine(titleId > 0 ? titleId : FIRST_SOARING_TITLE)?.titlePath;
  }

  /** Whether the card of an open soaring pass is held. */
  static act8Or9IsActivation(): boolean {
    return openPasses().some(
      actId => ServiceCenter.activityService.getActivityDataByActId(actId)?.act8.isUpgarde,
    );
  }

  /** The soaring pass whose card is to be offered. */
  static getAct8Or9ActId(): number | undefined {
    return openPasses()[0];
  }

  /** The highest milestone of a hunt that this much luck has reached; the empty text before the first. */
  static getAct15LuckyIdByScore(huntId: number, score: number): string {
    const milestones = ServiceCenter.cfgService.activityContainer.getAct15LuckyDefines(huntId);
    return milestones.findLast(row => row.cfgData.lucky <= score)?.cfgData.id ?? '';
  }

  /** The first of the previewed events that is running. */
  static getActingId(): number | undefined {
    const { activityService, cfgService } = ServiceCenter;
    return cfgService.activityContainer.act29Map
      .values()
      .map(row => row.cfgData.actid)
      .find(actId => activityService.activityIsOpenByActId(actId));
  }

  /** The server's weekday, Sunday being 0. */
  static getNowDay(): number {
    return ServerTimeUtil.getWeekday();
  }

  static getAct31NowGiftDefine(actId: number): Act31GiftDefine | undefined {
    const gifts = ServiceCenter.cfgService.activityContainer.getAct31GiftDefines(actId);
    return gifts.findLast(row => row.cfgData.day === ActivityUtil.getNowDay());
  }

  /** The festival's draws that are earned and not yet taken. */
  static getAct33SubNum(actId: number): number {
    const { activityService, cfgService } = ServiceCenter;
    const record = activityService.getActivityDataByActId(actId)?.act33;
    const earned = cfgService.activityContainer
      .getAct33Defines(actId)
      .map(row => row.cfgData)
      .filter(({ rmb }) => rmb <= (record?.rechargeNum ?? 0));
    return (earned.at(-1)?.times ?? 0) - earned.filter(({ id }) => record?.gotIds.includes(id)).length;
  }

  /** Which day it is since a moment, that moment's own being 1. Days change at the server's midnight. */
  static daySince(time: number): number {
    return ServerTimeUtil.getSubDay(ServerTimeUtil.now(), time) + 1;
  }

  /** Opens the recharge window, or the first-charge offer for a player who has never paid. */
  static showRechargeView(): void {
    const { activityService, rechargeService } = ServiceCenter;
    if (rechargeService.isCloseRecharge()) return;
    const hasPaid = activityService.getActivityDataByActId(ActId.Act17)?.act7?.time;
    if (hasPaid || !activityService.activityIsOpenByActTypeId(ActType.ActType7))
      windows()?.showLocationView(LocationIds.Recharge.RechargeView);
    else
      windows()?.showLocationView(LocationIds.Activity.FirstChargeView, {
        actEnterId: FIRST_CHARGE_ENTRANCE,
      });
  }
}

function openPasses(): number[] {
  return [ActType.ActType8, ActType.ActType9].flatMap(type =>
    ServiceCenter.activityService.getActIdsByActTypeId(type).slice(0, 1),
  );
}
