/*
 * Describes an offer whose price is the first entry of the row's cost. The service only says
 * whether it can still be bought, and that answer becomes a count of 0 or 1 against a limit of 1.
 */
import type { Act17Define } from '@/config/rows/activityTypes';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Offer, OfferRowBase } from '../OfferRowBase';

/** An offer of the opening, which is sold once. */
export class KaifuXGItemScript extends OfferRowBase<Act17Define> {
  override onAwake(): void {
    super.onAwake();
    this.imageDone.skin = 'atlas/activity/pic_yigoumai.png';
    // The picture takes taps itself, so touching it answers with a tip.
    this.onClick(this.imageDone, () => Tips.shared.showTips(LANG('common.buyTimesDec')));
  }

  protected describe({ cfgData: { id, actid, name, reward, cost } }: Act17Define): Offer {
    const { activityService } = ServiceCenter;
    return {
      title: name,
      reward,
      bought: activityService.act17CanBuy(actid, id) ? 0 : 1,
      limit: 1,
      price: cost[0],
      buy: () => activityService.act17Buy(actid, id),
    };
  }
}
