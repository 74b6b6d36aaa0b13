/*
 * Describes a sign-in reward that depends on how many days are signed, not on which; drawing and
 * tapping are left to the base class.
 */
import { LANG } from '@/core/text/LANG';
import { ServiceCenter } from '@/services/ServiceCenter';
import { claimState } from '../../kit/claims';
import { type SignReward, SignRewardBase } from './SignRewardBase';

/** The reward for so many signed days. */
export class SignMarkerScript extends SignRewardBase {
  protected describe(): SignReward {
    const { activityService } = ServiceCenter;
    // A row without `cumulative` passes 0 as its reward.
    const { id, actid, times, cumulative = 0 } = this.data.cfgData;
    const act = activityService.getActivityDataByActId(actid)?.act11;
    // With `times` 3, a third signed id makes the marker claimable, whichever days they were.
    return {
      caption: times + LANG('time.tian'),
      reward: cumulative,
      state: claimState((act?.signIds.length ?? 0) >= times, !!act?.gotIds.includes(id)),
      claim: () => activityService.act11DayClaims(actid, id),
    };
  }
}
