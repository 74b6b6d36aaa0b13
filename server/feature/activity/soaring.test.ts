/*
 * These tests play the soaring pass through a client in a test world and check the codes, awards
 * and mails that come back. They start from a new or a prepared account, then use gm commands to
 * open and end seasons, report progress, add points and pay. Together they cover the balance of
 * the seasons, the refusals, the card and its late payment, and the road of stages from its first
 * fight to its last.
 */
import { expect, test } from 'vitest';
import { UNCLAIMED_MAIL } from '@/core/const/activity/activity';
import { LATE_CARD_MAIL } from '@/core/const/activity/soaring';
import { ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity, msgPlayer } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { levelsOf, stagesOf, tasksOf } from '../../activities/soaringPass';
import { rewardItems } from '../../ledger/grant';
import { mailsOf } from '../../ledger/social/mail';
import { settleOrder } from '../../ledger/trade/orders';
import { payForFight } from '../../story/spoils';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const { CSActivityAct8Battle: FIGHT, CSActivityAct8TaskClaims: CLAIM } = msgActivity;
/**
 * ONE is already running when a test world opens, whereas TWO has to be opened by command. CARD is
 * a recharge id, not an activity id.
 */
const [ONE, TWO, CARD] = [20101, 20103, 100401];
/** In ingots: 50 and 200 at level 5, and 30 at nine more. The account's 350 points and the card's 1000 lead there. */
const GIFTS_OF_LEVEL_11 = 50 + 200 + 9 * 30;

/**
 * Each call opens a world of its own, so a test can end seasons or pay without touching the
 * others. The account name decides the start: 'new' has none of the prepared points and stages
 * that 'lv30' and 'rich' are given.
 */
async function enter(account: string) {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, account);
  return {
    world,
    client,
    act: client.act,
    gm: client.gm,
  };
}

test('every season can be finished without the card', async () => {
  const { act } = await enter('new');
  act(role => {
    for (const actId of [20101, 20102, 20103, 20104]) {
      const paid = [...tasksOf(role, actId), ...stagesOf(role, actId)].flatMap(row =>
        rewardItems(role, row.reward),
      );
      // Rewards hold other items as well, and those add 0 to the sum.
      const points = paid.reduce((sum, { id, n }) => sum + (id === ResourceId.Act8Exp ? n : 0), 0);
      // The points from tasks and stages alone must cover the exp of all levels together. The
      // card's own points are left out of the sum, which is the point of the test.
      expect(points).toBeGreaterThanOrEqual(levelsOf(role, actId).reduce((sum, { exp }) => sum + exp, 0));
    }
  });
});

test('what is not earned, not open or not of this season is refused, and a lost stage pays nothing', async () => {
  const { client, gm } = await enter('new');
  expect(await client.codeOf(CLAIM, { actId: TWO, taskId: 12101 })).toBe(ResultCode.ActivityClosed);
  // The second number decides whether the season runs: 5 opens it here, and 0 ends one in the
  // tests below.
  await gm('activity', `${TWO} 5`);
  await gm('progress', `${TaskType.Summon} 1`);
  // The single summon fulfils this task, so the claim succeeds and turns the first case below into
  // a repeated one.
  await client.ask(CLAIM, { actId: TWO, taskId: 12101 });
  // Each row fails for a reason of its own: the task is already claimed, it belongs to another
  // season, it is not yet fulfilled, or its activity is not running.
  const cases = [
    [TWO, 12101, ResultCode.AlreadyClaimed],
    [ONE, 12101, ResultCode.NotFound],
    [ONE, 10102, ResultCode.ConditionNotMet],
    [22301, 10101, ResultCode.ActivityClosed],
  ];
  for (const [actId, taskId, code] of cases) expect(await client.codeOf(CLAIM, { actId, taskId })).toBe(code);
  // Season TWO is open by now, but it has no stage for this pass, so the request is refused before
  // any fight.
  expect(await client.codeOf(FIGHT, { actId: TWO })).toBe(ResultCode.AtTheLimit);
  // Adds no points and sets 20 stages as cleared, so the new account faces the twenty-first, which
  // it is expected to lose. The lost fight must leave the record at that same stage, 10021.
  await gm('soaring', '0 20');
  const { awards, activity } = await client.ask(FIGHT, { actId: ONE });
  expect([awards, activity.act8?.stageId]).toEqual([[], 10021]);
});

