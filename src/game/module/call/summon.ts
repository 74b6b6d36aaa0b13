import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { CallKind, pullsOf } from '@/core/const/lineup/call';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { LocationUtil } from '@/game/view/LocationUtil';
import { verifyMaterialEnough } from '@/game/view/shortage';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

const RESULT = LocationIds.Call.CallSuccessView;

export interface Summon {
  /** Ten at once. */
  isTan: boolean;
  isFree: boolean;
  /** Runs after a purchase of what the price lacked. */
  again: () => void;
}

/** Whether the bag takes so many more partners; if not, a tip says so. */
export function hasRoomFor(partners: number): boolean {
  const fits = ServiceCenter.heroService.getUserHerosOffLine().length + partners <= GameConst.hero_pack_max;
  if (!fits) Tips.shared.showTips(LANG('common.heroPackMaxTips'));
  return fits;
}

/** Sends a summon if the player has room for it and its price. */
export function summon(kind: CallKind, { isTan, isFree, again }: Summon): void {
  const { callService } = ServiceCenter;
  const locations = LocationUtil.shared;
  // Until the result of the last one covers them, the buttons can still be hit.
  if (locations.isComing(RESULT) && !locations.isLoctionOpen(RESULT)) return;
  if (!hasRoomFor(pullsOf(isTan))) return;
  const price = callService.priceOf(kind, isTan);
  const num = Math.max(1, price.n - MaterialUtil.getMeterialCount(price));
  if (!isFree && !verifyMaterialEnough(price, true, { num, buyCb: again })) return;
  if (kind === CallKind.Friendly) void callService.zhaohuanFriendlyCall(isTan);
  else void callService.zhaohuanSuperbCall(isTan);
}
