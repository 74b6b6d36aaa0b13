import { ServiceCenter } from '@/services/ServiceCenter';

/** Whether a timed event runs. The one without an activity type is the sect war, which keeps its own calendar. */
export function isUnderWay(acttype: number | undefined): boolean {
  const { activityService, jzlxService } = ServiceCenter;
  return acttype ? activityService.activityIsOpenByActTypeId(acttype) : jzlxService.getJzlxInfo().isOpen;
}
