/*
 * Follows recharge orders from request to delivery, in worlds where payments must arrive and in
 * worlds that credit orders by themselves. Placing an order returns a function that settles it, so
 * each test chooses when a payment comes, whether it comes twice, or whether it comes at all.
 * Balances are read from the role directly, and time is moved by shifting the world's clock.
 */
import { expect, test } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { INGOT_PACK, RechargeRefusal } from '@/core/const/trade/vip';
import { msgActivity, msgMail, msgPlayer } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { openFor } from '../../activities/runs';
import { DAY, HOUR, MINUTE } from '../../kit/calendar';
import { stackCount } from '../../ledger/stacks';
import { settleOrder } from '../../ledger/trade/orders';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const [SMALL_PACK, SUPREME_CARD] = [1, 7];
/** With its bonus. */
const SMALL_PACK_DIAMONDS = 66;

/**
 * With creditsOrders set, an order is credited after a while without settleOrder being called by
 * the test.
 */
async function enter(creditsOrders: boolean) {
  const world = await openTestWorld({ settings: { creditsOrders } });
  const client = await TestClient.enter(world);
  const held = (id: ResourceId) => client.act(role => stackCount(role, id));
  /** Answers with what a platform does once the order is paid. */
  async function order(rechargeId: number) {
    const reply = await client.ask(msgPlayer.CSPlayerRechargeOrder, { rechargeId, ext: '{}' });
    // The order's ext, taken from the reply, is all that settling needs; neither the client nor a
    // connection is involved.
    return () => world.turn(turn => settleOrder(turn, JSON.parse(reply.order).ext));
  }
  return { world, client, held, order };
}

test('an order waits for its payment, and each payment is credited once', async () => {
  const { world, held, order } = await enter(false);
  const [payFirst, paySecond] = [await order(SMALL_PACK), await order(SMALL_PACK)];
  world.shiftClock(HOUR);
  // An hour without payment must credit nothing in this world.
  expect(held(ResourceId.Diamond)).toBe(0);
  payFirst();
  // Paying the same order again throws, while the second order of the same pack is a payment of
  // its own: 2 times 66 makes 132.
  expect(payFirst).toThrow();
  paySecond();
  expect(held(ResourceId.Diamond)).toBe(2 * SMALL_PACK_DIAMONDS);
});

test('what is sold once and paid twice, as after a payment that seemed to fail, comes back in diamonds', async () => {
  const { client, held, order } = await enter(false);
  const soaringCard = 100401;
  for (const product of [INGOT_PACK, soaringCard]) {
    // Both orders are placed before either is paid, because once the first is delivered the
    // product is no longer on sale and the second order would be refused.
    const payments = [await order(product), await order(product)];
    for (const pay of payments) pay();
  }
  // Names no uids, so it claims every waiting mail. The welcome mail among them holds gold and
  // coins, and leaves the count of diamonds alone.
  await client.ask(msgMail.CSMailClaims);
  // One sum for each product: only the second payment of each comes back as diamonds.
  expect(held(ResourceId.Diamond)).toBe(180 + 680);
});

test('where orders are credited without money, none is credited twice and a card only once', async () => {
  const { world, client, held, order } = await enter(true);
  // Settled by hand at once, so the automatic crediting must pass it over. The next order is
  // credited by the clock first, and its late payment must fail.
  (await order(SMALL_PACK))();
  const payLate = await order(SMALL_PACK);
  await order(SUPREME_CARD);
  await order(SUPREME_CARD);
  world.shiftClock(MINUTE);
  // A second pass would show up any order that is credited again.
  world.shiftClock(MINUTE);
  expect(payLate).toThrow();
  // Two small packs at 66 and one card at 1280 make 1412, although the card was ordered twice.
  expect(held(ResourceId.Diamond)).toBe(2 * SMALL_PACK_DIAMONDS + 1280);
  expect(await client.codeOf(msgPlayer.CSPlayerRechargeOrder, { rechargeId: SUPREME_CARD })).toBe(
    RechargeRefusal.AlreadyBought,
  );
});

test('an order that is credited after the end of its sale is delivered all the same', async () => {
  const { world, client, order } = await enter(true);
  client.act(role => openFor(role, 21701, role.now + 30 * DAY));
  await client.ask(msgActivity.CSActivityQuery);
  // Stops one unit short of seven days, so the order is still accepted but credited only after the
  // sale has ended.
  world.shiftClock(7 * DAY - 1);
  await order(100802);
  world.shiftClock(MINUTE);
  expect(await client.codeOf(msgActivity.CSActivityAct26Claims, { actId: 21701, act26Id: '100201' })).toBe(0);
});

test('a payment credited to a player who is away counts for an activity that has opened meanwhile', async () => {
  const { world, client, order } = await enter(false);
  const pay = await order(SMALL_PACK);
  // The player is away when the payment is settled, and enters anew only to look at the result.
  client.close();
  world.shiftClock(5 * DAY);
  pay();
  const { activityDict } = await (await TestClient.enter(world)).ask(msgActivity.CSActivityQuery);
  expect(activityDict[22001].act30?.rechargeNum).toBe(6);
});

test('the ingot pack pays once on each of seven days, and is then for sale again', async () => {
  const { world, client, held, order } = await enter(false);
  const claim = () => client.codeOf(msgActivity.CSActivityAct37Claims, { actId: 22301 });
  const before = held(ResourceId.Gold);
  // Nothing can be claimed before the pack is bought.
  expect(await claim()).toBe(ResultCode.ConditionNotMet);
  (await order(INGOT_PACK))();
  for (let day = 0; day < 7; day++) {
    // While the pack still pays, a second order is refused, and on each day the first claim
    // succeeds and the next does not.
    await expect(order(INGOT_PACK)).rejects.toMatchObject({ rs: RechargeRefusal.AlreadyBought });
    expect([await claim(), await claim()]).toEqual([0, ResultCode.AlreadyClaimed]);
    world.shiftClock(DAY);
  }
  // The array is evaluated from left to right, so the refused eighth claim comes before the gold
  // is counted and must add nothing to the 1400 of seven days.
  expect([await claim(), held(ResourceId.Gold) - before]).toEqual([ResultCode.ConditionNotMet, 1400]);
  (await order(INGOT_PACK))();
  expect(await claim()).toBe(0);
});
