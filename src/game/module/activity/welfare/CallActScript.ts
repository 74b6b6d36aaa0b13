/*
 * Lists the summon rewards of the activity.
 */
import { doneLast } from '@/config/doneLast';
import type { Act16Define } from '@/config/rows/activityTypes';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ActivityListBase } from '../ActivityListBase';

/** Rewards for so many great summons. */
export class CallActScript extends ActivityListBase<Act16Define> {
  protected entries(): Act16Define[] {
    const { activityService, cfgService } = ServiceCenter;
    // A row counts as done here once its reward is claimed; one that has been reached but not
    // collected does not.
    return doneLast(cfgService.activityContainer.getAct16Defines(this.actId), ({ id }) =>
      activityService.isAct16Claimed(id, this.actId),
    );
  }
}
