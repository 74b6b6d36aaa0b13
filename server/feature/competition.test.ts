/*
 * Plays the competition races through a client in a test world. Jewel progress is written straight
 * to the role, while claims and leaderboards go through requests, as a player's would. A race can
 * be claimed from only on its own day, so the tests move the clock to reach the day they need.
 */
import { expect, test } from 'vitest';
import { COMPETITION_MAIL } from '@/core/const/competition';
import { TaskType } from '@/core/const/TaskType';
import { msgCompetition as msg } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY, HOUR } from '../kit/calendar';
import { openEvent } from '../kit/schedule';
import { mailsOf } from '../ledger/mail';
import { has } from '../ledger/progress';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';

const { ActivityClosed, AlreadyClaimed, ConditionNotMet, NotFound } = ResultCode;
const JEWELS = 5;

async function enter() {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'new');
  const { act } = client;
  return {
    client,
    act,
    setJewels: (levels: number) => act(role => has(role, TaskType.JewelLevels, levels)),
    board: (compId: number) => client.ask(msg.CSCompetitionLeaderboard, { compId, top: 1, low: 20 }),
    // The tick follows the shift, so that the world has had a turn at the new time before a test
    // looks at it.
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
  // Target 1401 exists but its race is not on yet, while 7 is no target at all, hence the two
  // codes.
  expect([await claim(1401), await claim(7)]).toEqual([ActivityClosed, NotFound]);
  pass(4 * DAY);
  // 240 levels are enough for 1402 but not for 1403.
  expect([await claim(1402), await claim(1402), await claim(1403)]).toEqual([
    0,
    AlreadyClaimed,
    ConditionNotMet,
  ]);
  setJewels(250);
  expect(client.heard('SCCompetitionChange').at(-1)?.competitionItem).toMatchObject({
    compId: JEWELS,
    targetValue: 250,
    targetClaimIds: [1402],
  });
  // 1401 was never paid, so its refusal below comes from the day being over, not from an earlier
  // claim.
  pass(DAY);
  expect(await claim(1401)).toBe(ActivityClosed);
});

test('robots fill the twenty places of every race', async () => {
  const { client, board } = await enter();
  for (let compId = 1; compId <= 10; compId++)
    expect((await board(compId)).ranks, `race ${compId}`).toHaveLength(20);
  expect(await client.codeOf(msg.CSCompetitionLeaderboard, { compId: 11 })).toBe(NotFound);
});

test('the ranks stand still at the end, and a place is paid once even where the race is run again', async () => {
  const { act, setJewels, board, pass } = await enter();
  const letters = () =>
    act(role =>
      mailsOf(role)
        .filter(({ id }) => id === COMPETITION_MAIL)
        .map(mail => mail.params),
    );
  pass(4 * DAY);
  setJewels(999);
  expect(letters()).toEqual([]);
  pass(DAY);
  // Progress made after the end must leave the final score at 999.
  setJewels(1);
  expect((await board(JEWELS)).mine).toMatchObject({ rank: 1, score: 999 });
  setJewels(999);
  // Running the race again for an hour gives it a second end, which must not send a second letter.
  act(role => openEvent(role, `comp${JEWELS}`, role.now + HOUR));
  pass(HOUR);
  expect(letters()).toEqual([['宝石镶嵌', '1']]);
});
