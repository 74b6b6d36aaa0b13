/*
 * Plays two stories through a test client against a fresh world: bought counts that lapse with
 * their period, and refused purchases that leave no trace. Both read the counts back through the
 * shop query, as a client would.
 */
import { expect, test } from 'vitest';
import { msgShop } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

/** Offers of the discount shop with a daily, a weekly, a monthly and a lasting limit. */
const OFFERS = [1, 10, 11, 12];

test('limits begin anew with the reset of the next day, of Monday and of the first; the lasting one never', async () => {
  const client = await TestClient.enter(await openTestWorld(), 'rich');
  for (const goodsId of OFFERS) await client.ask(msgShop.CSDiscountshopBuy, { goodsId, num: 1 });
  // The day turns at 05:00, not at midnight, so each pair of times stands a minute before and
  // right at a reset. 2030-01-07 is a Monday.
  for (const [time, stillBought] of [
    ['2030-01-03 04:59', [1, 10, 11, 12]],
    ['2030-01-03 05:00', [10, 11, 12]],
    ['2030-01-07 04:59', [10, 11, 12]],
    ['2030-01-07 05:00', [11, 12]],
    ['2030-02-01 04:59', [11, 12]],
    ['2030-02-01 05:00', [12]],
  ] as const) {
    await client.gm('time', time);
    const { discountShop } = await client.ask(msgShop.CSShopQuery);
    expect(Object.keys(discountShop!.goodsDict).map(Number), time).toEqual(stillBought);
  }
  // The three lapsed offers sell again with code 0; the lasting one still has its first purchase
  // against it.
  const again = OFFERS.map(goodsId => client.codeOf(msgShop.CSDiscountshopBuy, { goodsId, num: 1 }));
  expect(await Promise.all(again)).toEqual([0, 0, 0, ResultCode.AtTheLimit]);
});

// The new account has no coupons either when it asks for 4, so the first case also fixes that the
// limit is checked before the price.
test.each([
  ['beyond the limit', { goodsId: 1, num: 4 }, ResultCode.AtTheLimit],
  ['without the coupons', { goodsId: 1, num: 1 }, ResultCode.NotEnoughItems],
  ['of no offer', { goodsId: 99, num: 1 }, ResultCode.NotFound],
  ['of a negative count', { goodsId: 1, num: -1 }, ResultCode.BadRequest],
])('a purchase %s is refused and not counted', async (_, purchase, code) => {
  const client = await TestClient.enter(await openTestWorld(), 'new');
  expect(await client.codeOf(msgShop.CSCouponsshopBuy, purchase)).toBe(code);
  // `buy` writes the count before `pay` refuses for want of coupons, so that write must not
  // outlast the refusal.
  expect((await client.ask(msgShop.CSShopQuery)).couponsShop?.goodsDict ?? {}).toEqual({});
});
