/*
 * Checks that rewards which were earned but not claimed reach the player by mail when a run ends,
 * once and with the right contents. The tests end runs in different ways: by command, by the
 * clock, during the player's absence, at the end of a personal run, or as a sign-in round turns.
 * What should arrive is read from the config tables by a `Rewards` function, turned into items by
 * `letterWith` and compared with what `lettersFrom` finds in the mailbox.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { UNCLAIMED_MAIL } from '@/core/const/activity/activity';
import { huntDraw } from '@/core/const/activity/draws';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity as msg } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY, HOUR } from '../kit/calendar';
import type { Role } from '../kit/Role';
import { awardsOf, rewardItems } from '../ledger/grant';
import { did, has } from '../ledger/progress';
import { mailsOf } from '../ledger/social/mail';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';
import { TEST_TIME } from '../testing/testTime';
import type { World } from '../World';
import { noteFirstKill } from './firstKills';
import { openFor } from './runs';

const [SIGN_IN, SUMMONS, LOGINS] = [20201, 20701, 30001];
const { CSActivityQuery, CSActivityAct11SignClaims, CSActivityAct11DayClaims, CSActivityAct16Claims } = msg;

/**
 * Picks the packages a letter should hold from the tables, so the expectations follow the config
 * and not fixed lists of items.
 */
type Rewards = (tables: Role['tables']['activityContainer']) => (number | undefined)[];

const allSummons: Rewards = tables => tables.getAct16Defines(SUMMONS).map(row => row.cfgData.reward);

/**
 * Letters of several activities share one mail id; the first parameter, the activity's title,
 * tells them apart.
 */
const lettersFrom = (role: Role, source: string) =>
  mailsOf(role).filter(({ id, params }) => id === UNCLAIMED_MAIL && params?.[0] === source);

/** A letter with all these packages. */
const letterWith = (role: Role, rewards: Rewards) => ({
  awards: awardsOf(
    role,
    rewards(role.tables.activityContainer).flatMap(id => rewardItems(role, id!)),
  ),
});

/**
 * The default opens a fresh world at each call. Passing one in puts a second player into the same
 * world, or lets a test choose the data file and the time.
 */
async function enter(world: World | Promise<World> = openTestWorld(), account = 'new') {
  const client = await TestClient.enter(await world, account);
  return { world: await world, client, act: client.act, gm: client.gm };
}

// Each row gives the title in the letter, the activity, the deed that earns something and the
// packages then owed. The login gift needs no deed, as being there on the first day earns it.
test.for<[source: string, actId: number, earn: (role: Role) => void, earned: Rewards]>([
  ['伙伴召唤', SUMMONS, role => did(role, TaskType.GreatSummon, 300), allSummons],
  [
    '摘星楼',
    20901,
    role => has(role, TaskType.StartowerFloor, 20),
    ({ act18Map }) => [1001, 1002].map(id => act18Map.get(id)?.cfgData.reward),
  ],
  [
    '冥域BOSS首杀',
    21101,
    role => noteFirstKill(role, 10000),
    ({ act20Map }) => [act20Map.get(1001)?.cfgData.server, act20Map.get(1001)?.cfgData.personal],
  ],
  ['登录有礼', LOGINS, () => {}, ({ act38Map }) => [act38Map.get(3000101)?.cfgData.reward]],
  [
    '凌霄探宝',
    30006,
    role => did(role, huntDraw(2), 10),
    ({ act43NumMap }) => [3000601, 3000602].map(id => act43NumMap.get(id)?.cfgData.reward),
  ],
  [
    '荣耀之路',
    21501,
    role => has(role, TaskType.StoryStage, 8),
    ({ getAct24Define }) => [getAct24Define(10001)?.cfgData.reward],
  ],
])('what %s owes as it ends comes by mail, once', async ([source, actId, earn, earned]) => {
  const { client, act, gm } = await enter();
  await gm('activity', actId);
  await client.ask(CSActivityQuery);
  act(earn);
  // The second closing must send nothing more: the array below matches just when there is exactly
  // one letter.
  for (let times = 0; times < 2; times++) await gm('activity', actId, 0);
  act(role => expect(lettersFrom(role, source)).toMatchObject([letterWith(role, earned)]));
});

