/*
 * Tells the claim row it extends what to show for one VIP task and what its two actions do.
 * isWorkable decides both the lock and the note, which is either the task's name or the text on
 * when its function opens.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { JumpUtil } from '@/game/view/JumpUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { VipTaskInfo } from '@/services/vip/VipTaskInfo';
import { type Claim, ClaimRowBase } from '../kit/ClaimRowBase';
import { claimState } from '../kit/claims';

/** One task of the next VIP level. While its function is locked it tells when that opens. */
export class VipTaskItem extends ClaimRowBase<VipTaskInfo> {
  protected describe(task: VipTaskInfo): Claim {
    const { id, des, name, taskMax, reward, guide, open } = task.define.cfgData;
    const { functionOpenService, vipTaskService } = ServiceCenter;
    return {
      title: des,
      state: claimState(task.isClaimable, task.claimed),
      reward,
      progress: [task.num, taskMax],
      note: task.isWorkable ? name : functionOpenService.closedText(open!),
      isLocked: !task.isWorkable,
      async go() {
        // The main window goes only once the jump has arrived, so a jump that fails to get there
        // leaves it open.
        if ((await JumpUtil.runAction(guide)) === 'arrived')
          LocationUtil.shared.removeLocationView(LocationIds.Vip.VipMainView);
      },
      claim() {
        // The guide trigger fires without awaiting the answer, which goes back to the caller.
        const answer = vipTaskService.claimVipTask(id);
        GuideManager.getInstance().onTrigger(GuideTrigger.TriggerVipTaskClaim);
        return answer;
      },
    };
  }
}
