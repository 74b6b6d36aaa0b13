/*
 * Describes the daily card to the base tab, which draws and handles it without further code here.
 */
import { RechargeType } from '@/core/const/trade/shop';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type CardFace, ZhizunCardTabBaseScript } from './ZhizunCardTabBaseScript';

/** The supreme card, which pays every day. */
export class ZhizunCardScript extends ZhizunCardTabBaseScript {
  protected get card(): CardFace {
    const { playerService } = ServiceCenter;
    // Only a record with claimed set to false can be claimed; a missing record can't.
    return {
      type: RechargeType.ZhizunCard,
      texts: 'zhizun',
      isOwned: playerService.userInfo.hasZhiZun(),
      canClaim: playerService.userInfo.zhizun?.claimed === false,
      claim: () => playerService.claimZhiZun(),
    };
  }
}