test('a claim that comes too late is refused, and what was claimed in time is not mailed', async () => {
  const { world, client, act } = await enter();
  // He shares the world and its run but earns nothing, so no letter may come to him.
  const idler = await enter(world, 'idler');
  act(role => did(role, TaskType.GreatSummon, 25));
  const claim = (act16Id: number) => client.codeOf(CSActivityAct16Claims, { actId: SUMMONS, act16Id });
  expect(await claim(1001)).toBe(0);
  // Before the world has ticked.
  world.turn(turn => turn.shiftClock(7 * DAY));
  // The reward of 1002 is earned and still unpaid here. It must go out by mail alone, so a claim
  // after the end is refused even though no tick has closed the run yet.
  expect(await claim(1002)).toBe(ResultCode.ActivityClosed);
  world.tick();
  // With 25 summons the first two rows are reached. The first was claimed in time, so the slice
  // from 1 to 2 leaves the second alone.
  const left: Rewards = tables => allSummons(tables).slice(1, 2);
  act(role => expect(lettersFrom(role, '伙伴召唤')).toMatchObject([letterWith(role, left)]));
  expect(idler.act(role => lettersFrom(role, '伙伴召唤'))).toEqual([]);
});

test('who is away as an activity ends has his mail from the next login on, also after weeks and a restart', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'unclaimed-'));
  // Registered before a world is opened, so the folder goes even when the test fails halfway.
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }));
  const dataFile = join(folder, 'world.db');
  const { world, act } = await enter(openTestWorld({ dataFile }));
  act(role => did(role, TaskType.GreatSummon, 300));
  world.close();
  // The login on day 60 finds the letter of a run that ended while no world was open. The one on
  // day 61 finds the same single letter, so another restart doesn't send it again.
  for (const days of [60, 61]) {
    const later = await enter(openTestWorld({ dataFile, realTime: () => TEST_TIME + days * DAY }));
    later.act(role => expect(lettersFrom(role, '伙伴召唤')).toMatchObject([letterWith(role, allSummons)]));
    later.world.close();
  }
});

test('an activity that ends as the clock is turned back owes nobody what the robots have yet to do', async () => {
  const { world, client, act } = await enter();
  await client.ask(CSActivityQuery);
  // The player has killed no boss, so a letter here could stem only from kills that the robots
  // have not done yet.
  world.shiftClock(-3 * DAY);
  act(role => expect(lettersFrom(role, '冥域BOSS首杀')).toEqual([]));
});

test('a run of his own owes a player as much', async () => {
  const { world, act } = await enter();
  act(role => openFor(role, 30006, role.now + HOUR));
  act(role => did(role, huntDraw(2), 5));
  // The first hour reaches the end of his own run exactly, and a run whose end equals the present
  // time is over. The second hour shows that the letter isn't repeated.
  world.shiftClock(HOUR);
  world.shiftClock(HOUR);
  act(role => expect(lettersFrom(role, '凌霄探宝')).toHaveLength(1));
});

test('as its round turns the sign-in mails the totals that were reached, and no day that was never signed', async () => {
  const { world, client, act } = await enter();
  // Starting on day 1, 29 single days bring him to day 30. They are shifted one by one because a
  // longer leap counts as one day of login.
  for (let day = 1; day < 30; day++) world.shiftClock(DAY);
  for (let day = 1; day <= 8; day++)
    await client.ask(CSActivityAct11SignClaims, { actId: SIGN_IN, act11Id: 1000 + day });
  await client.ask(CSActivityAct11DayClaims, { actId: SIGN_IN, act11Id: 1003 });
  expect(act(role => lettersFrom(role, '每日签到'))).toEqual([]);
  // The first day turns the round and the second must add no letter. Of eight signed days the
  // total of row 1003 is already claimed, so the one for seven is left; the 22 unsigned days bring
  // nothing.
  for (let days = 0; days < 2; days++) world.shiftClock(DAY);
  const left: Rewards = ({ act11Map }) => [
    act11Map.first({ actid: SIGN_IN, round: 1, times: 7 })?.cfgData.cumulative,
  ];
  act(role => expect(lettersFrom(role, '每日签到')).toMatchObject([letterWith(role, left)]));
});
