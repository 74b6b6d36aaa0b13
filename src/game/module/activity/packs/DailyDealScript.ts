import type { Act14Define } from '@/config/rows/activityTypes';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ActivityListBase } from '../ActivityListBase';

/** The deals that the record names; the table has others that are not on offer. */
export class DailyDealScript extends ActivityListBase<Act14Define> {
  protected entries(): Act14Define[] {
    const { getAct14Define } = ServiceCenter.cfgService.activityContainer;
    return Object.keys(this.record.act14?.buyDict ?? {}).flatMap(id => getAct14Define(Number(id)) ?? []);
  }
}
