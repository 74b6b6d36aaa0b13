/*
 * Asks for four things that a limited season must refuse, each for its own reason and with its own
 * result code. The clock then moves on by a day, and the first of these requests is made again, to
 * show that it was merely early.
 */
import { expect, test } from 'vitest';
import { msgActivity as msg } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY } from '../kit/calendar';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';

const { ConditionNotMet, NotFound, BadRequest, ActivityClosed } = ResultCode;

test("a later day's gift, another season's row and a pack for money are refused", async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'rich');
  for (const actId of [30001, 30003]) await client.gm('activity', actId, 100);
  const secondDay = () => client.codeOf(msg.CSActivityAct38Claims, { actId: 30001, act38Id: 3000102 });
  expect([
    await secondDay(),
    await client.codeOf(msg.CSActivityAct38Claims, { actId: 30001, act38Id: 3010101 }),
    await client.codeOf(msg.CSActivityAct40Buy, { actId: 30003, act40Id: 3000302 }),
    await client.codeOf(msg.CSActivityAct39Battle, { actId: 30001 }),
  ]).toEqual([ConditionNotMet, NotFound, BadRequest, ActivityClosed]);
  // One day more turns ConditionNotMet into 0 for the very same request.
  world.shiftClock(DAY);
  expect(await secondDay()).toBe(0);
});
