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

  /** `selectKey` is the chosen entry of a choose-one gift. */
  giftUse(giftId: number, num: number, selectKey?: number) {
    return this.ask(msgBag.CSBagGift, { giftId, num, selectKey }, () =>
      this.dispatchEvent(GiftEventNames.GigtUseResp),
    );
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    giftService: GiftService;
  }
}
registerService('giftService', GiftService, { place: 7 });
