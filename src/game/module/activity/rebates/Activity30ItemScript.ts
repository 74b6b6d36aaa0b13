/*
 * Turns a row into a claim by comparing the sum recharged so far with the row's rmb and looking
 * for its id among those already taken. Without a record the sum is 0 and nothing counts as taken.
 */
import type { Act30Define } from '@/config/rows/activityTypes';
import { LANG } from '@/core/text/LANG';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Claim, ClaimRowBase } from '../../kit/ClaimRowBase';
import { claimState } from '../../kit/claims';

/** So many yuan in all. */
export class Activity30ItemScript extends ClaimRowBase<Act30Define> {
  protected describe({ cfgData: { id, actid, rmb, reward } }: Act30Define): Claim {
    const { activityService } = ServiceCenter;
    const totals = activityService.getActivityDataByActId(actid)?.act30;
    const paid = totals?.rechargeNum ?? 0;
    // With 60 paid towards an rmb of 100, the progress is [60, 100] and the reward is not yet
    // reached.
    return {
      title: LANG('activity.act30title', rmb),
      reward,
      state: claimState(paid >= rmb, !!totals?.gotIds.includes(id)),
      progress: [paid, rmb],
      claimCaption: LANG('zhizun.get'),
      goCaption: LANG('common.gotorecharge'),
      claim: () => activityService.activityAct30Claims(actid, id),
      go: ActivityUtil.showRechargeView,
    };
  }
}
