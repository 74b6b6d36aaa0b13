import type { Act30Define } from '@/config/rows/activityTypes';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ActivityListBase } from '../ActivityListBase';

/** A reward for each total that is recharged during the run. */
export class Activity30Script extends ActivityListBase<Act30Define> {
  protected entries(): Act30Define[] {
    return ServiceCenter.cfgService.activityContainer.getAct30Defines(this.actId);
  }
}
