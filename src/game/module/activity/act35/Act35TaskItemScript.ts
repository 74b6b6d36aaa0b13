/*
 * Turns a feast task of either kind into a claim for the base row: title, reward, state and what
 * its buttons do. Both kinds compare a figure with the row's goal and look for the row's id among
 * those already claimed. Without a record nothing counts as claimed.
 */
import type { Act35CostDefine, Act35OnlineDefine } from '@/config/rows/activityTypes';
import { LANG } from '@/core/text/LANG';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Claim, ClaimRowBase } from '../../kit/ClaimRowBase';
import { claimState } from '../../kit/claims';

export type FeastTask = Act35OnlineDefine | Act35CostDefine;

/** So many minutes online, or so many ingots spent. */
export class Act35TaskItemScript extends ClaimRowBase<FeastTask> {
  protected describe({ cfgData: row }: FeastTask): Claim {
    const { activityService } = ServiceCenter;
    const { id, actid, reward } = row;
    const feast = activityService.getActivityDataByActId(actid)?.act35;
    // Only the online rows have a time, so this check also tells the compiler which kind is left
    // below.
    if ('time' in row) {
      return {
        title: LANG('activity.act35taskdec2', row.time),
        reward,
        state: claimState(
          activityService.getAct35OnlineMinutes(actid) >= row.time,
          !!feast?.onlineGotIds.includes(id),
        ),
        claim: () => activityService.activityAct35ClaimsOnline(actid, id),
      };
    }
    const spent = feast?.consumeNum ?? 0;
    const state = claimState(spent >= row.cost, !!feast?.consumeGotIds.includes(id));
    // With 300 spent of 500 the state isn't ready and the progress reads 300 of 500. Once claimed,
    // the progress is dropped.
    return {
      title: LANG('activity.act35taskdec4', row.cost),
      reward,
      state,
      progress: state === 'done' ? undefined : [spent, row.cost],
      claim: () => activityService.activityAct35ClaimsConsume(actid, id),
      go: () => CommonViewUtil.jumpToView(row.jump ?? 0),
    };
  }
}
