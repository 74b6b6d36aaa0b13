import { ActId, ActType } from '@/core/const/activity';
import { LocationIds } from '@/core/const/LocationIds';
import { ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';

const FIRST_CHARGE_ENTRANCE = 70101;

/** The ways from other features into the activities. */
export class ActivityUtil {
  /** Opens the recharge window, or the first-charge offer for a player who has never paid. */
  static showRechargeView(): void {
    const { activityService, rechargeService } = ServiceCenter;
    if (rechargeService.isCloseRecharge()) return;
    const hasPaid = activityService.getActivityDataByActId(ActId.Act17)?.act7?.time;
    if (hasPaid || !activityService.activityIsOpenByActTypeId(ActType.ActType7))
      windows.show(LocationIds.Recharge.RechargeView);
    else windows.show(LocationIds.Activity.FirstChargeView, { actEnterId: FIRST_CHARGE_ENTRANCE });
  }
}
