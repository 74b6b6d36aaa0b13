/*
 * Takes a tournament through its week by moving the clock, and checks stages, forecasts, flowers,
 * mails and titles. The first test follows one entrant through the whole course, with a restart on
 * the same data file in the middle. The second leaves the tournament to itself while the players
 * are away, and the third walks through refusals. The order of steps carries meaning throughout,
 * because each builds on the stage, flowers and claims that earlier steps left.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { WudaohuiMail, WudaohuiStatus } from '@/core/const/contest/wudaohui';
import { ResourceId } from '@/core/const/items';
import { TitleId } from '@/core/const/lineup/attire';
import { msgWudaohui } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY, HOUR, MINUTE } from '../../kit/calendar';
import { titleRecord } from '../../ledger/lineup/titles';
import { mailsOf } from '../../ledger/social/mail';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';
import type { World } from '../../World';

const { CSWudaohuiBattle, CSWudaohuiFans8, CSWudaohuiFansKing, CSWudaohuiFlower, CSWudaohuiQuery } =
  msgWudaohui;
const { Unopen, Qualifying, Top8, Top4, Top2, Top1, Close } = WudaohuiStatus;
const { ActivityClosed, AlreadyClaimed, BadRequest, ConditionNotMet, NotEnoughItems, NotFound, NotOpen } =
  ResultCode;
const LONG = { timeout: 60_000 };

/**
 * The gm orders run one after another, so a later one can build on an earlier one.
 */
async function enter(world: World, account: string, ...orders: string[]) {
  const client = await TestClient.enter(world, account);
  for (const line of orders) await client.gm(line);
  return client;
}

/** The tournament's mails as "kind parameter", and the titles. */
const prizesOf = (world: World, uid: string) =>
  world.turn(turn => ({
    mails: mailsOf(turn.role(uid)!).flatMap(({ id = 0, params }) =>
      id in WudaohuiMail ? `${WudaohuiMail[id]} ${params}` : [],
    ),
    titles: [TitleId.Champion, TitleId.Darling].filter(id => id in titleRecord(turn.role(uid)!).titleDict),
  }));

