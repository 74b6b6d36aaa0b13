/*
 * Plays the draws, gifts and investments through real requests, with the world's default features.
 * `enter` opens the activities a test names and wraps the gm orders; a test then gives goods,
 * moves the clock or closes the client, and checks reply codes and records. Many steps depend on
 * the hour, as the world starts at noon on a Wednesday, and on their order, as each builds on the
 * state the last one left.
 */
import { expect, test } from 'vitest';
import { ActivityState } from '@/core/const/activity/activity';
import { ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity as msg, msgPlayer } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { HOUR } from '../kit/calendar';
import { resource } from '../ledger/grant';
import { countOf, pay } from '../ledger/pay';
import { settleOrder } from '../ledger/trade/orders';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';

const [HUNT, CARNIVAL, WISHES, FEAST, FORTUNE, PLANS, FUND, SHOP, SIGN_IN] = [
  20601, 23001, 25001, 22101, 22201, 21701, 21001, 22501, 20201,
];
const { AlreadyClaimed, AtTheLimit, BadRequest, ConditionNotMet, NotFound } = ResultCode;

/** It is noon on a Wednesday. */
async function enter(account: string, ...actIds: number[]) {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, account);
  // Ticks after each order, so that whatever a shifted clock has made due is done before the test
  // goes on.
  const gm = async (order: string, ...words: unknown[]) => {
    await client.gm(order, ...words);
    world.tick();
  };
  for (const actId of actIds) await gm('activity', actId, 9999);
  return {
    world,
    client,
    gm,
    act: client.act,
    record: async (actId: number, asker = client) =>
      (await asker.ask(msg.CSActivityQuery, {})).activityDict[actId],
  };
}

test('a hunt keeps the limits of its slots, begins a new round of luck, and tells the others', async () => {
  const { world, client, gm, record } = await enter('rich', HUNT);
  const other = await TestClient.enter(world, 'lv30');
  await gm('give', 120000036, 100);
  for (let ten = 0; ten < 9; ten++)
    await client.ask(msg.CSActivityAct15Loot, { actId: HUNT, act15Id: 1, costIdx: 1 });
  // The fifth step is claimed first, so the order of claims must not matter. Once all five are
  // taken `gotIds` is empty again, while the score goes on from 80 and not from zero.
  for (const step of [5, 1, 2, 3, 4])
    await client.ask(msg.CSActivityAct15Claims, { actId: HUNT, luckyId: `1-${step}` });

  const { score, gotIds, turntable } = (await record(HUNT)).act15!.tanbaoDict[1];
  expect([score, gotIds]).toEqual([80, []]);
  // What is drawn is left to chance, so only the upper limit of each slot can be checked.
  for (const [slot, most] of Object.entries({ '1-1': 1, '1-3': 3, '1-5': 2, '1-7': 5 }))
    expect(turntable[slot].gotNum).toBeLessThanOrEqual(most);
  await record(HUNT, other);
  // Read from what the other client was sent unasked, not from the reply to its query. The newest
  // line is the last.
  const told = other.heard('SCActivityChange').at(-1)?.activityDict[HUNT].act15?.tanbaoDict[1].logs;
  expect(told?.at(-1)?.nick).toBe(client.role.nick);
});

