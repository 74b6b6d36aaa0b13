/*
 * Describes an honour task as a claim row, ready once its count reaches the row's maximum. The
 * progress is left out after the claim.
 */
import type { Act24Define } from '@/config/rows/activityTypes';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Claim, ClaimRowBase } from '../../kit/ClaimRowBase';
import { claimState } from '../../kit/claims';

export class ActHonourItemScript extends ClaimRowBase<Act24Define> {
  protected describe({ cfgData: { id, actid, taskDes, taskMax = 0, reward } }: Act24Define): Claim {
    const { activityService } = ServiceCenter;
    // A task without a record counts as 0 and unclaimed, so a row with no maximum is ready at
    // once.
    const { num = 0, claimed = false } =
      activityService.getActivityDataByActId(actid)?.act24?.taskDict[id] ?? {};
    return {
      title: taskDes,
      state: claimState(num >= taskMax, claimed),
      reward,
      progress: claimed ? undefined : [num, taskMax],
      claim: () => activityService.activityAct24Claims(actid, id),
    };
  }
}
