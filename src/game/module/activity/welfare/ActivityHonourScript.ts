import type { Act24Define } from '@/config/rows/activityTypes';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ActivityListBase } from '../ActivityListBase';

/** A reward for each chapter of the story. */
export class ActivityHonourScript extends ActivityListBase<Act24Define> {
  protected entries(): Act24Define[] {
    return ServiceCenter.cfgService.activityContainer.getAct24Defines(this.actId);
  }
}
