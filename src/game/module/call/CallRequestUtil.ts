import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { CallKind, pullsOf } from '@/core/const/lineup/call';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { LocationUtil } from '@/game/view/LocationUtil';
import { verifyMaterialEnough } from '@/game/view/shortage';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

export enum CallType {
  One = 0,
  Ten = 1,
}

/** Sends a summon once the player has room for it and its price. */
export class CallRequestUtil {
  /** The summon that stopped at its price, to be sent after a purchase. */
  static callType: CallType | undefined;
  static callId: CallKind | undefined;

  static sendCallOneReq(kind: CallKind, isFree = false): void {
    send(kind, CallType.One, isFree && kind === CallKind.Senior);
  }

  static sendCallTenReq(kind: CallKind): void {
    send(kind, CallType.Ten, false);
  }

  static forget(): void {
    CallRequestUtil.callType = CallRequestUtil.callId = undefined;
  }

  /** If not, a tip says so. */
  static hasRoomFor(partners: number): boolean {
    const fits = ServiceCenter.heroService.getUserHerosOffLine().length + partners <= GameConst.hero_pack_max;
    if (!fits) Tips.shared.showTips(LANG('common.heroPackMaxTips'));
    return fits;
  }
}

function send(kind: CallKind, type: CallType, isFree: boolean): void {
  const { callService } = ServiceCenter;
  const isTan = type === CallType.Ten;
  // Until the result of the last one covers them, the buttons can still be hit.
  const [locations, result] = [LocationUtil.shared, LocationIds.Call.CallSuccessView];
  if (locations.isComing(result) && !locations.isLoctionOpen(result)) return;
  if (!CallRequestUtil.hasRoomFor(pullsOf(isTan))) return;
  const price = callService.priceOf(kind, isTan);
  const num = Math.max(1, price.n - MaterialUtil.getMeterialCount(price));
  if (!isFree && !verifyMaterialEnough(price, true, { num })) {
    CallRequestUtil.callType = type;
    CallRequestUtil.callId = kind;
    return;
  }
  CallRequestUtil.forget();
  if (kind === CallKind.Friendly) callService.zhaohuanFriendlyCall(isTan);
  else callService.zhaohuanSuperbCall(isTan);
}
