/*
 * Builds claim rows for two kinds of reward, summons and tower floors, so that both pages can
 * share one row script. `Act16Define` is imported as a value because `describe` tests for it with
 * `instanceof`, which needs the class at run time.
 */
import { Act16Define, type Act18Define } from '@/config/rows/activityTypes';
import { LANG } from '@/core/text/LANG';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Claim, ClaimRowBase } from '../../kit/ClaimRowBase';
import { claimState } from '../../kit/claims';

function summons({ cfgData: { id, actid, times, reward } }: Act16Define): Claim {
  const { activityService } = ServiceCenter;
  return {
    title: LANG('activity.call', times),
    state: claimState(activityService.isAct16Claimes(id, actid), activityService.isAct16Claimed(id, actid)),
    reward,
    progress: [activityService.getActivityDataByActId(actid)?.act16?.num ?? 0, times],
    claim: () => activityService.act16Claims(actid, id),
  };
}

function floors({ cfgData: { id, actid, floor, reward } }: Act18Define): Claim {
  const { activityService, starTowerService } = ServiceCenter;
  return {
    title: LANG('activity.star', floor),
    state: claimState(activityService.isAct18Claimes(id, actid), activityService.isAct18Claimed(id, actid)),
    reward,
    progress: [Math.max(0, starTowerService.towerId - 1), floor],
    // The progress above is one less than the current tower id: at 8 with a goal of 10 it reads 7
    // of 10, and an id of 0 is held at 0.
    claim: () => activityService.act18Claims(actid, id),
  };
}

/** A row of the summons' page, or of the star tower's. */
export class CallActItemScript extends ClaimRowBase<Act16Define | Act18Define> {
  protected describe(row: Act16Define | Act18Define): Claim {
    return row instanceof Act16Define ? summons(row) : floors(row);
  }
}
