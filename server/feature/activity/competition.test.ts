/*
 * Tests the races of a server's first days through a real client in a test world. The clock is
 * moved either by shifting it in a running world or by closing the world and opening it again on
 * the same data file. The tests follow the race for jewels, which is run on the fifth day, from
 * its targets to the letter for its final place.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { COMPETITION_MAIL } from '@/core/const/activity/competition';
import { TaskType } from '@/core/const/TaskType';
import { msgCompetition as msg } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY, HOUR } from '../../kit/calendar';
import { openEvent } from '../../kit/schedule';
import { has } from '../../ledger/progress';
import { mailsOf } from '../../ledger/social/mail';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';
import { TEST_TIME } from '../../testing/testTime';
import type { WorldOptions } from '../../World';

const { ActivityClosed, AlreadyClaimed, ConditionNotMet, NotFound } = ResultCode;
/**
 * The `compId` of the jewel race and also its day: the world starts on day one, so `4 * DAY` later
 * the race is open.
 */
const JEWELS = 5;

async function enter(options?: WorldOptions) {
  const world = await openTestWorld(options);
  const client = await TestClient.enter(world, 'new');
  const { act } = client;
  return {
    world,
    client,
    act,
    // Just the parameters of the competition letters, which are the race's name and the rank.
    letters: () =>
      act(role =>
        mailsOf(role)
          .filter(({ id }) => id === COMPETITION_MAIL)
          .map(mail => mail.params),
      ),
    setJewels: (levels: number) => act(role => has(role, TaskType.JewelLevels, levels)),
    board: (compId: number) => client.ask(msg.CSCompetitionLeaderboard, { compId, top: 1, low: 20 }),
    // The tick is needed after the shift, as it lets the schedule open and close what has come
    // due.
    pass(ms: number) {
      world.shiftClock(ms);
      world.tick();
    },
  };
}

test('a target is paid once, when it is reached, and only on the day of its race', async () => {
  const { client, setJewels, pass } = await enter();
  const claim = (targetId: number) => client.codeOf(msg.CSCompetitionClaims, { targetId });
  setJewels(240);
  // A target that exists but whose race is not on is told apart from an id that is no target at
  // all.
  expect([await claim(1401), await claim(7)]).toEqual([ActivityClosed, NotFound]);
  pass(4 * DAY);
  expect([await claim(1402), await claim(1402), await claim(1403)]).toEqual([
    0,
    AlreadyClaimed,
    ConditionNotMet,
  ]);
  // More jewels during the race must reach the client unasked, with the earlier claim still
  // listed.
  setJewels(250);
  expect(client.heard('SCCompetitionChange').at(-1)?.competitionItem).toMatchObject({
    compId: JEWELS,
    targetValue: 250,
    targetClaimIds: [1402],
  });
  pass(DAY);
  expect(await claim(1401)).toBe(ActivityClosed);
});

test('robots fill the twenty places of every race', async () => {
  const { client, board } = await enter();
  for (let compId = 1; compId <= 10; compId++)
    expect((await board(compId)).ranks, `race ${compId}`).toHaveLength(20);
  expect(await client.codeOf(msg.CSCompetitionLeaderboard, { compId: 11 })).toBe(NotFound);
});

// Lowering the jewels to 1 after the end must leave the score at 999, which shows that the board
// is read from the kept standings. The second run then ends with the same winner, and there must
// still be one letter.
test('the ranks stand still at the end, and a place is paid once even where the race is run again', async () => {
  const { act, letters, setJewels, board, pass } = await enter();
  pass(4 * DAY);
  setJewels(999);
  expect(letters()).toEqual([]);
  pass(DAY);
  setJewels(1);
  expect((await board(JEWELS)).mine).toMatchObject({ rank: 1, score: 999 });
  setJewels(999);
  act(role => openEvent(role, `comp${JEWELS}`, role.now + HOUR));
  pass(HOUR);
  expect(letters()).toEqual([['宝石镶嵌', '1']]);
});

test('a race outlasts a restart, and is settled once though the world was down at its end', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'race-'));
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }));
  const dataFile = join(folder, 'world.db');
  let visit = await enter({ dataFile });
  // The time counts from `TEST_TIME`, not from the previous restart. The old world is closed
  // first, because both use the same file.
  const restartAfter = async (ms: number) => {
    visit.world.close();
    visit = await enter({ dataFile, realTime: () => TEST_TIME + ms });
  };
  const claim = (targetId: number) => visit.client.codeOf(msg.CSCompetitionClaims, { targetId });
  const jewelLetters = () => visit.letters().filter(params => params?.[0] === '宝石镶嵌');
  await restartAfter(4 * DAY);
  visit.setJewels(999);
  expect(await claim(1401)).toBe(0);

  await restartAfter(4 * DAY + HOUR);
  // A login counts the real jewels again.
  visit.setJewels(999);
  // The claim made before the restart is remembered, another target can still be claimed, and no
  // letter comes while the race is on.
  expect([await claim(1401), await claim(1402), jewelLetters()]).toEqual([AlreadyClaimed, 0, []]);
  // On day 5 the world finds a race that ended while it was closed and must settle it. Day 6 opens
  // the settled world once more, and no second letter may appear.
  for (const days of [5, 6]) {
    await restartAfter(days * DAY);
    expect([await claim(1403), jewelLetters()]).toEqual([ActivityClosed, [['宝石镶嵌', '1']]]);
    expect((await visit.board(JEWELS)).mine).toMatchObject({ rank: 1, score: 999 });
  }
});
