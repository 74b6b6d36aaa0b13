/*
 * Turns a task of the pass and the player's record of it into a row: its state, its progress and
 * what its two buttons do. The state is worked out by a function of its own, so that the task page
 * sorts its list by the very rule that the row displays.
 */
import type { Act8TaskDefine } from '@/config/rows/activityTypes';
import { LocationIds } from '@/core/const/LocationIds';
import { JumpUtil } from '@/game/view/JumpUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Claim, ClaimRowBase } from '../kit/ClaimRowBase';
import { type ClaimState, claimState } from '../kit/claims';
import { closePass, passOf } from './pass';

export function stateOfTask(task: Act8TaskDefine): ClaimState {
  const { id, actid } = task.cfgData;
  // A task without an entry in the record counts as unclaimed.
  return claimState(
    ServiceCenter.activityService.canAct8TaskClaim(task),
    passOf(actid).taskDict[id]?.claimed ?? false,
  );
}

/** One task of the pass. While its function is locked it tells when that opens. */
export class SoaringTaskItemScript extends ClaimRowBase<Act8TaskDefine> {
  protected describe(task: Act8TaskDefine): Claim {
    const { activityService, functionOpenService } = ServiceCenter;
    const { id, actid, des, taskMax, reward, open, guide } = task.cfgData;
    const { taskDict, isUpgarde } = passOf(actid);
    // A task that names no function is never locked.
    const isLocked = open !== undefined && !functionOpenService.isOpen(open);
    return {
      title: des,
      state: stateOfTask(task),
      reward,
      progress: [taskDict[id]?.num ?? 0, taskMax],
      note: isLocked ? functionOpenService.closedText(open) : undefined,
      isLocked,
      async go() {
        // Any other result of the jump leaves the player on the list.
        if ((await JumpUtil.runAction(guide)) === 'arrived') closePass();
      },
      async claim() {
        // Settled before the claim is sent: asked afterwards, the entry just claimed could pass
        // for an earlier one.
        const isFirst = !Object.values(taskDict).some(other => other?.claimed);
        // After his first reward, a player without the card is offered it.
        if ((await activityService.activityAct8TaskClaims(actid, id)) && isFirst && !isUpgarde)
          LocationUtil.shared.showLocationView(LocationIds.Soaring.SoaringBuyView, { actId: actid });
      },
    };
  }
}
