/*
 * Covers the free rewards of sign-in, seven days, star tower, first kills and goddess, which
 * already run in a fresh test world, so no test has to open them. Deeds are entered directly in
 * the ledger, and their effect is read from the activity records, the notices a client has heard,
 * the mailbox or the code of a claim. Several tests move the clock, since days of login and the
 * robots' kills depend on it.
 */
import { expect, test } from 'vitest';
import { TOWER_CHAMPION_MAIL } from '@/core/const/activity/activity';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity as msg } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY } from '../kit/calendar';
import { did, has } from '../ledger/progress';
import { mailsOf } from '../ledger/social/mail';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';
import { noteFirstKill } from './firstKills';

const { ConditionNotMet, NotFound, AlreadyClaimed } = ResultCode;
const [SIGN_IN, SEVEN_DAYS, TOWER, FIRST_KILLS, GODDESS] = [20201, 20301, 20901, 21101, 21201];

const recordOf = async (client: TestClient, actId: number) =>
  (await client.ask(msg.CSActivityQuery)).activityDict[actId];

// The codes match the requests by position. Row 2001 belongs to the second round and is not found
// in the first. Row 1001 has a gift for signing but no total, hence NotFound as well, whereas 1003
// has a total that is merely not reached.
test('what is not reached, or of another round, is refused', async () => {
  const client = await TestClient.enter(await openTestWorld(), 'new');
  expect([
    await client.codeOf(msg.CSActivityAct11SignClaims, { actId: SIGN_IN, act11Id: 1002 }),
    await client.codeOf(msg.CSActivityAct11SignClaims, { actId: SIGN_IN, act11Id: 2001 }),
    await client.codeOf(msg.CSActivityAct11DayClaims, { actId: SIGN_IN, act11Id: 1001 }),
    await client.codeOf(msg.CSActivityAct11DayClaims, { actId: SIGN_IN, act11Id: 1003 }),
    await client.codeOf(msg.CSActivityAct12Claims, { actId: SEVEN_DAYS, act12Id: 1002 }),
    await client.codeOf(msg.CSActivityAct20ServerClaims, { actId: FIRST_KILLS, act20Id: 1001 }),
    await client.codeOf(msg.CSActivityAct21TaskClaims, { actId: GODDESS, taskId: 1002 }),
    await client.codeOf(msg.CSActivityAct21EndClaims, { actId: GODDESS }),
  ]).toEqual([
    ConditionNotMet,
    NotFound,
    NotFound,
    ConditionNotMet,
    ConditionNotMet,
    ConditionNotMet,
    NotFound,
    ConditionNotMet,
  ]);
});

test('the sign-in counts the days on which the player came, and a full round gives way to the next', async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'new');
  await client.ask(msg.CSActivityAct11SignClaims, { actId: SIGN_IN, act11Id: 1001 });
  // Five days in one leap count as one more day of login, so the day is 2 and not 6.
  world.shiftClock(5 * DAY);
  expect((await recordOf(client, SIGN_IN)).act11).toMatchObject({ round: 1, day: 2, signIds: [1001] });
  // From day 2, 29 more days would make 31, which is day 1 of the second round. Just one day was
  // ever signed, so unsigned days don't hold a round back.
  for (let day = 2; day <= 30; day++) world.shiftClock(DAY);
  expect((await recordOf(client, SIGN_IN)).act11).toMatchObject({ round: 2, day: 1, signIds: [] });
});

test('a first kill is told to all and keeps its name, and each day the robots fell one more boss', async () => {
  const world = await openTestWorld();
  const [first, second] = [await TestClient.enter(world, 'rich'), await TestClient.enter(world, 'new')];
  const kill = (client: TestClient, boss: number) => client.act(role => noteFirstKill(role, boss));
  // Notices about other activities may come in between, so this looks for the latest one that
  // carries the first kills.
  const told = () => second.heard('SCActivityChange').findLast(notice => notice.activityDict[FIRST_KILLS]);
  kill(first, 10000);
  expect(told()?.activityDict[FIRST_KILLS].act20).toMatchObject({
    serverKillDict: { 1001: '万宝真君' },
    personalKillIds: [],
  });
  // The second player has not beaten this boss himself; the server's gift is open to him because
  // somebody has.
  expect(await second.codeOf(msg.CSActivityAct20ServerClaims, { actId: FIRST_KILLS, act20Id: 1001 })).toBe(0);
  // His own kill comes later and must not replace the first player's name.
  kill(second, 10000);
  // After two days a robot has taken the next boss. Its name may be any string, but the player's
  // kill of that boss afterwards must leave it unchanged.
  world.shiftClock(2 * DAY);
  const robot = told()?.activityDict[FIRST_KILLS].act20?.serverKillDict[1002];
  kill(second, 10100);
  expect([robot, (await recordOf(second, FIRST_KILLS)).act20?.serverKillDict]).toEqual([
    expect.any(String),
    { 1001: '万宝真君', 1002: robot },
  ]);
});

test('the top of the star tower is rewarded by mail, once', async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'new');
  const climb = (floor: number) =>
    world.turn(turn => {
      const role = turn.role(client.role.uid)!;
      has(role, TaskType.StartowerFloor, floor);
      return mailsOf(role).filter(mail => mail.id === TOWER_CHAMPION_MAIL).length;
    });
  // Floor 120 is the top: 119 sends nothing, 120 sends the letter, and a report of 121 doesn't
  // send another.
  expect([119, 120, 121].map(climb)).toEqual([0, 1, 1]);
  // The letter has already paid this row, so claiming it by hand must not pay it twice.
  expect(await client.codeOf(msg.CSActivityAct18Claims, { actId: TOWER, act18Id: 1000 })).toBe(
    AlreadyClaimed,
  );
});

test("a task that the goddess's run has only got since a player began it counts for him too", async () => {
  const client = await TestClient.enter(await openTestWorld(), 'new');
  const summons = async () => (await recordOf(client, GODDESS)).act21?.taskDict[1004].num;
  expect(await summons()).toBe(0);
  // Removing the counter imitates a run that began before its activity had this task. The types
  // are spelled out here because the state is reached by its key.
  client.act(role => {
    type Runs = Record<number, { state: { counts: Record<number, number> } }>;
    delete role.turn.state(role.uid, 'activityStates', (): Runs => ({}))[GODDESS].state.counts[
      TaskType.Summon
    ];
  });
  // The missing counter has to be taken as 0, since adding 3 to undefined would give NaN.
  client.act(role => did(role, TaskType.Summon, 3));
  expect(await summons()).toBe(3);
});