test('the card is sold once a season, and raises what the story pays until the season ends', async () => {
  const { client, act, gm } = await enter('lv30');
  const coins = () => act(role => payForFight(role, true).find(({ id }) => id === ResourceId.Coin)!.n);
  const usual = coins();
  await gm('pay', `${CARD}`);
  // The card adds a fifth, rounded down: where the usual pay is 104, it becomes 104 + 20 = 124.
  expect(coins()).toBe(usual + Math.floor(usual / 5));
  for (const rechargeId of [CARD, CARD + 1])
    expect(await client.codeOf(msgPlayer.CSPlayerRechargeOrder, { rechargeId, ext: '{}' })).not.toBe(0);
  await gm('activity', `${ONE} 0`);
  expect(coins()).toBe(usual);
});

test('the season ends with a mail of what the holder of its card has not claimed, and of nothing else', async () => {
  // Plays the given deeds on a fresh account, ends the season and lists the ingots of each
  // unclaimed mail. An empty list means that no mail came; an undefined entry would be a mail
  // without ingots.
  const ingotsAfter = async (deeds: (client: TestClient) => Promise<unknown>) => {
    const { client, act, gm } = await enter('lv30');
    await deeds(client);
    await gm('activity', `${ONE} 0`);
    const mails = act(role => mailsOf(role).filter(({ id }) => id === UNCLAIMED_MAIL));
    return mails.map(({ awards }) => awards.find(({ id }) => id === ResourceId.Gold)?.n);
  };
  const buy = (client: TestClient) => client.gm('pay', CARD);
  const claim = (client: TestClient) => client.ask(msgActivity.CSActivityAct8LevelClaims, { actId: ONE });
  expect(await ingotsAfter(async () => {})).toEqual([]);
  // Exactly one mail is expected, with 50 + 200 + 270 = 520 ingots.
  expect(await ingotsAfter(buy)).toEqual([GIFTS_OF_LEVEL_11]);
  expect(await ingotsAfter(client => buy(client).then(() => claim(client)))).toEqual([]);
});

test('a card whose payment comes after the season brings its gifts by mail, once', async () => {
  const { world, client, act, gm } = await enter('lv30');
  const orders = [];
  // Both orders are opened before either is paid, so the card does not yet count as held. They are
  // settled after the season's end, and still just one mail may come.
  for (let index = 0; index < 2; index++)
    orders.push(await client.ask(msgPlayer.CSPlayerRechargeOrder, { rechargeId: CARD, ext: '{}' }));
  await gm('activity', `${ONE} 0`);
  for (const { order } of orders) world.turn(turn => settleOrder(turn, JSON.parse(order).ext));
  const mails = act(role => mailsOf(role).filter(({ id }) => id === LATE_CARD_MAIL));
  const ingots = mails.map(({ awards }) => awards.find(({ id }) => id === ResourceId.Gold)?.n);
  expect(ingots).toEqual([GIFTS_OF_LEVEL_11]);
});

test.each([ONE, 20102])(
  'a strong player fights the whole road of season %i, and then nothing',
  async actId => {
    const { client, act, gm } = await enter('rich');
    await gm('activity', `${ONE} 0`);
    await gm('activity', `${actId} 5`);
    // The rich account is prepared with 17 cleared stages, so the count goes back to 0 for the
    // road to be fought from its start.
    await gm('soaring', '0 0');
    const road = act(role => stagesOf(role, actId).map(({ id }) => id));
    const won: number[] = [];
    // Here present is the stage about to be fought, and the reply names the one after it. A lost
    // fight brings no awards and the same stage again, which is why 90 tries are allowed for 30
    // wins.
    for (let tries = 0, [present] = road; won.length < 30 && tries < 90; tries++) {
      const { awards, activity } = await client.ask(FIGHT, { actId });
      if (awards.length > 0) won.push(present);
      present = activity.act8!.stageId;
    }
    // Comparing the ids in order shows that no stage was skipped and none was paid twice.
    expect([won.length, won]).toEqual([30, road]);
    expect(await client.codeOf(FIGHT, { actId })).toBe(ResultCode.AtTheLimit);
  },
);
