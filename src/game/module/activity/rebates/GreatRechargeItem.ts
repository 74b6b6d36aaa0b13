/*
 * Describes one day's reward as a claim. Whether it can be taken and whether it was taken are both
 * asked of the service, while the progress sets the number of recharged days against the row's
 * day: 2 days towards day 3 give [2, 3]. A missing record counts as 0 days.
 */
import type { Act25Define } from '@/config/rows/activityTypes';
import { LANG } from '@/core/text/LANG';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Claim, ClaimRowBase } from '../../kit/ClaimRowBase';
import { claimState } from '../../kit/claims';

/** So many days of recharging. */
export class GreatRechargeItem extends ClaimRowBase<Act25Define> {
  protected describe({ cfgData: { id, actid, day, reward } }: Act25Define): Claim {
    const { activityService } = ServiceCenter;
    return {
      title: LANG('activity.allrechargeday', day),
      reward,
      state: claimState(activityService.canAct25Claim(actid, id), activityService.isAct25Claim(actid, id)),
      progress: [activityService.getActivityDataByActId(actid)?.act25?.rechargeDay ?? 0, day],
      goCaption: LANG('activity.cdxq'),
      claim: () => activityService.act25Claims(actid, id),
      go: ActivityUtil.showRechargeView,
    };
  }
}
