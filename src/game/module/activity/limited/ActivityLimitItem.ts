/*
 * Turns a row of a limited activity into a claim: recharge totals and draw counts each have a
 * builder, and the class of the row picks between them. Both compare a count in the activity
 * record with the row's threshold.
 */
import { Act42Define, type LimitedDefine } from '@/config/rows/activityTypes';
import { FormatUtil } from '@/core/text/FormatUtil';
import { LANG } from '@/core/text/LANG';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Claim, ClaimRowBase } from '../../kit/ClaimRowBase';
import { claimState } from '../../kit/claims';

function total({ id, actid, rmb = 0, reward }: LimitedDefine['cfgData']): Claim {
  const { activityService } = ServiceCenter;
  // With no record yet the count is 0 and nothing is claimed. A recharge of 30 against a row of 50
  // gives progress 30 of 50 and a threshold not yet reached.
  const { rechargeNum = 0, gotIds } = activityService.getActivityDataByActId(actid)?.act42 ?? {};
  return {
    title: LANG('activity.actlimitdec4', rmb),
    state: claimState(rechargeNum >= rmb, !!gotIds?.includes(id)),
    reward,
    progress: [rechargeNum, rmb],
    goCaption: LANG('common.gotorecharge'),
    claim: () => activityService.activityAct42Claims(actid, id),
    go: ActivityUtil.showRechargeView,
  };
}

/**
 * Unlike a recharge row, this one offers no way to go and earn the missing draws.
 */
function draws({ id, actid, times = 0, reward }: LimitedDefine['cfgData']): Claim {
  const { activityService, cfgService } = ServiceCenter;
  const { num = 0, gotIds } = activityService.getActivityDataByActId(actid)?.act43 ?? {};
  return {
    title: FormatUtil.replace(cfgService.activityContainer.getAct43Define(actid)!.cfgData.des, times),
    state: claimState(num >= times, !!gotIds?.includes(id)),
    reward,
    progress: [num, times],
    claim: () => activityService.activityAct43Claims(actid, id),
  };
}

/** A reward for so much recharge, or for so many draws of a treasure hunt. */
export class ActivityLimitItem extends ClaimRowBase<LimitedDefine> {
  protected describe(row: LimitedDefine): Claim {
    const { cfgData } = row;
    // A check on the class at run time, which is why Act42Define is imported as a value and not
    // only as a type.
    return row instanceof Act42Define ? total(cfgData) : draws(cfgData);
  }
}
