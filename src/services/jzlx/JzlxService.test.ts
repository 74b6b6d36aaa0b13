/*
 * Runs the sect war service against a simulated server session: notices are pushed in, then the
 * stored record, the red dots and the queries sent are compared. The cases cover the choice of the
 * next city, the upkeep of the raid list, the grouping of the log, the delayed query and a refused
 * first query.
 */
import { openSession, startSession } from '@test/support/services';
import { expect, test } from 'vitest';
import { FunctionOpenEvents } from '@/core/events/FunctionOpenEvents';
import { msgJuezhanlingxiao as msg } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '../ServiceCenter';
import { JzlxUtil } from './JzlxUtil';

const QUERY = msg.CSJuezhanlingxiaoQuery.command;
const war = () => ServiceCenter.jzlxService;

/**
 * An island whose first `held` cities belong to a sect. City ids count from 1, so with 2 held the
 * first free one is 3.
 */
const begun = (held: number, count = 5) => ({
  mainSid: 'own',
  islands: [
    {
      sid: 'own',
      citys: Array.from({ length: count }, (_, i) => ({
        cityId: i + 1,
        sect: i < held ? { flag: 1 } : undefined,
      })),
    },
  ],
});

// Without any city in the record, the lowest configured id is attacked, and signing up is allowed
// too because `every` holds for an empty list.
test.for([
  { held: 2, count: 5, city: 3, maySignUp: false, dots: [true, false] },
  { held: 5, count: 5, city: null, maySignUp: true, dots: [false, true] },
  { held: 0, count: 0, city: 1, maySignUp: true, dots: [true, true] },
])('an island that holds $held of $count cities fights for $city', async ({ held, count, ...expected }) => {
  await (await startSession('rich')).push('SCJuezhanlingxiaoBegin', begun(held, count));
  expect({
    city: JzlxUtil.getAttackCityId(),
    maySignUp: JzlxUtil.isSignupAttackLxCity(),
    dots: [war().checkJZLXRedState(), war().checkLXCityRedState()],
  }).toEqual(expected);
});

test('raids are added, replaced and removed, and light no dot for a player without a sect', async () => {
  const session = await startSession('new');
  await session.push('SCJuezhanlingxiaoBegin', begun(5));
  // The second notice for b takes the place of the first, so b is left once, with `isAttack` set.
  for (const mass of [{ sid: 'a' }, { sid: 'b' }, { sid: 'c' }, { sid: 'b', isAttack: true }])
    await session.push('SCJuezhanlingxiaoMassChange', { mass });
  await session.push('SCJuezhanlingxiaoMassDelete', { sids: ['a', 'c'] });
  expect(war().getJzlxInfo().masses).toMatchObject([{ sid: 'b', isAttack: true }]);
  expect([war().checkJZLXRedState(), war().checkLXCityRedState()]).toEqual([false, false]);
});

test("the log is parted at the server's midnight", async () => {
  const session = await startSession();
  for (const time of ['02T23:50', '02T23:58', '03T00:03'])
    await session.push('SCJuezhanlingxiaoAddLog', {
      log: { id: 1, time: Date.parse(`2030-01-${time}+08:00`) },
    });
  // Two lines on the first day give 42 + 2 * 20 + 5 = 87; the single line after midnight gives 42
  // + 20 = 62.
  expect(JzlxUtil.getLogs().map(day => day.size.height)).toEqual([87, 62]);
});

test('a function that opens asks again after two seconds, but not while the war runs', async () => {
  const session = await startSession();
  // The start sends one query and the first event a second. By the second event the war is open,
  // so the count stays at 2.
  for (const _ of ['closed', 'open']) {
    ServiceCenter.functionOpenService.dispatchEvent(FunctionOpenEvents.NewFunctionOpen, []);
    await session.settle(2000);
    expect(session.sent(QUERY)).toHaveLength(2);
    await session.gm('war', 'open');
  }
});

test('a refused first query lets the game start, without a war and deaf to its notices', async () => {
  const session = await openSession();
  session.world.switches.refuse[QUERY] = ResultCode.Maintenance;
  await session.start();
  await session.push('SCJuezhanlingxiaoBegin', begun(0));
  expect(war().getJzlxInfo().isOpen).toBe(false);
});