test('what is not reached or makes no sense is refused', async () => {
  const { client, gm } = await enter('lv30', HUNT, CARNIVAL, WISHES, FEAST, FUND, PLANS);
  await gm('give', ResourceId.Diamond, 9999);
  await gm('pay', 100802);
  // Bought once here, so that buying it again below meets the limit.
  await client.ask(msg.CSActivityAct19Buy, { actId: FUND });
  // Each request is sent while this array is built, before any answer is awaited. The shop needs
  // no gm order, since the calendar opens 22501 on a server's first day. The feast is open too,
  // but refuses `CSActivityAct31Loot` because it is of another kind.
  const cases: [answer: Promise<number>, code: number][] = [
    [client.codeOf(msg.CSActivityAct15Loot, { actId: HUNT, act15Id: 1, costIdx: 2 }), BadRequest],
    [client.codeOf(msg.CSActivityAct15Loot, { actId: HUNT, act15Id: 4 }), NotFound],
    [client.codeOf(msg.CSActivityAct15Loot, { actId: HUNT, act15Id: 3 }), ResultCode.NotOpen],
    [client.codeOf(msg.CSActivityAct15Claims, { actId: HUNT, luckyId: '1-1' }), ConditionNotMet],
    [client.codeOf(msg.CSActivityAct15Claims, { actId: HUNT, luckyId: 'x' }), NotFound],
    [client.codeOf(msg.CSActivityAct31Claims, { actId: CARNIVAL, giftId: 10001 }), ConditionNotMet],
    [client.codeOf(msg.CSActivityAct31Loot, { actId: FEAST }), ResultCode.ActivityClosed],
    [client.codeOf(msg.CSActivityAct33Claims, { actId: WISHES, act33Id: 10006 }), ConditionNotMet],
    [client.codeOf(msg.CSActivityAct35ClaimsOnline, { actId: FEAST, rewardId: 10001 }), ConditionNotMet],
    [client.codeOf(msg.CSActivityAct45Buy, { actId: SHOP, act45Id: 2250101, num: -1 }), BadRequest],
    [client.codeOf(msg.CSActivityAct45Buy, { actId: SHOP, act45Id: 2250101, num: 2 }), AtTheLimit],
    [client.codeOf(msg.CSActivityAct45Buy, { actId: SHOP, act45Id: 2250201, num: 1 }), NotFound],
    [client.codeOf(msg.CSActivityAct19Buy, { actId: FUND }), AtTheLimit],
    [client.codeOf(msg.CSActivityAct19Claims, { actId: FUND, act19Id: 1002 }), ConditionNotMet],
    [client.codeOf(msg.CSActivityAct26Claims, { actId: PLANS, act26Id: '100202' }), ConditionNotMet],
    [client.codeOf(msg.CSActivityAct26Claims, { actId: PLANS, act26Id: '100101' }), ConditionNotMet],
  ];
  expect(await Promise.all(cases.map(([answer]) => answer))).toEqual(cases.map(([, code]) => code));
});

test('the carnival opens with Friday, gives its gift once, and drops tokens up to the limit of each day', async () => {
  const { client, gm, act, record } = await enter('new');
  const tokens = () => act(role => countOf(role, { t: 3, id: ResourceId.Act31Loot }));
  const gift = () => client.codeOf(msg.CSActivityAct31Claims, { actId: CARNIVAL, giftId: 10001 });
  // From Wednesday noon, 36 hours lead to Friday 00:00, the moment the weekly run begins.
  await gm('time', '+36h');
  expect([await gift(), await gift()]).toEqual([0, AlreadyClaimed]);
  await gm('progress', TaskType.MaterialCopy, 7);
  // Seven copies count as five and bring 10 tokens, two for each. The single copy of the next day
  // adds 2 more, which makes the 12 below.
  expect([tokens(), (await record(CARNIVAL)).act31?.taskDict[10002].completeNum]).toEqual([8 + 10, 5]);
  await gm('time', '+1d');
  await gm('progress', TaskType.MaterialCopy, 1);
  expect([tokens(), await gift()]).toEqual([8 + 12, ConditionNotMet]);
});

