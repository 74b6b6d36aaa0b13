/*
 * Turns a pack's row into the offer that its base class shows, with the recharge id as the order.
 */
import type { Act44Define } from '@/config/rows/activityTypes';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Offer, OfferRowBase } from '../OfferRowBase';

/** A pack of a flash sale. */
export class XcMsPacMainItemScript extends OfferRowBase<Act44Define> {
  protected describe({ cfgData: { id, actid, name, limit, recharge } }: Act44Define): Offer {
    // A pack with no entry yet counts as bought 0 times.
    const bought = ServiceCenter.activityService.getActivityDataByActId(actid)?.act44?.rechargeDict[id] ?? 0;
    return { title: name, limit, bought, order: { rechargeId: recharge } };
  }
}
