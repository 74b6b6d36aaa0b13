/*
 * Describes one rung of an investment plan for the shared claim row: whether it can be claimed and
 * whether it already was are both asked of the service, and the row draws the result.
 */
import type { Act26Define } from '@/config/rows/activityTypes';
import { Act26Plan } from '@/core/const/activity/activity';
import { LANG } from '@/core/text/LANG';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Claim, ClaimRowBase } from '../../kit/ClaimRowBase';
import { claimState } from '../../kit/claims';

/** A rung of an investment plan. */
export class ZeroItemScript extends ClaimRowBase<Act26Define> {
  /**
   * The plan's type just selects the wording; `condition` is the number set into it.
   */
  protected describe({ cfgData: { id, actid, type, condition, reward } }: Act26Define): Claim {
    const { activityService } = ServiceCenter;
    return {
      title: LANG(type === Act26Plan.Enjoy ? 'activity.vipcondition' : 'activity.zerorongyao', condition),
      reward,
      state: claimState(activityService.canAct26Claim(actid, id), activityService.isAct26Claimed(actid, id)),
      claim: () => activityService.activirtAct26Claims(actid, id),
    };
  }
}
