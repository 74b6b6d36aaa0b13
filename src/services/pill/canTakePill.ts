import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceCenter } from '../ServiceCenter';
import { pillItem, pillLimit, type TakenPills } from './pills';

/** Whether the bag holds a pill of which one more is allowed. */
export function canTakePill(taken: TakenPills, pillId: number): boolean {
  const { cfgService, playerService } = ServiceCenter;
  return (
    (taken[pillId] ?? 0) < pillLimit(cfgService, playerService.userInfo.level, pillId) &&
    MaterialUtil.hasMaterialCount([pillItem(cfgService, pillId)])
  );
}
