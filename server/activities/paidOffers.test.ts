/*
 * Plays a paying player through offers that hang on his payments: first charge, timed deals,
 * rebates, a gift of his choice and gifts for milestones. The tests share `enter`, which opens
 * activities for the player alone and returns helpers bound to him. Payments go straight into the
 * ledger, while claims, purchases and records pass through client requests, so what is checked is
 * what a client would see. Most of the checks then depend on how far the clock has been shifted.
 */
import { expect, test } from 'vitest';
import { ActivityState, UNCLAIMED_MAIL } from '@/core/const/activity/activity';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity as msg, msgPlayer } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY, HOUR } from '../kit/calendar';
import { did, has } from '../ledger/progress';
import { mailsOf } from '../ledger/social/mail';
import { pretendPayment } from '../ledger/trade/orders';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';
import { openFor } from './runs';

const { ConditionNotMet, BadRequest } = ResultCode;
const { Open, End } = ActivityState;

/** A new player, for whom these activities are open for a year. */
async function enter(...actIds: number[]) {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'new');
  const { act } = client;
  // `openFor` does nothing where the activity already runs for him, so the year applies just to
  // those that are closed. It is long enough that no shift of the clock in these tests ends them.
  for (const actId of actIds) act(role => openFor(role, actId, role.now + 365 * DAY));
  return {
    world,
    client,
    act,
    // Pays for one product by its id; `recharge` below names no product and merely counts an
    // amount towards the deed Recharge.
    pay: (rechargeId: number) => act(role => pretendPayment(role, rechargeId)),
    recharge: (yuan: number) => act(role => did(role, TaskType.Recharge, yuan)),
    record: async (actId: number) => (await client.ask(msg.CSActivityQuery)).activityDict[actId],
  };
}

test('the first charge counts its days from any first payment, and is over for good after the third gift', async () => {
  const { world, client, pay, record } = await enter();
  const claim = (act7Id: number) => client.codeOf(msg.CSActivityAct7Claims, { actId: 20001, act7Id });
  pay(1);
  // The payment for product 1 has already begun the first charge, so an order for its own product
  // must now fail, with whatever code.
  expect(await client.codeOf(msgPlayer.CSPlayerRechargeOrder, { rechargeId: 100701 })).not.toBe(0);
  expect([await claim(10001), await claim(10002)]).toEqual([0, ConditionNotMet]);
  // Twelve hours suffice for the second gift, so the days turn with the calendar and not 24 hours
  // after the payment. The second payment neither restarts the count nor brings the third gift
  // closer.
  world.shiftClock(12 * HOUR);
  pay(1);
  expect([await claim(10002), await claim(10003)]).toEqual([0, ConditionNotMet]);
  world.shiftClock(5 * DAY);
  expect([await claim(10003), (await record(20001)).status]).toEqual([0, End]);
  // Another login of the same account must not bring the offer back.
  const again = await TestClient.enter(world, 'new');
  expect((await again.ask(msg.CSActivityQuery)).activityDict[20001].status).toBe(End);
});

test('a deal that is sold once makes way for that of its period, and each comes back at its own reset', async () => {
  const { world, pay, record } = await enter(20501);
  const deals = async () => (await record(20501)).act14?.buyDict;
  expect(Object.keys((await deals())!)).toEqual(['1001', '1002', '1004', '1006', '1008', '1009']);
  // Buying 1002 and 1004 puts 1003 and 1005 in their places, and these are bought as well. After a
  // day 1003 is back at 0 while 1005 still counts 1; seven days later 1005 is at 0 too, and 1009
  // keeps its 1.
  for (const rechargeId of [101402, 101403, 101404, 101405, 101409]) pay(rechargeId);
  world.shiftClock(DAY);
  expect(await deals()).toEqual({ 1001: 0, 1003: 0, 1005: 1, 1006: 0, 1008: 0, 1009: 1 });
  world.shiftClock(7 * DAY);
  expect(await deals()).toMatchObject({ 1005: 0, 1009: 1 });
});

