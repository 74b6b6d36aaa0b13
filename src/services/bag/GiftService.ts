import { byName } from '@/core/byName';
import { MaterialType } from '@/core/const/items';
import { GiftEventNames } from '@/core/events/GiftEventNames';
import { msgBag } from '@/generated/messages';
import { registerService } from '../ServiceCenter';
import { BagKindService } from './BagKindService';
import { GiftQuickUseChecker } from './GiftQuickUseChecker';
import type { UserGift } from './stacks';

/** The gifts in the bag, and the opening of them. */
export class GiftService extends BagKindService<UserGift> {
  readonly materialType = MaterialType.Gift;

  override clear(): void {
    super.clear();
    GiftQuickUseChecker.getInstance().clear();
  }

  /**
   * `selectKey` is the chosen entry of a choose-one gift. What was in it is shown here, as both the bag and the prompt may
   * have asked for it.
   */
  giftUse(giftId: number, num: number, selectKey?: number) {
    const keep = ({ awards }: msgBag.SCBagGift) => {
      this.dispatchEvent(GiftEventNames.GigtUseResp);
      byName('CommonViewUtil')?.showRewardPanel({ materials: awards });
    };
    // Quick taps on the prompt use gift after gift, so each is a thing of its own.
    return this.ask(msgBag.CSBagGift, { giftId, num, selectKey }, keep, [`gift ${giftId}`]);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    giftService: GiftService;
  }
}
registerService('giftService', GiftService, { place: 7 });
