/*
 * Offers products for money, takes orders and delivers what was paid. An order stores the client's
 * `ext` in the role's state by product and returns an extension naming role and product. Delivery
 * starts either from the GM command or from `settleOrder`, which gets that extension back. Both
 * end in `deliver`, which grants, counts the progress, closes the order and tells the client.
 */
import { randomUUID } from 'node:crypto';
import { type ItemRef, ResourceId } from '@/core/const/items';
import { RechargeType } from '@/core/const/shop';
import { TaskType } from '@/core/const/TaskType';
import { msgPlayer } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { parseObject, textOf } from '../gate/loginParams';
import { answer, feature } from '../kit/feature';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { roleState } from '../kit/state';
import type { Turn } from '../kit/Turn';
import { type CardName, giveCard } from '../ledger/cards';
import { gmNumbers } from '../ledger/gmNumbers';
import { grant, resource } from '../ledger/grant';
import { did } from '../ledger/progress';

interface Product {
  type: RechargeType;
  name: string;
  /** In yuan. */
  rmb: number;
  reward: ItemRef[];
  card?: CardName;
}

const DIAMONDS_A_YUAN = 10;
const LONGEST_EXT = 1000;

/**
 * Six yuan give 60 diamonds.
 */
const diamondsFor = (rmb: number) => [resource(ResourceId.Diamond, rmb * DIAMONDS_A_YUAN)];

const OFFERS: Product[] = [
  ...[6, 30, 98, 198, 328, 648].map(rmb => ({
    type: RechargeType.Nomal,
    name: `${rmb * DIAMONDS_A_YUAN}钻石`,
    rmb,
    reward: diamondsFor(rmb),
  })),
  { type: RechargeType.ZhizunCard, name: '至尊卡', rmb: 128, reward: diamondsFor(128), card: 'zhizun' },
  { type: RechargeType.YongHeng, name: '永恒祝福', rmb: 68, reward: diamondsFor(68), card: 'zhufu' },
];

/**
 * Ids follow from the position in OFFERS: 6 yuan is 1, 648 yuan is 6, and the two cards are 7 and
 * 8. Open orders are stored under these ids, so append new offers at the end; inserting one would
 * move the ids after it.
 */
const PRODUCTS = OFFERS.map((offer, index) => ({
  ...offer,
  rechargeId: index + 1,
  order: index + 1,
  itemId: `goods-${index + 1}`,
  des: `购买${offer.name}`,
}));

/** By product: what the client sent with its last order, and wants back once that is paid. */
const openOrders = roleState('orders', (): Record<number, string> => ({}));

/** No money flows here: a GM command stands in for the payment, or in development a fake platform. */
export default feature({
  requests: [
    answer(msgPlayer.CSPlayerRechargeQuery, () => ({ rechargeItems: PRODUCTS })),
    answer(msgPlayer.CSPlayerRechargeOrder, (role, { rechargeId, ext }) => {
      if (ext.length > LONGEST_EXT) refuse(ResultCode.BadRequest);
      // There is one open order per product: ordering it again replaces the earlier `ext`.
      // `productOf` refuses an unknown id before anything is stored.
      openOrders(role)[productOf(rechargeId).rechargeId] = ext;
      const extension = JSON.stringify({ orderID: randomUUID(), uid: role.uid, rechargeId });
      return { order: JSON.stringify({ rechargeId, ext: Buffer.from(extension).toString('base64') }) };
    }),
  ],

  gm: {
    pay: {
      param: '1',
      desc: `模拟支付：${PRODUCTS.map(({ rechargeId, name }) => `${rechargeId}=${name}`).join('，')}`,
      run(role, param) {
        const [rechargeId] = gmNumbers(param);
        const product = productOf(rechargeId);
        // Works without an order as well; the notice then carries an `ext` with just the product's
        // id.
        deliver(role, rechargeId, openOrders(role)[rechargeId] ?? JSON.stringify({ rechargeId }));
        return `已支付 ${product.rmb} 元：${product.name}`;
      },
    },
  },
});

/** Delivers the open order whose extension a platform hands back. */
export function settleOrder(turn: Turn, extension: string): void {
  const paid = parseObject(Buffer.from(extension, 'base64').toString()) ?? refuse(ResultCode.BadRequest);
  const role = turn.role(textOf(paid.uid)) ?? refuse(ResultCode.NotFound);
  // The price is read from PRODUCTS by id, as the extension holds none.
  const { rechargeId, rmb } = productOf(Number(paid.rechargeId));
  // `deliver` removes the order, so a second notification for the same payment is refused here and
  // grants nothing. An empty `ext` still counts as an open order, because only a missing entry
  // triggers the refusal.
  const ext = openOrders(role)[rechargeId] ?? refuse(ResultCode.NotFound);
  // In hundredths of a yuan: 6 yuan become 600.
  const receipt = { thirdOrderID: textOf(paid.orderID), amount: rmb * 100 };
  // The receipt is spread last, so its fields win over fields of the same name that the client had
  // sent.
  deliver(role, rechargeId, JSON.stringify({ ...parseObject(ext), ...receipt }));
}

function deliver(role: Role, rechargeId: number, ext: string): void {
  const { reward, card, rmb } = productOf(rechargeId);
  grant(role, reward);
  did(role, TaskType.Recharge, rmb);
  if (card) giveCard(role, card);
  delete openOrders(role)[rechargeId];
  // After the pushes of what was bought, which the client's reward window shows.
  role.atEnd(() => role.push(msgPlayer.SCPlayerRechargeNotice, { rechargeId, ext }));
}

function productOf(rechargeId: number) {
  return PRODUCTS.find(product => product.rechargeId === rechargeId) ?? refuse(ResultCode.NotFound);
}
