/*
 * Checks daily tasks, their boxes and the buying back of missed uses, by moving a test world's
 * clock and reporting progress through GM orders. The clock matters most: a day begins at 05:00,
 * and what it left unspent then counts as missed.
 */
import { expect, test } from 'vitest';
import { TOO_FEW_POINTS } from '@/core/const/adventure/dailyTask';
import { TaskType, timesSpent } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { msgDailytask } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const { CSDailytaskQuery, CSDailytaskClaims, CSDailytaskBoxClaims, CSDailytasktimeRetrieve } = msgDailytask;
const { AlreadyClaimed, AtTheLimit, BadRequest, ConditionNotMet, NotFound, NotOpen } = ResultCode;
const [EXP_COPY, INGOTS, LOGIN] = [2, 18, 24];
const MISSED_PALACE = 6;

async function enter(account: 'new' | 'lv30' | 'rich') {
  const client = await TestClient.enter(await openTestWorld(), account);
  return Object.assign(client, {
    missed: async () => (await client.ask(CSDailytaskQuery)).retrieveDict[MISSED_PALACE],
    retrieve: (num: number) => client.codeOf(CSDailytasktimeRetrieve, { id: MISSED_PALACE, num }),
  });
}

test('completions stop at the cap, a goal keeps its remainder, and each is paid once', async () => {
  const client = await enter('lv30');
  await client.gm('progress', timesSpent(TimesId.Exdungeon), 9);
  // 650 ingots in all at 300 a completion: two completions and 50 over.
  for (const spent of [250, 400]) await client.gm('progress', TaskType.IngotsSpent, spent);
  const { dailytaskDict } = await client.ask(CSDailytaskQuery);
  expect(dailytaskDict[EXP_COPY].completeNum).toBe(4);
  expect(dailytaskDict[INGOTS]).toMatchObject({ completeNum: 2, num: 50 });

  const box = (boxId: number) => client.codeOf(CSDailytaskBoxClaims, { boxId });
  const claim = (taskId: number) => client.codeOf(CSDailytaskClaims, { taskId });
  expect(await Promise.all([INGOTS, INGOTS, INGOTS, 99].map(claim))).toEqual([
    0,
    0,
    ConditionNotMet,
    NotFound,
  ]);
  // The box is tried before the login task is claimed, whose points lift the day's score to the 30
  // it needs.
  expect([await box(30), await claim(LOGIN)]).toEqual([ConditionNotMet, 0]);
  expect(await Promise.all([30, 30, 29].map(box))).toEqual([0, AlreadyClaimed, NotFound]);
  await client.gm('task', 40);
  expect(await claim(EXP_COPY)).toBe(NotOpen);
});

test('missed uses gather for three days, also over an absence, and only where the function is open', async () => {
  const client = await enter('lv30');
  await client.gm('times', TimesId.Longgong, 1);
  // At 04:59 it is still the first day. That day's use was spent, so nothing is missed until the
  // 4th; after that the sum stops at three days, even over a month.
  for (const [time, missed] of [
    ['2030-01-03 04:59', 0],
    ['2030-01-03 05:00', 0],
    ['2030-01-04 05:00', 1],
    ['2030-01-07 05:00', 3],
    ['2030-02-07 05:00', 3],
  ] as const) {
    await client.gm('time', time);
    expect(await client.missed(), time).toBe(missed);
  }
  // A long absence counts as one login, not one for each day.
  expect((await client.ask(CSDailytaskQuery)).dailytaskDict[LOGIN].completeNum).toBe(1);
  await client.gm('task', 40);
  await client.gm('time', '2030-02-09 05:00');
  // With the function closed, the two days passed add nothing but push out the older ones, so one
  // of the three is left.
  expect(await client.missed()).toBe(1);
});

test('a retrieval needs a spent use, a missed one and the points; left lying, it is not missed again', async () => {
  const client = await enter('lv30');
  const spend = () => client.gm('times', TimesId.Longgong, 1);
  await spend();
  expect(await client.retrieve(1)).toBe(AtTheLimit);
  await client.gm('time', '2030-01-06 05:00');
  // Today's use is unspent, so there is none to give back; counts below 1 are refused as bad.
  expect(await Promise.all([1, 0, -1].map(client.retrieve))).toEqual([AtTheLimit, BadRequest, BadRequest]);
  await spend();
  expect([await client.retrieve(1), await client.missed()]).toEqual([0, 2]);
  await client.gm('time', '2030-01-07 05:00');
  // The use bought back was left lying, yet the sum stays at 2 instead of rising.
  expect(await client.missed()).toBe(2);
  await client.gm('times', TimesId.Longgong, 2);
  expect(await client.retrieve(2)).toBe(0);
  await client.gm('time', '2030-01-09 05:00');
  await spend();
  // Too few points are reported even for a count of 0, as that check comes before the count is
  // looked at.
  expect(await Promise.all([1, 0].map(client.retrieve))).toEqual([TOO_FEW_POINTS, TOO_FEW_POINTS]);
});
