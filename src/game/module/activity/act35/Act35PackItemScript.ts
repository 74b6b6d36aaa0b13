/*
 * Turns a config row into an offer for the base row to show and sell. The purchase limit comes
 * from the row and the count bought from the activity's record, where a pack without an entry
 * counts as 0.
 */
import type { Act35RechargeDefine } from '@/config/rows/activityTypes';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Offer, OfferRowBase } from '../OfferRowBase';

/** A pack of feast cards. */
export class Act35PackItemScript extends OfferRowBase<Act35RechargeDefine> {
  protected describe({ cfgData: { id, actid, name, reward, max, cost } }: Act35RechargeDefine): Offer {
    const { activityService } = ServiceCenter;
    return {
      title: name,
      reward,
      limit: max,
      bought: activityService.getActivityDataByActId(actid)?.act35?.rechargeGotDict[id] ?? 0,
      price: cost[0],
      buy: () => activityService.activityAct35ClaimsRecharge(actid, id),
    };
  }
}