test('a week runs by the clock, outlasts a restart, and pays everything once', LONG, async () => {
  const folder = mkdtempSync(join(tmpdir(), 'wudaohui-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const dataFile = join(folder, 'world.db');
  let world = await openTestWorld({ dataFile });
  // The prizes of an activity that ends in that week would fill the mailbox.
  let client = await enter(world, 'rich', 'activity 21101 0', 'arena 1', `give ${ResourceId.Flower} 500`);
  const { uid, nick } = world.turn(turn => ({
    uid: client.role.uid,
    nick: turn.role(client.role.uid)!.nick,
  }));
  // Moves the clock by the given time, then asks for the stage as a client sees it.
  const statusAfter = async (ms: number) => {
    world.shiftClock(ms);
    return (await client.ask(CSWudaohuiQuery)).status;
  };
  const untilOpening = (await client.ask(CSWudaohuiQuery)).lastOpenTime - world.turn(turn => turn.now);
  // One millisecond before the announced time it is still closed, and at that time it opens; this
  // pins the boundary exactly.
  expect([await statusAfter(untilOpening - 1), await statusAfter(1)]).toEqual([Unopen, Qualifying]);

  // Fighting by hand on Monday, he gets no points from the world for that day.
  for (let fights = 0; fights < 9; fights++) await client.ask(CSWudaohuiBattle, { enemyIdx: fights % 3 });
  const { qualifying, battle } = await client.ask(CSWudaohuiBattle, { enemyIdx: 0 });
  const [{ reportId }] = qualifying.logs;
  // Nine fights in the loop and one after it make ten, which is the day's limit: the next is
  // refused.
  expect([qualifying.score, await client.codeOf(CSWudaohuiBattle)]).toEqual([500, ResultCode.NoTimesLeft]);
  await client.ask(CSWudaohuiFlower, { tarUid: uid, num: 500 });
  await statusAfter(DAY);
  const { ranks } = await client.ask(msgWudaohui.CSWudaohuiQualifyingLeadboard);
  // The ranking counts from 0, so this names himself with the eighth and the ninth in it, each at
  // a different place.
  await client.ask(CSWudaohuiFans8, { idol8Dict: { [uid]: 0, [ranks[7].uid]: 1, [ranks[8].uid]: 2 } });
  expect([await statusAfter(3 * DAY + 16 * HOUR - 1), await statusAfter(1)]).toEqual([Qualifying, Top8]);
  await client.ask(CSWudaohuiFansKing, { tarUid: uid });
  // Forecasts for the king close before the stage changes: the status is still Top8 while the
  // request is refused.
  expect([await statusAfter(21 * HOUR), await client.codeOf(CSWudaohuiFansKing)]).toEqual([
    Top8,
    ActivityClosed,
  ]);

  // The first world must let go of the file before the second opens it. The steps below count on
  // from the shifted time, so they also need the clock to continue where it stopped.
  world.close();
  world = await openTestWorld({ dataFile });
  client = await enter(world, 'rich');
  // The report was made before the restart, so the replay must come from what was saved.
  expect((await client.ask(msgWudaohui.CSWudaohuiReplay, { reportId })).battle).toEqual(battle);
  const statuses = [];
  for (const ms of [25 * MINUTE, 30 * MINUTE, DAY - 30 * MINUTE, 30 * MINUTE])
    statuses.push(await statusAfter(ms));
  expect([statuses, client.heard('SCWudaohuiKingUid').at(-1)?.kingUid]).toEqual([
    [Top4, Top2, Top1, Close],
    uid,
  ]);

  // Goes back a day and forward again over stages already passed. The exact list of mails below
  // would show any prize paid twice.
  for (const ms of [-DAY, DAY, 3 * HOUR]) await statusAfter(ms);
  expect(prizesOf(world, uid)).toEqual({
    mails: [
      // The day's gifts for the flowers.
      'Flowers 500',
      'Qualifying 2',
      'Top8Forecast 2',
      'Knockout 1',
      'Popularity 1',
      'Score 2500',
      `KingForecast ${nick}`,
    ],
    titles: [TitleId.Champion, TitleId.Darling],
  });
  const nextWeek = await client.ask(CSWudaohuiQuery);
  expect([nextWeek.status, nextWeek.kingUid, nextWeek.knockout]).toEqual([Unopen, uid, undefined]);
  // The list above ended with KingForecast, so a last mail of `Flowers 500` is a new one that came
  // within these eight hours.
  await statusAfter(8 * HOUR);
  expect(prizesOf(world, uid).mails.at(-1)).toBe('Flowers 500');
});

test(
  "the arena's best is entered and crowned while he is away, but not who lacks the level",
  LONG,
  async () => {
    const world = await openTestWorld();
    const low = await enter(world, 'lv30', 'arena 2');
    const best = await enter(world, 'rich', 'arena 1', 'wudaohui qualifying');
    expect(await low.codeOf(CSWudaohuiBattle)).toBe(NotOpen);
    for (const client of [low, best]) client.close();
    // A single jump passes over the stages while both accounts are logged out, so the crowning
    // can't depend on a request from them.
    world.shiftClock(7 * DAY - HOUR);
    await (await enter(world, 'rich')).ask(CSWudaohuiQuery);
    expect([prizesOf(world, best.role.uid).titles[0], prizesOf(world, low.role.uid).mails]).toEqual([
      TitleId.Champion,
      [],
    ]);
  },
);

test('flowers, their rewards and the forecasts are checked', LONG, async () => {
  const world = await openTestWorld();
  const client = await enter(world, 'rich', 'wudaohui qualifying', `give ${ResourceId.Flower} 6`);
  // Two of his opponents serve as contestants who can surely be given flowers or named in a
  // forecast.
  const [{ uid }, other] = (await client.ask(CSWudaohuiQuery)).qualifying!.enemys;
  const give = (tarUid: string, num: number) => () => client.codeOf(CSWudaohuiFlower, { tarUid, num });
  const claim = (id: number) => () => client.codeOf(msgWudaohui.CSWudaohuiFlowerReward, { id });
  const claimToday = () => client.codeOf(msgWudaohui.CSWudaohuiTodayFlowerReward, { id: 1 });
  const guess = (idol8Dict: Record<string, number>) => () => client.codeOf(CSWudaohuiFans8, { idol8Dict });
  // Runs a gm order first, so that the change of day or stage happens just before its case and not
  // earlier.
  const after = (line: string, act: () => Promise<number>) => () => client.gm(line).then(act);
  // The cases are functions, started one at a time by the loop below. Giving to himself fails
  // because he has no place in this tournament; in the first test, after `arena 1`, the same gift
  // passes. Of the six flowers five are given, which turns the refused `claim(5)` into a valid
  // one. The sixth remains for the last case, so that refusal comes from the closed stage and not
  // from a lack of flowers.
  const cases: [() => Promise<number>, number][] = [
    [give(client.role.uid, 1), NotFound],
    [give(uid, -1), BadRequest],
    [give(uid, 9999), NotEnoughItems],
    [claim(5), ConditionNotMet],
    [give(uid, 5), 0],
    [claim(4), NotFound],
    [claim(5), 0],
    [claim(5), AlreadyClaimed],
    [claimToday, 0],
    [after('time +1d', claimToday), ConditionNotMet],
    [guess({ [uid]: 8 }), BadRequest],
    [guess({ [uid]: 1, [other.uid]: 1 }), BadRequest],
    [() => client.codeOf(CSWudaohuiBattle, { enemyIdx: -1 }), NotFound],
    [after('wudaohui top8', guess({ [uid]: 1 })), ActivityClosed],
    [() => client.codeOf(CSWudaohuiFansKing, { tarUid: client.role.uid }), NotFound],
    [after('wudaohui close', give(uid, 1)), ActivityClosed],
  ];
  const codes = [];
  // Awaited in turn rather than together, since a case relies on what those before it have
  // changed.
  for (const [act] of cases) codes.push(await act());
  expect(codes).toEqual(cases.map(([, code]) => code));
});
