/*
 * Registers six diamond packs as products when the module loads, lists a role's products to the
 * client and places orders for them. Placing an order answers with JSON that carries the product
 * id and what `placeOrder` returned. Credit comes by another path: the GM command `pay`, or the
 * tick while the world's `creditsOrders` setting is on.
 */
import { ResourceId } from '@/core/const/items';
import { RechargeType } from '@/core/const/trade/shop';
import { msgPlayer } from '@/generated/messages';
import { answer, feature } from '../../kit/feature';
import { gmNumbers } from '../../ledger/gmNumbers';
import { resource } from '../../ledger/grant';
import {
  addProducts,
  creditOrders,
  DIAMONDS_A_YUAN,
  placeOrder,
  pretendPayment,
  productOf,
  productsOf,
} from '../../ledger/trade/orders';

/**
 * A pack's position makes its id and its icon: 6 yuan is 1, 648 yuan is 6. One put in the middle
 * would renumber those after it, while the GM command's text names 1 to 6.
 */
const PACKS: [rmb: number, bonusPercent: number][] = [
  [6, 10],
  [30, 15],
  [98, 20],
  [198, 25],
  [328, 30],
  [648, 40],
];

addProducts(() =>
  PACKS.map(([rmb, bonusPercent], index) => {
    // The bonus comes on top: the 30 yuan pack has this count in `reward` and 15 percent of it in
    // `give`.
    const diamonds = rmb * DIAMONDS_A_YUAN;
    return {
      rechargeId: index + 1,
      type: RechargeType.Nomal,
      name: `${diamonds}钻石`,
      rmb,
      icon: `tb_zuanshi${index + 1}`,
      reward: [resource(ResourceId.Diamond, diamonds)],
      give: [resource(ResourceId.Diamond, (diamonds * bonusPercent) / 100)],
    };
  }),
);

/** No money flows here: a GM command stands in for the payment, or in development a fake platform or mere waiting. */
export default feature({
  requests: [
    answer(msgPlayer.CSPlayerRechargeQuery, role => ({
      rechargeItems: productsOf(role.tables).map(({ isOffered, isHeld, onPaid, ...product }) => ({
        ...product,
        // The cheapest first.
        order: product.rmb,
        itemId: `goods-${product.rechargeId}`,
        des: `购买${product.name}`,
      })),
    })),

    answer(msgPlayer.CSPlayerRechargeOrder, (role, { rechargeId, ext }) => ({
      order: JSON.stringify({ rechargeId, ext: placeOrder(role, rechargeId, ext) }),
    })),
  ],

  gm: {
    pay: {
      param: '1',
      desc: '模拟支付：商品ID（1至6 钻石，7 至尊卡，8 永恒祝福，9 元宝礼包）',
      run(role, param) {
        const [rechargeId] = gmNumbers(param);
        const { rmb, name } = productOf(role, rechargeId);
        pretendPayment(role, rechargeId);
        return `已支付 ${rmb} 元：${name}`;
      },
    },
  },

  // Goes through online players only, so an absent one's orders wait here.
  onTick(turn) {
    if (turn.world.settings.creditsOrders) for (const role of turn.onlinePlayers()) creditOrders(role);
  },
});