test('the feast counts time online and spending once, and midnight takes them back with the cats', async () => {
  const { world, client, gm, act, record } = await enter('new', FEAST, FORTUNE);
  const cats = () => act(role => countOf(role, resource(ResourceId.Act36Loot, 0)));
  await gm('give', ResourceId.Diamond, 5000);
  act(role => pay(role, [resource(ResourceId.Gold, countOf(role, resource(ResourceId.Gold, 0)) + 800)]));
  // Taken as a baseline after the payment above, which asks for 800 more gold than the player
  // holds. The claim that follows must add exactly 3000 to it.
  const spent = (await record(FEAST)).act35!.consumeNum;
  await client.ask(msg.CSActivityAct35ClaimsRecharge, { actId: FEAST, rewardId: 10003 });
  expect([(await record(FEAST)).act35?.consumeNum, cats()]).toEqual([spent + 3000, 1]);

  await gm('time', '+6m');
  const again = await TestClient.enter(world, 'rich');
  client.close();
  // Another player moves the clock while this one is away, so the hour must not count as time
  // online: the first reward is earned by the six minutes, the second is not.
  await again.gm('time', '+1h');
  const back = await TestClient.enter(world, 'new');
  const claim = (rewardId: number) =>
    back.codeOf(msg.CSActivityAct35ClaimsOnline, { actId: FEAST, rewardId });
  expect([await claim(10001), await claim(10002)]).toEqual([0, ConditionNotMet]);

  // The first request of the new day may come before the world has ticked.
  world.turn(turn => turn.shiftClock(11 * HOUR));
  // Noon plus 6 minutes, 1 hour and 11 hours is 00:06 of the next day.
  expect((await record(FEAST, back)).act35).toMatchObject({ consumeNum: 0, onlineGotIds: [], onlineTime: 0 });
  expect(cats()).toBe(0);
});

test('an investment pays its price back, and ends once nothing is left to buy or claim', async () => {
  const { client, gm, record } = await enter('rich', PLANS);
  await gm('pay', 100802);
  // Seven days on is the eighth day, so all eight daily claims can be made in one go.
  await gm('time', '+7d');
  expect(await client.codeOf(msgPlayer.CSPlayerRechargeOrder, { rechargeId: 100801 })).not.toBe(0);
  let diamonds = 0;
  for (let day = 1; day <= 8; day++) {
    const { awards } = await client.ask(msg.CSActivityAct26Claims, { actId: PLANS, act26Id: `10020${day}` });
    diamonds += awards.find(({ id }) => id === ResourceId.Diamond)!.n;
  }
  expect([diamonds, (await record(PLANS)).status]).toEqual([680, 2]);
});

test('an investment is sold for a week from when it can be seen, and owed when the payment comes after that', async () => {
  const { world, client, gm, record } = await enter('new');
  await gm('task', 30);
  await gm('activity', PLANS, 9999);
  await gm('time', '+8d');
  await gm('task', 40);
  await gm('progress', TaskType.StoryFight, 1);
  await gm('time', '+6d');
  // Fourteen days after the opening, but only six after the progress that made the investment
  // visible, so the order is still taken.
  const { order } = await client.ask(msgPlayer.CSPlayerRechargeOrder, { rechargeId: 100802, ext: '{}' });
  await gm('time', '+1d');
  const back = await TestClient.enter(world, 'new');
  expect((await record(PLANS, back)).status).toBe(ActivityState.End);
  // The order was made in time but is settled after the run has ended, and the claim must still
  // succeed.
  world.turn(turn => settleOrder(turn, JSON.parse(order).ext));
  expect(await back.codeOf(msg.CSActivityAct26Claims, { actId: PLANS, act26Id: '100201' })).toBe(0);
});

test('a payment that comes while the player is away counts for its own day, and for none of his coming', async () => {
  const { world, client, record } = await enter('new', WISHES, SIGN_IN);
  const order = async () => {
    const reply = await client.ask(msgPlayer.CSPlayerRechargeOrder, { rechargeId: 1, ext: '{}' });
    return () => world.turn(turn => settleOrder(turn, JSON.parse(reply.order).ext));
  };
  // Both orders are made while the client is connected, and settled later, one on each of the next
  // two days.
  const payments = [await order(), await order()];
  client.close();
  for (const pay of payments) {
    world.shiftClock(24 * HOUR);
    pay();
  }
  const back = await TestClient.enter(world, 'new');
  expect((await record(WISHES, back)).act33?.rechargeNum).toBe(6);
  // He was there on the first day and is back on the third, which makes 2. A payment counted as a
  // visit would make it 3.
  expect((await record(SIGN_IN, back)).act11?.day).toBe(2);
});
