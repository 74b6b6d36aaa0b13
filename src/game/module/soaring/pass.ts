/*
 * Holds what the pass windows share: the lookup of the record, the offer of the card and the way
 * out.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { Act8Info } from '@/services/activity/Act8Info';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The record of a season that a window has found open. */
export function passOf(actId: number): Act8Info {
  // The season's data must be there; without it this throws.
  return ServiceCenter.activityService.getActivityDataByActId(actId)!.act8;
}

export function offerCard(actId: number): void {
  LocationUtil.shared.showLocationView(LocationIds.Soaring.SoaringBuyView, { actId });
}

/**
 * The caller need not know which edition is open, since both are removed.
 */
export function closePass(): void {
  LocationUtil.shared.removeLocationView(LocationIds.Soaring.SoaringMainView);
  LocationUtil.shared.removeLocationView(LocationIds.Soaring.SoaringMainViewTwo);
}
