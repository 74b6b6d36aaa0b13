/*
 * Tests how activities open, count, answer and end, using a test world with a small feature of two
 * kinds. `enter` builds the world and one client, and the tests move the clock or give gm orders,
 * then compare what a query returns with what was pushed unasked. The last two tests look at the
 * whole table of activities: one runs a bare kind for each type, the other uses the default
 * features.
 */
import { expect, test } from 'vitest';
import { ActivityState, ActType } from '@/core/const/activity/activity';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import activity from '../feature/activity/activity';
import gm from '../feature/gm';
import schedule from '../feature/schedule';
import { DAY, HOUR, MINUTE } from '../kit/calendar';
import { feature } from '../kit/feature';
import { did } from '../ledger/progress';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';
import { TEST_TIME } from '../testing/testTime';
import { ActivityKind } from './ActivityKind';
import { finishFor, openFor } from './runs';

const { Open, Close, End } = ActivityState;
const [SUMMONS, SIGN_IN, PACK, GUARD, GUARD_PREVIEW] = [20701, 20201, 21801, 10501, 10708];

const summons = new ActivityKind(ActType.ActType16, {
  start: () => ({ num: 0, gotIds: [] as number[] }),
  record: act16 => ({ act16 }),
});

const someKinds = feature({
  activities: [summons, new ActivityKind(ActType.ActType6)],
  requests: [
    summons.answer(msgActivity.CSActivityAct16Claims, (role, state, { actId, act16Id }) => {
      // The second claim ends the run for this player alone, which gives the tests a way to finish
      // early.
      state.gotIds.push(act16Id);
      if (state.gotIds.length === 2) finishFor(role, actId);
      return {};
    }),
  ],
  onProgress: (role, { advance }) =>
    summons.update(role, state => {
      // Advances on progress of whatever kind, as no `kind` is checked here.
      state.num = advance(state.num);
    }),
});

async function enter(kinds = someKinds) {
  const world = await openTestWorld({ features: [schedule, activity, gm, kinds] });
  const client = await TestClient.enter(world, 'new');
  return {
    world,
    client,
    query: async (asker = client) => (await asker.ask(msgActivity.CSActivityQuery)).activityDict,
    // One entry for each notice that names the activity, in the order heard; the others add
    // nothing.
    pushed: (actId: number) =>
      client.heard('SCActivityChange').flatMap(notice => notice.activityDict[actId] ?? []),
    open: (param: string) => client.gm('activity', param),
  };
}

test('the calendar opens only the kinds that a feature runs, and previews their events', async () => {
  const { world, query } = await enter();
  const statuses = async () => Object.entries(await query()).map(([id, { status }]) => `${id} ${status}`);
  // Integer keys are listed in ascending order, so the order of this list does not depend on how
  // the activities were opened.
  expect(await statuses()).toEqual([`${GUARD} ${Open}`, `${GUARD_PREVIEW} ${Close}`, `${SUMMONS} ${Open}`]);
  // One minute before the next noon. The guard runs from 12:00, and its preview from 11:50 until
  // then, so the two have changed places.
  world.shiftClock(DAY - MINUTE);
  expect(await query()).toMatchObject({
    [GUARD]: { status: Close, openTime: TEST_TIME + DAY },
    [GUARD_PREVIEW]: { status: Open, endTime: TEST_TIME + DAY },
  });
});

test('a kind counts, answers while it is open, and begins each run afresh', async () => {
  const { world, client, query, pushed, open } = await enter();
  const claim = (actId: number) => client.codeOf(msgActivity.CSActivityAct16Claims, { actId, act16Id: 1 });
  client.act(role => did(role, 1, 3));
  // The array must match in length too, so one deed may push only one notice.
  expect(pushed(SUMMONS)).toMatchObject([{ status: Open, act16: { num: 3 } }]);
  await open(`${SIGN_IN}`);
  expect([await claim(SUMMONS), await claim(SIGN_IN)]).toEqual([0, ResultCode.ActivityClosed]);

  // The calendar gives 20701 the first seven days of a server, so this is just past its end.
  world.shiftClock(7 * DAY);
  expect([pushed(SUMMONS).at(-1)?.status, await claim(SUMMONS)]).toEqual([End, ResultCode.ActivityClosed]);
  await open(`${SUMMONS}`);
  // The earlier run had a count of 3 and one claimed id. Both are gone because the new run has
  // another `openTime`, for which `stateOf` begins a new state.
  expect((await query())[SUMMONS].act16).toMatchObject({ num: 0, gotIds: [] });
});

test('a run opens and ends for one player without touching the others', async () => {
  const { world, client, query, pushed } = await enter();
  const other = await TestClient.enter(world);
  const claim = () => client.ask(msgActivity.CSActivityAct16Claims, { actId: SUMMONS, act16Id: 1 });
  // `answer` builds the record after the handler has run, so the second reply itself already says
  // `End`.
  expect([(await claim()).activity?.status, (await claim()).activity?.status]).toEqual([Open, End]);
  // The calendar has no entry for this id, so it opens only through `openFor`, here for one hour.
  world.turn(turn => openFor(turn.role(client.role.uid)!, PACK, turn.now + HOUR));
  const others = await query(other);
  expect([others[SUMMONS].status, others[PACK]]).toEqual([Open, undefined]);
  world.shiftClock(HOUR);
  expect(pushed(PACK).map(record => record.status)).toEqual([Open, End]);
});

test('with every kind run, each activity comes within two months, but for those that open for one player', async () => {
  // A numeric enum also holds its names as values, which the filter drops.
  const types = Object.values(ActType).filter(type => typeof type === 'number');
  const { world, query } = await enter({ activities: types.map(type => new ActivityKind(type)) });
  const records = await query();
  const rows = world.tables.activityContainer.activityMap.values().map(row => row.cfgData);
  // Negated instead of written with `>=`, because a missing record gives `undefined < …`, which is
  // false, and must count as never coming.
  const never = rows.filter(({ id }) => !(records[id]?.openTime < TEST_TIME + 60 * DAY));
  expect([...new Set(never.map(row => row.type))]).toEqual([ActType.ActType7, ActType.ActType27]);
});

test('with every activity open, the start query fits a frame', async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'rich');
  const actIds = world.tables.activityContainer.activityMap.keys();
  for (const actId of actIds) await client.gm('activity', actId);
  const { activityDict } = await client.ask(msgActivity.CSActivityQuery);
  expect(actIds.filter(actId => activityDict[Number(actId)].status !== Open)).toEqual([]);
});