test('a day counts once for a rebate, and only by what was paid on that day', async () => {
  const { world, recharge, record } = await enter(21601);
  const days = [];
  // Two days of 6 come to 12 but count for nothing, as amounts don't carry over. The third day,
  // with 6 + 4 + 30, counts once despite its size, and 10 alone makes the fourth day the second
  // that counts.
  for (const payments of [[6], [6], [6, 4, 30], [10]]) {
    for (const yuan of payments) recharge(yuan);
    days.push((await record(21601)).act25?.rechargeDay);
    world.shiftClock(DAY);
  }
  expect(days).toEqual([0, 0, 1, 2]);
});

test('the custom gift takes two different choices, and one that was earned outlasts its day', async () => {
  const { world, client, recharge, record } = await enter(26001);
  const claim = (optionalIdxs: number[]) =>
    client.codeOf(msg.CSActivityAct34Claims, { actId: 26001, optionalIdxs });
  recharge(30);
  recharge(30);
  // Too few, a repeated index, one beyond either end, and too many. The last has two different
  // values in three entries, so counting distinct ones would not catch it. A claim is already
  // earned here, and none of these refusals may use it up.
  for (const choice of [[], [1], [1, 1], [0, 6], [-1, 2], [0, 1, 2], [0, 1, 1]])
    expect(await claim(choice), `[${choice}]`).toBe(BadRequest);
  world.shiftClock(DAY);
  // The day's amount falls back to 0 but the earned claim stays, so the first valid choice
  // succeeds and the second finds nothing left.
  expect((await record(26001)).act34).toMatchObject({ rechargeNum: 0, claimsNum: 1 });
  expect([await claim([5, 0]), await claim([5, 0])]).toEqual([0, ConditionNotMet]);
});

test('what was paid for and not claimed comes by mail when the activity ends', async () => {
  const { client, act, recharge } = await enter();
  const actIds = [21601, 22001, 26001, 30005];
  for (const actId of actIds) await client.gm(`activity ${actId}`);
  recharge(100);
  // The totals of 22001 are claimed by hand, which leaves it nothing to send: four activities end,
  // but three letters are expected.
  const totals = act(role => role.tables.activityContainer.act30Map.where({ actid: 22001 }));
  for (const { cfgData } of totals)
    await client.codeOf(msg.CSActivityAct30Claims, { actId: 22001, act30Id: cfgData.id });
  for (const actId of actIds) await client.gm(`activity ${actId} 0`);
  const mails = act(role => mailsOf(role).filter(({ id }) => id === UNCLAIMED_MAIL));
  expect(mails.map(({ params }) => params)).toEqual([['天天返利'], ['琅嬛福地'], ['限时累充']]);
});

test('the one-diamond gift ends with its last tier', async () => {
  const { client, pay, recharge, record } = await enter(21901);
  pay(1);
  recharge(5000);
  let bought = 0;
  // The bound of 20 makes an offer that never runs out fail the check below instead of looping for
  // ever.
  while ((await client.codeOf(msg.CSActivityAct28Buy, { actId: 21901 })) === 0 && bought < 20) bought++;
  expect([bought, (await record(21901)).status === Open]).toEqual([9, false]);
});

test('a milestone opens its gift once, for two hours and two purchases; a leap opens only the highest', async () => {
  const { world, client, act, pay, record } = await enter();
  const order = () => client.codeOf(msgPlayer.CSPlayerRechargeOrder, { rechargeId: 102706 });
  const grade = (value: number) => act(role => has(role, TaskType.MountGrade, value));
  // The grade leaps straight to 6, so 21806 opens and the gift below it, 21805, has no record at
  // all.
  grade(6);
  expect([await record(21805), (await record(21806)).status, await order()]).toEqual([undefined, Open, 0]);
  pay(102706);
  pay(102706);
  expect(await order()).not.toBe(0);
  // Exactly two hours is already too late, since `runFor` wants an end later than now. The further
  // grade must not open 21806 a second time.
  world.shiftClock(2 * HOUR);
  world.tick();
  grade(7);
  expect((await record(21806)).status).toBe(End);
});
