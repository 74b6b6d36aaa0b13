/*
 * Sells goods from the system shop: the row asked for leads to an offer, whose cost is paid and
 * whose goods are granted in one request.
 */
import { msgShop } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../kit/feature';
import { refuse } from '../kit/refuse';
import { grant } from '../ledger/grant';
import { askedCount, pay } from '../ledger/pay';

export default feature({
  requests: [
    // `goodsId` is the id of the shop's row, which names the goods.
    answer(msgShop.CSSystemShopBuy, (role, { goodsId, num }) => {
      const { getSystemShopDefine, getGoodsDefine } = role.tables.shopContainer;
      const offer =
        getGoodsDefine(getSystemShopDefine(goodsId)?.cfgData.goodsid) ?? refuse(ResultCode.NotFound);
      // Payment comes before the grant, so a purchase that fails here hands out nothing.
      pay(role, [offer.cost], askedCount(num));
      return { awards: grant(role, [offer.goods], num) };
    }),
  ],
});
